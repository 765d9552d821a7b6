/* global __dirname */
const { existsSync } = require('node:fs');
const { join } = require('node:path');

// The build step that uploads the symbols for crash reports fails in an app without Firebase's file.
const hasFirebase = existsSync(join(__dirname, 'ios/Ovalix/GoogleService-Info.plist'));

module.exports = {
  dependencies: hasFirebase
    ? {}
    : { '@react-native-firebase/crashlytics': { platforms: { ios: { scriptPhases: [] } } } },
};

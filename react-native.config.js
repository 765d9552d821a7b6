// The step that sends the symbols of crashes ends every build for iPhones: it looks for Firebase's file where Expo
// doesn't put it. This file can go with the first release of the package after 26.4.0, which looks in both places.
module.exports = {
  dependencies: {
    '@react-native-firebase/crashlytics': { platforms: { ios: { scriptPhases: [] } } },
  },
};

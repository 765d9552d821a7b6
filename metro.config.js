const { getDefaultConfig } = require('expo/metro-config');
const { existsSync } = require('node:fs');
const { join } = require('node:path');

const config = getDefaultConfig(__dirname);

// The browser's fonts come in this form, split by alphabet.
config.resolver.assetExts.push('woff2');

/** The browser gets icons as text: for each one that comes as a file it builds a whole document. */
function findIconText(name) {
  const icon = name.match(/^lucide-static\/icons\/(.+)\.svg$/)?.[1];
  const filePath = icon && join(__dirname, 'node_modules/lucide-static/dist/esm/icons', `${icon}.mjs`);
  return filePath && existsSync(filePath) ? { type: 'sourceFile', filePath } : undefined;
}

/** The stack looks into the whole toolkit for one part that it can do without, and so would start all of it. */
const wantsWholeToolkit = (origin, name) =>
  name === 'react-native-web/dist/index' && /@react-navigation.stack.*InteractionManager\.js$/.test(origin);

/** The pages of top tabs turn by our own pager in a browser; the file says why. */
const findPager = (origin, name) =>
  name === './Pager' && /react-native-tab-view.*TabView\.js$/.test(origin)
    ? { type: 'sourceFile', filePath: join(__dirname, 'src/components/layout/browser/Pager.tsx') }
    : undefined;

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  if (wantsWholeToolkit(context.originModulePath, name)) return { type: 'empty' };
  return (
    findIconText(name) ??
    findPager(context.originModulePath, name) ??
    context.resolveRequest(context, name, platform)
  );
};

module.exports = config;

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

/** Top tabs have a pager and a bar of our own in a browser; their files say why. */
function findTabPart(origin, name) {
  const part = name.match(/^\.\/(Pager|MaterialTopTabBar)\b/)?.[1];
  return part && /(?:tab-view|top-tabs)\/.*TabView\.js$/.test(origin)
    ? { type: 'sourceFile', filePath: join(__dirname, `src/components/layout/browser/${part}.tsx`) }
    : undefined;
}

/** Stacks have their cards drawn less often in a browser, and screens that aren't seen are hidden with less work. */
function findScreenPart(origin, name) {
  const part = name.match(/\/(StackView|ScreenFallback|Screens)\.js$/)?.[1];
  return part && /createStackNavigator\.js$|CardStack\.js$|bottom-tabs.*BottomTabView\.js$/.test(origin)
    ? {
        type: 'sourceFile',
        filePath: join(
          __dirname,
          `src/components/layout/browser/${part === 'StackView' ? part : 'ScreenFallback'}.tsx`,
        ),
      }
    : undefined;
}

/** What `import()` calls: ours also loads the script that all late parts share. */
const findImport = (origin, name) =>
  name === 'expo/internal/async-require-module' && !origin.endsWith('importLate.ts')
    ? { type: 'sourceFile', filePath: join(__dirname, 'src/platform/browser/importLate.ts') }
    : undefined;

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  if (wantsWholeToolkit(context.originModulePath, name)) return { type: 'empty' };
  return (
    findIconText(name) ??
    findTabPart(context.originModulePath, name) ??
    findScreenPart(context.originModulePath, name) ??
    findImport(context.originModulePath, name) ??
    context.resolveRequest(context, name, platform)
  );
};

module.exports = config;

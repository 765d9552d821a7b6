const { getConfig } = require('expo/config');
const { getDefaultConfig } = require('expo/metro-config');
const { existsSync, readdirSync } = require('node:fs');
const { join, relative, sep } = require('node:path');

const config = getDefaultConfig(__dirname);

// Expo writes what `app.config.ts` returns into a module of the app. The cache, which all clones share, would go on
// giving out that module as it was with earlier settings.
config.cacheVersion = JSON.stringify(getConfig(__dirname, { isPublicConfig: true }).exp);

// The browser's fonts come in these forms, split by alphabet.
config.resolver.assetExts.push('woff', 'woff2');

const sources = join(__dirname, 'src');
const browserRoom = join(sources, 'browser');
const inBrowserRoom = (path) => ({ type: 'sourceFile', filePath: join(browserRoom, path) });

/** A path as the patterns below read it, also on Windows. */
const withSlashes = (path) => path.replaceAll(sep, '/');

/** In a browser, a file in the room `browser` takes the place of the one with the same path outside of it. */
function findTwin(origin, module) {
  const path = module.type === 'sourceFile' ? relative(sources, module.filePath) : '..';
  if (path.startsWith('..') || path.startsWith(`browser${sep}`)) return module;
  const twin = inBrowserRoom(path);
  return existsSync(twin.filePath) && twin.filePath !== origin ? twin : module;
}

/** Parts of packages that have one of ours in their place in a browser. Each file tells why. */
const replacedParts = [
  { origin: /tab-view.*\/TabView\.js$/, name: /\/Pager(\.js)?$/, part: 'components/layout/Pager.tsx' },
  {
    origin: /top-tabs\/.*TabView\.js$/,
    name: /\/MaterialTopTabBar(\.js)?$/,
    part: 'components/layout/MaterialTopTabBar.tsx',
  },
  {
    origin: /stack\/.*CardStack\.js$/,
    name: /\/Screens(\.js)?$/,
    part: 'components/layout/ScreenFallback.tsx',
  },
  {
    origin: /bottom-tabs\/.*BottomTabView\.js$/,
    name: /\/ScreenFallback(\.js)?$/,
    part: 'components/layout/ScreenFallback.tsx',
  },
  { origin: /./, name: /^react-native-svg$/, part: 'components/pictures/shapes.tsx' },
  // What `import()` calls.
  {
    origin: /^(?!.*importLate\.ts$)/,
    name: /^expo\/internal\/async-require-module$/,
    part: 'platform/importLate.ts',
  },
];
const putIn = new Set();

function findReplacement(origin, name) {
  const place = withSlashes(origin);
  const replaced = replacedParts.find((part) => part.origin.test(place) && part.name.test(name));
  if (replaced) putIn.add(replaced);
  return replaced && inBrowserRoom(replaced.part);
}

/**
 * Icons come as text. For a file the browser would build a whole document, and a phone would draw it later than the
 * words beside it. One with a former name has no text: the build then fails.
 */
function findIconText(name) {
  const icon = name.match(/^lucide-static\/icons\/(.+)\.svg$/)?.[1];
  const filePath = join(__dirname, 'node_modules/lucide-static/dist/esm/icons', `${icon}.mjs`);
  return icon && { type: 'sourceFile', filePath };
}

/** The stack imports the whole toolkit to look for one part, which it can do without: all of it would start. */
const wantsWholeToolkit = (origin, name) =>
  name === 'react-native-web/dist/index' && /@react-navigation.stack.*InteractionManager\.js$/.test(origin);

config.resolver.resolveRequest = (context, name, platform) => {
  const icon = findIconText(name);
  if (icon) return icon;
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  const origin = context.originModulePath;
  if (wantsWholeToolkit(origin, name)) return { type: 'empty' };
  return findReplacement(origin, name) ?? findTwin(origin, context.resolveRequest(context, name, platform));
};

/** After a file is renamed, here or in a package, the slower part would come back unnoticed. */
function findLeftOut(modules) {
  const parts = readdirSync(browserRoom, { recursive: true }).filter((path) =>
    /(?<!\.test|\.d)\.tsx?$/.test(path),
  );
  return [
    ...parts.filter((path) => !modules.has(join(browserRoom, path))),
    ...replacedParts.filter((part) => !putIn.has(part)).map(({ part, origin }) => `${part} for ${origin}`),
  ];
}

/** They take a slow phone's browser longer than the first coins, so the first screen does without them. */
const latePackages = /\/node_modules\/(react-native-(reanimated|worklets|svg)|@gorhom|@shopify|expo-image)\//;

/** The imports that lead from the start of the app to such a package. */
function findEarlyPackage(entry, modules) {
  const ways = new Map([[entry, [relative(__dirname, entry)]]]);
  for (const [file, way] of ways) {
    if (latePackages.test(withSlashes(file))) return way;
    for (const { absolutePath, data } of modules.get(file)?.dependencies.values() ?? [])
      if (absolutePath && !data.data.asyncType && !ways.has(absolutePath))
        ways.set(absolutePath, [...way, relative(__dirname, absolutePath)]);
  }
  return undefined;
}

const { customSerializer } = config.serializer;
config.serializer.customSerializer = (entry, before, graph, options) => {
  const { platform, dev } = graph.transformOptions;
  if (platform === 'web' && !dev) {
    const leftOut = findLeftOut(graph.dependencies);
    if (leftOut.length) throw new Error(`Not put in for a browser (src/browser):\n  ${leftOut.join('\n  ')}`);
    const way = findEarlyPackage(entry, graph.dependencies);
    if (way) throw new Error(`The first screen of a browser would wait for this:\n  ${way.join('\n  ')}`);
  }
  return customSerializer(entry, before, graph, options);
};

module.exports = config;

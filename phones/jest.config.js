const unit = require('../jest.config');

const rootDir = process.cwd();

/** The app as one platform gets it: its twins of modules, its translation. */
const platform = (name) => {
  const { displayName, transform, moduleFileExtensions, haste } = require(`jest-expo/${name}/jest-preset`);
  return {
    displayName,
    rootDir,
    preset: unit.preset,
    transform: { ...transform, '\\.mjs$': transform['\\.[jt]sx?$'] },
    moduleFileExtensions,
    haste,
    resolver: unit.resolver,
    // As the bundler takes them: gestures and sheets are only found and translated in their source.
    moduleNameMapper: {
      '^@gorhom/bottom-sheet$': '@gorhom/bottom-sheet/src/index.ts',
      '^react-native-gesture-handler$': 'react-native-gesture-handler/src/index.ts',
      '^react-native-gesture-handler/(ReanimatedSwipeable)$':
        'react-native-gesture-handler/src/components/$1',
      '^lucide-static/icons/(.+)\\.svg$': 'lucide-static/dist/esm/icons/$1.mjs',
    },
    // The sheets follow a finger on the rendering thread: the bundler translates them for that.
    transformIgnorePatterns: unit.transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!(', '(?!(@gorhom|'),
    ),
    setupFilesAfterEnv: [...unit.setupFilesAfterEnv, '<rootDir>/phones/device.ts'],
    testMatch: ['<rootDir>/phones/*.test.tsx'],
  };
};

module.exports = {
  rootDir,
  // The first start of the app translates all of it.
  testTimeout: 120_000,
  forceExit: true,
  projects: [platform('android'), platform('ios')],
};

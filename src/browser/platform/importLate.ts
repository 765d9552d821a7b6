/** What the bundler makes of `import()`: a module's number, and the scripts that bring it. */
type Import = (module: number, scripts?: Record<string, string>, name?: string) => Promise<unknown>;

declare global {
  var __loadBundleAsync: (address: string) => Promise<void>;
}

// eslint-disable-next-line @typescript-eslint/no-require-imports -- it comes without types
const importNow: Import = require('expo/internal/async-require-module');

/** The late parts of the app share a large script, which the first screen does without. */
const shared = document.querySelector<HTMLLinkElement>('link[rel=prefetch][as=script]')?.href;

/** Stands in for `import()` in a built page. A script that was lost is loaded anew the next time. */
const importLate: Import = async (module, scripts, name) => {
  if (shared) {
    const own = scripts?.[module];
    await Promise.all([shared, ...(own ? [own] : [])].map(globalThis.__loadBundleAsync));
  }
  return importNow(module, scripts, name);
};

module.exports = importLate;

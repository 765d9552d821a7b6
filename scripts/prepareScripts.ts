import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

/** Asks the browser to compile a whole script while it arrives, in place of each function when it is first called. */
const COMPILE_HINT = '//# allFunctionsCalledOnLoad\n';
/** A browser compiles each script on a thread of its own, and most phones have four to spare. */
const PARTS = 4;

/** Lets a browser compile the scripts of an exported page beside its work, and get those first that show something. */
export function prepareScripts(folder: string) {
  cutMainScript(folder);
  putOffLateScripts(folder);
}

/** Most late parts of the app share one script; `importLate` runs it before the first of them. */
function putOffLateScripts(folder: string) {
  const pagePath = join(folder, 'index.html');
  const page = readFileSync(pagePath, 'utf8');
  const [tag, address] = page.match(/<script src="([^"]+\/__common-\w+\.js)" defer><\/script>/) ?? [];
  if (!tag || !address) throw new Error('The exported page has no shared script');
  writeFileSync(pagePath, page.replace(tag, `<link rel="prefetch" as="script" href="${address}">`));

  const scripts = join(folder, dirname(address));
  for (const name of readdirSync(scripts).filter((file) => /^(?!index-|__expo).*\.js$/.test(file))) {
    const path = join(scripts, name);
    writeFileSync(path, COMPILE_HINT + readFileSync(path, 'utf8'));
  }
}

/** Cuts the main script into parts that the browser compiles side by side. */
function cutMainScript(folder: string) {
  const pagePath = join(folder, 'index.html');
  const page = readFileSync(pagePath, 'utf8');
  const [tag, address] = page.match(/<script src="([^"]+\/index-\w+\.js)" defer><\/script>/) ?? [];
  if (!tag || !address) throw new Error('The exported page has no main script');

  const tags = cutScript(readFileSync(join(folder, address), 'utf8')).map((part) => {
    // Browsers keep these files for good, so each is named after its content.
    const name = address.replace(/\w+\.js$/, `${createHash('md5').update(part).digest('hex')}.js`);
    writeFileSync(join(folder, name), part);
    return tag.replace(address, name);
  });
  rmSync(join(folder, address));
  writeFileSync(pagePath, page.replace(tag, tags.join('')));
}

/** Cuts only between modules, each of which begins a line. The lines that start the app stay with the last one. */
function cutScript(script: string) {
  const parts = Array.from({ length: PARTS }, () => COMPILE_HINT);
  let length = 0;
  for (const text of script.split(/^(?=__d\()/m)) {
    parts[Math.floor((length * PARTS) / script.length)] += text;
    length += text.length;
  }
  return parts;
}

import { createHash } from 'node:crypto';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/** Asks the browser to compile a whole script while it arrives, in place of each function when it is first called. */
const COMPILE_HINT = '//# allFunctionsCalledOnLoad\n';
/** A browser compiles each script on a thread of its own, and most phones have four to spare. */
const PARTS = 4;

/** Cuts the main script of an exported page into parts that the browser compiles side by side. */
export function prepareScripts(folder: string) {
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

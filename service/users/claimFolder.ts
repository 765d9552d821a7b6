import { createHash } from 'node:crypto';
import { mkdirSync, realpathSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** The folder itself, made if there is none yet, however many links lead to it. */
export function realFolder(path: string) {
  mkdirSync(path, { recursive: true });
  return realpathSync.native(path);
}

/**
 * Whether this process alone uses the folder from now on; two would overwrite each other's work. The claim is a socket
 * and not a file: it ends with its process, however that ends.
 */
export async function claimFolder(folder: string): Promise<boolean> {
  const name = `ovalix-${createHash('sha256').update(realFolder(folder)).digest('hex').slice(0, 16)}`;
  const path = process.platform === 'win32' ? `\\\\.\\pipe\\${name}` : join(tmpdir(), `${name}.sock`);
  if (await isAnswered(path)) return false;
  if (process.platform !== 'win32') rmSync(path, { force: true });
  return new Promise((claimed) => {
    // Whoever asked may be gone before the answer.
    const claim = createServer((visitor) => visitor.on('error', () => {}).end());
    claim.on('error', () => claimed(false));
    claim.listen(path, () => claimed(true));
    claim.unref();
  });
}

const isAnswered = (path: string) =>
  new Promise<boolean>((answered) => {
    const call = connect(path);
    call.on('connect', () => answered(true));
    call.on('error', () => answered(false));
  });

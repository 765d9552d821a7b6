import { randomUUID } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  realpathSync,
  renameSync,
  rmdirSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** The folder itself, however many links lead to it. Without one yet it is made, for this user alone. */
export function realFolder(path: string) {
  mkdirSync(path, { recursive: true, mode: 0o700 });
  return realpathSync.native(path);
}

/**
 * Whether this process alone uses the folder from now on; two would overwrite each other's work. The claim lies in the
 * folder and names a socket, since a socket ends with its process, however that ends.
 */
export async function claimFolder(path: string): Promise<boolean> {
  const claim = join(realFolder(path), 'claim');
  const last = readClaim(claim);
  if (last && (await isAnswered(last.socket))) return false;

  const name = randomUUID();
  const socket = join(process.platform === 'win32' ? '\\\\.\\pipe' : tmpdir(), `ovalix-${name}`);
  await answerAt(socket);
  const own = mkdtempSync(`${claim}-`);
  try {
    writeFileSync(join(own, name), socket);
    if (last) rmSync(last.file, { force: true });
    return isPutInPlace(own, claim);
  } finally {
    rmSync(own, { recursive: true, force: true });
  }
}

/** Only an empty folder gives way. Somebody faster has put a claim there whose name nobody knew to remove. */
function isPutInPlace(own: string, claim: string) {
  try {
    if (existsSync(claim)) rmdirSync(claim);
    renameSync(own, claim);
    return true;
  } catch {
    return false;
  }
}

function readClaim(claim: string) {
  try {
    const [name = ''] = readdirSync(claim);
    const file = join(claim, name);
    return { file, socket: readFileSync(file, 'utf8') };
  } catch {
    return undefined;
  }
}

const answerAt = (socket: string) =>
  new Promise<void>((listening, failed) => {
    // Whoever asked may be gone before the answer.
    const server = createServer((visitor) => visitor.on('error', () => {}).end());
    server.on('error', failed);
    server.listen(socket, listening);
    server.unref();
    // It leaves no file behind.
    process.on('exit', () => server.close());
  });

const isAnswered = (socket: string) =>
  new Promise<boolean>((answered) => {
    const call = connect(socket);
    call.on('connect', () => answered(true));
    call.on('error', () => answered(false));
  });

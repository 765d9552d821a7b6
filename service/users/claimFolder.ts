import { randomBytes } from 'node:crypto';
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
  statSync,
  writeFileSync,
} from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** The real path of the folder, without links. A missing folder is made, for this user alone. */
export function realFolder(path: string) {
  mkdirSync(path, { recursive: true, mode: 0o700 });
  return realpathSync.native(path);
}

/**
 * Lets this process alone use the folder from now on; two would overwrite each other's work. Fails if another process
 * has put its claim there first. A claim names a socket, since a socket ends with its process, however that ends.
 */
export async function claimFolder(path: string): Promise<boolean> {
  const folder = realFolder(path);
  const claim = join(folder, 'claim');
  // A claim also names its folder, since a copy of the folder holds a copy of the claim.
  const identity = `${statSync(folder).ino}-`;
  const last = readClaim(claim);
  if (last?.name.startsWith(identity) && (await isAnswered(last.socket))) return false;

  const id = randomBytes(8).toString('hex');
  const name = identity + id;
  const socket = `${SOCKETS[process.platform] ?? `${tmpdir()}/`}ovalix-${id}`;
  await answerAt(socket);
  const own = mkdtempSync(`${claim}-`);
  try {
    writeFileSync(join(own, name), socket);
    if (last) rmSync(join(claim, last.name), { force: true });
    return isPutInPlace(own, claim);
  } finally {
    rmSync(own, { recursive: true, force: true });
  }
}

/** How names begin for sockets that are no files, on the systems that have them: such sockets leave nothing behind. */
const SOCKETS: Partial<Record<NodeJS.Platform, string>> = { linux: '\0', win32: '\\\\.\\pipe\\' };

/** Fails if another process has put its claim there first: only an empty folder can be replaced. */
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
    return { name, socket: readFileSync(join(claim, name), 'utf8') };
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
    // Where the socket is a file, this removes it.
    process.on('exit', () => server.close());
  });

const isAnswered = (socket: string) =>
  new Promise<boolean>((answered) => {
    const call = connect(socket);
    call.on('connect', () => answered(true));
    // The socket of another user may be closed to this one, and is still there.
    call.on('error', ({ code = '' }: NodeJS.ErrnoException) => answered(!GONE.includes(code)));
  });

const GONE = ['ENOENT', 'ECONNREFUSED', 'ENOTSOCK'];

import { type ChildProcess, spawn } from 'node:child_process';
import { setTimeout } from 'node:timers/promises';

// The app comes from Metro with fast refresh and finds the service on its own port.
const port = process.env.PORT || '8080';
const service = `http://localhost:${port}`;
const env = {
  ...process.env,
  PORT: port,
  OVALIX_API_URL: process.env.OVALIX_API_URL || `${service}/api/`,
  OVALIX_TEST_API_URL: process.env.OVALIX_TEST_API_URL || `${service}/tstapi/`,
};

const isWindows = process.platform === 'win32';
const run = (keys: 'inherit' | 'ignore', ...args: string[]) =>
  spawn('npx', args, { env, stdio: [keys, 'inherit', 'inherit'], shell: isWindows });
const children = [
  // It would take some of the keys that are meant for Metro.
  run('ignore', 'tsx', 'watch', '--clear-screen=false', 'service/main.ts', '--beside-metro'),
  run('inherit', 'expo', 'start'),
];
/** On Windows a child is a shell only, and what it has started would outlive it. */
function end(child: ChildProcess) {
  if (!isWindows) child.kill();
  else if (child.exitCode === null) spawn('taskkill', ['/pid', String(child.pid), '/t', '/f']);
}
const stop = () => children.forEach(end);
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
children.forEach((child) => child.on('exit', stop));

/** Says where the app is, below all that Metro writes when it starts. */
async function announceApp() {
  const app = 'http://localhost:8081';
  let metro: Response | undefined;
  do {
    metro = await fetch(`${app}/status`).catch(() => undefined);
    await setTimeout(1000, undefined, { ref: false });
    // When another project has this port, Metro asks for the next one and names it.
  } while (metro?.headers.get('x-react-native-project-root') !== encodeURI(process.cwd()));
  console.log(`› The app is at ${app}/`);
}
void announceApp();

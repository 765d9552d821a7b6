import { spawn } from 'node:child_process';

// The app comes from Metro with fast refresh and finds the service on its own port.
const port = process.env.PORT || '8080';
const service = `http://localhost:${port}`;
const env = {
  ...process.env,
  PORT: port,
  OVALIX_API_URL: process.env.OVALIX_API_URL || `${service}/api/`,
  OVALIX_TEST_API_URL: process.env.OVALIX_TEST_API_URL || `${service}/tstapi/`,
};

const children = [
  spawn('npx', ['tsx', 'watch', '--clear-screen=false', 'service/main.ts'], { env, stdio: 'inherit' }),
  spawn('npx', ['expo', 'start', '--web'], { env, stdio: 'inherit' }),
];
const stop = () => children.forEach((child) => child.kill());
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
children.forEach((child) => child.on('exit', stop));

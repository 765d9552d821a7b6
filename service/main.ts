import { setTimeout } from 'node:timers/promises';

import { createApp } from './app';
import { explore, market } from './data/live';
import { MINUTE } from './data/prices';
import { listen } from './listen';
import { keepAccountsIn, reasonOf } from './users/accounts';
import { openAccountStore } from './users/accountStore';
import { claimFolder } from './users/claimFolder';

// An empty setting is none.
const port = Number(process.env.PORT || 8080);
const folder = process.env.OVALIX_DATA || '.data';
const hostname = process.env.HOST || undefined;

function giveUp(reason: string): never {
  console.error(reason);
  process.exit(1);
}

async function start() {
  const store = (await claimFolder(folder)) && openAccountStore(folder);
  if (!store) giveUp(`Another service keeps its accounts in ${folder}. Stop it, or ${SECOND_SERVICE}`);
  keepAccountsIn(store);
  const { url } = await listen(createApp(), port, hostname);
  market();
  // Metro has the app at an address of its own, and what was built for this one may be old.
  const isBesideMetro = process.argv.includes('--beside-metro');
  console.log(isBesideMetro ? `The service answers at ${url}/api/` : `Ovalix is ready at ${url}/`);
  void explore();
  // The unlocks change each day. Done every minute, since this machine may be asleep at midnight.
  setInterval(() => void explore(), MINUTE);
}

// Metro and the browser tests take ports close by.
const otherPort = port + 100;
const SECOND_SERVICE = `give this one a port and a folder of its own: PORT=${otherPort} OVALIX_DATA=.data-${otherPort} npm start`;

/** Why it could not start, and what to do. */
function explain(error: NodeJS.ErrnoException) {
  switch (error.code) {
    case 'EADDRINUSE':
      return `Port ${port} is taken. Stop what uses it, or ${SECOND_SERVICE}`;
    case 'ERR_SOCKET_BAD_PORT':
      return `PORT is ${process.env.PORT}, which is no port. Name a number from 1 to 65535, such as 8080.`;
    case 'EADDRNOTAVAIL':
    case 'ENOTFOUND':
      return `HOST is ${hostname}, which is no address of this machine. Name one that is, or leave HOST out.`;
    case 'EEXIST':
    case 'ENOTDIR':
      return `OVALIX_DATA is ${folder}, which is no folder. Name another one, or leave OVALIX_DATA out.`;
    case 'EACCES':
    case 'EPERM':
    case 'EROFS':
    case 'ENOENT':
      return error.syscall === 'listen'
        ? `Port ${port} isn't open to you. Name another one with PORT, such as 8080.`
        : `Nothing can be written to ${folder}. Name another folder with OVALIX_DATA.`;
    default:
      return `The service could not start: ${reasonOf(error)}`;
  }
}

start().catch(async (error: NodeJS.ErrnoException) => {
  // Ctrl+C ends this process now, and whoever pressed it knows the reason.
  await setTimeout(100);
  giveUp(explain(error));
});

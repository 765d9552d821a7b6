import { createApp } from './app';
import { market } from './data/live';
import { listen } from './listen';
import { keepAccountsIn } from './users/accounts';
import { openAccountStore } from './users/accountStore';
import { claimFolder } from './users/claimFolder';

const port = Number(process.env.PORT ?? 8080);

const folder = process.env.OVALIX_DATA ?? '.data';

function giveUp(reason: string): never {
  console.error(reason);
  process.exit(1);
}

async function start() {
  if (!(await claimFolder(folder)))
    giveUp(`Another service keeps its accounts in ${folder}. Stop it, or ${SECOND_SERVICE}`);
  keepAccountsIn(openAccountStore(folder));
  const { url } = await listen(createApp(), port, process.env.HOST);
  market();
  console.log(`Ovalix is ready at ${url}/`);
  void market().explore();
}

const SECOND_SERVICE =
  'give this one a port and a folder of its own: PORT=8081 OVALIX_DATA=.data-8081 npm start';

start().catch((error: NodeJS.ErrnoException) =>
  giveUp(
    error.code === 'EADDRINUSE'
      ? `Port ${port} is taken. Stop what uses it, or ${SECOND_SERVICE}`
      : `The service could not start: ${error.message}`,
  ),
);

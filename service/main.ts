import { createApp } from './app';
import { market } from './data/live';
import { listen } from './listen';
import { keepAccountsIn } from './users/accounts';
import { openAccountStore } from './users/accountStore';

const port = Number(process.env.PORT ?? 8080);

keepAccountsIn(openAccountStore(process.env.OVALIX_DATA ?? '.data'));

listen(createApp(), port, process.env.HOST).then(
  ({ url }) => {
    market();
    console.log(`Ovalix is ready at ${url}/`);
    void market().explore();
  },
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${port} is taken. Stop what uses it, or choose another one: PORT=8081 npm start`
        : `The service could not start: ${error.message}`,
    );
    process.exit(1);
  },
);

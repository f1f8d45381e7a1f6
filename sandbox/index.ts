import { browserBundle } from '../tools/browserBundle';

import { startSandbox } from './server';

const port = Number(process.env.PORT || 8080);

startSandbox({ port, dist: browserBundle }).then(
  ({ url }) => console.log(`${url}\nSign in with CC 1020304050, password Clave*Segura1, code 123456.`),
  (error: NodeJS.ErrnoException) => {
    const isTaken = error.code === 'EADDRINUSE';
    console.error(isTaken ? `Port ${port} is taken. Choose another one: PORT=8081 npm start` : error);
    process.exitCode = 1;
  },
);

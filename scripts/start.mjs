/**
 * Installs, builds and serves the app for browsers, each only as far as needed, with an API server for this computer.
 * `PORT` chooses the port.
 */

import { buildWeb, WEB_FOLDER } from './build-web.mjs';
import { generate } from './generate.mjs';
import { QUICK } from './generators/index.mjs';
import { installPackages } from './install.mjs';
import { serve } from './serve.mjs';

const port = Number(process.env.PORT ?? 8080);

installPackages();
try {
  // The server needs these, and the app everything.
  await generate(QUICK);
  const { startApi } = await import('./api.mjs');
  const { url } = await serve(WEB_FOLDER, port, await startApi());
  console.log('Building the app, if it changed…');
  await buildWeb();
  console.log(`Velmo is at ${url} (Ctrl+C stops it)`);
} catch (error) {
  const isTaken = error.code === 'EADDRINUSE';
  console.error(
    isTaken ? `Port ${port} is in use. Choose another one: PORT=${port + 1} npm start` : error.message,
  );
  process.exit(1);
}

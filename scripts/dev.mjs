/** Serves the app for browsers from its sources: what changes there shows at once. `PORT` chooses the port. */
import { spawn } from 'node:child_process';
import { watch } from 'node:fs';
import { join } from 'node:path';
import { installPackages } from './install.mjs';
import { ROOT } from './root.mjs';

installPackages();
// This needs a package that was just installed.
const { generate } = await import('./generate.mjs');
await generate();
keepGenerated();

const server = spawn(
  join(ROOT, 'node_modules/.bin/expo'),
  ['start', '--web', '--host', 'localhost', '--port', process.env.PORT ?? '8081'],
  {
    cwd: join(ROOT, 'apps/mobile'),
    env: { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', ...process.env },
    shell: process.platform === 'win32',
    stdio: 'inherit',
  },
);
server.on('exit', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));

/** Renews the generated files a moment after the last change; what is half typed can't be read, and is told. */
function keepGenerated() {
  let waiting;
  const renew = () => generate().catch((error) => console.error(error.message));
  for (const folder of ['packages', 'apps/mobile/src']) {
    watch(join(ROOT, folder), { recursive: true }, () => {
      clearTimeout(waiting);
      waiting = setTimeout(renew, 300);
    });
  }
}

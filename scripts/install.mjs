import { spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { ROOT } from './root.mjs';

/**
 * Installs the project's packages, if `package-lock.json` changed since that was last done. Whoever calls this generates
 * the other files when they are needed, which a plain `npm install` does by itself.
 */
export function installPackages() {
  const installed = changedAt('node_modules/.package-lock.json');
  if (installed >= changedAt('package-lock.json')) return;

  console.log('Installing packages…');
  const command = installed === 0 ? 'ci' : 'install';
  const { status } = spawnSync(`npm ${command} --no-audit --no-fund --loglevel=error --ignore-scripts`, {
    cwd: ROOT,
    shell: true,
    stdio: 'inherit',
  });
  if (status !== 0) {
    console.error('The packages could not be installed; npm says why above.');
    process.exit(1);
  }
}

function changedAt(path) {
  return statSync(ROOT + path, { throwIfNoEntry: false })?.mtimeMs ?? 0;
}

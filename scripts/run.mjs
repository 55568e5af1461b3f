import { spawn } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { join } from 'node:path';
import { ROOT } from './root.mjs';

/**
 * Runs an installed tool, by default in the project's root. Fails with all that it printed. A patient one lets others
 * go first where the computer is busy.
 */
export function run(tool, words, { folder = '.', env = {}, isPatient = false } = {}) {
  const command = spawn(join(ROOT, 'node_modules/.bin', tool), words, {
    cwd: join(ROOT, folder),
    env: { ...process.env, ...env },
    shell: process.platform === 'win32',
  });
  if (isPatient && command.pid) setPriority(command.pid, constants.priority.PRIORITY_BELOW_NORMAL);
  let output = '';
  for (const stream of [command.stdout, command.stderr]) {
    stream.setEncoding('utf8').on('data', (text) => {
      output += text;
    });
  }
  return new Promise((resolve, reject) => {
    command.on('error', reject);
    command.on('close', (code) => (code === 0 ? resolve() : reject(new Error(output))));
  });
}

/** Runs Expo's own tool on the app, without questions and without the network. */
export function expo(...words) {
  const env = { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
  return run('expo', words, { folder: 'apps/mobile', env });
}

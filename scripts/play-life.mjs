/**
 * Plays a life through the whole app and its server, day by day, and prints what they tell the user: to be read as that
 * user would.
 *
 *   node scripts/play-life.mjs [LIFE] [--english|--formal] [--days=N] [--from=DAY]
 *
 * The lives are in apps/mobile/tests/lives/lives.ts.
 *
 * The screens are read from a day on; the days before it, with their plans and notices alone, pass much faster. What
 * contradicts itself within a day, by the ids of lifts, muscles and notices, stands there as "!!" and fails the play.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { generate } from './generate.mjs';

const ROOT = fileURLToPath(new URL('..', import.meta.url));
const options = process.argv.slice(2);
const life = options.find((option) => !option.startsWith('--')) ?? 'month';
const numberIn = (name) => options.find((option) => option.startsWith(`${name}=`))?.slice(name.length + 1);
const [days, from] = [numberIn('--days'), numberIn('--from')];

const LOCALES = [
  ['--english', 'en'],
  ['--formal', 'ar'],
];

const folder = mkdtempSync(join(tmpdir(), 'velmo-life-'));
const out = join(folder, 'life.txt');
writeFileSync(out, '');
await generate();
const play = spawn(
  join(ROOT, 'node_modules/.bin/vitest'),
  ['run', '--config', 'apps/mobile/tests/lives/vitest.config.ts'],
  {
    cwd: ROOT,
    stdio: ['ignore', 2, 2],
    env: {
      ...process.env,
      TZ: 'Africa/Cairo',
      LIFE: life,
      LIFE_LOCALE: LOCALES.find(([option]) => options.includes(option))?.[1] ?? 'ar-EG',
      LIFE_OUT: out,
      // What the play leaves behind goes with the folder.
      TMPDIR: folder,
      ...(days && { LIFE_DAYS: days }),
      ...(from && { LIFE_FROM: from }),
    },
  },
);
// Whoever ends this ends the play too, and its files still go.
for (const signal of ['SIGINT', 'SIGTERM']) process.once(signal, () => play.kill(signal));
const [status] = await once(play, 'exit');
process.stdout.write(readFileSync(out, 'utf8'));
rmSync(folder, { recursive: true });
process.exitCode = status ?? 1;

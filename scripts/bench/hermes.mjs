import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const HERE = fileURLToPath(new URL('.', import.meta.url));
const ROOT = join(HERE, '../..');
const APP = join(ROOT, 'apps/mobile');
const WORK = join(ROOT, 'node_modules/.cache/bench-hermes');
const PHONE_LIBRARY = /^(expo|react-native)(-|\/|$)/;

/** The server and its planner never run on a phone, and what uses the device itself can't run on an engine alone. */
export const runsOnHermes = (file) =>
  !/^(apps\/server|packages\/planner)\//.test(file) &&
  !/ from '[./]+device\//.test(readFileSync(join(ROOT, file), 'utf8'));

/**
 * Bundles benchmarks as the app is bundled for phones, for the engine whose program is given. What it returns runs
 * the benchmarks of one file: milliseconds by name.
 */
export async function hermesBench(hermes, files) {
  const bundle = readFileSync(await phoneBundle(entryOf(files)), 'utf8');
  return (file) => {
    const script = join(WORK, 'run.js');
    writeFileSync(script, `globalThis.BENCH = ${JSON.stringify(file)};\n${bundle}`);
    const { status, stdout, stderr, error } = spawnSync(hermes, ['-O', '-w', script], { encoding: 'utf8' });
    if (status !== 0) {
      process.exitCode = 1;
      console.error(`✗ ${file} fails on Hermes: ${error?.message ?? stderr + stdout}`);
      return {};
    }
    return JSON.parse(stdout.trim().split('\n').at(-1));
  };
}

/** What an entry's text needs, as the app is bundled for phones; `twins` stand for modules whose path ends so. */
export async function phoneBundle(text, twins = {}) {
  // Metro's workers take it over too.
  const letters = join(HERE, 'letter-classes.cjs');
  process.env.NODE_OPTIONS = `${process.env.NODE_OPTIONS ?? ''} --require ${JSON.stringify(letters)}`;
  createRequire(import.meta.url)(letters);
  const { loadConfig, runBuild } = createRequire(join(APP, 'package.json'))('metro');
  process.chdir(APP);
  const config = await loadConfig({ config: join(APP, 'metro.config.js'), cwd: APP });
  const { resolveRequest } = config.resolver;
  const twinOf = (name) =>
    PHONE_LIBRARY.test(name)
      ? join(HERE, 'hermes-phone.js')
      : Object.entries(twins).find(([end]) => name.endsWith(end))?.[1];
  config.resolver.resolveRequest = (context, name, platform) => {
    const filePath = twinOf(name);
    return filePath
      ? { type: 'sourceFile', filePath }
      : (resolveRequest ?? context.resolveRequest)(context, name, platform);
  };
  config.serializer.getModulesRunBeforeMainModule = () => [];
  config.serializer.getPolyfills = () => [join(HERE, 'hermes-engine.js')];
  config.watchFolders.push(HERE);
  config.cacheVersion = readFileSync(letters, 'utf8');

  const entry = join(WORK, 'entry.js');
  const out = join(WORK, 'bundle.js');
  mkdirSync(WORK, { recursive: true });
  writeFileSync(entry, text);
  await runBuild(config, { entry, out, platform: 'android', dev: false, minify: false });
  return out;
}

function entryOf(files) {
  const load = (file) => `${JSON.stringify(file)}: () => require(${JSON.stringify(join(ROOT, file))})`;
  return `
    import { measure } from ${JSON.stringify(join(HERE, 'hermes-measure.js'))};
    const files = { ${files.map(load).join(', ')} };
    measure(files[globalThis.BENCH]().default);
  `;
}

/**
 * Writes the files that are made from others and so aren't in git, each only if its inputs changed since.
 * Several runs at once are safe: files change in one step, and one that another run spoilt is made anew.
 */
import { createHash } from 'node:crypto';
import { once } from 'node:events';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Worker } from 'node:worker_threads';
import { GENERATORS } from './generators/index.mjs';
import { ROOT } from './root.mjs';

const NOTES = 'node_modules/.cache/generated';

export async function generate([next, ...others] = GENERATORS, root = ROOT) {
  if (!next) return;
  const work = renew(next, root);
  if (!next.takes) await work;
  await Promise.all([work, generate(others, root)]);
}

/** A thread of its own lets the others go on meanwhile. */
async function madeApart(name) {
  const thread = new Worker(new URL('make-apart.mjs', import.meta.url), { workerData: name });
  const [files] = await once(thread, 'message');
  return files;
}

async function renew({ name, takes, inputs, make }, root) {
  const note = join(root, NOTES, `${name}.json`);
  const inputsDigest = digestOfFiles([`scripts/generators/${name}.mjs`, ...inputs()], root);
  const last = JSON.parse(read(note) ?? '{}');
  const isAsWritten = ([path, written]) => digest(read(join(root, path)) ?? '') === written;
  if (last.inputs === inputsDigest && Object.entries(last.files).every(isAsWritten)) return;

  console.log(`Generating: ${name}${takes ? ` (${takes})` : ''}…`);
  const files = Object.entries(await (takes ? madeApart(name) : make()));
  for (const [path, content] of files) write(join(root, path), content);
  const written = Object.fromEntries(files.map(([path, content]) => [path, digest(content)]));
  write(note, JSON.stringify({ inputs: inputsDigest, files: written }));
}

function digestOfFiles(paths, root) {
  return digest(paths.map((path) => `${path} ${digest(read(join(root, path)) ?? '')}`).join('\n'));
}

function digest(content) {
  return createHash('sha256').update(content).digest('hex');
}

function read(file) {
  try {
    return readFileSync(file);
  } catch (error) {
    if (error.code === 'ENOENT') return undefined;
    throw error;
  }
}

/** Whoever reads the file meanwhile sees the old one or the new one, whole. One that wouldn't change keeps its time. */
function write(file, content) {
  if (read(file)?.equals(Buffer.from(content))) return;
  const fresh = `${file}.${process.pid}`;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(fresh, content);
  renameSync(fresh, file);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await generate();

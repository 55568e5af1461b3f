/**
 * Writes the files that are made from others and so aren't in git, each only if its inputs changed since.
 * Several runs at once are safe: files change in one step, and one that another run spoilt is made anew.
 */
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { GENERATORS } from './generators/index.mjs';

const ROOT = fileURLToPath(new URL('..', import.meta.url));
const NOTES = 'node_modules/.cache/generated';

export async function generate() {
  for (const generator of GENERATORS) await renew(generator);
}

async function renew({ name, inputs, make }) {
  const note = `${NOTES}/${name}.json`;
  const inputsDigest = digestOfFiles([`scripts/generators/${name}.mjs`, ...inputs()]);
  const last = JSON.parse(read(note) ?? '{}');
  if (last.inputs === inputsDigest && Object.entries(last.files).every(isAsWritten)) return;

  console.log(`Generating: ${name}…`);
  const files = Object.entries(await make());
  for (const [path, content] of files) write(path, content);
  const written = Object.fromEntries(files.map(([path, content]) => [path, digest(content)]));
  write(note, JSON.stringify({ inputs: inputsDigest, files: written }));
}

function isAsWritten([path, writtenDigest]) {
  const content = read(path);
  return content !== undefined && digest(content) === writtenDigest;
}

function digestOfFiles(paths) {
  return digest(paths.map((path) => `${path} ${digest(read(path) ?? '')}`).join('\n'));
}

function digest(content) {
  return createHash('sha256').update(content).digest('hex');
}

function read(path) {
  try {
    return readFileSync(join(ROOT, path));
  } catch (error) {
    if (error.code === 'ENOENT') return undefined;
    throw error;
  }
}

/** Whoever reads the file meanwhile sees the old one or the new one, whole. One that wouldn't change keeps its time. */
function write(path, content) {
  if (read(path)?.equals(Buffer.from(content))) return;
  const file = join(ROOT, path);
  const fresh = `${file}.${process.pid}`;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(fresh, content);
  renameSync(fresh, file);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await generate();

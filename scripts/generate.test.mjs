// @vitest-environment node
import { mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { generate } from './generate.mjs';

let root;
let make;

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  root = mkdtempSync(join(tmpdir(), 'generate-'));
  write('in.txt', 'a');
  make = vi.fn(async () => ({ 'out/loud.txt': read('in.txt').toUpperCase() }));
});

afterEach(() => rmSync(root, { recursive: true }));

const read = (path) => readFileSync(join(root, path), 'utf8');
const write = (path, text) => writeFileSync(join(root, path), text);
const run = () => generate([{ name: 'loud', inputs: () => ['in.txt'], make }], root);

it('makes files anew when an input changed or a file is gone or spoilt, and else does nothing', async () => {
  await run();
  await run();
  expect(read('out/loud.txt')).toBe('A');
  expect(make).toHaveBeenCalledTimes(1);

  write('in.txt', 'b');
  await run();
  expect(read('out/loud.txt')).toBe('B');

  write('out/loud.txt', 'spoilt');
  await run();
  expect(read('out/loud.txt')).toBe('B');
  rmSync(join(root, 'out/loud.txt'));
  await run();
  expect(read('out/loud.txt')).toBe('B');
  expect(make).toHaveBeenCalledTimes(4);
});

it('leaves a file that comes out the same as it is, so that nothing is built again for it', async () => {
  await run();
  const { mtimeMs } = statSync(join(root, 'out/loud.txt'));
  write('in.txt', 'A');
  await run();
  expect(make).toHaveBeenCalledTimes(2);
  expect(statSync(join(root, 'out/loud.txt')).mtimeMs).toBe(mtimeMs);
});

it('mends what a slower run with older inputs wrote over it', async () => {
  let finishOldRun;
  make.mockImplementationOnce(() => new Promise((resolve) => (finishOldRun = resolve)));
  const oldRun = run();
  write('in.txt', 'b');
  await run();
  finishOldRun({ 'out/loud.txt': 'A' });
  await oldRun;
  await run();
  expect(read('out/loud.txt')).toBe('B');
});

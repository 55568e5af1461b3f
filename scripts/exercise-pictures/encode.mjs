import { execFile } from 'node:child_process';
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import sharp from 'sharp';

const FRAMES_PER_SECOND = 12;

/** Flat colours and thick lines stay clean at a low quality. */
export const webp = (svg, quality = 50) => sharp(Buffer.from(svg)).webp({ quality, effort: 6 }).toBuffer();

/** A clip of SVG texts for any phone's player, written to `file`. The same frames give the same bytes. */
export async function writeClip(frames, file) {
  const folder = await mkdtemp(join(tmpdir(), 'clip-'));
  const pngs = new Map();
  for (const svg of new Set(frames)) pngs.set(svg, await sharp(Buffer.from(svg)).png().toBuffer());
  await Promise.all(frames.map((svg, i) => writeFile(join(folder, `${i}.png`), pngs.get(svg))));
  await promisify(execFile)('ffmpeg', [
    ...['-y', '-loglevel', 'error', '-framerate', String(FRAMES_PER_SECOND), '-i', join(folder, '%d.png')],
    ...['-c:v', 'libx264', '-preset', 'veryslow', '-crf', '30', '-threads', '1', '-pix_fmt', 'yuv420p'],
    ...['-movflags', '+faststart', '-fflags', '+bitexact', '-an', file],
  ]);
  await rm(folder, { recursive: true });
}

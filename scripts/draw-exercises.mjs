/**
 * Draws the exercises whose poses stand in scripts/exercise-pictures/poses, and writes the tables that name the pictures.
 *
 *   node scripts/draw-exercises.mjs
 *
 * The pictures are in git, not made anew for every build: phones keep clips by name and size, so a picture that didn't
 * change must keep its bytes, whoever builds the app. Only what changed is drawn. Clips need ffmpeg.
 */
import { statSync, writeFileSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import { composePictures } from './exercise-pictures/compose.mjs';
import { webp, writeClip } from './exercise-pictures/encode.mjs';
import {
  digest,
  inProject,
  keepOnly,
  mapInParallel,
  readPoses,
  readRelatives,
  writeOnce,
} from './exercise-pictures/files.mjs';
import { manifest, mediaSetModule } from './exercise-pictures/tables.mjs';

const THUMBS = 'apps/mobile/public/pictures/thumbs';
const STILLS = 'apps/mobile/public/pictures/stills';
const CLIPS = 'apps/server/media/v3/clips';
const TABLES = 'apps/mobile/src/domain/training/media/tables';

const poses = readPoses();
const keys = Object.keys(poses).sort();
const drawn = await mapInParallel(keys, draw);

keepOnly(
  THUMBS,
  drawn.map(({ thumb }) => thumb),
);
keepOnly(
  STILLS,
  drawn.map(({ still }) => still),
);
keepOnly(
  CLIPS,
  drawn.map(({ clip }) => clip),
);
const rows = drawn.map(({ key, tag, still, clip }) => [key, tag, sizeOf(still), sizeOf(clip)]);
write(`${TABLES}/media-set.generated.ts`, mediaSetModule(rows, readRelatives()));
write('apps/server/media/v3/manifest.json', manifest(rows));
console.log(`${rows.length} exercises`);

async function draw(key) {
  const { thumb, still, frames, notes } = await composePictures(poses[key]);
  for (const note of notes) console.warn(`${key}: ${note}`);
  const tag = digest(thumb, still, ...frames);
  const files = {
    thumb: `${THUMBS}/${key}.${tag}.webp`,
    still: `${STILLS}/${key}.${tag}.webp`,
    clip: `${CLIPS}/${key}.${tag}.mp4`,
  };
  await writeOnce(files.thumb, async (file) => writeFile(file, await webp(thumb, 60)));
  await writeOnce(files.still, async (file) => writeFile(file, await webp(still)));
  await writeOnce(files.clip, (file) => writeClip(frames, file));
  return { key, tag, ...files };
}

function sizeOf(path) {
  return statSync(inProject(path)).size;
}

function write(path, text) {
  writeFileSync(inProject(path), text);
}

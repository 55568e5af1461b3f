/**
 * Draws exercises into one picture, as their page and as a list shows them, without writing any file of the app:
 *
 *   node scripts/exercise-sheet.mjs SHEET.png EXERCISE…
 *
 * What a beginner could copy wrongly is to be drawn again.
 */
import sharp from 'sharp';
import { composePictures, STILL } from './exercise-pictures/compose.mjs';
import { mapInParallel, readPoses } from './exercise-pictures/files.mjs';

const COLUMNS = 3;
const LABEL = 22;
const THUMB = 56;

const [file, ...ids] = process.argv.slice(2);
if (!file || ids.length === 0) throw new Error('Name the picture to write, and the exercises to draw.');

const poses = readPoses();
const [width, height] = [STILL.width + 16, STILL.height + LABEL];
const tiles = await mapInParallel(ids, async (id, i) => {
  if (!poses[id]) throw new Error(`${id} has no poses.`);
  const { still, thumb, notes } = await composePictures(poses[id]);
  for (const note of notes) console.warn(`${id}: ${note}`);
  const [left, top] = [(i % COLUMNS) * width, Math.floor(i / COLUMNS) * height];
  return [
    { input: Buffer.from(label(id)), left, top },
    { input: Buffer.from(still), left, top: top + LABEL },
    {
      input: await sharp(Buffer.from(thumb)).resize(THUMB).png().toBuffer(),
      left: left + STILL.width - THUMB,
      top: top + LABEL,
    },
  ];
});
const page = {
  width: Math.min(ids.length, COLUMNS) * width,
  height: Math.ceil(ids.length / COLUMNS) * height,
  channels: 3,
  background: '#c9d3ce',
};
await sharp({ create: page }).composite(tiles.flat()).png().toFile(file);

function label(id) {
  return `<svg width="${STILL.width}" height="${LABEL}"><text x="6" y="16" font-family="sans-serif" font-size="15">${id}</text></svg>`;
}

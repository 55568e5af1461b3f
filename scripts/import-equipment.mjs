/**
 * Makes the app's pictures of gym kit from vector drawings, one named for each piece of equipment.
 *
 *   node scripts/import-equipment.mjs FOLDER
 *   node scripts/import-equipment.mjs FOLDER SHEET.png   # also all of them on one sheet, as lists show them
 *
 * Two pieces that look alike there are to be drawn again.
 */
import { mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { inProject, keepOnly, mapInParallel } from './exercise-pictures/files.mjs';

const PICTURES = 'apps/mobile/public/pictures/equipment';
/** Three pixels for each point of the largest place that shows them. */
const SIDE = 144;

const [folder, sheet] = process.argv.slice(2);
if (!folder) throw new Error('Name the folder of the drawings.');

const ids = readdirSync(folder)
  .filter((file) => file.endsWith('.svg'))
  .map((file) => file.slice(0, -'.svg'.length))
  .sort();
mkdirSync(inProject(PICTURES), { recursive: true });
await mapInParallel(ids, async (id) => {
  writeFileSync(
    inProject(`${PICTURES}/${id}.webp`),
    await drawn(id, SIDE).webp({ quality: 80, effort: 6 }).toBuffer(),
  );
});
keepOnly(
  PICTURES,
  ids.map((id) => `${PICTURES}/${id}.webp`),
);
if (sheet) await writeSheet(sheet);
console.log(`${ids.length} pictures`);

function drawn(id, side) {
  const svg = readFileSync(join(folder, `${id}.svg`), 'utf8');
  return sharp(Buffer.from(svg.replace('<svg ', `<svg width="${side}" height="${side}" `)));
}

/** 44 points at twice the size, on the light theme's tiles and under them on the dark theme's. */
async function writeSheet(file) {
  const [columns, side, tile, label] = [12, 88, 112, 18];
  const [width, height] = [tile + 12, 2 * tile + label + 16];
  const tiles = await mapInParallel(ids, async (id, i) => {
    const [left, top] = [(i % columns) * width + 6, Math.floor(i / columns) * height + 6];
    const picture = await drawn(id, side).png().toBuffer();
    const inset = (tile - side) / 2;
    return [
      { input: ground(tile, id, label), left, top },
      { input: picture, left: left + inset, top: top + inset },
      { input: picture, left: left + inset, top: top + tile + inset },
    ];
  });
  const page = { width: columns * width, height: Math.ceil(ids.length / columns) * height, channels: 3 };
  await sharp({ create: { ...page, background: '#F7F3EA' } })
    .composite(tiles.flat())
    .png()
    .toFile(file);
}

function ground(tile, id, label) {
  return Buffer.from(`<svg width="${tile}" height="${2 * tile + label}">
  <rect x="1" y="1" width="${tile - 2}" height="${tile - 2}" rx="28" fill="#fff" stroke="#D8D8CE" stroke-width="2"/>
  <rect y="${tile}" width="${tile}" height="${tile}" fill="#1C241E"/>
  <rect x="2" y="${tile + 2}" width="${tile - 4}" height="${tile - 4}" rx="28" fill="#fff" opacity="0.85"/>
  <text x="${tile / 2}" y="${2 * tile + 13}" text-anchor="middle" font-family="sans-serif" font-size="11">${id}</text>
</svg>`);
}

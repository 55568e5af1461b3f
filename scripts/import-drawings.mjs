/**
 * Makes the app's pictures and table of licensed drawings.
 *
 *   node scripts/import-drawings.mjs FOLDER
 *
 * FOLDER holds `exercises-everkinetic.json` and the folder `exercise-drawings`, with two vector drawings of each exercise.
 * exercise-pictures/drawing-matches.json tells which is the start and which exercises of the catalog they show. Licence
 * and credit stand in apps/mobile/public/pictures/licensed/LICENSE.md.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { inProject, keepOnly, mapInParallel, readMatches, writeOnce } from './exercise-pictures/files.mjs';
import { licensedModule } from './exercise-pictures/tables.mjs';

const PICTURES = 'apps/mobile/public/pictures/licensed';
const LARGE = { width: 560, height: 480 };
const SMALL = { width: 168, height: 168 };
const PIXELS_PER_UNIT = 3;
const MARGIN = 6;
const DARKER = 1.8;

const [folder] = process.argv.slice(2);
if (!folder) throw new Error('Name the folder of the drawings.');

const titles = new Map(read('exercises-everkinetic.json').map(({ num, name }) => [num, name]));
const drawings = readMatches().filter(
  ({ unusable, fits, similar }) => !unusable && fits.length + similar.length > 0,
);
const files = await mapInParallel(drawings, convert);
keepOnly(PICTURES, [...files.flat(), `${PICTURES}/LICENSE.md`]);
// Some titles name another movement than the one that is drawn.
const rows = drawings.map(({ num, title = titles.get(num), fits, similar }) => [num, title, fits, similar]);
writeFileSync(
  inProject('apps/mobile/src/domain/training/media/tables/licensed.generated.ts'),
  licensedModule(rows),
);
console.log(`${rows.length} drawings`);

function read(file) {
  return JSON.parse(readFileSync(join(folder, file), 'utf8'));
}

async function convert({ num, start, end }) {
  const pages = await pagesOf(num, [start, end]);
  const both = await inkBox(
    await sharp(pages[0])
      .composite([{ input: pages[1], blend: 'darken' }])
      .png()
      .toBuffer(),
  );
  const pictures = {
    start: () => picture(pages[0], both, LARGE),
    end: () => picture(pages[1], both, LARGE),
    // The end tells exercises apart; many begin alike.
    small: async () => picture(pages[1], await inkBox(pages[1]), SMALL, true),
  };
  return Promise.all(
    Object.entries(pictures).map(async ([name, make]) => {
      const path = `${PICTURES}/everkinetic_${num}_${name}.webp`;
      await writeOnce(path, async (file) => writeFileSync(file, await make()));
      return path;
    }),
  );
}

/** Both drawings, each on a white page of one size and on one ground line, so that the figure doesn't jump. */
async function pagesOf(num, positions) {
  const drawings = await Promise.all(
    positions.map((when) =>
      sharp(sized(readFileSync(join(folder, `exercise-drawings/${num}-${when}.svg`), 'utf8')))
        .flatten({ background: '#fff' })
        .png()
        .toBuffer({ resolveWithObject: true }),
    ),
  );
  const [width, height] = ['width', 'height'].map((side) =>
    Math.max(...drawings.map(({ info }) => info[side])),
  );
  return Promise.all(
    drawings.map(({ data, info }) => {
      const left = Math.floor((width - info.width) / 2);
      const room = { left, right: width - info.width - left, top: height - info.height, bottom: 0 };
      return sharp(data)
        .extend({ ...room, background: '#fff' })
        .png()
        .toBuffer();
    }),
  );
}

/** The size that a drawing gives for itself isn't always to scale with the other of its pair; its view box is. */
function sized(svg) {
  const [, width, height] = svg.match(/viewBox="0 0 ([\d.]+) ([\d.]+)"/);
  const size = `width="${width * PIXELS_PER_UNIT}" height="${height * PIXELS_PER_UNIT}"`;
  return Buffer.from(svg.replace(/width="[^"]*" height="[^"]*"/, size));
}

async function inkBox(page) {
  const { info } = await sharp(page)
    .trim({ background: '#fff', threshold: 24 })
    .toBuffer({ resolveWithObject: true });
  return { left: -info.trimOffsetLeft, top: -info.trimOffsetTop, width: info.width, height: info.height };
}

function picture(page, box, { width, height }, isSmall = false) {
  const resized = sharp(page)
    .extract(box)
    .resize(width - 2 * MARGIN, height - 2 * MARGIN, {
      fit: isSmall ? 'contain' : 'inside',
      background: '#fff',
    });
  // Made small, thin lines fade to grey.
  return (isSmall ? resized.linear(DARKER, 255 * (1 - DARKER)) : resized)
    .extend({ top: MARGIN, bottom: MARGIN, left: MARGIN, right: MARGIN, background: '#fff' })
    .webp({ quality: isSmall ? 60 : 50, effort: 6 })
    .toBuffer();
}

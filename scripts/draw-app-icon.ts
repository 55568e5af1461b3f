/**
 * Draws the pictures by which a phone shows the app: its icon, the first screen while it starts, and the small mark of
 * its notifications. Run by hand when the mark changes:
 *
 *   npx tsx scripts/draw-app-icon.ts
 */
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import { velmoRibbon, velmoSquare } from '../apps/mobile/src/ui/theme/brand';

const FOLDER = new URL('../apps/mobile/assets/app-icon/', import.meta.url);
const GROUND = '#111713';
const MARK = '#F2542D';

/** The middle of the mark, in its own units; it is 612 of them wide. */
const MIDDLE = { x: 322, y: 180 };

await Promise.all([
  draw('icon', { size: 1024, markWidth: 0.66, color: MARK, ground: GROUND }),
  // Phones cut this one to their own shape: only a circle of two thirds is always seen.
  draw('foreground', { size: 1024, markWidth: 0.5, color: MARK }),
  draw('splash', { size: 1024, markWidth: 0.95, color: MARK }),
  // Android takes only the outline of it.
  draw('notification', { size: 96, markWidth: 0.92, color: '#FFFFFF' }),
]);

type Picture = {
  /** In pixels. */
  readonly size: number;
  /** The mark's share of the picture's width. */
  readonly markWidth: number;
  readonly color: string;
  readonly ground?: string;
};

async function draw(name: string, { size, markWidth, color, ground = 'none' }: Picture): Promise<void> {
  const scale = (markWidth * size) / 612;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${size}" height="${size}">
    <rect width="100%" height="100%" fill="${ground}"/>
    <g fill="${color}" transform="translate(${size / 2} ${size / 2}) scale(${scale}) translate(${-MIDDLE.x} ${-MIDDLE.y})">
      <path d="${velmoRibbon}"/><path d="${velmoSquare}"/>
    </g>
  </svg>`;
  await sharp(Buffer.from(svg))
    .png({ compressionLevel: 9 })
    .toFile(fileURLToPath(new URL(`${name}.png`, FOLDER)));
}

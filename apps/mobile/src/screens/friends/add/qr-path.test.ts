/*
 * Checks the QR path by drawing it into pixels and letting a real barcode reader decode them, so
 * an error in the geometry, the quiet edge or the encoding shows up as an unreadable or different
 * text.
 */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { friendCode } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import { qrPath } from './qr-path';

const PIXELS = 4;

/** The picture that the path draws: black rectangles on white. */
function drawn({ size, path }: ReturnType<typeof qrPath>) {
  const width = size * PIXELS;
  // White and opaque throughout. The loop later blackens three of the four bytes per pixel and
  // leaves alpha at 255.
  const data = new Uint8ClampedArray(width * width * 4).fill(255);
  // Each match is one run of dark modules. "M4 4h7" fills columns 16 to 43 in rows 16 to 19, at
  // four pixels a module.
  for (const [, x = 0, y = 0, length = 0] of path.matchAll(/M(\d+) (\d+)h(\d+)/g)) {
    for (let row = +y * PIXELS; row < (+y + 1) * PIXELS; row++) {
      for (let column = +x * PIXELS; column < (+x + +length) * PIXELS; column++) {
        data.fill(0, (row * width + column) * 4, (row * width + column) * 4 + 3);
      }
    }
  }
  return { data, width, height: width, colorSpace: 'srgb' } as const;
}

// A short name and one of the longest allowed length, 24 characters, so codes for differing
// amounts of text are covered.
it.each(['mona', 'a_username_of_24_letters'])('draws a code that a camera reads: %s', async (username) => {
  const wasm = createRequire(import.meta.url).resolve('zxing-wasm/reader/zxing_reader.wasm');
  const wasmBinary = new Uint8Array(readFileSync(wasm)).buffer;
  // The reader's binary is loaded from the installed package, so the test needs no network.
  await prepareZXingModule({ overrides: { wasmBinary }, fireImmediately: true });
  const [code, ...others] = await readBarcodes(drawn(qrPath(friendCode(username))) as ImageData);
  expect(code).toMatchObject({ text: friendCode(username), format: 'QRCode', ecLevel: 'M' });
  expect(others).toEqual([]);
});

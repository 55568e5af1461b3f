import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from '../root.mjs';

const PICTURES = 'apps/mobile/public/pictures';
const MODULE = 'apps/mobile/src/device/picture-files.generated.ts';

/** Where a phone finds each built-in picture. Browsers find them by name. */
export const builtInPictures = {
  name: 'built-in-pictures',
  // Their contents don't matter, but reading them is quick.
  inputs: pictureFiles,
  make() {
    const rows = pictureFiles().map((path) => {
      const name = path.slice(PICTURES.length + 1, -'.webp'.length);
      return `  '${name}': () => require('../../public/pictures/${name}.webp'),`;
    });
    const text = `/** Each picture is loaded when it is first asked for. */
export const PICTURE_FILES: Readonly<Record<string, () => number>> = {
${rows.join('\n')}
};
`;
    return { [MODULE]: text };
  },
};

function pictureFiles() {
  return readdirSync(join(ROOT, PICTURES), { recursive: true })
    .map((path) => `${PICTURES}/${path.replaceAll('\\', '/')}`)
    .filter((path) => path.endsWith('.webp'))
    .sort();
}

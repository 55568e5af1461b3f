import { readFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Hono } from 'hono';
import { Refusal } from '../refusal';

const HERE = dirname(fileURLToPath(import.meta.url));
const MEDIA = join(HERE, '../../media/v3');
/** The app has the same pictures built in: there is no second copy of them. */
const STILLS = join(HERE, '../../../mobile/public/pictures/stills');

/** Each file has its fingerprint in its name, so a phone or browser may keep it for good. */
const FILE_NAME = /^[a-z0-9_]+\.[0-9a-f]{8}\.(webp|mp4)$/;
const TYPES: Readonly<Record<string, string>> = { webp: 'image/webp', mp4: 'video/mp4' };

/** The exercise pictures and clips, with the list of the sets that are here. */
export const mediaRoutes = new Hono()
  .get('/manifest.json', async (context) =>
    context.json(JSON.parse(await readFile(join(MEDIA, 'manifest.json'), 'utf8'))),
  )
  .get('/clips/:name', ({ req }) => answerFile(join(MEDIA, 'clips'), req.param('name')))
  .get('/stills/:name', ({ req }) => answerFile(STILLS, req.param('name')));

async function answerFile(folder: string, name: string): Promise<Response> {
  const type = TYPES[FILE_NAME.exec(name)?.[1] ?? ''];
  if (!type) throw new Refusal(404, 'NOT_FOUND');
  const content = await readFile(join(folder, name)).catch((error: NodeJS.ErrnoException) => {
    throw error.code === 'ENOENT' ? new Refusal(404, 'NOT_FOUND') : error;
  });
  return new Response(content, {
    headers: { 'content-type': type, 'cache-control': 'public, max-age=31536000, immutable' },
  });
}

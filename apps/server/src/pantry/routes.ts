import { checks } from '@velmo/contracts';
import { type PantryReading, pantryReplySchema } from '@velmo/nutrition';
import { Hono } from 'hono';
import * as z from 'zod/mini';
import type { Sessions } from '../accounts/sessions';
import { consented } from '../consents';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { Refusal } from '../refusal';
import { signedIn } from '../signed-in';
import { readPantry } from './read-pantry';

const request = z.strictObject({
  requestId: z.uuid(),
  prompt: checks.trimmedText(1, 1000),
  now: z.optional(z.iso.datetime()),
});

/** What somebody has at home, in their own words. */
export const pantryRoutes = (database: Database, sessions: Sessions, provider: string | undefined) =>
  new Hono()
    .use(signedIn(sessions))

    .post('/interpret', consented(database, provider, 'coach'), async (context) => {
      const { prompt, now } = await readBody(context, request);
      const reading = readOrRefuse(prompt, now);
      return context.json(pantryReplySchema.parse({ source: 'ai', ...reading }));
    });

function readOrRefuse(prompt: string, now: string | undefined): PantryReading {
  try {
    return readPantry(prompt, now);
  } catch {
    throw new Refusal(422, 'UNREADABLE', 'An amount or a name is beyond what a pantry holds.');
  }
}

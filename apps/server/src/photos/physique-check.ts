import {
  PHYSIQUE_CHECK_SAFETY,
  type PhysiqueCheckRequest,
  type PhysiqueCheckResult,
  physiqueCheckRequestSchema,
  physiqueCheckResultSchema,
  physiqueTextIsAllowed,
} from '@velmo/contracts';
import { Hono } from 'hono';
import type { Sessions } from '../accounts/sessions';
import { consented } from '../consents';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { signedIn } from '../signed-in';
import { samplePhysique } from './sample-physique';

/** Photos of the user's body. This server looks at none of them, and says so in its result; it keeps none either. */
export const physiqueCheckRoutes = (database: Database, sessions: Sessions, provider: string | undefined) =>
  new Hono()
    .use(signedIn(sessions))
    .use(consented(database, provider, 'food_photo'))
    .post('/', async (context) =>
      context.json(assessment(await readBody(context, physiqueCheckRequestSchema))),
    );

function assessment({ current, baseline, baselineDays, locale }: PhysiqueCheckRequest): PhysiqueCheckResult {
  const hasBaseline = baseline.length > 0;
  const { wins, ...rest } = samplePhysique(locale, hasBaseline);
  const allowed = wins.filter(physiqueTextIsAllowed);
  return physiqueCheckResultSchema.parse({
    ...rest,
    // So that one can try what the app does when the photos don't do.
    canAssess: current.length > 1,
    wins: allowed,
    schemaVersion: 1,
    status: 'unconfirmed',
    poses: current.map(({ pose }) => pose),
    hasBaseline,
    baselineDays: hasBaseline ? baselineDays : null,
    locale,
    withheld: wins.length - allowed.length,
    safety: PHYSIQUE_CHECK_SAFETY[locale],
  });
}

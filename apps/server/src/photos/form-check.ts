import {
  FORM_CHECK_SAFETY,
  type FormCheckRequest,
  type FormCheckResult,
  formCheckRequestSchema,
  formCheckResultSchema,
  formGroupForFamily,
  formTextIsAllowed,
} from '@velmo/contracts';
import { Hono } from 'hono';
import type { Sessions } from '../accounts/sessions';
import { consented } from '../consents';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { signedIn } from '../signed-in';
import { sampleReview } from './sample-review';

/** Stills of a movement. This server looks at none of them, and says so in its notes; it keeps none either. */
export const formCheckRoutes = (database: Database, sessions: Sessions, provider: string | undefined) =>
  new Hono()
    .use(signedIn(sessions))
    .use(consented(database, provider, 'food_photo'))
    .post('/', async (context) => context.json(review(await readBody(context, formCheckRequestSchema))));

function review({ exerciseId, movementFamily, view, frames, locale }: FormCheckRequest): FormCheckResult {
  const { observations, ...rest } = sampleReview(locale, frames.length);
  // So that one can try what the app does when the frames don't do.
  const canAssess = view !== 'angle';
  const allowed = canAssess ? observations.filter(({ text }) => formTextIsAllowed(text)) : [];
  return formCheckResultSchema.parse({
    ...rest,
    canAssess,
    observations: allowed,
    schemaVersion: 1,
    status: 'unconfirmed',
    exerciseId,
    group: formGroupForFamily(movementFamily),
    view,
    framesUsed: frames.length,
    locale,
    withheld: canAssess ? observations.length - allowed.length : 0,
    safety: FORM_CHECK_SAFETY[locale],
  });
}

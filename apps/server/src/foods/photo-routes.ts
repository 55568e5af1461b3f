/*
 * Answers photo uploads after sign-in and consent, which guard both routes at once; a meal is read
 * from its note, while a label, like a meal without a note, gets a fixed sample.
 */
import { mealPhotoRequestSchema } from '@velmo/contracts';
import { resolvedMealEstimateSchema } from '@velmo/nutrition';
import { Hono } from 'hono';
import type { Sessions } from '../accounts/sessions';
import { consented } from '../consents';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { signedIn } from '../signed-in';
import { describedMeal } from './described-meal';
import { SAMPLE_LABEL, samplePlate } from './sample-answers';

/** Photos of meals and of labels. This server sees none of them: it reads the note, or says that it can't see. */
export const photoRoutes = (database: Database, sessions: Sessions, provider: string | undefined) =>
  new Hono()
    .use(signedIn(sessions))
    .use(consented(database, provider, 'food_photo'))

    .post('/meal', async (context) => {
      const { note, country } = await readBody(context, mealPhotoRequestSchema);
      // A note that names no known food doesn't fall back to the sample plate: it gives `isFood`
      // false and no items.
      const answer = note ? describedMeal(note, country) : samplePlate();
      return context.json(resolvedMealEstimateSchema.parse(answer));
    })

    .post('/label', async (context) => {
      // The result isn't used; reading it still refuses a malformed body.
      await readBody(context, mealPhotoRequestSchema);
      return context.json({ extraction: SAMPLE_LABEL });
    });

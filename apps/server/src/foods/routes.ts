/*
 * Looks up barcodes in a fixed table and reads meals from text, both behind sign-in; only the text
 * route also asks for consent.
 */
import { mealTextRequestSchema } from '@velmo/contracts';
import { resolvedMealEstimateSchema } from '@velmo/nutrition';
import { Hono } from 'hono';
import type { Sessions } from '../accounts/sessions';
import { consented } from '../consents';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { signedIn } from '../signed-in';
import { describedMeal } from './described-meal';
import { SAMPLE_PRODUCTS } from './sample-answers';

/** Packaged products by their barcode, and meals in the user's own words. */
export const foodRoutes = (database: Database, sessions: Sessions, provider: string | undefined) =>
  new Hono()
    .use(signedIn(sessions))

    // Whatever isn't here is looked up elsewhere: "not_found" would end the search.
    .get('/products/:barcode', (context) => {
      // An object is a product, null a code known to have none, and undefined a code that isn't
      // listed. The last two must stay apart, so the check further down is for null itself and not
      // for any falsy value.
      const product = SAMPLE_PRODUCTS[context.req.param('barcode')];
      if (product) return context.json({ status: 'found', product });
      return context.json({ status: product === null ? 'not_found' : 'unavailable', product: null });
    })

    .post('/describe', consented(database, provider, 'food_photo'), async (context) => {
      const { text, country, previous } = await readBody(context, mealTextRequestSchema);
      // A first description and a correction of `previous` take the same path and must fit the
      // same schema.
      return context.json(resolvedMealEstimateSchema.parse(describedMeal(text, country, previous)));
    });

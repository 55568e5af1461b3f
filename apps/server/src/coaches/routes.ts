import {
  type CoachScopes,
  coachInviteCodeSchema,
  coachJoinSchema,
  coachScopesSchema,
  coachSummaryUploadSchema,
  nutritionReviewRequestSchema,
  nutritionReviewRespondSchema,
} from '@velmo/contracts';
import { Hono } from 'hono';
import * as z from 'zod/mini';
import type { Sessions } from '../accounts/sessions';
import type { Database } from '../database';
import { readBody } from '../read-body';
import { signedIn } from '../signed-in';
import { createCoachLinks } from './links';
import { createReviews, shownReview } from './reviews';
import { SAMPLE_DIETITIAN } from './sample-dietitian';

const DONE = { done: true };

/** Whom the user lets in. Nobody suggests anything here yet. */
export function coachAccessRoutes(database: Database, sessions: Sessions) {
  const links = createCoachLinks(database);
  const reviews = createReviews(database, links);
  /** Who no longer sees the food keeps none of what was sent, also when the code is entered once more. */
  const share = (accountId: string, coachId: string, { nutrition }: CoachScopes, save: () => void) =>
    database.transaction(() => {
      save();
      if (!nutrition) reviews.removeAllOf(accountId, coachId);
    });
  return new Hono()
    .use(signedIn(sessions))

    .get('/', (context) =>
      context.json({ links: links.linksOf(context.var.claims.accountId), suggestions: [] }),
    )

    .post('/lookup', async (context) => {
      const { code } = await readBody(context, z.object({ code: coachInviteCodeSchema }));
      return context.json(links.coachOf(code));
    })

    .post('/join', async (context) => {
      const { code, ...join } = await readBody(context, coachJoinSchema);
      links.coachOf(code);
      const { accountId } = context.var.claims;
      share(accountId, SAMPLE_DIETITIAN.id, join.scopes, () => links.join(accountId, join));
      return context.json(DONE);
    })

    .post('/:coachId/scopes', async (context) => {
      const { scopes } = await readBody(context, z.object({ scopes: coachScopesSchema }));
      const { accountId } = context.var.claims;
      const coachId = context.req.param('coachId');
      share(accountId, coachId, scopes, () => links.setScopes(accountId, coachId, scopes));
      return context.json(DONE);
    })

    .post('/:coachId/summary', async (context) => {
      const { summary } = await readBody(context, coachSummaryUploadSchema);
      links.keepSummary(context.var.claims.accountId, context.req.param('coachId'), summary);
      return context.json(DONE);
    })

    .delete('/:coachId', (context) => {
      const { accountId } = context.var.claims;
      const coachId = context.req.param('coachId');
      database.transaction(() => {
        links.revoke(accountId, coachId);
        reviews.removeAllOf(accountId, coachId);
      });
      return context.json(DONE);
    });
}

/** A week of eating, for a dietitian whom the user has let in. */
export function reviewRoutes(database: Database, sessions: Sessions) {
  const reviews = createReviews(database, createCoachLinks(database));
  return new Hono()
    .use(signedIn(sessions))

    .get('/', (context) =>
      context.json(reviews.answeredReviewsOf(context.var.claims.accountId).map(shownReview)),
    )

    .post('/', async (context) => {
      const request = await readBody(context, nutritionReviewRequestSchema);
      return context.json(shownReview(reviews.send(context.var.claims.accountId, request)));
    })

    .post('/:id/respond', async (context) => {
      const action = await readBody(context, nutritionReviewRespondSchema);
      const review = reviews.respond(context.var.claims.accountId, context.req.param('id'), action);
      return context.json(shownReview(review));
    })

    .delete('/:id', (context) => {
      reviews.remove(context.var.claims.accountId, context.req.param('id'));
      return context.json(DONE);
    });
}

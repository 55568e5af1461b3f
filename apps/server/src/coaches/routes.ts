/*
 * Offers two groups of routes for signed-in users, one for links and suggestions and one for
 * reviews. Handlers check the body, take the account from the session and never from the request,
 * and leave the rules to the links, reviews and suggestions. Steps that touch several of these run
 * in one transaction. The groups build their own instances, which works because what they share is
 * in the database.
 */
import {
  type CoachScopes,
  coachInviteCodeSchema,
  coachJoinSchema,
  coachRespondSchema,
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
import { createReviews } from './reviews';
import { SAMPLE_SUGGESTIONS, SAMPLE_TRAINER } from './sample-trainer';
import { createSuggestions } from './suggestions';

const DONE = { done: true };

/** Whom the user lets in, and what they suggest. */
export function coachAccessRoutes(database: Database, sessions: Sessions) {
  const links = createCoachLinks(database);
  const reviews = createReviews(database, links);
  const suggestions = createSuggestions(database);
  /** Who no longer sees the food keeps none of what was sent, also when the code is entered once more. */
  const forgetUnseen = (accountId: string, coachId: string, { nutrition }: CoachScopes): void => {
    if (!nutrition) reviews.removeAllOf(accountId, coachId);
  };
  return new Hono()
    .use(signedIn(sessions))

    .get('/', (context) => {
      const { accountId } = context.var.claims;
      // Unlike the list of reviews, this only reads.
      return context.json({
        links: links.linksOf(accountId),
        suggestions: suggestions.suggestionsOf(accountId),
      });
    })

    .post('/lookup', async (context) => {
      // Shows whom a code belongs to without storing anything, so the user can look before
      // joining. An unknown code is a 404.
      const { code } = await readBody(context, z.object({ code: coachInviteCodeSchema }));
      const { name, bio } = links.coachOf(code);
      return context.json({ coachName: name, coachBio: bio });
    })

    .post('/join', async (context) => {
      // The code only serves to find the coach; the rest, name and scopes, goes into the link.
      const { code, ...join } = await readBody(context, coachJoinSchema);
      const { id: coachId } = links.coachOf(code);
      const { accountId } = context.var.claims;
      // The link, the forgetting and the suggestions belong together: if a later step fails, the
      // new scopes must not stand beside reviews that should be gone.
      database.transaction(() => {
        const isNew = links.join(accountId, coachId, join);
        forgetUnseen(accountId, coachId, join.scopes);
        // Only the trainer has suggestions to send. Joining again sends none, but after the link
        // was removed the user counts as new and gets them once more.
        if (isNew && coachId === SAMPLE_TRAINER.id) suggestions.send(accountId, coachId, SAMPLE_SUGGESTIONS);
      });
      return context.json(DONE);
    })

    .post('/suggestions/:id/respond', async (context) => {
      const { accept } = await readBody(context, coachRespondSchema);
      // The account goes along with the id, so a user can't answer a suggestion made to somebody
      // else.
      suggestions.respond(context.var.claims.accountId, context.req.param('id'), accept);
      return context.json(DONE);
    })

    .post('/:coachId/scopes', async (context) => {
      const { scopes } = await readBody(context, z.object({ scopes: coachScopesSchema }));
      const { accountId } = context.var.claims;
      const coachId = context.req.param('coachId');
      database.transaction(() => {
        // Throws 404 if there is no link, and then nothing is forgotten either.
        links.setScopes(accountId, coachId, scopes);
        forgetUnseen(accountId, coachId, scopes);
      });
      return context.json(DONE);
    })

    .post('/:coachId/summary', async (context) => {
      const { summary } = await readBody(context, coachSummaryUploadSchema);
      // The summary is stored only as far as the link's scopes allow.
      links.keepSummary(context.var.claims.accountId, context.req.param('coachId'), summary);
      return context.json(DONE);
    })

    .delete('/:coachId', (context) => {
      const { accountId } = context.var.claims;
      const coachId = context.req.param('coachId');
      // Without a link this still succeeds, so the phone can repeat it when the answer got lost.
      // Answered suggestions outlast the link; reviews don't.
      database.transaction(() => {
        links.revoke(accountId, coachId);
        suggestions.withdrawPending(accountId, coachId);
        reviews.removeAllOf(accountId, coachId);
      });
      return context.json(DONE);
    });
}

/** A week of eating, for a dietitian whom the user has let in. */
export function reviewRoutes(database: Database, sessions: Sessions) {
  // Has its own links, yet a scope changed through the other routes counts at once, as each check
  // reads the database.
  const reviews = createReviews(database, createCoachLinks(database));
  return new Hono()
    .use(signedIn(sessions))

    .get('/', (context) =>
      context.json(reviews.answeredReviewsOf(context.var.claims.accountId).map(reviews.shown)),
    )

    .post('/', async (context) => {
      const request = await readBody(context, nutritionReviewRequestSchema);
      // Replies pass through shown, which leaves out the packet and adds the coach's name.
      return context.json(reviews.shown(reviews.send(context.var.claims.accountId, request)));
    })

    .post('/:id/respond', async (context) => {
      const action = await readBody(context, nutritionReviewRespondSchema);
      const review = reviews.respond(context.var.claims.accountId, context.req.param('id'), action);
      return context.json(reviews.shown(review));
    })

    .delete('/:id', (context) => {
      // An unknown id, or one of another account, changes nothing and still gets the same answer.
      reviews.remove(context.var.claims.accountId, context.req.param('id'));
      return context.json(DONE);
    });
}

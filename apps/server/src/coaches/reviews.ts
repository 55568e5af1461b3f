/*
 * Stores each review as JSON beside columns for its account, coach and time. A review starts as
 * pending, becomes replied when the user's list is read, and then moves along STEPS. Deleting
 * empties the JSON but leaves the row, so a review can vanish from the list and still count toward
 * the week. Whether a coach may see food is asked of the links at the time of sending.
 */
import { randomUUID } from 'node:crypto';
import {
  MAX_NUTRITION_REVIEWS_PER_WEEK,
  MAX_OPEN_NUTRITION_REVIEWS,
  MS_PER_DAY,
  type NutritionReviewReply,
  type NutritionReviewRequest,
  type NutritionReviewRespond,
  type NutritionReviewStatus,
} from '@velmo/contracts';
import type { Database } from '../database';
import { Refusal } from '../refusal';
import type { CoachLinks } from './links';
import { sampleReply } from './sample-dietitian';

/**
 * The account isn't part of this; it stands only in its own column, so queries have to filter by
 * it.
 */
type Review = NutritionReviewRequest & {
  readonly id: string;
  readonly sentAt: string;
  readonly status: NutritionReviewStatus;
  readonly reply?: NutritionReviewReply;
  readonly before?: NutritionReviewRespond['before'];
};

/** From which status each action leads to which. Who asks again, since the answer got lost, hears the same. */
const STEPS = {
  apply: { from: 'replied', to: 'applied' },
  dismiss: { from: 'replied', to: 'dismissed' },
  undo: { from: 'applied', to: 'replied' },
} as const satisfies Record<NutritionReviewRespond['action'], Record<'from' | 'to', NutritionReviewStatus>>;

export type Reviews = ReturnType<typeof createReviews>;

/** The weeks of eating that users have sent to a dietitian, with the replies. */
export function createReviews(database: Database, links: CoachLinks) {
  /** The newest first. */
  function reviewsOf(accountId: string): Review[] {
    const rows = database.all<{ review: string }>(
      'SELECT review FROM nutrition_reviews WHERE account_id = ? AND review IS NOT NULL ORDER BY number DESC',
      [accountId],
    );
    return rows.map(({ review }) => JSON.parse(review));
  }

  // The id alone picks the row, so callers must take the review from the account's own list. The
  // sent_at column stays as it was, and with it the week's count.
  function save(review: Review): Review {
    database.run('UPDATE nutrition_reviews SET review = ? WHERE id = ?', [JSON.stringify(review), review.id]);
    return review;
  }

  function refuseTooMany(accountId: string, coachId: string): void {
    // Counted for this coach only. Deleted reviews aren't in the list, so they don't wait.
    const waiting = reviewsOf(accountId).filter(
      (review) => review.coachId === coachId && review.status === 'pending',
    );
    if (waiting.length >= MAX_OPEN_NUTRITION_REVIEWS) throw new Refusal(409, 'LIMIT_REACHED');
    // Both times come from toISOString, in UTC and with a fixed width, so comparing them as text
    // compares them in time.
    const weekAgo = new Date(Date.now() - 7 * MS_PER_DAY).toISOString();
    // Counts the rows of all coaches, also emptied ones; otherwise deleting would make room for
    // another review.
    const sent = database.all('SELECT id FROM nutrition_reviews WHERE account_id = ? AND sent_at > ?', [
      accountId,
      weekAgo,
    ]);
    if (sent.length >= MAX_NUTRITION_REVIEWS_PER_WEEK) throw new Refusal(429, 'RATE_LIMITED');
  }

  return {
    reviewsOf,

    /** What the app gets to see: it has the packet itself. */
    shown: ({ packet: _, ...review }: Review) => ({ ...review, displayName: links.nameOf(review.coachId) }),

    /** The sample dietitian has answered by the time that somebody looks. */
    answeredReviewsOf: (accountId: string): Review[] =>
      reviewsOf(accountId).map((review) =>
        review.status === 'pending'
          ? save({ ...review, status: 'replied', reply: sampleReply(review.question) })
          : review,
      ),

    send(accountId: string, request: NutritionReviewRequest): Review {
      const { coachId } = request;
      // Comes before the limits, so a user who doesn't share food hears about consent and not
      // about a limit.
      if (!links.seesFood(accountId, coachId)) throw new Refusal(403, 'CONSENT_REQUIRED');
      refuseTooMany(accountId, coachId);
      const sentAt = new Date().toISOString();
      // The server's own fields come after the request and so win over any of the same name.
      const review: Review = { ...request, id: randomUUID(), sentAt, status: 'pending' };
      database.run(
        'INSERT INTO nutrition_reviews (id, account_id, coach_id, sent_at, review) VALUES (?, ?, ?, ?, ?)',
        [review.id, accountId, coachId, sentAt, JSON.stringify(review)],
      );
      return review;
    },

    respond(accountId: string, id: string, { action, before }: NutritionReviewRespond): Review {
      // Searching the account's own list makes a deleted review, or another user's, a plain 404.
      const review = reviewsOf(accountId).find((each) => each.id === id);
      if (!review) throw new Refusal(404, 'NOT_FOUND');
      const { from, to } = STEPS[action];
      // Must come before the next check: a second "apply" finds "applied", which isn't its
      // starting status, but should succeed. It returns here unsaved, so the first "before" is
      // kept.
      if (review.status === to) return review;
      // A pending review ends here whatever the action is, since no step starts from pending.
      if (review.status !== from) throw new Refusal(409, 'CONFLICT');
      // Each step drops the old "before", and only "apply" puts one in, so after an undo none is
      // left.
      const { before: _, ...rest } = review;
      return save({ ...rest, status: to, ...(action === 'apply' && before && { before }) });
    },

    /** Only the time stays, which the week's limit counts. */
    remove(accountId: string, id: string): void {
      database.run('UPDATE nutrition_reviews SET review = NULL WHERE account_id = ? AND id = ?', [
        accountId,
        id,
      ]);
    },

    // Takes reviews of any status, answered and applied ones included.
    removeAllOf(accountId: string, coachId: string): void {
      database.run('UPDATE nutrition_reviews SET review = NULL WHERE account_id = ? AND coach_id = ?', [
        accountId,
        coachId,
      ]);
    },
  };
}

/*
 * Checks, through the whole phone answer, which exercise ids a chat message asks to have kept in
 * the plan. Each message is answered for a user who trains in a gym, and the ids are read from the
 * lock lists of the proposed actions, so an empty list means that nothing is to be kept. The
 * second group of tests also runs each message against a plan that holds the exercise already, and
 * against one where the user has left it out.
 */
import { expect, it } from 'vitest';
import type { AppState } from '../../../../state/app-state';
import { initialState } from '../../../../state/initial-state';
import { withPlace } from '../../../guide/onboarding/place';
import { answerOnPhone } from '../answer';
import { NO_REVIEW } from '../review';

const NOW = '2027-10-30T09:00:00.000Z';
const IN_GYM = withPlace(initialState(), 'gym');
/**
 * A message that gets no answer, or an answer without a review, falls back to NO_REVIEW, so
 * callers needn't tell the two apart.
 */
const reviewOf = (message: string, state: AppState = IN_GYM) =>
  answerOnPhone(state, { message, now: NOW, forCloud: false })?.review ?? NO_REVIEW;
const keptBy = (message: string, state?: AppState) =>
  reviewOf(message, state).actions?.actions.flatMap((action) =>
    action.kind === 'exercises' ? action.lock : [],
  ) ?? [];

// "a biceps exercise" loses "a" and "exercise" and leaves the muscle, which leads to one usual
// exercise for it. A named exercise, such as pullovers, gives its own id.
it.each([
  ['عايز أزود تمرين باي في يوم الجزء العلوي', ['db_curl']],
  ['add a biceps exercise to my upper-body day', ['db_curl']],
  ['put face pulls in my plan', ['face_pull']],
  ['add pullovers to my back day', ['db_pullover']],
  ['ضيف العقلة للبرنامج', ['pullup']],
  // A muscle, a favourite, one workout and anything else are other wishes.
  ['more biceps', []],
  ['add bench press to my favourites', []],
  ['add some curls to this workout', []],
  ['put me back on the previous plan', []],
  ['add some yoga to my plan', []],
])('%j keeps %j in the plan', (message, ids) => {
  expect(keptBy(message)).toEqual(ids);
});

it.each(['فين تمرين الباي اللي ضفته امبارح؟', 'برضه مفيش باي في تمرين النهارده', 'still no curls today'])(
  '%j is told when they come, and has them kept unless they are',
  (message) => {
    expect(keptBy(message)).toEqual(['db_curl']);
    // With the id locked there is nothing left to confirm, so the answer is words alone.
    const kept = { ...IN_GYM, profile: { ...IN_GYM.profile, lockedExerciseIds: ['db_curl'] } };
    expect(reviewOf(message, kept)).toMatchObject({ actions: null, choices: [], hints: null });
    // What the user has left out has a reason that is told elsewhere.
    const excludedExerciseIds = ['db_curl'];
    const without = { ...IN_GYM, profile: { ...IN_GYM.profile, excludedExerciseIds } };
    // Another exercise for the same muscle may still be proposed, so the list needn't be empty.
    expect(keptBy(message, without)).not.toContain('db_curl');
  },
);

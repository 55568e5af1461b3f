import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { nutritionPrefs } from '../../nutrition/preferences';
import { type EndlessChange, endOf } from '../../program/endless-changes';
import { answerOnPhone } from '../answer';
import { confirmReview } from '../confirm';
import { withProfileUndone } from '../quick-changes';
import { isOpen, NO_REVIEW } from '../review';

const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
const STATE = {
  ...FRESH,
  profile: { ...FRESH.profile, daysPerWeek: 4, durationMinutes: 55, scheduledWeekdays: [1, 3, 4, 6] },
  nutritionPrefs: nutritionPrefs(FRESH, NOW),
};
const answer = (message: string, ...earlier: readonly string[]) =>
  answerOnPhone(STATE, { message, now: NOW, forCloud: false, earlier });

it.each([
  ['got 20 extra mins today lets use em', 75],
  ['معايا خمسة وعشرين دقيقة بالكتير النهارده', 25],
  ['ma3aya 40 de2e2a bas el naharda', 40],
])('takes the length of today from the message itself: "%s"', (message, minutes) => {
  expect(answer(message)?.review.hints?.durationMinutes).toBe(minutes);
});

it('keeps each number of several wishes', () => {
  const { proposal, hints } = answer('three days a week and 45 minutes max')?.review ?? NO_REVIEW;
  expect(proposal?.patch).toMatchObject({ daysPerWeek: 3, durationMinutes: 45 });
  expect(hints).toBeNull();
  const quiet = answer('لا ترسل لي إشعارات من العاشرة مساء حتى السابعة صباحا')?.review.actions?.actions;
  expect(quiet).toMatchObject([{ prefs: { quietStart: '22:00', quietEnd: '07:00' } }]);
});

it('acts on both wishes of a message, or says what it left', () => {
  const { hints, swap } =
    answer('Half an hour today, and can you swap the bench press?')?.review ?? NO_REVIEW;
  expect([hints?.durationMinutes, swap?.exerciseId]).toEqual([30, 'barbell_bench']);
  expect(answer("I'm tired today, full body please")?.reply.en).toContain('"full body please"');
});

it.each(['dont need no deload feelin good', 'lighter week? nah', 'لست متعبًا فلا تخفف التمرين'])(
  'offers nothing that was turned down: "%s"',
  (message) => {
    expect(isOpen(answer(message)?.review ?? NO_REVIEW)).toBe(false);
  },
);

it('asks for what is missing, and takes the answer with what was said before', () => {
  expect(answer('عندي وقت أطول من العادي النهارده')?.reply.en).toMatch(/How many more minutes/);
  const later = answer('20', 'عندي وقت أطول من العادي النهارده');
  expect(later?.review.hints?.durationMinutes).toBe(75);
  expect(answer('squats', 'give me something else instead')?.review.swap?.exerciseId).toBe('barbell_squat');
  expect(answer('thanks', 'give me something else instead')?.reply.en).toMatch(/welcome/);
});

it('does what the user picks when he was asked which wish was meant', () => {
  const asked = { message: 'squats, you know', now: NOW, forCloud: false };
  expect(answerOnPhone(STATE, { ...asked, meant: 'swap' })?.review.swap?.exerciseId).toBe('barbell_squat');
  const kept = answerOnPhone(STATE, { ...asked, meant: 'exclude' })?.review.proposal?.patch;
  expect(kept?.programAdjustments?.add).toMatchObject([{ kind: 'avoidExercise' }]);
});

it.each<[string, EndlessChange | undefined]>([
  ['quit the blocks, please', 'blocks'],
  ['مش عايز مراحل تمرين تاني', 'blocks'],
  ['the trial should end now', 'trial'],
  ['كفاية تركيز على الجلوتس', 'trial'],
  ['when will the trial be over?', undefined],
])('ends what has no end of its own: "%s"', (message, change) => {
  const profile = {
    ...STATE.profile,
    blockPlanStartedAtUtc: NOW,
    trainingTuning: {
      focusMuscles: ['glutes' as const],
      preferredStimulus: 'auto' as const,
      volumeStep: 2,
      reviewAfterDays: 42,
    },
  };
  const asked = { message, now: NOW, forCloud: false };
  const review = answerOnPhone({ ...STATE, profile }, asked)?.review ?? NO_REVIEW;
  expect(review.engine?.action).toEqual(change && { kind: 'end', change });
  if (!change) return;
  const tools = { now: NOW, newId: () => 'id' };
  const { state, profileUndo } = confirmReview({ ...STATE, profile }, review, tools);
  expect(endOf(change, state.profile, NOW)).toBeUndefined();
  expect(profileUndo && withProfileUndone(state, profileUndo).profile).toEqual({
    ...profile,
    preferenceVersion: expect.any(Number),
  });
});

it.each([
  'remind me in 4 days to take the bins out',
  'فكرني بكره الصبح اتمرن',
  'remind me tomorrow about my workout',
])('promises no single reminder: "%s"', (message) => {
  expect(answer(message)?.reply.en).toMatch(/can't remind you just once/);
  expect(isOpen(answer(message)?.review ?? NO_REVIEW)).toBe(false);
});

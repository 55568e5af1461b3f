/*
 * Sends whole messages through answerOnPhone and checks what comes back for someone whose profile
 * holds a certain training style. The state is a fresh one in kilograms with a fixed clock, and
 * answer lays the style over its profile. The cases tell lasting changes, which arrive in
 * review.settings, from a style wanted once, which arrives in review.hints. The last case needs a
 * finished session as well, so it builds its own state.
 */
import type { TrainingProfile } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { testBlock, testPlan } from '../../../workout/sample-workout.testing';
import { answerOnPhone } from '../answer';

const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = { ...initialState(), unit: 'kg' } as const;
/**
 * Two skills are held so that stopping one leaves a list to compare: without front_lever, exactly
 * handstand must remain.
 */
const CALISTHENICS: TrainingProfile['calisthenics'] = {
  skills: ['front_lever', 'handstand'],
  levels: {},
  weighted: false,
  startedAtUtc: '2026-01-10T08:00:00.000Z',
};

/**
 * An undefined style spreads nothing, so the fresh profile stays as it is.
 */
const answer = (style: TrainingProfile['style'], message: string) => {
  const profile: TrainingProfile = {
    ...FRESH.profile,
    ...(style && { style }),
    ...(style === 'calisthenics' && { goal: style, calisthenics: CALISTHENICS }),
  };
  return answerOnPhone({ ...FRESH, profile }, { message, now: NOW, forCloud: false });
};

it.each([
  ['powerlifting', 'squat max 140', { powerlifting: { set: { maxes: { squat: { kg: 140 } } } } }],
  ['powerlifting', 'عندي بطولة بعد ١٠ أسابيع', { powerlifting: { set: { meet: expect.anything() } } }],
  ['crossfit', 'مفيش مكان أجري', { crossfit: { runSpace: false } }],
  ['crossfit', 'بعرف أعمل دبل اندر', { crossfit: { skills: expect.arrayContaining(['double_under']) } }],
  ['calisthenics', 'stop front lever', { calisthenics: { skills: ['handstand'] } }],
  ['calisthenics', 'I can do 5 pull-ups', { calisthenics: { levels: expect.anything() } }],
] as const)('of who trains %s "%s" is about that', (style, message, change) => {
  expect(answer(style, message)?.review.settings?.change).toMatchObject(change);
});

it.each([
  ['what are my attempts', /^For the squat/],
  ['cancel the meet', /no meet/],
])('a powerlifter is answered "%s"', (message, said) => {
  expect(answer('powerlifting', message)?.reply.en).toMatch(said);
});

// The planche is not among the skills held. A missing answer would give undefined and fail
// toBeNull, so this also proves that there was an answer.
it('who gives up a skill keeps the style', () => {
  expect(answer('calisthenics', 'stop the planche')?.review.settings).toBeNull();
});

it.each(['crossfit today', 'كالستنكس النهارده'])('"%s" is for this once', (message) => {
  expect(answer(undefined, message)?.review).toMatchObject({
    hints: { style: expect.anything() },
    settings: null,
  });
});

// 12:05 is 12 × 60 + 5 = 725 seconds, and the Arabic digits must come out as the numbers 5 and 12.
it.each([
  ['finished in 12:05', 'for_time', { timeSeconds: 725 }],
  ['خلصت ٥ جولات و١٢ عدة', 'amrap', { rounds: 5, reps: 12 }],
])('logs the result of a workout that is over: "%s"', (message, format, score) => {
  const wod = testBlock('burpee', { reasons: [{ code: 'CROSSFIT_WOD', args: { format } }] });
  const done = {
    ...{ id: 'done', status: 'completed', finishedAt: '2026-06-10T07:00:00.000Z' },
    plan: testPlan([wod]),
  } as WorkoutSession;
  const state = { ...FRESH, sessions: [done], profile: { ...FRESH.profile, style: 'crossfit' as const } };
  const review = answerOnPhone(state, { message, now: NOW, forCloud: false })?.review;
  expect(review?.settings?.change).toMatchObject({ crossfit: { scores: [score] } });
});

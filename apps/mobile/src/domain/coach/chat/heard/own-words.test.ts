/*
 * Runs the app's own buttons, examples and screen titles through `answerOnPhone` and checks what
 * comes back. One fixed state and time serve all tests, so an end date can be worked out exactly.
 * Buttons and examples are tried in Egyptian, Standard Arabic and English.
 */
import { neutralArabic } from '@velmo/localisation';
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { WHY_CATALOG } from '../../../guide/why-catalog';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { COACH_PROMPTS, type CoachPrompt } from '../../prompts';
import { answerOnPhone } from '../answer';
import { EXAMPLES, EXERCISE_EXAMPLES, QUOTED } from '../examples';
import { isOpen, NO_REVIEW } from '../review';

const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = initialState();
const STATE = { ...FRESH, nutritionPrefs: nutritionPrefs(FRESH, NOW) };
const answer = (message: string) =>
  answerOnPhone(STATE, { message, now: NOW, currentExerciseId: 'barbell_bench', forCloud: false });

const WEEK_MS = 7 * 24 * 60 * 60 * 1000;
/**
 * The type demands an entry for each kind but `focus`, whose muscle and weeks vary by button. The
 * empty object for `recalibrate` only asks that there is a review at all.
 */
const OFFERS: Readonly<Record<Exclude<CoachPrompt['does']['kind'], 'focus'>, object>> = {
  heavyAndLightDays: { proposal: { patch: { trainingFormula: { repUndulation: true } } }, hints: null },
  moreProtein: { actions: { actions: [{ kind: 'nutrition' }] } },
  halfAnHour: { proposal: { patch: { durationMinutes: 30 } } },
  easier: { proposal: { patch: { trainingFormula: { targetRir: expect.any(Number) } } } },
  nextBlock: { engine: { action: { kind: 'blockPlan' } } },
  recalibrate: {},
};
const offerOf = ({ does }: CoachPrompt): object => {
  if (does.kind !== 'focus') return OFFERS[does.kind];
  // Two weeks add 2 × 604,800,000 ms to `NOW`; the text has to match to the millisecond.
  const endsAtUtc = new Date(Date.parse(NOW) + does.weeks * WEEK_MS).toISOString();
  const add = [{ kind: 'focusMuscle', muscles: [does.muscle], endsAtUtc }];
  return { hints: null, unhandled: [], proposal: { patch: { programAdjustments: { add } } } };
};

it("does what each of the app's buttons names, in every language", () => {
  for (const prompt of COACH_PROMPTS) {
    for (const words of [prompt.ar, neutralArabic(prompt.ar, prompt.en), prompt.en]) {
      expect(answer(words)?.review, words).toMatchObject(offerOf(prompt));
    }
  }
});

const examples = [...QUOTED, ...EXERCISE_EXAMPLES, ...EXAMPLES.flatMap(({ requests }) => requests)];
it.each(examples)('answers the example "$en" alike in every language', ({ ar, en }) => {
  const [egyptian, standard, english] = [ar, neutralArabic(ar, en), en].map(answer);
  // Checked first, since three missing answers would otherwise count as alike.
  expect(english).toBeDefined();
  expect(egyptian?.reply).toEqual(english?.reply);
  expect(standard?.reply).toEqual(english?.reply);
});

it('explains what a screen explains, and changes nothing for who asks it', () => {
  for (const { title, body } of Object.values(WHY_CATALOG)) {
    // An answer may carry no review, and `isOpen` needs one.
    const { reply, review = NO_REVIEW } = answer(title.ar) ?? {};
    expect(reply?.ar).toBe(body.ar.replaceAll('**', ''));
    expect(isOpen(review)).toBe(false);
  }
});

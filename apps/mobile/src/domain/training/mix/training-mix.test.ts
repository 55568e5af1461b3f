/*
 * Checks the training mix from the stored choice to the text on the screen. Most cases change a
 * fresh state through the same functions as the app, resolve it with mixSettings at a fixed time,
 * and compare settings or wording. Presets and single rules are tested together because they write
 * to the same trainingFormula. The rest covers the stretch recommendation and the nudge for a
 * walk, which depend on the state and the equipment.
 */
import type { TrainingMix, TrainingProfile } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { withTrainingMix } from '../week/training-week';
import { nudgeOffer } from './extra-sessions';
import { withFormulaValue, withMixPreset } from './mix-changes';
import { mixSettings } from './mix-settings';
import { cardioDaysText, mixSummaryText, workoutTimeText } from './mix-texts';
import {
  STRETCH_RECOMMENDATION_ID,
  stretchRecommendation,
  withRecommendedStretching,
} from './stretch-recommendation';

const NOW = '2026-03-02T17:00:00.000Z';
/**
 * Onboarding counts as done, since stretchRecommendation gives null before that and the title
 * cases below would find nothing.
 */
const fresh: AppState = { ...initialState(), onboardingDone: true };
const withProfile = (changes: Partial<TrainingProfile>): AppState => ({
  ...fresh,
  profile: { ...fresh.profile, ...changes },
});
/**
 * Starts from the fresh state unless another is given, so that a case can set profile fields first
 * and the mix on top.
 */
const withMix = (change: Partial<TrainingMix>, state = fresh) => withTrainingMix(state, change, NOW);
const settingsOf = ({ profile }: AppState) => mixSettings(profile, NOW);

describe('a preset', () => {
  // Built from the inside out: first the mix, then a finisher of 10 minutes, then a target RIR of
  // 3. The finisher has to vanish under either preset, while the target RIR has to survive both.
  const busy = withFormulaValue(
    withFormulaValue(
      withMix({
        warmupMinutes: 8,
        cardioDaysPerWeek: 3,
        cardioSessionMinutes: 45,
        functionalBlockMinutes: 12,
        extrasInsideDuration: true,
        weeklyCardioMinutes: 300,
        weeklyMobilitySessions: 4,
        nudges: false,
      }),
      'cardioFinisherMinutes',
      10,
    ),
    'targetRir',
    3,
  );
  // withMixPreset puts the targets and nudges back itself. It doesn't do so for
  // extrasInsideDuration, so this also shows that neither preset overrides that choice.
  const kept = {
    extrasInsideDuration: true,
    weeklyCardioMinutes: 300,
    weeklyMobilitySessions: 4,
    nudges: false,
  };

  it('brings the usual extras back, and keeps targets, nudges and the user’s other rules', () => {
    const { profile, recommendationsDismissed } = withMixPreset(busy, 'extras', NOW);
    expect(profile.trainingMix).toEqual({ ...RECOMMENDED_TRAINING_MIX, ...kept });
    expect(profile.trainingFormula).toEqual({ targetRir: 3 });
    expect(recommendationsDismissed).toEqual([]);
  });

  it('of lifting alone leaves nothing else, and recommends no stretching any more', () => {
    const once = withMixPreset(busy, 'lifting', NOW);
    expect(settingsOf(once)).toMatchObject({ justLifting: true, extra: 0, finisher: 0, mix: kept });
    // The finisher's key is gone, whereas the zero for warm-up sets is stored as a rule.
    expect(once.profile.trainingFormula).toEqual({ targetRir: 3, warmupSets: 0 });
    // Applying the preset a second time must not add the declined id to the list again.
    const { recommendationsDismissed } = withMixPreset(once, 'lifting', NOW);
    expect(recommendationsDismissed).toEqual([STRETCH_RECOMMENDATION_ID]);
  });

  it('has more mobility for older users, until they want lifting alone', () => {
    const older = withProfile({ birthYear: 1960 });
    // These 10 minutes arise from the birth year alone, as the profile has no other change.
    expect(settingsOf(older).extra).toBe(10);
    expect(settingsOf(withMixPreset(older, 'extras', NOW)).mix.mobilityBlockMinutes).toBe(5);
    // The preset's zeros have to win over what would be resolved for this age.
    expect(settingsOf(withMixPreset(older, 'lifting', NOW)).extra).toBe(0);
  });
});

it('forgets a training rule that is the usual one again', () => {
  const fixed = withFormulaValue(fresh, 'warmupSets', 2);
  // A fixed number of sets switches the smart ones off, although only warmupSets was stored.
  expect(settingsOf(fixed)).toMatchObject({ warmupSetsOff: false, formula: { smartWarmupSets: false } });
  // Without a value the key is removed, which leaves an empty object and not a stored undefined.
  expect(withFormulaValue(fixed, 'warmupSets').profile.trainingFormula).toEqual({});
  const off = withFormulaValue(fixed, 'warmupSets', 0);
  expect(settingsOf(off).warmupSetsOff).toBe(true);
  const withFinisher = withFormulaValue(off, 'cardioFinisherMinutes', 5);
  expect(settingsOf(withFinisher).finisher).toBe(5);
  // Both rules were set, but only the finisher's zero removes its key; the zero of the warm-up
  // sets remains.
  expect(withFormulaValue(withFinisher, 'cardioFinisherMinutes', 0).profile.trainingFormula).toEqual({
    warmupSets: 0,
  });
});

describe('the time of a workout', () => {
  // Goes through the stored state and mixSettings, so the extra minutes are those the app would
  // compute.
  const text = (mix: Partial<TrainingMix>, durationMinutes = 30) =>
    workoutTimeText(settingsOf(withMix(mix, withProfile({ durationMinutes })))).en;

  it('grows by the extras, or holds them', () => {
    const extras = { warmupMinutes: 5, cooldownMinutes: 5 };
    expect(text({})).toBe('The whole duration (30 min) goes to the main exercises.');
    // Two extras of 5 minutes make 10: added to 30 they give 40, and held inside they leave 20.
    expect(text(extras)).toContain('add about 10 min, so it takes about 40 min in all');
    expect(text({ ...extras, extrasInsideDuration: true })).toBe(
      '30 min in all: about 20 min for the main exercises, and the rest for extras.',
    );
  });

  it('leaves some lifting, however many extras it holds', () => {
    // These extras take 25 of the 30 minutes. The 5 that remain are raised to the least of 10 that
    // the text states.
    const extras = { functionalBlockMinutes: 15, warmupMinutes: 5, cooldownMinutes: 5 };
    expect(text({ ...extras, extrasInsideDuration: true })).toContain('about 10 min for the main exercises');
  });
});

it('sums up the extras of a workout in its order', () => {
  const summary = (state: AppState) => mixSummaryText(settingsOf(state));
  // The cool-down is given before the warm-up on purpose of the check: the summary has to follow
  // its own order, not that of the object.
  const some = withFormulaValue(
    withMix({ cooldownMinutes: 5, warmupMinutes: 5 }),
    'cardioFinisherMinutes',
    10,
  );
  expect(summary(some)).toEqual({
    ar: 'تسخين ٥ • كارديو ١٠ • إطالة ٥ د',
    en: 'Warm-up 5 · Cardio 10 · Stretch 5 min',
  });
  expect(summary(fresh).en).toBe('Just training, no extras');
});

// Two days use the Arabic dual without a digit, three use a digit with the plural, so both rows
// are needed to cover countedText.
it.each([
  [0, 'no cardio-only days', 'مفيش أيام للكارديو لوحده'],
  [1, 'and on 1 rest day', 'ومرة في يوم راحة'],
  [2, 'and on 2 rest days', 'ومرتين في أيام الراحة'],
  [3, 'and on 3 rest days', 'و٣ مرات في أيام الراحة'],
])('counts %i days of cardio', (days, en, ar) => {
  expect(cardioDaysText(days)).toEqual({ ar, en });
});

describe('the recommendation to stretch', () => {
  // Lengths of 3 and 8 show that any length above zero counts as present, not just the recommended
  // 5. In the last row the result is null, and optional chaining turns that into undefined.
  it.each([
    [0, 0, 'Warm up before, stretch after?'],
    [3, 0, 'Add a stretch after training?'],
    [0, 8, 'Add a warm-up before training?'],
    [3, 8, undefined],
  ])('with a warm-up of %i and a cool-down of %i', (warmupMinutes, cooldownMinutes, title) => {
    expect(stretchRecommendation(withMix({ warmupMinutes, cooldownMinutes }), NOW)?.title.en).toBe(title);
  });

  it('waits until the app is set up, and takes a no', () => {
    expect(stretchRecommendation({ ...fresh, onboardingDone: false }, NOW)).toBeNull();
    const declined = { ...fresh, recommendationsDismissed: [STRETCH_RECOMMENDATION_ID] };
    expect(stretchRecommendation(declined, NOW)).toBeNull();
  });

  it('adds only what is missing', () => {
    // The warm-up of 3 minutes is kept, and the cool-down, which is 0 in the fresh state, becomes
    // 5.
    const { mix } = settingsOf(withRecommendedStretching(withMix({ warmupMinutes: 3 }), NOW));
    expect(mix).toMatchObject({ warmupMinutes: 3, cooldownMinutes: 5 });
  });
});

it('offers a walk on a treadmill only where there is one', () => {
  // The gems only complete the nudge's type; nudgeOffer reads the kind and the minutes.
  const walk = { kind: 'post_lift_walk', minutes: 10, gems: 10 } as const;
  expect(nudgeOffer(walk, createDefaultEquipment('gym')).title.en).toBe(
    'End with 10 minutes of incline walking?',
  );
  expect(nudgeOffer(walk, createDefaultEquipment('home')).title.en).toBe('End with a 10-min walk?');
});

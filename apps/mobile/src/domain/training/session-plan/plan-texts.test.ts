/*
 * Checks the wording of plan times, rests, workouts of the day and cardio cues, along with the
 * helpers that split a plan into main work and optional parts. Plans are built by planOf from
 * copies of one sample block, so each case changes just the fields it is about. The language is
 * chosen twice in a call: the chooser picks the words and the locale formats the numbers. The text
 * preferences are set anew before each test.
 */
import type { AppLocale } from '@velmo/contracts';
import { applyTextPreferences, localized } from '@velmo/localisation';
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import { beforeEach, describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { isSkippablePart, liftingSetCount, targetMuscleShares, withoutExtraPart } from './plan-parts';
import { cardioCueText, groupRestText, planTimeText, wodFormatText, wodMovementText } from './plan-texts';

const english = (_ar: string, en: string) => en;
const arabic = (ar: string) => ar;
const base = sampleSession(1).plan;

/**
 * Fields that a case doesn't name come from the sample's first block, among them its 4 sets, on
 * which the set counts further down rest.
 */
const block = (changes: Partial<PlanBlock>): PlanBlock => ({ ...(base.blocks[0] as PlanBlock), ...changes });
/**
 * The time is the sum of the blocks alone, without warm-up or buffer seconds, so 2700 seconds of
 * lifting read as exactly 45 minutes.
 */
const planOf = (...blocks: PlanBlock[]): SessionPlan => ({
  ...base,
  blocks,
  estimatedSeconds: blocks.reduce((sum, { estimatedSeconds }) => sum + estimatedSeconds, 0),
});
const lifting = block({ estimatedSeconds: 2700 });
const extra = (role: PlanBlock['role'], estimatedSeconds: number, exerciseId = 'treadmill_walk') =>
  block({ role, estimatedSeconds, exerciseId });

beforeEach(() => applyTextPreferences({ locale: 'ar-EG', languageTag: 'ar-EG' }));

// Twenty seconds round to 0 and are raised to 1 minute. Extras of 300 and 240 seconds show as 5 +
// 4 = 9. Extras of 40 and 30 seconds are each too short to count alone, so their sum of 70 gives 1
// minute. With a cardio focus nothing is optional, and 3000 seconds are told as 50.
it.each<[string, SessionPlan, string]>([
  ['nothing else', planOf(lifting), '45 min'],
  ['seconds only', planOf(block({ estimatedSeconds: 20 })), '1 min'],
  [
    'extras',
    planOf(extra('warmup', 300), lifting, extra('cooldown', 240)),
    '45 min of training + 9 min optional',
  ],
  [
    'extras under a minute each',
    planOf(extra('warmup', 40), lifting, extra('cooldown', 30)),
    '45 min of training + 1 min optional',
  ],
  ['a session of its own', { ...planOf(extra('warmup', 300), lifting), focus: 'cardio' }, '50 min'],
])('tells how long a plan with %s takes', (_case, plan, time) => {
  expect(planTimeText(plan, english, 'en')).toBe(time);
});

// Digits follow the locale, also inside a clock time: 15 seconds become 0:15 with a padded zero,
// and 90 become 1:30.
it('writes Arabic numbers in Arabic texts', () => {
  expect(planTimeText(planOf(lifting), arabic, 'ar-EG')).toBe('٤٥ د');
  const group = {
    id: 'a',
    kind: 'superset' as const,
    exerciseIds: [],
    transitionSeconds: 15,
    roundRestSeconds: 90,
  };
  expect(groupRestText(group, arabic, 'ar-EG')).toBe('راحة بين التمارين: ٠:١٥ / راحة بين الجولات: ١:٣٠');
  expect(groupRestText(group, english, 'en')).toBe(
    'Rest between exercises: 0:15 / Rest between rounds: 1:30',
  );
  // A rest of zero is left out with its label, so two zeros leave an empty text.
  expect(groupRestText({ ...group, transitionSeconds: 0, roundRestSeconds: 0 }, english, 'en')).toBe('');
});

describe('a workout of the day', () => {
  // Marker and movement sit on the same functional block, which comes second after the warm-up;
  // movementText relies on that place. Later spreads win, so a case can replace the defaults.
  const wodPlan = (wod: object, amount: object) => {
    const marker = { code: 'CROSSFIT_WOD', args: { tier: 'rx', template: 'a', est: 600, ...wod } };
    const move = { code: 'CROSSFIT_MOVE', args: { unit: 'reps', amount: 10, ...amount } };
    const warmup = extra('warmup', 300, 'jumping_jack');
    return planOf(warmup, block({ role: 'functional', reasons: [marker, move], estimatedSeconds: 720 }));
  };
  const movementText = (plan: SessionPlan, locale: AppLocale = 'en') =>
    wodMovementText(plan, plan.blocks[1] as PlanBlock, english, locale);

  // A scheme takes the place of the amount, so the default 10 never shows beside 21-15-9, and it
  // gets no "per round" ending. Caps are seconds: 720 gives 12 minutes. A known benchmark is
  // followed by its generic headline, while an unknown one has just the generic headline, which
  // must not appear twice.
  it.each([
    [{ format: 'amrap', minutes: 12 }, { unit: 'meters', amount: 500 }, 'AMRAP 12 min', '500 m per round'],
    [
      { format: 'emom', minutes: 10 },
      { unit: 'calories', amount: 15 },
      'EMOM 10 min',
      '15 cal each interval',
    ],
    [
      { format: 'rep_scheme', scheme: '21-15-9', cap: 720 },
      {},
      '21-15-9 for time · 12-min cap',
      '21-15-9 reps',
    ],
    [
      { format: 'rep_scheme', scheme: '21-15-9', benchmark: 'fran', cap: 600 },
      { unit: 'seconds' },
      'Benchmark: Fran · 21-15-9 for time · 10-min cap',
      '21-15-9 s',
    ],
    [
      { format: 'amrap', minutes: 20, benchmark: 'not-in-this-version' },
      { unit: 'seconds', amount: 30 },
      'AMRAP 20 min',
      '30 s per round',
    ],
  ])('of %j is told in words', (wod, amount, headline, movement) => {
    const plan = wodPlan(wod, amount);
    expect([wodFormatText(plan, english, 'en'), movementText(plan)]).toEqual([headline, movement]);
  });

  // The code passes the full noun for metres; the short form expected here comes from localized()
  // with the locale 'ar'.
  it('shortens the metres in Standard Arabic, whose noun changes with the number', () => {
    const plan = wodPlan({ format: 'amrap', minutes: 12 }, { unit: 'meters', amount: 20 });
    const standard = (ar: string, en: string) => localized(ar, en, 'ar');
    expect(wodMovementText(plan, plan.blocks[1] as PlanBlock, standard, 'ar')).toBe('٢٠ م في كل جولة');
  });

  // The same warm-up block is judged in both plans, so the difference comes from the CROSSFIT_WOD
  // marker elsewhere in the plan.
  it('needs its warm-up, while another plan doesn’t', () => {
    const plan = wodPlan({ format: 'amrap', minutes: 12 }, {});
    const warmup = plan.blocks[0] as PlanBlock;
    expect([isSkippablePart(plan, warmup), isSkippablePart(planOf(warmup, lifting), warmup)]).toEqual([
      false,
      true,
    ]);
    expect(wodFormatText(planOf(lifting), english, 'en')).toBe('');
  });
});

it('takes an optional part out, and out of its groups', () => {
  const finisher = extra('finisher', 600);
  const other = block({ exerciseId: 'pullup' });
  const group = (...exerciseIds: string[]) => ({
    id: 'a',
    kind: 'circuit' as const,
    exerciseIds,
    transitionSeconds: 0,
    roundRestSeconds: 60,
  });
  const plan = planOf(lifting, other, finisher);
  // Without the treadmill this group has one member left, and a group needs two, so the result has
  // no exerciseGroups at all. The circuit below still has two and stays.
  const pair = { ...plan, exerciseGroups: [group('barbell_bench', 'treadmill_walk')] };
  expect(withoutExtraPart(pair, 'finisher')).toEqual(planOf(lifting, other));
  const circuit = { ...plan, exerciseGroups: [group('barbell_bench', 'pullup', 'treadmill_walk')] };
  expect(withoutExtraPart(circuit, 'finisher').exerciseGroups).toEqual([group('barbell_bench', 'pullup')]);
  // With nothing to remove, the very same plan object comes back, hence toBe.
  expect(withoutExtraPart(plan, 'cooldown')).toBe(plan);
  // The finisher isn't counted beside two lifts of 4 sets each, but a plan without main work
  // counts all its blocks, which gives 4.
  expect([liftingSetCount(plan), liftingSetCount(planOf(finisher))]).toEqual([8, 4]);
});

it('shares the sets among the muscles, the most trained first', () => {
  const shares = targetMuscleShares(base);
  expect(shares[0]?.id).toBe('chest');
  // The inner map makes a new array, so sorting it leaves the order under test untouched.
  expect(shares.map(({ pct }) => pct)).toEqual(
    shares.map(({ pct }) => pct).sort((one, other) => other - one),
  );
  // An unknown exercise has no muscles, and the empty sum is replaced by 1 before the division.
  expect(targetMuscleShares(planOf(block({ exerciseId: 'nothing' })))).toEqual([]);
});

it('says how hard cardio should feel, with the heart rate where the age is known', () => {
  const { profile } = initialState();
  // A fixed date keeps the ages from drifting: about 30 for 1996 and 76 for 1950.
  const now = '2026-03-01T10:00:00.000Z';
  const cue = (birthYear: number | undefined, experience: 'beginner' | 'advanced' = 'advanced') => {
    // The birth year is taken out first, so the undefined case has no such key instead of the
    // sample's own year.
    const { birthYear: _unknown, ...others } = profile;
    const person = { ...others, experience, ...(birthYear && { birthYear }) };
    return cardioCueText(block({ intensity: 'intervals' }), person, english, 'en', now);
  };
  expect(cue(1996)).toMatch(
    /^Hard part: effort 7–8\/10; you can say only a few words · about \d+–\d+ bpm\. Easy part/,
  );
  // A beginner's lowest and highest effort are equal, so one number stands in place of a range.
  expect(cue(1996, 'beginner')).toContain('effort 7/10;');
  expect(cue(1950)).toContain('if you take heart medicine, go by how well you can talk');
  expect(cue(undefined)).not.toContain('bpm');
});

import type { ClassifiedExercise, ExerciseRecord, MuscleContribution } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { applyContributionModel } from './contribution-model';
import { FAMILY_TABLE } from './family-table';
import { VARIANT_RULES } from './variant-rules';

const muscle = (
  muscleId: MuscleContribution['muscleId'],
  role: MuscleContribution['role'] = 'direct',
  credit = 1,
): MuscleContribution => ({
  muscleId,
  role,
  setCredit: credit,
  fatigueCredit: credit,
  confidence: 'low',
  reviewerId: null,
  rationale: 'Draft.',
});

const exercise = (en: string, more: Partial<ExerciseRecord> = {}): ClassifiedExercise => ({
  name: { ar: '', en },
  modality: 'resistance',
  pattern: 'source_unspecified',
  muscles: [muscle('chest')],
  ...more,
});

const creditsOf = (record: ClassifiedExercise) =>
  applyContributionModel(record).muscles.map(
    ({ muscleId, role, setCredit, fatigueCredit }) => `${muscleId} ${role} ${setCredit}/${fatigueCredit}`,
  );

test.each([
  [
    'Snatch balance',
    [
      'quadriceps direct 0.8/0.85',
      'glutes indirect 0.6/0.7',
      'adductors indirect 0.4/0.45',
      'deltoid_anterior indirect 0.2/0.35',
      'traps stabilizer 0.15/0.3',
      'abs stabilizer 0.1/0.3',
      'spinal_erectors stabilizer 0.1/0.3',
    ],
  ],
  [
    'Machine shoulder press',
    [
      'deltoid_anterior direct 1/1',
      'deltoid_lateral indirect 0.5/0.6',
      'triceps indirect 0.5/0.6',
      'traps indirect 0.2/0.4',
      'deltoid_posterior stabilizer 0.11/0.15',
      'chest stabilizer 0.1/0.1',
    ],
  ],
  ['Oblique crunch', ['obliques direct 0.8/0.7', 'abs direct 1/0.8']],
  ['Lying leg curl', ['hamstrings direct 0.75/1', 'calves stabilizer 0.15/0.2']],
  [
    'Muscle-up',
    [
      'lats direct 1/1',
      'biceps indirect 0.55/0.55',
      'forearms indirect 0.4/0.5',
      'triceps indirect 0.4/0.5',
      'upper_back indirect 0.4/0.4',
      'deltoid_posterior indirect 0.35/0.35',
      'chest indirect 0.25/0.3',
      'traps stabilizer 0.1/0.15',
      'abs stabilizer 0.1/0.15',
    ],
  ],
  ['Lying overhead triceps extension', ['triceps direct 0.85/0.95']],
])('%s gets the credits of its family and variant', (name, credits) => {
  expect(creditsOf(exercise(name))).toEqual(credits);
});

test('a stability exercise tires its muscles without counting as sets', () => {
  expect(creditsOf(exercise('Side plank', { modality: 'stability' }))).toEqual([
    'obliques direct 0/0.4',
    'abs indirect 0/0.3',
    'hip_abductors indirect 0/0.3',
    'deltoid_lateral stabilizer 0/0.15',
  ]);
});

test('cardio and drills keep their muscles without credit', () => {
  const [cardio] = applyContributionModel(exercise('Bench press', { modality: 'cardio' })).muscles;
  expect(cardio).toEqual({ ...muscle('chest', 'direct', 0), rationale: 'Draft.' });
  const [drill] = applyContributionModel(exercise('Single-leg balance', { modality: 'stability' })).muscles;
  expect(drill).toEqual({
    ...muscle('chest', 'direct', 0),
    rationale: 'Stretch, mobility or technique drill: prepares, does not load (no training exposure).',
  });
});

test('an exercise whose muscles were all left uncredited comes back as it is', () => {
  const uncredited = exercise('Bench press', { muscles: [muscle('chest', 'direct', 0)] });
  expect(applyContributionModel(uncredited)).toBe(uncredited);
  expect(creditsOf(exercise('Leg extension', { muscles: [] }))).toEqual(['quadriceps direct 1/0.8']);
  expect(creditsOf(exercise('Axe hold', { muscles: [] }))).toEqual([]);
});

test('without a family the roles decide', () => {
  const hold = exercise('Support hold', {
    modality: 'calisthenics',
    pattern: 'support_hold',
    muscles: [muscle('triceps'), muscle('chest', 'indirect', 0.5), muscle('abs', 'stabilizer', 0.15)],
  });
  expect(creditsOf(hold)).toEqual(['triceps direct 1/1', 'chest indirect 0.4/0.5', 'abs stabilizer 0/0.15']);
  expect(applyContributionModel(hold).muscles.map((entry) => entry.rationale)).toEqual([
    'Draft.',
    'Unclassified movement: indirect ≈0.3–0.5 of a set. Draft.',
    'Stabilizer: fatigue only. Draft.',
  ]);
});

test('a muscle states its own reason where it has one, else that of its family', () => {
  const { muscles } = applyContributionModel(exercise('Board press'));
  expect(muscles.map((entry) => entry.rationale.replace(/^Partial \/ lockout press: /, ''))).toEqual([
    FAMILY_TABLE.lockout_press.why,
    'lockout range is triceps-dominant',
    FAMILY_TABLE.lockout_press.why,
    FAMILY_TABLE.lockout_press.why,
  ]);
});

test('every family keeps its lead in every variant, and its credits in range', () => {
  for (const { lead, muscles } of Object.values(FAMILY_TABLE)) {
    expect(muscles).toHaveProperty(lead);
    for (const credit of Object.values(muscles)) {
      expect(credit.set).toBeLessThanOrEqual(1);
      expect(credit.fatigue).toBeLessThanOrEqual(1.1);
    }
  }
  const removedLeads = VARIANT_RULES.filter(({ families, patch }) =>
    families.some((family) => patch[FAMILY_TABLE[family].lead] === null),
  );
  expect(removedLeads).toEqual([]);
});

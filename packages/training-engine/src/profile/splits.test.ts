import type { MuscleId, TrainingProfile } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from './profile';
import { SPLIT_TEMPLATES, selectSplit, selectSplitForKit } from './splits';

const profileWith = (changes: Partial<TrainingProfile>): TrainingProfile => ({
  ...createDefaultProfile(),
  ...changes,
});

/** One exercise that trains each of the muscles directly, and the others only a little. */
const kitFor = (...direct: MuscleId[]) => [
  { muscles: direct.map((muscleId) => contribution(muscleId, 'direct')) },
  { muscles: [contribution('triceps', 'indirect'), contribution('chest', 'stabilizer')] },
];

const contribution = (muscleId: MuscleId, role: 'direct' | 'indirect' | 'stabilizer') => ({
  muscleId,
  role,
  setCredit: 1,
  fatigueCredit: 1,
  confidence: 'high' as const,
  reviewerId: null,
  rationale: '',
});

describe('the split of a week', () => {
  it.each([
    [1, 'full_body', ['full_body']],
    [3, 'full_body', ['full_body']],
    [4, 'upper_lower', ['upper', 'lower']],
    [5, 'ppl_upper_lower', ['push', 'pull', 'legs', 'upper', 'lower']],
    [7, 'ppl', ['push', 'pull', 'legs']],
  ])('follows %i workouts when it is left to the app', (daysPerWeek, id, slots) => {
    const choice = selectSplit(profileWith({ daysPerWeek }));
    expect(choice).toMatchObject({ id, reasons: [{ code: 'PREFERRED_SPLIT_SLOT' }] });
    expect(choice.slots.map((slot) => slot.id)).toEqual(slots);
  });

  it('is the one the user chose', () => {
    const customSlots = [{ id: 'arms', muscles: ['biceps' as const] }];
    expect(selectSplit(profileWith({ split: 'custom', customSlots })).slots).toEqual(customSlots);
    expect(selectSplit(profileWith({ split: 'custom' })).slots).toEqual([]);
    const unknown = selectSplit(profileWith({ split: 'push_only' as TrainingProfile['split'] }));
    expect(unknown).toMatchObject({ id: 'push_only', slots: SPLIT_TEMPLATES.full_body });
  });
});

describe('a split that the kit can train', () => {
  it('keeps the chosen split, with whole-body days for those that nothing trains', () => {
    const kit = kitFor('lats', 'quadriceps', 'deltoid_lateral', 'biceps');
    const choice = selectSplitForKit(profileWith({ split: 'bro' }), kit);
    expect(choice).toMatchObject({ id: 'bro', kitLimited: true });
    expect(choice.slots.map((slot) => slot.id)).toEqual(['full_body', 'back', 'legs', 'shoulders', 'arms']);
    const enough = selectSplitForKit(profileWith({ split: 'bro' }), [...kit, ...kitFor('chest')]);
    expect(enough).toMatchObject({ slots: SPLIT_TEMPLATES.bro, kitLimited: false });
  });

  const legs: MuscleId[] = ['quadriceps', 'hamstrings', 'glutes'];
  const halfOfUpper: MuscleId[] = ['chest', 'deltoid_anterior', 'deltoid_lateral', 'triceps'];
  it.each<[string, number, MuscleId[], string, boolean]>([
    ['four days with 3 of 8 upper muscles', 4, ['chest', 'lats', 'biceps', ...legs], 'full_body', true],
    ['four days with half the upper muscles', 4, [...halfOfUpper, ...legs], 'upper_lower', false],
    ['six days without a pull', 6, [...halfOfUpper, ...legs], 'upper_lower', true],
    ['six days without legs', 6, halfOfUpper, 'full_body', true],
    ['three days with almost nothing', 3, ['chest'], 'full_body', false],
  ])('falls back on its own: %s', (_, daysPerWeek, trained, id, kitLimited) => {
    const choice = selectSplitForKit(profileWith({ daysPerWeek }), kitFor(...trained));
    expect(choice).toMatchObject({ id, kitLimited });
    expect(choice.slots).toEqual(SPLIT_TEMPLATES[id as 'full_body']);
  });

  it('leaves goals without lifting alone', () => {
    const choice = selectSplitForKit(profileWith({ goal: 'stability', daysPerWeek: 6 }), []);
    expect(choice).toMatchObject({ id: 'ppl', kitLimited: false });
  });
});

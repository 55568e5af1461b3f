/*
 * Guards the round trip of a profile change: applyHybrid writes a patch, other changes may follow,
 * and undoHybrid restores what was there without losing them. The last group checks the hybrid
 * preview, whose patch is not applied here.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { createDefaultProfile } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { setWeighted } from './calisthenics-choices';
import { type HybridPresetId, hybridPreview } from './hybrid-preview';
import { applyHybrid, undoHybrid } from './reversible-change';
import { trainingStylePatch } from './style-cards';

const NOW = '2026-03-04T10:00:00.000Z';
const usual = createDefaultProfile();
/**
 * Gives the weekdays with a lift in the previewed week, for a default profile with some fields
 * replaced.
 */
const liftsOn = (id: HybridPresetId, changes: Partial<TrainingProfile>) =>
  hybridPreview({ ...initialState(), profile: { ...usual, ...changes } }, id, NOW)
    .week.filter(({ lift }) => lift)
    .map(({ weekday }) => weekday);

describe('a change that is taken back', () => {
  const crossfitter: TrainingProfile = { ...usual, goal: 'strength', style: 'crossfit' };
  const changed = applyHybrid(crossfitter, trainingStylePatch(crossfitter, 'calisthenics', NOW));

  it('leaves the profile as it was', () => {
    expect(changed.profile).not.toHaveProperty('style');
    expect(changed.profile.goal).toBe('calisthenics');
    expect(undoHybrid(changed.profile, changed.undo)).toEqual(crossfitter);
  });

  // The settings no longer equal what the patch wrote, and as a style's own field they stay. Goal
  // and style are untouched since, so they return to their old values.
  it('keeps the calisthenics settings that were made meanwhile', () => {
    const answered = setWeighted(changed.profile, true, NOW);
    const back = undoHybrid(answered, changed.undo);
    expect(back).toMatchObject({ goal: 'strength', style: 'crossfit', calisthenics: { weighted: true } });
  });
});

// Arms was taken out by the change and goes back to place 0, before Legs; Back came later and
// stays. Of the locked exercises, 'pullup' came with the change and leaves again, 'db_curl' is
// newer and stays, and 'plank' isn't restored, because the change had kept it and it was removed
// afterwards.
it('takes back just what a change did to a list that others have changed since', () => {
  const [arms, legs, back] = ['Arms', 'Legs', 'Back'].map((id) => ({ id, muscles: ['biceps' as const] }));
  if (!arms || !legs || !back) throw new Error('No days');
  const before: TrainingProfile = { ...usual, customSlots: [arms, legs], lockedExerciseIds: ['plank'] };
  const changed = applyHybrid(before, { customSlots: [legs], lockedExerciseIds: ['plank', 'pullup'] });
  const meanwhile = {
    ...changed.profile,
    customSlots: [legs, back],
    lockedExerciseIds: ['pullup', 'db_curl'],
  };
  expect(undoHybrid(meanwhile, changed.undo)).toMatchObject({
    customSlots: [arms, legs, back],
    lockedExerciseIds: ['db_curl'],
  });
});

describe('the preview of lifting and running', () => {
  // Five own days are enough for the four lifts, so all four fall on them. Two are too few, and
  // the week uses 0, 1, 3 and 4 instead.
  it('lifts on the user’s own days as far as there are enough', () => {
    const own = liftsOn('hybrid_strength_focus', { scheduledWeekdays: [0, 1, 2, 3, 5] });
    expect(own).toHaveLength(4);
    expect([0, 1, 2, 3, 5]).toEqual(expect.arrayContaining(own));
    expect(liftsOn('hybrid_strength_focus', { scheduledWeekdays: [2, 5] })).toEqual([0, 1, 3, 4]);
  });

  it('is made once for the same log, and has no hard run for a beginner', () => {
    const state = { ...initialState(), profile: { ...usual, experience: 'beginner' as const } };
    const preview = hybridPreview(state, 'hybrid_run_focus', NOW);
    expect(preview.week.some(({ run }) => run === 'quality')).toBe(false);
    expect(preview.volume.qualityMinutes).toBe(0);
    // Asking for another preset in between must not push out the first result: toBe demands the
    // very same object.
    hybridPreview(state, 'hybrid_balanced', NOW);
    expect(hybridPreview(state, 'hybrid_run_focus', NOW)).toBe(preview);
  });
});

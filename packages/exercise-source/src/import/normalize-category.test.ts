/*
 * Pins how normalizeCategory files imported exercises by name, from modality and pattern to
 * logging, session role, equipment and muscle credit. Most cases take one real imported draft,
 * swap in another name and compare just the fields that matter, so whatever the name leaves alone
 * still comes from that draft.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { describe, expect, it } from 'vitest';
import { IMPORTED_EXERCISES } from './imported-exercises';
import { normalizeCategory } from './normalize-category';

/**
 * The cast hides a possible undefined. Were this id gone, the drafts below would have no
 * reviewStatus and normalizeCategory would hand them back unchanged.
 */
const sample = IMPORTED_EXERCISES.find(({ id }) => id === 'wger_1854') as ExerciseDraft;
/**
 * Fields in more are spread last, so they override the sample and even the name.
 */
const named = (en: string, more: Partial<ExerciseDraft> = {}) =>
  normalizeCategory({ ...sample, name: { ar: en, en }, ...more });

describe('normalizeCategory', () => {
  // The neck stretch shows two steps at work: it is filed as a stretch, then its pattern changes
  // from static_stretch to neck_control.
  it.each([
    ['Calves foam roller', 'mobility', 'mobility_flow', 'duration', 'flow'],
    ['Standing Calf Stretch', 'stretch', 'static_stretch', 'duration', 'cooldown'],
    ['Seated neck flexion stretch', 'stretch', 'neck_control', 'duration', 'cooldown'],
    ['Kick with board', 'cardio', 'swimming', 'distanceDuration', undefined],
    ['Ski erg', 'cardio', 'conditioning', 'distanceDuration', undefined],
    ['rowing machine', 'cardio', 'rowing', 'distanceDuration', undefined],
    ['jump rope', 'cardio', 'jump', 'duration', undefined],
    ['Run - Interval Training', 'cardio', 'locomotion', 'distanceDuration', undefined],
    ['Bag training', 'cardio', 'conditioning', 'duration', undefined],
    ['Balance Board', 'balance', 'balance_drill', 'duration', 'balance'],
    ['Quad Sets', 'rehab', 'care_drill', 'reps', undefined],
    ['Bird dog', 'stability', 'anti_rotation', 'reps', undefined],
    ['Quadriped Arm and Leg Raise', 'stability', 'anti_rotation', 'reps', undefined],
    ['side plank', 'stability', 'anti_lateral_flexion', 'duration', undefined],
  ])('files %s as %s', (name, modality, pattern, logging, sessionRole) => {
    expect(named(name)).toMatchObject({ modality, pattern, logging, progressionFamily: pattern });
    // An undefined role in the cardio, rehab and stability rows relies on the sample having none,
    // since those categories keep the draft's own.
    expect(named(name).sessionRole).toBe(sessionRole);
  });

  // “throw” contains “row” and “compression” contains “press”, which is enough to keep both names
  // out of the balance category.
  it.each([
    // Words that look like a category inside other words.
    ['Balance throw', 'source_unspecified'],
    ['Balance compression', 'source_unspecified'],
    ['Pallof Press', 'anti_rotation'],
    ['side plank with row', 'horizontal_pull'],
    ['Axe Hold', 'shoulder_abduction_hold'],
    ['Hercules Pillars', 'shoulder_abduction_hold'],
    ['Dead hang', 'grip_hold'],
    ['Parallel Bar Hold', 'straight_arm_support'],
    ['L Hold', 'straight_arm_support'],
    ['Weighted neck flexion', 'neck_control'],
    ['barbell wrist curl', 'wrist_flexion'],
    ['barbell reverse wrist curl', 'wrist_extension'],
    ['dumbbell lying supination', 'forearm_rotation'],
  ])('leaves %s a strength exercise of pattern %s', (name, pattern) => {
    expect(named(name)).toMatchObject({ modality: 'resistance', pattern, autoPlan: false });
  });

  it('gives bikes their machine and the muscles of cycling', () => {
    // Only recumbent, stationary and spin lead to 'bike'; other cycling names get 'air_bike'.
    expect(named('recumbent bike').equipmentAlternatives).toEqual([['bike']]);
    const cycling = named('cycling');
    expect(cycling.equipmentAlternatives).toEqual([['air_bike']]);
    expect(cycling.loadSemantics).toBe('unknown');
    expect(cycling.muscles.map(({ muscleId, setCredit }) => [muscleId, setCredit])).toEqual([
      ['quadriceps', 0],
      ['glutes', 0],
      ['hamstrings', 0],
      ['calves', 0],
    ]);
  });

  it('keeps the muscles of a drill without credit', () => {
    expect(named('Calves foam roller').muscles).toMatchObject([
      { muscleId: 'calves', role: 'direct', setCredit: 0, fatigueCredit: 0 },
    ]);
  });

  it('takes a role away from a swim drill, which is no part of a warm-up', () => {
    // Tests for the key itself, because a sessionRole set to undefined would still count as
    // present.
    expect('sessionRole' in named('Recovery bobbing', { sessionRole: 'flow' })).toBe(false);
  });

  it('leaves authored exercises alone', () => {
    const authored: ExerciseDraft = { ...sample, reviewStatus: 'editorialReviewed' };
    // toBe asks for the very same object, not an equal copy.
    expect(normalizeCategory(authored)).toBe(authored);
  });
});

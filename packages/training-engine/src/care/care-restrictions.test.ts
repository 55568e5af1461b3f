/*
 * Checks what care takes out of ordinary lifting and how a planned block finds its way back to the
 * care entry it came from. `withCare` puts a fresh care mode on a default profile,
 * `applyCareRestrictions` adds the bars of its areas, and the tests read the resulting lists. The
 * last table feeds blocks to `careEntryForBlock` and `careNoteForBlock`, which have to agree with
 * each other.
 */
import type { CareArea, TrainingProfile } from '@velmo/contracts';
import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import { expect, test } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import { CARE_AREA_RESTRICTIONS } from './area-restrictions';
import { careEntryForBlock, careNoteForBlock } from './care-block';
import { newCareMode } from './care-mode';
import { CARE_NOTES } from './care-notes';
import { applyCareRestrictions } from './care-restrictions';

/**
 * The areas start at stage 1, where the bars that depend on the stage still apply. `changes` come
 * last and can replace any field, care mode included.
 */
const withCare = (areas: CareArea[], changes: Partial<TrainingProfile> = {}): TrainingProfile => ({
  ...createDefaultProfile(),
  careMode: newCareMode({
    areas,
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 20,
    now: '2026-03-01T10:00:00.000Z',
  }),
  ...changes,
});

test('every restriction names exercises and patterns that exist', () => {
  const patterns = new Set(EXERCISES.map(({ pattern }) => pattern));
  for (const [area, row] of Object.entries(CARE_AREA_RESTRICTIONS)) {
    expect(
      row.exerciseIds.filter((id) => !exerciseById(id)),
      area,
    ).toEqual([]);
    expect(
      row.patterns.filter((pattern) => !patterns.has(pattern)),
      area,
    ).toEqual([]);
  }
});

test('adds what the areas bar, once and behind what was there', () => {
  const restricted = applyCareRestrictions(
    withCare(['knee', 'hip'], { restrictedPatterns: ['lunge'], excludedExerciseIds: ['pistol_squat'] }),
  );
  expect(restricted.restrictedPatterns).toEqual(['lunge', 'jump']);
  // The profile's own ids come first, then the named ones area by area, then those found by
  // strain. A repeated id keeps its first place, so `pistol_squat` leads.
  expect(restricted.excludedExerciseIds.slice(0, 9)).toEqual([
    'pistol_squat',
    'barbell_squat',
    'front_squat',
    'hack_squat',
    'pendulum_squat',
    'bulgarian_split_squat',
    'jump_squat',
    'sumo_deadlift',
    'barbell_deadlift',
  ]);
  expect(new Set(restricted.excludedExerciseIds).size).toBe(restricted.excludedExerciseIds.length);
});

test('a barred competition lift takes its other forms and bar variations with it', () => {
  const excluded = (area: CareArea) => applyCareRestrictions(withCare([area])).excludedExerciseIds;
  const lowBarSquat = 'dataset_1435';
  expect(excluded('knee')).toEqual(expect.arrayContaining([lowBarSquat, 'tempo_squat', 'safety_bar_squat']));
  expect(excluded('knee')).not.toContain('belt_squat');
  expect(excluded('knee')).not.toContain('barbell_deadlift');
  expect(excluded('shoulder')).toContain('board_press');
  // A variation alone takes nothing with it.
  expect(excluded('elbow_wrist')).not.toContain('barbell_bench');
});

test('areas without restrictions, and care that is off, leave the profile alone', () => {
  const gentle = withCare(['jaw', 'rounded_back']);
  expect(applyCareRestrictions(gentle)).toEqual(gentle);
  const hernia = withCare(['hernia']);
  // `setUp` questions weren't answered here: without clearance a lone hernia leaves no active
  // care, so the same object returns. The gentle areas above are active and get an equal copy,
  // hence `toEqual` there.
  expect(applyCareRestrictions(hernia)).toBe(hernia);
  const twins = applyCareRestrictions(withCare(['sciatica', 'lower_back']));
  expect(twins.restrictedPatterns).toEqual(
    applyCareRestrictions(withCare(['lower_back'])).restrictedPatterns,
  );
});

// A stage may be the text '1'. The first row finds its entry under another id than the exercise's,
// and a walk is found whatever the exercise is. Stage 4, missing args and `constructor`, a name
// that plain objects inherit, must all give null.
test.each<[string, string, Record<string, string | number> | undefined, string | undefined]>([
  ['CARE_DRILL', 'supine_knee_rock', { area: 'sciatica', stage: '1' }, 'prone_on_elbows'],
  ['CARE_WALK', 'barbell_squat', { area: 'lower_back', stage: 1 }, 'treadmill_walk|walking'],
  ['CARE_DRILL', 'barbell_squat', { area: 'lower_back', stage: 1 }, undefined],
  ['CARE_PRIMER', 'pelvic_tilt', { area: 'lower_back', stage: 4 }, undefined],
  ['CARE_PRIMER', 'pelvic_tilt', { area: 'constructor', stage: 1 }, undefined],
  ['CARE_PRIMER', 'pelvic_tilt', undefined, undefined],
  ['OTHER', 'pelvic_tilt', { area: 'lower_back', stage: 1 }, undefined],
])('%s on %s with %j comes from %s', (code, exerciseId, args, entryId) => {
  // The care reason stands second, so looking at the first reason alone wouldn't find it.
  const block = { exerciseId, reasons: [{ code: 'FIRST' }, { code, ...(args && { args }) }] };
  const entry = careEntryForBlock(block);
  if (entryId) expect(entry?.id).toMatch(new RegExp(`^(${entryId})$`));
  else expect(entry).toBeNull();
  expect(careNoteForBlock(block)).toBe(entry?.note ? CARE_NOTES[entry.note] : null);
});

import { type CoachSessionHints, emptyCoachSessionHints } from '@velmo/contracts';
import { createDefaultEquipment } from '@velmo/exercise-catalog';
import { expect, it, test } from 'vitest';
import type { PlannerInput, TrainingFeedback } from '../basics/session';
import { createDefaultProfile } from './profile';
import { applyCoachSessionHints } from './session-hints';

const planner: PlannerInput = {
  profile: createDefaultProfile(),
  equipment: createDefaultEquipment(),
  events: [],
  now: '2026-03-10T10:00:00.000Z',
  feedback: {},
  ignoreScheduledDay: false,
  previousPlans: [],
  careCheckIns: [],
  bodyweightKg: null,
  durationMinutes: 45,
};

function hinted(hints: Partial<CoachSessionHints>, feedback: TrainingFeedback = {}) {
  const result = applyCoachSessionHints({
    planner: { ...planner, feedback },
    hints: { ...emptyCoachSessionHints(), ...hints },
  });
  return { ...result, codes: result.reasons.map(({ code }) => code) };
}

it('changes nothing without hints', () => {
  const { feedback: _absent, ...draft } = planner;
  expect(applyCoachSessionHints({ planner: draft, hints: emptyCoachSessionHints() })).toEqual({
    planner,
    equipment: planner.equipment,
    preferencePatch: null,
    ignored: [],
    reasons: [],
  });
});

test.each([
  [9, 45],
  [10, 10],
  [30.5, 45],
  [180, 180],
  [181, 45],
])('%d minutes today make a session of %d', (todayDurationMinutes, minutes) => {
  const { planner: changed, codes } = hinted({ todayDurationMinutes });
  expect(changed.durationMinutes).toBe(minutes);
  expect(codes).toEqual(minutes === 45 ? [] : ['TODAY_DURATION_OVERRIDE']);
});

it('never makes less of soreness and pain than the user said', () => {
  const { planner: changed, codes } = hinted(
    {
      todaySoreness: [
        { muscleId: 'chest', level: 1 },
        { muscleId: 'lats', level: 2 },
      ],
      painRegions: ['hip'],
    },
    { soreness: { chest: 3 }, painPatterns: ['hinge'] },
  );
  expect(changed.feedback).toEqual({
    soreness: { chest: 3, lats: 2 },
    painPatterns: ['hinge', 'hip_extension', 'lunge', 'hip_abduction', 'hip_adduction'],
  });
  expect(codes).toEqual(['SORE_MUSCLES_LIGHTER', 'PAIN_MOVEMENT_EXCLUDED']);
});

it('names the hints that mean nothing here', () => {
  const { equipment, ignored, codes } = hinted({
    painPattern: 'moonwalk',
    unavailableEquipmentIds: ['bodyweight', 'barbell', 'hoverboard'],
  });
  expect(ignored).toEqual(['pattern:moonwalk', 'equipment:bodyweight', 'equipment:hoverboard']);
  expect(equipment.availability).toEqual({ ...planner.equipment.availability, barbell: 'absent' });
  expect(codes).toEqual(['EQUIPMENT_ABSENT_SUBSTITUTED']);
});

it('only proposes what would last', () => {
  const { planner: changed, preferencePatch } = hinted({
    muscleEmphasis: [{ muscleId: 'chest', weight: 5 }],
    goalEmphasis: 'strength',
  });
  expect(changed.profile).toBe(planner.profile);
  expect(preferencePatch).toEqual({
    schemaVersion: 1,
    basePreferenceVersion: 1,
    userId: 'local',
    scope: 'preferences',
    patch: { musclePriority: { chest: 2 }, goal: 'strength' },
  });
});

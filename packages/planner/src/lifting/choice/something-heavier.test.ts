/*
 * Checks which exercises fall back once logged loads and reps show that something heavier or
 * harder does more. Each case turns a made-up log into a request, the request into a day, and asks
 * suitabilityFor for points. These are compared with each other, mostly by a margin, or with minus
 * infinity, and not with fixed totals.
 */
import { createDefaultEquipment, exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { type LoggedSession, logged } from '../../people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from '../../people/people.testing';
import { readPlanningRequest } from '../../planning-request';
import { todayOf } from '../../today';
import { demandOf } from '../demand';
import { suitabilityFor } from '../exercise-choice';

// With dumbbells up to 40 kg at hand, one on the hips is too little beyond 1 × 40 = 40 kg, between
// 30 and 85, and one before the chest beyond 1.5 × 40 = 60 kg, between 50 and 100. A leg press
// counts for squats only through isFarLessThanOwn.
it.each([
  ['on the hips', 'db_hip_thrust', 'barbell_hip_thrust', [30, 85]],
  ['before the chest', 'goblet_squat', 'barbell_squat', [50, 100]],
  ['before the chest', 'goblet_squat', 'leg_press', [90, 205]],
] as const)(
  'a single dumbbell %s (%s) suits who moves little, and nobody who moves far more (%s)',
  (_, id, barId, [lightKg, heavyKg]) => {
    const exercise = exerciseById(id);
    if (!exercise) throw new Error('No exercise');
    const suitability = (kg: number) => {
      const events = logged(PERSON_ID, NOW, 2, [[3, { [barId]: [kg, 12] }]]);
      const request = readPlanningRequest(person({ events, profile: { experience: 'intermediate' } }));
      const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
      return suitabilityFor(today, demandOf(today))(exercise, []);
    };
    expect(suitability(heavyKg)).toBeLessThan(suitability(lightKg) - 1);
  },
);

/** How well each suits somebody at home who has trained there for some weeks. */
function suitabilityOf(
  session: LoggedSession,
  ids: readonly string[],
  bodyweightKg: number | null = 80,
): number[] {
  const events = logged(PERSON_ID, NOW, 3, [[3, session]]);
  const profile = { experience: 'advanced' as const };
  const equipment = createDefaultEquipment('home', 'home_gym');
  const request = readPlanningRequest(person({ events, profile, equipment, bodyweightKg }));
  const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
  const suitability = suitabilityFor(today, demandOf(today));
  // An unknown id gives no number and later ones move up, so the answers match the order of ids
  // only while the catalog has them all.
  return ids.flatMap((id) => {
    const exercise = exerciseById(id);
    return exercise ? suitability(exercise, []) : [];
  });
}

it('rows with dumbbells however heavy they were, not with less and less of the own body on the ground', () => {
  const session = { single_db_row: [30, 5], db_curl: [12, 10], inverted_row: [null, 20] } as const;
  const [row = 0, archer = 0] = suitabilityOf(session, ['single_db_row', 'archer_row']);
  expect(row).toBeGreaterThan(archer + 1);
  const [onlyPair = 0] = suitabilityOf({ single_db_row: [30, 5] }, ['single_db_row']);
  expect(onlyPair).toBeLessThan(row - 1);
});

it('raises the heels one by one for as long as that goes often enough', () => {
  // isOnBothAgain draws the line at ten reps on one leg: 16 cost the raise on both 3.5 points, 5
  // cost it nothing there.
  const calvesAfter = (reps: number) =>
    suitabilityOf({ single_leg_calf_raise: [null, reps] }, ['single_leg_calf_raise', 'calf_raise']);
  const [one = 0, both = 0] = calvesAfter(16);
  expect(one).toBeGreaterThan(both + 2);
  const [, bothForWeak = 0] = calvesAfter(5);
  expect(bothForWeak).toBeGreaterThan(both + 2);
});

it('hangs a weight on nobody who pulls down less than they weigh, unless they have done pull-ups', () => {
  const pulldown = { lat_pulldown: [40, 8] } as const;
  const [never, able] = [pulldown, { ...pulldown, pullup: [null, 10] } as const].flatMap((session) =>
    suitabilityOf(session, ['weighted_pullup'], 61),
  );
  expect(never).toBe(Number.NEGATIVE_INFINITY);
  expect(able).toBeGreaterThan(Number.NEGATIVE_INFINITY);
});

it('has nobody pull themselves up who pulls down less than most weigh, though they never told their weight', () => {
  // Null goes through as a weight nobody told; the default of 80 kg steps in only where the
  // argument is left out.
  const suits = (kg: number) => suitabilityOf({ lat_pulldown: [kg, 8] }, ['pullup'], null)[0];
  expect(suits(27)).toBe(Number.NEGATIVE_INFINITY);
  expect(suits(70)).toBeGreaterThan(Number.NEGATIVE_INFINITY);
});

it('bridges without a weight with nobody who thrusts one up', () => {
  const suits = (session: LoggedSession) => suitabilityOf(session, ['glute_bridge'])[0] ?? 0;
  // The bench press is the control: as much weight and as many reps, but for another movement, and
  // hasLoad compares only lifts of one pattern.
  expect(suits({ barbell_hip_thrust: [80, 10] })).toBeLessThan(suits({ barbell_bench: [80, 10] }) - 1);
});

it('bridges on one leg with who has outgrown the only dumbbell on both', () => {
  const events = logged(PERSON_ID, NOW, 3, [[3, { db_hip_thrust: [16, 20] }]]);
  // With 16 kg as the only load, twenty reps leave nothing heavier to take.
  const equipment = { ...placeWith('dumbbells', 'bench'), availableLoadsKg: { dumbbells: [16] } };
  const body = person({ events, equipment, profile: { experience: 'intermediate' } });
  const request = readPlanningRequest(body);
  const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
  const suitability = suitabilityFor(today, demandOf(today));
  const [one = 0, both = 0] = ['single_leg_glute_bridge', 'db_hip_thrust'].flatMap((id) => {
    const exercise = exerciseById(id);
    return exercise ? suitability(exercise, []) : [];
  });
  expect(one).toBeGreaterThan(both + 1);
});

it('presses dumbbells that have become easy rather than lean on a wall, or fail at a push-up', () => {
  // After 7 kg there is still 11 to go to. The heaviest pair makes 22 kg, above 0.2 × 82 = 16.4,
  // so isLighterThanBody takes nothing from the press.
  const equipment = { ...placeWith('dumbbells', 'chair'), availableLoadsKg: { dumbbells: [2, 4, 7, 11] } };
  const suits = (session: LoggedSession) => {
    const events = logged(PERSON_ID, NOW, 3, [[3, session]]);
    const request = readPlanningRequest(person({ events, equipment, bodyweightKg: 82 }));
    const today = todayOf(request, NOW.slice(0, 10), 0, request.events);
    const suitability = suitabilityFor(today, demandOf(today));
    return ['db_floor_press', 'incline_pushup', 'wall_pushup'].map((id) => {
      const exercise = exerciseById(id);
      return exercise ? suitability(exercise, []) : 0;
    });
  };
  const [press = 0, incline = 0, wall = 0] = suits({ db_floor_press: [7, 20] });
  expect(press).toBeGreaterThan(Math.max(incline, wall));
  // Now the heaviest pair goes twenty times. The incline is set against the press of the first
  // log, so it has to rise itself; a fall of the press wouldn't do.
  const [, inclineOfStrong = 0] = suits({ db_floor_press: [11, 20] });
  expect(inclineOfStrong).toBeGreaterThan(press);
});

it('hinges on one leg with a dumbbell, not without any once that went', () => {
  const [withOne = 0, without = 0] = suitabilityOf({ single_leg_rdl: [10, 20] }, [
    'single_leg_rdl',
    'bodyweight_single_leg_rdl',
  ]);
  // isHingeWithLess takes 3.5 points from the hinge without a weight once the one with a dumbbell
  // has been done and wasn't too hard.
  expect(withOne).toBeGreaterThan(without + 1);
});

/*
 * Feeds made-up training histories to the code that infers which dumbbells and kettlebells a place
 * has, and checks the loads it lists. Each history becomes a person's events, then a planning
 * request, which is read together with the same equipment that the person was given. An exercise
 * in a history holds kilograms and reps; some cases add what the plan had asked for or the reps
 * left, as both change what a repeated weight tells. An undefined list means that nothing was
 * inferred.
 */
import { createDefaultEquipment, EQUIPMENT_TEMPLATES, type EquipmentTemplate } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { logged } from '../people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { isGym, withWeightsAtHome } from './weights-at-home';

it('takes a gym for what it is, and a home too, whatever stands in it', () => {
  const kinds = Object.keys(EQUIPMENT_TEMPLATES) as EquipmentTemplate[];
  const gyms = kinds.filter((kind) => isGym(createDefaultEquipment('place', kind)));
  expect(gyms).toEqual(['gym', 'hotel', 'crossfit_box', 'powerlifting_gym']);
  const home = createDefaultEquipment('home', 'home_gym');
  expect(isGym({ ...home, availability: { ...home.availability, cable: 'present' } })).toBe(false);
});

it('takes it that a home has the dumbbells between those that were used, but no heavier ones', () => {
  const events = logged(PERSON_ID, NOW, 6, [
    [5, { goblet_squat: [10, 20], db_curl: [5, 12] }],
    [2, { goblet_squat: [10, 20] }],
  ]);
  const equipment = placeWith('dumbbells');
  const { availableLoadsKg } = withWeightsAtHome(
    readPlanningRequest(person({ equipment, events })),
    equipment,
  );
  // Squats stay at 10 kg for 20 reps so often that nothing heavier can be there. Both weights are
  // in the 2.5 kg steps, so 7.5 fills the gap.
  expect(availableLoadsKg).toEqual({ dumbbells: [5, 7.5, 10] });
});

it.each([
  ['two lifts', { db_rdl: [10, 10], db_bent_over_row: [10, 10] }, { dumbbells: [10] }],
  ['a single one', { db_rdl: [10, 10], db_bent_over_row: [10, 14] }, undefined],
] as const)('knows the only pair of a home once %s went on with it where more was due', (_, next, loads) => {
  const equipment = placeWith('dumbbells');
  const events = logged(PERSON_ID, NOW, 1, [
    [4, { db_rdl: [10, 12], db_bent_over_row: [10, 12] }],
    [2, next],
  ]);
  const request = readPlanningRequest(person({ equipment, events }));
  // From 12 reps to 10 is just the drop of two that shows a heavier pair was due and didn't come.
  // Two exercises with it are enough; one alone would need three such times.
  expect(withWeightsAtHome(request, equipment).availableLoadsKg).toEqual(loads);
});

it.each([
  ['went with their heaviest ones both times', 35, 12, [15, 20, 25, 30]],
  ['was asked for no others', 30, 12, undefined],
  ['can hardly lift those that they have', 35, 8, undefined],
])('asks for no heavier dumbbells once somebody %s', (_, askedLb, reps, expectedLb) => {
  const equipment = placeWith('dumbbells');
  // Rounded to the gram like the table of pound weights, which is searched for exact matches.
  const kgOf = (pounds: number) => Math.round(pounds * 453.592_37) / 1000;
  const events = logged(PERSON_ID, NOW, 1, [
    [4, { goblet_squat: [kgOf(30), reps], db_bench: [kgOf(15), 10] }],
    [2, { goblet_squat: [kgOf(30), reps] }],
  ]);
  const workouts = [...new Set(events.map(({ sessionId }) => sessionId))].map((sessionId) => ({
    sessionId,
    dumbbellsKg: { goblet_squat: kgOf(askedLb) },
  }));
  const request = readPlanningRequest({ ...person({ equipment, events }), workouts });
  // Two sessions with 30 lb where 35 was asked for are just enough, if a set reached 10 reps. The
  // 15 lb of the bench press is the lower end, so 20 and 25 are filled in.
  expect(withWeightsAtHome(request, equipment).availableLoadsKg?.dumbbells).toEqual(expectedLb?.map(kgOf));
});

it('goes from dumbbells that stay easy to the next ones that somebody has, where those between never came', () => {
  const equipment = placeWith('dumbbells');
  const loadsWith = (rir: number) => {
    const day = { db_floor_press: [12, 12], single_db_row: [12, 12], db_rdl: [16, 12] } as const;
    const events = logged(PERSON_ID, NOW, 1, [
      [4, day],
      [2, day],
    ]).map((set) => ({ ...set, rir }));
    const request = readPlanningRequest(person({ equipment, events }));
    return withWeightsAtHome(request, equipment).availableLoadsKg?.dumbbells?.includes(14);
  };
  // With 5 reps left both times, the press and the row each tell that 14 kg was due after 12 and
  // never came, so only 16 follows. With 2 left nothing is proven, and the whole-kilo list keeps
  // its 14.
  expect([loadsWith(5), loadsWith(2)]).toEqual([false, true]);
});

it('takes no dumbbells for missing that nobody was asked for', () => {
  const equipment = placeWith('dumbbells');
  const presses = { db_floor_press: [4, 12], db_shoulder_press: [4, 12] } as const;
  const events = logged(PERSON_ID, NOW, 1, [
    [5, { ...presses, single_db_row: [12, 12] }],
    [3, { db_floor_press: [4, 10], db_shoulder_press: [4, 10] }],
  ]);
  const lightestWith = (askedKg: number) => {
    const workouts = [...new Set(events.map(({ sessionId }) => sessionId))].map((sessionId) => ({
      sessionId,
      dumbbellsKg: { db_floor_press: askedKg, db_shoulder_press: askedKg },
    }));
    const request = readPlanningRequest({ ...person({ equipment, events }), workouts });
    return withWeightsAtHome(request, equipment).availableLoadsKg?.dumbbells?.filter((kg) => kg > 4)[0];
  };
  // Asked for 4 kg again, a drop to 10 reps says nothing about 5 kg. Asked for 5, both presses
  // count 4 kg as kept, which strikes out one weight after it: 6 comes next.
  expect([lightestWith(4), lightestWith(5)]).toEqual([5, 6]);
});

it('asks for no lighter dumbbells than those with which raises hardly go', () => {
  const loadsAfter = (reps: number) => {
    const events = logged(PERSON_ID, NOW, 1, [
      [2, { db_floor_press: [12, 12], db_lateral_raise: [12, reps] }],
    ]);
    const equipment = placeWith('dumbbells');
    const request = readPlanningRequest(person({ equipment, events }));
    return withWeightsAtHome(request, equipment).availableLoadsKg?.dumbbells?.slice(0, 2);
  };
  // A raise that goes only once with the lightest dumbbell used cuts off all below 12 kg; one of
  // 12 reps leaves the lighter ones in the list.
  expect(loadsAfter(1)).toEqual([12, 14]);
  expect(loadsAfter(12)?.[0]).not.toBe(12);
});

it.each([
  ['a hotel whose rack ends at 24 kg', [24, 24], 5, 24],
  ['sets that left little', [24, 24], 2, undefined],
  ['a rack that goes on', [24, 30], 5, undefined],
])('finds the end of a rack: %s', (_, [squatKg = 0, pressKg = 0], rir, heaviestKg) => {
  const events = logged(PERSON_ID, NOW, 3, [
    [5, { goblet_squat: [squatKg, 12], db_bench: [pressKg, 10] }],
    [2, { goblet_squat: [squatKg, 12], db_bench: [pressKg, 10], db_lateral_raise: [8, 12] }],
  ]).map((set) => ({ ...set, rir }));
  const hotel = createDefaultEquipment('hotel', 'hotel');
  const { availableLoadsKg } = withWeightsAtHome(
    readPlanningRequest(person({ equipment: hotel, events })),
    hotel,
  );
  // Two exercises must stay easy at the heaviest weight, with at least 4 reps left. At 24 and 30
  // kg only the press is at the top, so no end is found.
  expect(availableLoadsKg?.dumbbells?.at(-1)).toBe(heaviestKg);
});

it.each([
  [16, 20],
  [35 * 0.453_592_37, 45 * 0.453_592_37],
])('asks once for the kettlebell after the one of %s kg, in the unit that stands on it', (kg, nextKg) => {
  const equipment = placeWith('kettlebell');
  const events = logged(PERSON_ID, NOW, 1, [[2, { goblet_squat: [kg, 20] }]]);
  const { availableLoadsKg } = withWeightsAtHome(
    readPlanningRequest(person({ equipment, events })),
    equipment,
  );
  // Twenty reps make the next one due: 4 kg more after 16, but 10 lb more where the weight is a
  // multiple of 5 lb.
  expect(availableLoadsKg?.kettlebell?.at(-1)).toBeCloseTo(nextKg);
});

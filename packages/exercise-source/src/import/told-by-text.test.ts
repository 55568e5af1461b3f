import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';

const BAND_HELD = /\b(?:attach(?:ed)?|fixed|middle of|on the band|band (?:around|behind|under))\b/i;

it.each([
  ['dataset_1677', 'a curl that one sits for', ['dumbbells', 'bench']],
  ['wger_1273', 'a pullover', ['dumbbells', 'bench']],
  ['dataset_3292', 'a muscle-up', ['pullup_bar']],
  ['dataset_0431', 'a step-up', ['dumbbells', 'plyo_box']],
  ['wger_1606', 'raises on a bench or on the floor', ['bodyweight']],
  ['dataset_1299', 'a machine with a seat of its own', ['incline_chest_machine']],
])('%s, %s, needs the kit that its text names', (id, _, kit) => {
  expect(exerciseById(id)?.equipmentAlternatives).toContainEqual(kit);
  expect(exerciseById(id)?.equipmentAlternatives.some((each) => each.length < kit.length)).toBe(false);
});

it.each([
  ['wger_71', true],
  // Sides change with every rep, or there is only one.
  ['wger_1012', false],
  ['wger_988', false],
])('tells by the text whether %s is done one side at a time', (id, isOneSided) => {
  expect(exerciseById(id)?.unilateral).toBe(isOneSided);
});

it('names one side and stays on it where the name is of that side alone', () => {
  const halves = EXERCISES.filter(({ name }) => /\b(?:left|right)\b/i.test(name.en));
  const changing = halves.filter(({ instructions }) =>
    /\b(?:change|switch|other) (?:arms|legs|sides?)\b/i.test(instructions?.en.join(' ') ?? ''),
  );
  expect(changing.map(({ id }) => id)).toEqual([]);
  const unnamed = halves.filter(
    ({ instructions }) => !/\b(?:left|right)\b/.test(instructions?.en.join(' ') ?? ''),
  );
  expect(unnamed.map(({ id }) => id)).toEqual([]);
  expect(exerciseById('wger_988')?.instructions).toMatchObject({
    ar: expect.arrayContaining([expect.stringContaining('رجلك اليمين على البنش')]),
    en: expect.arrayContaining([expect.stringContaining('Rest your right foot on the bench')]),
  });
});

it('says where a band runs whose ends one holds, unless one pulls it apart', () => {
  const loose = EXERCISES.filter(({ instructions }) => {
    const told = instructions?.en.join(' ') ?? '';
    return /\bband\b/.test(told) && /\b(?:both|one) ends?\b/.test(told) && !BAND_HELD.test(told);
  });
  expect(loose.map(({ id }) => id).sort()).toEqual(['everkinetic_96', 'wger_1380']);
});

it.each([
  [/\bthe kettlebells?\b/, 'kettlebell'],
  [/\bthe dumbbells?\b/, 'dumbbells'],
  [/\bthe cable\b/, 'cable'],
])('tells to use %s only where the kit has it', (words, item) => {
  const told = EXERCISES.filter(
    ({ reviewStatus, instructions }) =>
      reviewStatus === 'sourceImported' && words.test(instructions?.en.join(' ') ?? ''),
  );
  expect(told.length).toBeGreaterThan(0);
  const lacking = told.filter(({ equipmentAlternatives }) => !equipmentAlternatives.flat().includes(item));
  expect(lacking.map(({ id }) => id)).toEqual([]);
});

const HELD =
  /\bhold(?: there)?\. (?:keep breathing|breathe)|\bhold (?:while you|and(?: keep)?) breath|\bhold for a few seconds with|\bhold in one straight line/i;

it('counts the seconds of what is held still, unless a weight is added to it', () => {
  const byReps = EXERCISES.filter(
    ({ instructions, logging }) => logging !== 'duration' && HELD.test(instructions?.en.join(' ') ?? ''),
  );
  expect(byReps.map(({ id }) => id)).toEqual(['dataset_2135']);
});

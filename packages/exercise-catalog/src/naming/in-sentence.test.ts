/*
 * Checks that a name put inside a sentence loses its first capital only where English allows it,
 * and that the catalog look-ups still recognise it afterwards.
 */
import { expect, it } from 'vitest';
import { EXERCISES } from '../catalog';
import { exerciseNameForSource, exerciseNamesWithin } from './exercise-names';
import { inSentence } from './in-sentence';

const written = (en: string) => inSentence({ ar: '', en }).en;

it('takes the capital of a name, but not that of a proper one', () => {
  expect(written('Barbell bench press')).toBe('barbell bench press');
  for (const name of ['Romanian deadlift', 'T-bar row', 'TRX row', 'EZ-bar curl'])
    expect(written(name)).toBe(name);
});

it('keeps a capital that names have in their middle too', () => {
  // A capital inside a catalog name marks a proper word, so a new one must also join PROPER.
  const capitals = new Set(EXERCISES.flatMap(({ name }) => name.en.match(/(?<= )[A-Z][a-z]+/g) ?? []));
  // Guards the loop below, which would pass on an empty set.
  expect(capitals.size).toBeGreaterThan(10);
  for (const word of capitals) expect(written(`${word} press`), word).toBe(`${word} press`);
});

it('leaves a name known to each country', () => {
  for (const { name } of EXERCISES) {
    const { ar, en } = inSentence(name);
    expect(exerciseNameForSource(ar, en, 'SA')).toBe(exerciseNameForSource(name.ar, name.en, 'SA'));
    // The finder ignores the first English letter, so the small one doesn't hide the name.
    const sentence = [`قدّرناه من ${ar}.`, `Estimated from ${en}.`] as const;
    expect(exerciseNamesWithin(...sentence, 'SA'), en).toHaveLength(1);
  }
});

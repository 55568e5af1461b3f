/*
 * Checks how withClearName renames: by an entry in CLEAR_NAMES, by tidying the spelling, or not at
 * all.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { describe, expect, it } from 'vitest';
import { withClearName } from './clear-name';
import { CLEAR_NAMES } from './clear-names';
import { IMPORTED_EXERCISES } from './imported-exercises';

/**
 * The cast hides that an unknown id gives undefined; the last test relies on that to find missing
 * ids.
 */
const imported = (id: string) => IMPORTED_EXERCISES.find((row) => row.id === id) as ExerciseDraft;
/**
 * Puts a name on a borrowed row. This reaches the spelling rules only as long as CLEAR_NAMES has
 * no entry for wger_73, because an entry would win over any name given here.
 */
const named = (en: string): string => withClearName({ ...imported('wger_73'), name: { ar: en, en } }).name.en;

describe('withClearName', () => {
  it('names anew what the source names badly, and keeps the old name to find it by', () => {
    const { name, aliases } = withClearName(imported('everkinetic_1036'));
    expect(name).toEqual({ ar: 'Bicycle crunch', en: 'Bicycle crunch' });
    expect(aliases).toEqual(expect.arrayContaining(['Air Bike', 'Bicycle crunch']));
  });

  it.each([
    ['barbell revers wrist curl v. 2', 'Barbell reverse wrist curl v. 2'],
    ['barbell full squat (back pov)', 'Barbell full squat'],
    ['Squat Jumps HD', 'Squat Jumps'],
    ['Skullcrusher SZ-bar', 'Skullcrusher EZ-bar'],
    ['lever t-bar reverse grip row', 'Lever T-bar reverse grip row'],
    ['dumbbell zottman curl', 'Dumbbell Zottman curl'],
    ["Decline Dumbbell Fly's", 'Decline Dumbbell flyes'],
    ['Barbell Good Mornings', 'Barbell Good Mornings'],
  ])('spells %j as %j', (source, clear) => {
    expect(named(source)).toBe(clear);
  });

  it('hands back an exercise that is named well, and knows every exercise that it renames', () => {
    const row = imported('wger_73');
    // Compares by identity: a name that needs no change must give back the very same object, not a
    // copy.
    expect(withClearName(row)).toBe(row);
    // Finds entries left behind for ids that are no longer imported.
    expect(Object.keys(CLEAR_NAMES).filter((id) => !imported(id))).toEqual([]);
  });
});

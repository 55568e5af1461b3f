/*
 * Holds every area's program to one shape: each of its three stages must be a full, ordered
 * session of catalogue exercises with one usable dose apiece. The areas come from the schema, so a
 * new one is tested without a change here.
 */
import { careAreaSchema } from '@velmo/contracts';
import { CARE_EXERCISE_IDS, exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, test } from 'vitest';
import { CARE_NOTES } from './care-notes';
import { CARE_PROGRAMS } from './care-programs';
import type { CareEntry } from './programs/care-program';

const PARTS = ['warmup', 'main', 'cooldown', 'walk'] as const;
/**
 * Both ends are allowed. `core` and `primer` count flags that cut across the parts, so one entry
 * can count in several rows.
 */
const SIZES: Record<string, [min: number, max: number]> = {
  entries: [7, 11],
  warmup: [0, 1],
  main: [4, 8],
  cooldown: [0, 2],
  walk: [0, 1],
  core: [4, 6],
  primer: [0, 2],
};
const CARE_DRILLS: ReadonlySet<string> = new Set(CARE_EXERCISE_IDS);

describe.each(careAreaSchema.options)('the program of %s', (area) => {
  const { stages } = CARE_PROGRAMS[area];

  test.each([1, 2, 3] as const)('stage %i is a whole session of known drills', (stage) => {
    const { entries } = stages[stage];
    const places = entries.map(({ part }) => PARTS.indexOf(part));
    const sizes = {
      entries: entries.length,
      ...Object.fromEntries(
        PARTS.map((part) => [part, entries.filter((entry) => entry.part === part).length]),
      ),
      core: entries.filter(({ core }) => core).length,
      primer: entries.filter(({ primer }) => primer).length,
    };

    // Places follow `PARTS`: warm-up 0, main 1, cooldown 2, walk 3. A main drill after the walk
    // gives 3, 1 and fails.
    expect(places).toEqual([...places].sort());
    expect(new Set(entries.map(({ id }) => id)).size).toBe(entries.length);
    // Keeps the names of the sizes out of range, so a failure shows which ones they are.
    expect(Object.entries(sizes).filter(([name, size]) => !isWithin(size, SIZES[name]))).toEqual([]);
    expect(entries.flatMap(faultsOf)).toEqual([]);
  });

  test('the last stage asks for at least as many sets as the earlier ones', () => {
    const [first, second, third] = ([1, 2, 3] as const).map((stage) =>
      stages[stage].entries.reduce((sum, { sets }) => sum + sets, 0),
    );
    expect(third).toBeGreaterThanOrEqual(Math.max(first ?? 0, second ?? 0));
  });
});

const isWithin = (size: number, [min, max] = [0, 0]) => size >= min && size <= max;

function faultsOf({ id, reps, hold, minutes, part, core, alt = [], note }: CareEntry): string[] {
  const doses = [reps, hold, minutes].filter((dose) => dose !== undefined);
  const isTimed = exerciseById(id)?.logging === 'duration';
  // Each key names a rule and is true when the entry keeps it; `faultsOf` returns the broken ones
  // behind the drill's id.
  const checks: Record<string, boolean> = {
    'unknown exercise': [id, ...alt].every((each) => exerciseById(each) !== undefined),
    'one dose': doses.length === 1,
    'minutes only on the walk': (minutes !== undefined) === (part === 'walk'),
    'warm-up and walk are core': core === true || part === 'main' || part === 'cooldown',
    'dosed as it is logged': !CARE_DRILLS.has(id) || (hold !== undefined) === isTimed,
    'known note': note === undefined || note in CARE_NOTES,
  };
  return Object.keys(checks)
    .filter((name) => !checks[name])
    .map((name) => `${id}: ${name}`);
}

/*
 * Builds small logs by hand and checks which sets of one workout are picked out as its records.
 * The builder makes barbell sets with a given load, and the helper below turns the ids it gets
 * back into positions in the log, so that a case can name its records by index. The first set of a
 * log decides whose sets count.
 */
import type { SetEvent } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { sampleId, sampleSet } from '../../../state/samples';
import { recordSetIds } from './record-sets';

const NOW = '2022-01-01T00:00:00.000Z';
const WORKOUT = 5;

type Change = Partial<Omit<SetEvent, 'load'>> & { readonly load?: Partial<SetEvent['load']> };

const set = (number: number, session: number, value: number, { load, ...changes }: Change = {}): SetEvent => {
  const made = sampleSet(number, session, changes);
  // The case's load fields go in last, so one can change the unit or the meaning of a load and
  // keep the rest.
  return { ...made, load: { ...made.load, semantics: 'barTotal', value, ...load } };
};
const BELT = { semantics: 'addedToBodyweight', bodyweightKg: 80 } as const;
/** The numbers of the sets of the workout that are records. */
const records = (sets: readonly SetEvent[]) => {
  const ids = recordSetIds(sets, sampleId(2, WORKOUT), NOW, sets[0]?.userId);
  return sets.flatMap(({ id }, number) => (ids.has(id) ? [number] : []));
};

it('marks each set that beats the best before it, in whatever order the log has them', () => {
  // The 60 of session 1 is the mark to beat: the first 65 beats it, the second only equals the
  // first, and 70 beats both. The 90 belongs to a later session, so it takes nothing from the 70.
  const sets = [set(0, WORKOUT, 65), set(1, WORKOUT, 65), set(2, 1, 60), set(3, 6, 90), set(4, WORKOUT, 70)];
  expect(records(sets)).toEqual([0, 4]);
});

// In the case in pounds, 135 lb is about 61.2 kg, just over the 60 kg before it.
it.each<[string, SetEvent[], number[]]>([
  ['the first ever', [set(0, WORKOUT, 60)], []],
  ['one as good as the best', [set(0, 1, 60), set(1, WORKOUT, 60)], []],
  ['one in pounds', [set(0, 1, 60), set(1, WORKOUT, 135, { load: { unit: 'lb' } })], [1]],
  ['another side', [set(0, 1, 60, { side: 'left' }), set(1, WORKOUT, 70, { side: 'right' })], []],
  [
    'another machine',
    [set(0, 1, 60), set(1, WORKOUT, 70, { load: { equipmentCalibrationId: sampleId(9, 1) } })],
    [],
  ],
  ['one that hurt', [set(0, 1, 60), set(1, WORKOUT, 70, { painReported: true })], []],
  ['more after one that hurt', [set(0, 1, 60, { painReported: true }), set(1, WORKOUT, 70)], []],
  ['a warm-up', [set(0, 1, 60), set(1, WORKOUT, 70, { kind: 'warmup' })], []],
  ['one without reps', [set(0, 1, 60), set(1, WORKOUT, 70, { reps: 0 })], []],
  ['15 reps after 12', [set(0, 1, 60, { reps: 12 }), set(1, WORKOUT, 60, { reps: 15 })], []],
  [
    'more help from a machine',
    [
      set(0, 1, 20, { load: { semantics: 'assistance' } }),
      set(1, WORKOUT, 30, { load: { semantics: 'assistance' } }),
    ],
    [],
  ],
  [
    'a heavier belt for fewer pull-ups',
    [set(0, 1, 10, { load: BELT }), set(1, WORKOUT, 12, { reps: 5, load: BELT })],
    [],
  ],
  [
    "another user's best",
    [set(0, 1, 60), set(1, 2, 90, { userId: sampleId(8, 1) }), set(2, WORKOUT, 70)],
    [2],
  ],
])('%s', (_case, sets, expected) => {
  expect(records(sets)).toEqual(expected);
});

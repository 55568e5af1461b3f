/*
 * Checks what the user is told about where a suggested load comes from: its kind, its short tag,
 * its full explanation and the figures in it. Suggestions are built from one default, so that each
 * case gives only what its wording depends on. The last test follows a suggestion through a
 * workout, where the sets done today can take over as its source.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { LoadSuggestion } from '@velmo/training-engine';
import { expect, test } from 'vitest';
import { testSet } from '../sample-workout.testing';
import {
  loadSourceKind,
  loadSourceOfNext,
  loadSourceSentence,
  loadSourceTag,
  loadSourceValues,
} from './load-source';

const NAMES: Readonly<Record<string, LocalizedText>> = { bench: { ar: 'بنش', en: 'Bench' } };
/**
 * Only the bench has a name, so any other id stands for an exercise that the catalog lacks.
 */
const nameOf = (id: string) => NAMES[id];
const english = (_ar: string, en: string) => en;

const EMPTY_BASIS = {
  referenceLoadKg: null,
  referenceReps: null,
  conversionFactor: null,
  discount: null,
  roundedTo: null,
  capKg: null,
};

/**
 * The basis is merged by itself over the empty one, so a case can give a single figure and leave
 * the others null. Codes are wrapped as reasons, and all other changes go over the defaults last.
 */
function suggestion(
  source: LoadSuggestion['source'],
  {
    codes = [],
    basis = {},
    ...changes
  }: Partial<Omit<LoadSuggestion, 'basis'>> & {
    readonly codes?: readonly string[];
    readonly basis?: Partial<LoadSuggestion['basis']>;
  } = {},
): LoadSuggestion {
  return {
    exerciseId: 'press',
    loadKg: 40,
    repRange: [8, 12],
    targetRir: 2,
    loadSemantics: 'barTotal',
    source,
    confidence: 'medium',
    relatedExerciseId: null,
    label: { ar: '', en: '' },
    reasons: codes.map((code) => ({ code })),
    basis: { ...EMPTY_BASIS, ...basis },
    ...changes,
  };
}

test.each([
  ['history', suggestion('history'), 'history', 'From your sets'],
  [
    'the weight of the setup before the log',
    suggestion('history', { codes: ['LOAD_FROM_SELF_REPORT'] }),
    'entered',
    'From the weight you entered',
  ],
  ['a known lift', suggestion('related', { relatedExerciseId: 'bench' }), 'related', 'Estimated from Bench'],
  [
    'a lift that is gone',
    suggestion('related', { relatedExerciseId: 'gone' }),
    'related',
    'Estimated from a similar exercise',
  ],
  [
    'an entered lift',
    suggestion('related', { relatedExerciseId: 'bench', codes: ['LOAD_ESTIMATED_FROM_SELF_REPORT'] }),
    'entered',
    'Estimated from the weight you entered for Bench',
  ],
  ['no load', suggestion('history', { loadKg: null }), null, undefined],
])('names the source: %s', (_, given, kind, tag) => {
  // A self-report code turns both a history and a related source into entered, yet the related one
  // keeps the exercise's name in its tag.
  expect(loadSourceKind(given)).toBe(kind);
  expect(loadSourceTag(given, nameOf)?.en).toBe(tag);
});

// The default range starts at 8 reps. A reference of 60 kg × 8 therefore needs no word on reps,
// while 92.5 kg after 97.5 kg × 5 does: more reps at a lower weight. Rounding is told for
// estimates but not for history, and a step of 0 counts as no rounding.
test.each([
  [
    suggestion('history', { basis: { referenceLoadKg: 60, referenceReps: 8, roundedTo: 2.5 } }),
    'From a set you did: 60 kg × 8. Aim to stop 2 reps before your limit.',
  ],
  [
    suggestion('history', { basis: { referenceLoadKg: 60, referenceReps: 8 }, targetRir: 0 }),
    "From a set you did: 60 kg × 8. Stop when your next rep wouldn't be a good one.",
  ],
  [
    suggestion('history', { loadKg: 92.5, basis: { referenceLoadKg: 97.5, referenceReps: 5 } }),
    "From a set you did: 97.5 kg × 5. You're doing more reps this time, so the weight is lower. Aim to stop 2 reps before your limit.",
  ],
  [
    suggestion('history', {
      basis: { referenceLoadKg: 60 },
      codes: ['LOAD_REDUCED_AFTER_BREAK'],
      targetRir: 1,
    }),
    "From your latest sets of this exercise. A little lighter because you haven't done this exercise for a while. Aim to stop 1 rep before your limit.",
  ],
  [
    suggestion('related', { relatedExerciseId: 'bench', basis: { referenceLoadKg: 80, roundedTo: 2.5 } }),
    'Estimated from Bench: the most you could lift once is about 80 kg. We use a fixed percentage of that, minus a little to be safe. Rounded to the nearest 2.5 kg.',
  ],
  [
    suggestion('related', { relatedExerciseId: 'bench', basis: { referenceLoadKg: 60, referenceReps: 8 } }),
    'Estimated from Bench: you did 60 kg × 8. We start easy to be safe.',
  ],
  [
    suggestion('related'),
    "You haven't logged this exercise yet, so we start light, going by your level. Your first set shows us the right weight.",
  ],
  [
    suggestion('self_report', { basis: { referenceLoadKg: 80, roundedTo: 0 } }),
    'Estimated from the weight you entered: the most you could lift once is about 80 kg. We use a fixed percentage of that, minus a little to be safe.',
  ],
  [
    suggestion('self_report', { basis: { referenceLoadKg: 80, referenceReps: 5 } }),
    'At setup you entered 80 kg × 5. We start a little lighter to be safe.',
  ],
  [suggestion('self_report'), 'From the weight you entered for this exercise during setup.'],
  [
    suggestion('starting', { basis: { referenceLoadKg: 80, roundedTo: 2.5 } }),
    "You haven't logged this exercise yet, so we start light (80 kg), going by your level and bodyweight. Your first set shows us the right weight. Rounded to the nearest 2.5 kg.",
  ],
])('says why: %#', (given, sentence) => {
  // String as the formatter keeps the figures plain, so 97.5 appears just as it was given.
  const kind = loadSourceKind(given);
  expect(kind && loadSourceSentence(given, kind, String, nameOf).en).toBe(sentence);
});

test('tells pounds, and leaves the reps alone', () => {
  // 61.235 kg comes to 135 lb, while the 8 reps go through a formatter of their own and are not
  // converted.
  const given = suggestion('history', { basis: { referenceLoadKg: 61.235, referenceReps: 8 } });
  expect(loadSourceValues(given, nameOf, 'lb', english, 'en')).toMatchObject({
    load: '135',
    unit: 'lb',
    reps: '8',
  });
});

test('goes by the sets of today once they have changed the load', () => {
  // The load done, 67.5, is within 3% of the suggested 68, as if rounded to the user's plates. A
  // next load of 75 is about 10% above it and counts as a change.
  const given = suggestion('self_report', { loadKg: 68 });
  // The next set plans 4 reps, which must not end up as the reference; that comes from the set
  // that was done.
  const sourceAfter = (nextKg: number, reps = 8) => {
    const done = testSet(1, 'barbell_squat', { loadKg: 67.5, reps });
    const next = testSet(2, 'barbell_squat', { loadKg: nextKg, reps: 4, completion: 'planned' });
    return loadSourceOfNext(given, [done, next]);
  };
  // Nothing has changed, so the suggestion itself comes back and not a copy.
  expect(sourceAfter(67.5)).toBe(given);
  expect(loadSourceTag(sourceAfter(75), nameOf)?.en).toBe('From your sets');
  expect(sourceAfter(75)?.basis).toMatchObject({ referenceLoadKg: 67.5, referenceReps: 8 });
  // Nor is who has just missed the reps told to add one.
  expect(sourceAfter(67.5, 6)).toMatchObject({ reasons: [], basis: { referenceReps: 6 } });
});

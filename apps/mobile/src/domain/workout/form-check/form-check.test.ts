/*
 * Follows a form check from the plan for an exercise, through the stills and the request, to the
 * notes that are remembered and the cues drawn from them. The helpers build on each other: `note`
 * makes an observation, `review` wraps observations into a parsed result, `memoryOf` feeds such
 * results to `rememberFormCheck` a day apart, and `cuesOf` asks for cues as of day 50. Only the
 * last test stores anything, in the database that is closed after each test.
 */
import { type FormObservation, formCheckResultSchema, type SetEvent } from '@velmo/contracts';
import { EXERCISES } from '@velmo/exercise-catalog';
import { afterEach, expect, it } from 'vitest';
import { openDatabase } from '../../../device/database';
import { FORM_CHECKLISTS } from './checklists';
import { FORM_MEMORY_MAX, type FormMemoryEntry, rememberFormCheck } from './memory';
import { clearFormCheckMemory, loadFormCheckMemory, saveFormCheckMemory } from './memory-store';
import { frameCountFor, frameTimes } from './moments';
import { formCheckPlan } from './plan';
import { buildFormCheckRequest, sortObservations } from './review';
import { techniqueCues } from './technique-cues';

it('has something to look for in every exercise, and films each from where it shows best', () => {
  const plans = EXERCISES.map(formCheckPlan);
  expect(plans.every(({ checklist }) => checklist.length >= 4)).toBe(true);
  const lunge = plans.find(({ group }) => group === 'lunge');
  expect([lunge?.view, lunge?.filming[0]?.en]).toEqual(['front', expect.stringContaining('from the front')]);
  const unknown = plans.find(({ family }) => family === null);
  expect(unknown).toMatchObject({ group: 'general', view: 'side', checklist: FORM_CHECKLISTS.general });
});

it('spreads a few stills over a clip of any length', () => {
  // Half the seconds, rounded, and two more, held between 3 and 8. A clip of 5 seconds gives 3 + 2
  // = 5 stills; one of 600 would give 302 and gets 8.
  expect([0, 2, 3, 5, 8, 10, 11, 600].map(frameCountFor)).toEqual([3, 3, 4, 5, 6, 7, 8, 8]);
  // The stills run from 8% to 92% of the clip, here 0.8 to 9.2 seconds, in six steps of 1.4.
  expect(frameTimes(10, frameCountFor(10))).toEqual([0.8, 2.2, 3.6, 5, 6.4, 7.8, 9.2]);
  // A count of 2 is raised to the least allowed, 3, which makes two steps of 4.2 seconds.
  expect(frameTimes(10, 2)).toEqual([0.8, 5, 9.2]);
  // The arrow function matters: given to `flatMap` directly, `frameTimes` would take the index as
  // its count.
  expect([0, -1, Number.NaN, Number.POSITIVE_INFINITY].flatMap((seconds) => frameTimes(seconds))).toEqual([]);
});

it('asks only for what the server takes', () => {
  const ask = (changes: object) =>
    buildFormCheckRequest({
      requestId: crypto.randomUUID(),
      exerciseId: 'squat',
      family: null,
      view: 'angle',
      frames: ['data:image/jpeg;base64,QQ==', '', 'Qg==', 'Qw=='],
      locale: 'ar',
      languageTag: 'ar-EG',
      ...changes,
    });
  const request = ask({});
  // The prefix of a data URL is cut off and the empty frame is dropped, which leaves three.
  expect(request?.frames).toEqual(['QQ==', 'Qg==', 'Qw==']);
  expect(request).not.toHaveProperty('movementFamily');
  const huge = 'A'.repeat(900_001);
  expect(ask({ frames: ['QQ==', 'Qg==', huge, huge] })).toBeNull();
  expect(ask({ frames: Array.from({ length: 6 }, () => 'A'.repeat(800_000)) })).toBeNull();
  // A family that isn't known refuses the whole request, whereas `null` above only leaves the
  // field out.
  expect(ask({ family: 'squat2' })).toBeNull();
});

const note = (changes: Partial<FormObservation> = {}): FormObservation => ({
  cueKey: 'depth',
  text: 'Go a little deeper',
  severity: 'check',
  confidence: 'high',
  frames: [1],
  ...changes,
});

it('names first what is worth fixing, and of that what is sure', () => {
  const notes = [
    note({ severity: 'tip' }),
    note({ confidence: 'low' }),
    note({ severity: 'info' }),
    note({ confidence: 'high' }),
  ];
  // Severity decides before confidence: an unsure `check` still comes before a sure `tip`, and
  // `info` comes last.
  expect(sortObservations(notes)).toEqual([notes[3], notes[1], notes[0], notes[2]]);
});

const review = (observations: readonly FormObservation[], changes: object = {}) =>
  formCheckResultSchema.parse({
    canAssess: true,
    exerciseMatches: true,
    observations,
    notVisible: [],
    summary: 'A steady set',
    schemaVersion: 1,
    status: 'unconfirmed',
    exerciseId: 'squat',
    group: 'squat',
    view: 'side',
    framesUsed: 3,
    locale: 'en',
    withheld: 0,
    safety: 'These notes cover only the frames.',
    ...changes,
  });

/**
 * Noon UTC on the nth day counted from 1 January 2026. Numbers above 31 run on into the next
 * months, so day 40 is 9 February.
 */
const day = (n: number) => new Date(Date.UTC(2026, 0, n, 12)).toISOString();

/** Reviews of one exercise, a day apart. */
const memoryOf = (...reviews: readonly FormObservation[][]): readonly FormMemoryEntry[] =>
  reviews.reduce<readonly FormMemoryEntry[]>(
    (memory, notes, place) => rememberFormCheck(memory, 'squat', review(notes), day(place + 1)),
    [],
  );

it('remembers the newest reviews that saw the movement', () => {
  const five = memoryOf([], [], [], [], [note(), note({ severity: 'info' }), note({ confidence: 'low' })]);
  // Of the three notes, the one that is mere `info` and the one of low confidence are not kept.
  expect(five[0]?.observations).toHaveLength(1);
  expect(rememberFormCheck(five, 'squat', review([note()], { exerciseMatches: false }), day(9))).toBe(five);
  const six = rememberFormCheck(five, 'squat', review([]), day(9));
  // An exercise keeps five reviews, so the one of day 9 pushes out that of day 1.
  expect(six.map(({ atUtc }) => atUtc)).toEqual([9, 5, 4, 3, 2].map(day));
  const others = Array.from({ length: FORM_MEMORY_MAX }, (_, place) => ({
    exerciseId: `other-${place}`,
    atUtc: day(60 - place),
    observations: [],
  }));
  const full = rememberFormCheck(others, 'squat', review([]), day(61));
  // One review more than the 60 that fit: the oldest, `other-59` of day 1, falls out.
  expect([full.length, full[0]?.exerciseId, full.at(-1)?.exerciseId]).toEqual([60, 'squat', 'other-58']);
});

const cuesOf = (history: readonly FormMemoryEntry[], sets: readonly Partial<SetEvent>[] = []) =>
  techniqueCues({ exerciseId: 'squat', group: 'squat', history, sets: sets as SetEvent[], now: day(50) });

it('brings back what came up more than once, in its newest words', () => {
  const back = note({ cueKey: 'back_position' });
  expect(cuesOf(memoryOf([note()]))).toEqual([]);
  // Both notes are in a single review, so the cue was seen once and isn't brought back.
  expect(cuesOf(memoryOf([note(), note()], []))).toEqual([]);
  const cues = cuesOf(
    memoryOf([note()], [back, note({ text: 'Newer' })], [back], [note({ text: 'Newest' })]),
  );
  // The newest three of the four reviews are looked at. The depth note of day 1 is outside them,
  // so depth counts 2 and not 3, and its words are those of day 4.
  expect(cues).toMatchObject([
    { cueKey: 'back_position', seen: 2, of: 3 },
    { cueKey: 'depth', seen: 2, of: 3, detail: 'Newest' },
  ]);
  const keys = ['depth', 'tempo', 'setup', 'balance', 'lockout', 'other'] as const;
  const many = keys.map((cueKey) => note({ cueKey }));
  // All six were seen equally often, so they come by name and stop at four. `tempo` is fifth and
  // left out; `other` isn't brought back, though its name comes before `setup`.
  expect(cuesOf(memoryOf(many, many)).map(({ cueKey }) => cueKey)).toEqual([
    'balance',
    'depth',
    'lockout',
    'setup',
  ]);
});

it('tells of pain that came back in the last weeks', () => {
  const set = (sessionId: string, at: string, painReported: boolean, changes: Partial<SetEvent> = {}) => ({
    exerciseId: 'squat',
    completion: 'completed' as const,
    occurredAtUtc: at,
    sessionId,
    painReported,
    ...changes,
  });
  const painful = [set('a', day(40), true), set('a', day(40), false), set('b', day(45), true)];
  const calm = [set('c', day(46), false), set('d', day(47), false), set('e', day(48), false)];
  // Sessions are counted, not sets: `a` has two sets but is one of the four.
  expect(cuesOf([], [...painful, ...calm.slice(1)])).toMatchObject([{ kind: 'pain', seen: 2, of: 4 }]);
  // With a third session free of pain after the last painful one, the cue is gone.
  expect(cuesOf([], [...painful, ...calm])).toEqual([]);
  const [first, , second] = painful;
  // Each of these changes takes the second painful session out of the count. Pain in one session
  // alone makes no cue.
  for (const uncounted of [
    { occurredAtUtc: day(7) },
    { occurredAtUtc: day(51) },
    { deletedAtUtc: day(46) },
    { completion: 'planned' as const },
    { exerciseId: 'bench' },
  ]) {
    expect(cuesOf([], [{ ...first }, { ...second, ...uncounted }])).toEqual([]);
  }
  // Day 8 is exactly 42 days before day 50 and still counts; day 7 in the list above is one too
  // many.
  expect(cuesOf([], [{ ...first }, { ...second, occurredAtUtc: day(8) }])).toHaveLength(1);
});

/**
 * Must be the same name as in the memory store, or the test would spoil and read another file.
 */
const FILE = 'velmo-form-memory.db';
afterEach(async () => (await openDatabase(FILE)).close());

it('keeps the memory on the phone until it is cleared', async () => {
  expect(await loadFormCheckMemory()).toEqual([]);
  const memory = memoryOf([note()], [note()]);
  await saveFormCheckMemory(memory);
  expect(await loadFormCheckMemory()).toEqual(memory);
  const database = await openDatabase(FILE);
  // The first two are valid JSON but no list; the third makes the parser throw. All must load as
  // an empty memory.
  for (const spoilt of ['{}', 'null', 'no JSON']) {
    await database.run('UPDATE memory SET payload=?', [spoilt]);
    expect(await loadFormCheckMemory()).toEqual([]);
  }
  await clearFormCheckMemory();
  // Asks the table itself, because `loadFormCheckMemory` also gives an empty list when reading
  // fails.
  expect(await database.rows('SELECT * FROM memory')).toEqual([]);
});

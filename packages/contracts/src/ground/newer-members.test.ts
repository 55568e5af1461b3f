/*
 * Takes one record with undeclared members at three depths through `readNewer` and back through
 * `withNewer`. The cases cover an untouched round trip, a record edited in between, and input that
 * must be refused or must not reach the prototypes.
 */
import { expect, it } from 'vitest';
import * as z from 'zod/mini';
import { readNewer, withNewer } from './newer-members';
import { closedRecord, listOf } from './schema';

const block = closedRecord({ exerciseId: z.string(), sets: z.number() });
const plan = closedRecord({
  title: z.string(),
  blocks: listOf(block, 0, 9),
  exposure: z.partialRecord(z.enum(['chest']), z.number()),
}).check(z.refine(({ blocks }) => blocks.every(({ sets }) => sets > 0)));

/**
 * The two presses are told apart by their count, as "press#1" and "press#2".
 */
const [press, squat, again] = [
  { exerciseId: 'press', sets: 3, grip: 'wide' },
  { exerciseId: 'squat', sets: 4, depth: { cm: 90 } },
  { exerciseId: 'press', sets: 1, grip: 'close' },
] as const;
const sent = { title: 'Push', mood: null, blocks: [press, squat, again], exposure: { chest: 4, jaw: 1 } };

it('gives back what a newer version has added, at any depth, and leaves what was sent as it was', () => {
  const before = JSON.stringify(sent);
  const read = readNewer(plan, sent);
  expect(read?.data).toEqual({
    title: 'Push',
    blocks: [
      { exerciseId: 'press', sets: 3 },
      { exerciseId: 'squat', sets: 4 },
      { exerciseId: 'press', sets: 1 },
    ],
    exposure: { chest: 4 },
  });
  expect(withNewer(read?.data, read?.newer)).toEqual(sent);
  expect(JSON.stringify(sent)).toBe(before);
});

it('keeps it beside what was changed, moved or deleted since', () => {
  const { data, newer } = readNewer(plan, sent) ?? {};
  const [first, second] = data?.blocks ?? [];
  // The squat has moved up, the first press has changed and the second is gone. Names, not places,
  // find the additions, so the grip "close" has nowhere to go and is dropped.
  const changed = { title: 'Legs', blocks: [second, { ...first, sets: 5 }], exposure: {} };
  expect(withNewer(changed, newer)).toEqual({
    title: 'Legs',
    mood: null,
    blocks: [squat, { ...press, sets: 5 }],
    exposure: { jaw: 1 },
  });
  // Additions to the missing blocks and exposure aren't brought back.
  expect(withNewer({ title: '' }, newer)).toEqual({ title: '', mood: null });
});

it('reads nothing whose known members are wrong, and nothing into what every object has', () => {
  expect(readNewer(plan, { ...sent, title: 1 })).toBeUndefined();
  // Undeclared keys are set apart first; what is left then breaks the rule on sets.
  expect(readNewer(plan, { ...sent, blocks: [{ ...press, sets: 0 }] })).toBeUndefined();
  expect(readNewer(plan, undefined)).toBeUndefined();
  // Parsing makes `__proto__` an ordinary key.
  const hostile = JSON.parse('{"title":"","blocks":[],"exposure":{},"__proto__":{"length":1},"toString":1}');
  const { data, newer } = readNewer(plan, hostile) ?? {};
  expect(Object.keys(data ?? {})).toEqual(['title', 'blocks', 'exposure']);
  expect(JSON.stringify(withNewer(data, newer))).toContain('"__proto__":{"length":1}');
  // A `length` here would mean that the shared prototype had been written to.
  expect({}).not.toHaveProperty('length');
});

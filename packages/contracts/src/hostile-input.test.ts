/*
 * Feeds awkward values to the Zod schemas that the index exports and expects `safeParse` to return
 * a verdict, never an exception. The schemas are picked out of the exports by their class, so a
 * newly exported one is tested without being listed here.
 */
import { expect, it } from 'vitest';
import * as z from 'zod/mini';
import * as contracts from './index';

const door: Record<string, unknown> = contracts;
const schemas = Object.entries(door).filter(
  (entry): entry is [string, z.ZodMiniType] => entry[1] instanceof z.ZodMiniType,
);

/**
 * Built by a loop, so that the depth costs no call stack here: `nested(2)` gives `[{ value: 1 }]`.
 */
const nested = (levels: number) => {
  let value: unknown = 1;
  for (let level = 0; level < levels; level++) value = level % 2 ? [value] : { value };
  return value;
};

const hostileValues = [
  undefined,
  null,
  Number.NaN,
  Number.POSITIVE_INFINITY,
  -0.5,
  'x'.repeat(2_000_000),
  `${'a.'.repeat(500_000)}@`,
  '\ud800',
  '2026-02-30T25:61:00Z',
  nested(200_000),
  Array(10_000).fill(null),
  JSON.parse('{"__proto__":{"length":1},"constructor":null,"toString":1,"hasOwnProperty":"x"}'),
  Object.create(null),
  new Date(Number.NaN),
  () => 1,
];

it.each(schemas)('%s judges any input without throwing', (_name, schema) => {
  // For a schema that isn't a plain object, such as a union, no fields are known and `record` is
  // `{}`.
  const fields = schema instanceof z.ZodMiniObject ? Object.keys(schema.shape) : [];
  for (const value of hostileValues) {
    const record = Object.fromEntries(fields.map((field) => [field, value]));
    for (const input of [value, [value], record, { ...record, value }]) {
      expect(() => schema.safeParse(input)).not.toThrow();
    }
  }
});

/*
 * Checks the building blocks of `schema.ts`, along with account and muscle schemas from other
 * modules. Records come first, for undeclared keys, null and the order of issues; a table then
 * lists values to accept unchanged and values to refuse. Trimming and shown names are tested
 * apart, because there the output may differ from the input.
 */
import { describe, expect, it } from 'vitest';
import * as z from 'zod/mini';
import { accountEmailSchema, accountPasswordSchema, accountTokenSchema } from '../account/account';
import { muscleIdSchema } from '../body/body';
import {
  clockTime,
  closedRecord,
  countryCode,
  dateTime,
  integerIn,
  lenientRecord,
  listOf,
  localDay,
  numberIn,
  openRecord,
  shownName,
  text,
  trimmedText,
  utcDateTime,
  uuidSchema,
} from './schema';

describe('records', () => {
  it('refuse, keep or drop an undeclared key', () => {
    const fields = { a: z.number() };
    expect(closedRecord(fields).safeParse({ a: 1, b: 2 }).success).toBe(false);
    expect(openRecord(fields).parse({ a: 1, b: 2 })).toEqual({ a: 1, b: 2 });
    expect(lenientRecord(fields).parse({ a: 1, b: 2 })).toEqual({ a: 1 });
  });

  it('tell an absent key from null', () => {
    // `optional` lets the key be absent but not null; `nullable` takes null but wants the key.
    const schema = closedRecord({ maybe: z.optional(z.number()), empty: z.nullable(z.number()) });
    expect(schema.safeParse({ empty: null }).success).toBe(true);
    expect(schema.safeParse({ maybe: null, empty: null }).success).toBe(false);
    expect(schema.safeParse({}).success).toBe(false);
  });

  it('report fields as declared, nested ones in their place, then undeclared keys, then rules across fields', () => {
    const schema = closedRecord({
      first: text(2, 5),
      inner: closedRecord({ list: listOf(integerIn(0, 9), 0, 3) }),
      last: text(2, 5),
    }).check(z.refine(({ first, last }) => first !== last, { error: 'same', path: ['last'] }));
    // The keys stand in another order than declared, and `first` and `last` are both too short and
    // equal, so issues of fields, keys and the rule come up together.
    const result = schema.safeParse({ extra: 1, last: 'x', inner: { list: [1, 10] }, first: 'x' });
    // The empty path belongs to `extra`: an undeclared key is reported on the record that holds
    // it. `last` comes twice, for its length and for the rule.
    expect(result.error?.issues.map((issue) => issue.path)).toEqual([
      ['first'],
      ['inner', 'list', 1],
      ['last'],
      [],
      ['last'],
    ]);
    expect(result.error?.issues.at(-1)?.message).toBe('same');
  });
});

const emoji = '\u{1F4AA}';

// Lengths count code units: two emoji make 4, too long for `text(2, 3)`, while an emoji and ten
// letters make the 12 of a password. The day "2026-13-45" passes, as its form alone is checked; a
// line break at the end fails.
it.each<[name: string, schema: z.ZodMiniType, accepted: unknown[], refused: unknown[]]>([
  ['text', text(2, 3), ['ab', emoji, `${emoji}a`], ['a', `${emoji}${emoji}`, 12, null]],
  ['number', numberIn(0, 5), [0, 0.5, 5], [-0.1, 5.1, '3', Number.NaN, Number.POSITIVE_INFINITY]],
  ['integer', integerIn(4, 20), [4, 20], [3, 21, 5.5, '5']],
  [
    'instant',
    dateTime(),
    ['2026-03-01T18:30:00.000Z', '2026-03-01T18:30:00+02:00'],
    ['2026-03-01T18:30:00', '2026-03-01', '2026-13-01T18:30:00Z', '2026-03-01T18:30:00Z\n'],
  ],
  ['UTC instant', utcDateTime(), ['2026-03-01T18:30:00.000Z'], ['2026-03-01T18:30:00+02:00']],
  ['local day', localDay(), ['2026-03-01', '2026-13-45'], ['2026-3-01', '2026-03-01\n', '٢٠٢٦-٠٣-٠١']],
  ['clock time', clockTime(), ['00:00', '23:59'], ['24:00', '9:30', '12:60']],
  ['country', countryCode(), ['EG'], ['eg', 'EGY']],
  [
    'UUID',
    uuidSchema,
    ['5F0C1E2A-7B3D-4C5E-8F90-A1B2C3D4E5F6'],
    ['5f0c1e2a-7b3d-0c5e-8f90-a1b2c3d4e5f6', '5f0c1e2a7b3d4c5e8f90a1b2c3d4e5f6'],
  ],
  [
    'partial map',
    z.partialRecord(muscleIdSchema, z.number()),
    [{}, { chest: 1 }],
    [{ neck: 1 }, { constructor: 1 }, { chest: '1' }, []],
  ],
  [
    'password',
    accountPasswordSchema,
    ['a'.repeat(12), 'a'.repeat(128), `${emoji}${'a'.repeat(10)}`],
    ['a'.repeat(11), 'a'.repeat(129)],
  ],
  [
    'token',
    accountTokenSchema,
    [`${'aZ9_-'.repeat(8)}abc`],
    ['a'.repeat(42), 'a'.repeat(44), `${'a'.repeat(42)}+`, `${'a'.repeat(42)}=`],
  ],
  [
    'e-mail',
    accountEmailSchema,
    ['mona@example.com'],
    ['mona', 'mo na@example.com', `${'m'.repeat(254)}@example.com`, `${' '.repeat(250)}a@b.eg`],
  ],
])('%s: accepts what fits unchanged and refuses the rest', (_name, schema, accepted, refused) => {
  // The data is compared too, so a value that its schema would trim or put in lower case doesn't
  // belong in this table.
  for (const value of accepted) expect(schema.safeParse(value)).toEqual({ success: true, data: value });
  for (const value of refused) expect(schema.safeParse(value).success, JSON.stringify(value)).toBe(false);
});

it('trims before it measures', () => {
  expect(trimmedText(1, 3).parse(' \t\u00a0abc\u2003\n')).toBe('abc');
  // Three spaces fit the range as typed, but nothing is left of them.
  expect(trimmedText(1, 3).safeParse('   ').success).toBe(false);
  expect(accountEmailSchema.parse(' Mona@Example.COM ')).toBe('mona@example.com');
});

// Line breaks outlast the removal of control characters, so that they can become one space. Of 30
// accents the first four stay. Where nothing visible is left the name becomes empty, which the
// minimum of 1 refuses, and there is no data.
it.each([
  ['Sara\n\nYour account was closed', 'Sara Your account was closed'],
  ['\u202etxt.exe\u2069 ', 'txt.exe'],
  ['\u0007Mo\u0000na', 'Mona'],
  // What joins letters and emoji stays.
  ['می\u200cخوام 👩\u200d🚀', 'می\u200cخوام 👩\u200d🚀'],
  [`e${'\u0301'.repeat(30)}`, `e${'\u0301'.repeat(4)}`],
  ['\u200b\u2060', undefined],
  ['\u200d \u200f', undefined],
])('the name %j is shown as %j', (typed, shown) => {
  expect(shownName(1, 40).safeParse(typed).data).toBe(shown);
});

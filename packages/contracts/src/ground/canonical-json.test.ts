/*
 * Pins the exact text that `canonicalJson` gives: tables for numbers and strings, then single
 * cases for key order, absent values and depth. Properties over random values come last, with the
 * engine's own `JSON` as the reference and `withKeysReversed` supplying the same data in another
 * key order.
 */
import fc from 'fast-check';
import { expect, test } from 'vitest';
import { canonicalJson } from './canonical-json';

// The engine's number text changes form at both ends: plain digits stop below 1e21, and from 1e-7
// downwards an exponent appears. Negative zero loses its sign.
test.each([
  [0, '0'],
  [-0, '0'],
  [123.0, '123'],
  [-0.1, '-0.1'],
  [1e20, '100000000000000000000'],
  [999999999999999900000, '999999999999999900000'],
  [1e21, '1e+21'],
  [-1.5e21, '-1.5e+21'],
  [123456789012345680000, '123456789012345680000'],
  [0.000001, '0.000001'],
  [0.00000123, '0.00000123'],
  [0.0000001, '1e-7'],
  [1.25e-7, '1.25e-7'],
  [5e-324, '5e-324'],
  [1.7976931348623157e308, '1.7976931348623157e+308'],
  [2 ** 53 + 2, '9007199254740994'],
  [0.1 + 0.2, '0.30000000000000004'],
  [Number.NaN, 'null'],
  [Number.NEGATIVE_INFINITY, 'null'],
])('the number %d is written %s', (value, expected) => {
  expect(canonicalJson(value)).toBe(expected);
  expect(canonicalJson({ a: [value] })).toBe(`{"a":[${expected}]}`);
});

// A surrogate half without its partner is escaped with lower-case hex digits; a whole pair, DEL
// and the separators U+2028 and U+2029 stay raw.
test.each([
  ['"\\', String.raw`"\"\\"`],
  ['\b\f\n\r\t', String.raw`"\b\f\n\r\t"`],
  ['\u0000\u001f', String.raw`"\u0000\u001f"`],
  ['/\u007fضهر\u2028\u2029💪', '"/\u007fضهر\u2028\u2029💪"'],
  ['\ud800', String.raw`"\ud800"`],
  ['a\udc00\ud83d', String.raw`"a\udc00\ud83d"`],
])('the text %j is escaped only where it must be', (value, expected) => {
  expect(canonicalJson(value)).toBe(expected);
  expect(canonicalJson({ [value]: value })).toBe(`{${expected}:${expected}}`);
});

test('keys are sorted by their code units, whatever their names', () => {
  // Parsed from text, because `__proto__` in an object literal would set the prototype and not
  // make a key.
  const record = JSON.parse(
    '{"b":1,"a":2,"B":3,"10":4,"9":5,"\ufb01":6,"😀":7,"é":8,"__proto__":{"constructor":9}}',
  );
  // The emoji starts with the unit D83D, which sorts before FB01 although its code point is
  // higher; "10" precedes "9" as text.
  expect(canonicalJson(record)).toBe(
    '{"10":4,"9":5,"B":3,"__proto__":{"constructor":9},"a":2,"b":1,"é":8,"😀":7,"\ufb01":6}',
  );
});

test('absent values and functions leave a record, and are null elsewhere', () => {
  const nothing = () => 1;
  expect(canonicalJson({ a: undefined, b: nothing })).toBe('{}');
  expect(canonicalJson({ a: undefined, b: null, c: nothing, d: {} })).toBe('{"b":null,"d":{}}');
  expect(canonicalJson([undefined, nothing, null, []])).toBe('[null,null,null,[]]');
  expect(canonicalJson([])).toBe('[]');
  expect(canonicalJson(undefined)).toBe('null');
  expect(canonicalJson(nothing)).toBe('null');
});

test('depth has no limit, and siblings keep their places around deep values', () => {
  const levels = 100_000;
  let value: unknown = 'core';
  // Level 99,999 is odd, so a record is outermost. `z` is made first but sorts after `a`, so each
  // record still has text to write once its deep value is done.
  for (let level = 0; level < levels; level++) value = level % 2 ? { z: 1, a: value } : [0, value, true];
  const text = canonicalJson(value);
  expect(text.startsWith('{"a":[0,{"a":[0,')).toBe(true);
  expect(text.endsWith(',true],"z":1},true],"z":1}')).toBe(true);
  expect(text).toContain('{"a":[0,"core",true],"z":1}');
  // Six characters for "core" with its quotes, and 12 + 9 for each of 50,000 pairs: 1,050,006 in
  // all.
  expect(text).toHaveLength(6 + (levels / 2) * ('{"a":,"z":1}'.length + '[0,,true]'.length));
});

test('any JSON value reads back the same, and the order of keys never matters', () => {
  // Every code unit, so that halves of surrogate pairs stand alone.
  const anyText = fc
    .array(fc.oneof(fc.integer({ min: 0, max: 0xffff }), fc.integer({ min: 0xd800, max: 0xdfff })))
    .map((units) => String.fromCharCode(...units));
  const { value: anyValue } = fc.letrec((tie) => ({
    value: fc.oneof(
      { maxDepth: 5 },
      fc.oneof(anyText, fc.double(), fc.integer(), fc.boolean(), fc.constant(null)),
      fc.array(tie('value')),
      fc.dictionary(fc.oneof(anyText, fc.nat(20).map(String)), tie('value')),
    ),
  }));
  fc.assert(
    fc.property(anyValue, (value) => {
      const text = canonicalJson(value);
      // -0, NaN and the infinities don't survive JSON, so the reference goes through it as well.
      const plain = JSON.parse(JSON.stringify(value));
      expect(JSON.parse(text)).toEqual(plain);
      // Sorting moves members but adds no character.
      expect(text).toHaveLength(JSON.stringify(value).length);
      expect(canonicalJson(withKeysReversed(plain))).toBe(text);
    }),
    { numRuns: 500 },
  );
  fc.assert(
    fc.property(fc.oneof(anyText, fc.double()), (value) => canonicalJson(value) === JSON.stringify(value)),
    { numRuns: 2000 },
  );
});

/**
 * `Object.fromEntries` makes `__proto__` a plain key, where an assignment would set the prototype.
 */
function withKeysReversed(value: unknown): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (Array.isArray(value)) return value.map(withKeysReversed);
  const entries = Object.entries(value).reverse();
  return Object.fromEntries(entries.map(([key, member]) => [key, withKeysReversed(member)]));
}

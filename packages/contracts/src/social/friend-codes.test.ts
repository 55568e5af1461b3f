/*
 * Checks that friend links and typed names lead to the same accepted username, and that other text
 * gives null.
 */
import { expect, test } from 'vitest';
import { friendCode, parseFriendCode } from './friend-codes';

test('a friend link carries the accepted username, and only a valid one', () => {
  expect(friendCode(' Omar_99')).toBe('velmo:///friends?add=omar_99');
  expect(() => friendCode('o')).toThrow();
});

// In the third row the scheme's case is ignored, `%4F` is read as "O" and the first `add` wins.
test.each([
  ['Omar_99 ', 'omar_99'],
  [friendCode('omar_99'), 'omar_99'],
  ['VELMO:///friends?from=qr&add=%4FMAR&add=sara#top', 'omar'],
  ['velmo:///friends', null],
  ['velmo:///friends?add=o', null],
  ['velmo:///friends/new?add=omar', null],
  ['https:///friends?add=omar', null],
  ['velmo:///friends?add=%E0%A4%A', null],
  ['om', null],
  ['', null],
])('%j names %j', (code, username) => {
  expect(parseFriendCode(code)).toBe(username);
});

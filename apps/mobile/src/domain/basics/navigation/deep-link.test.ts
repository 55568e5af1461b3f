import { expect, it } from 'vitest';
import { isDeepLink } from './deep-link';

it.each([
  [null, false],
  ['velmo://', false],
  ['velmo:///?tour=1', false],
  ['https://app.example/#start', false],
  ['exp://192.168.1.2:8081/--/food', false],
  ['velmo:///friends', true],
  ['https://app.example/account?token=1', true],
  ['/food', true],
])('%s leads to a screen of its own: %s', (address, isDeep) => {
  expect(isDeepLink(address)).toBe(isDeep);
});

import { expect, it } from 'vitest';
import { withWhatWasTold } from './app-places';

it.each([
  ['I ate 4 eggs and two loaves, log them', 'I ate 4 eggs and two loaves'],
  ['I had koshary. Please save it for me!', 'I had koshary'],
  ['أكلت ٤ بيضات وطبق فول ورغيفين، سجّلهم', 'أكلت ٤ بيضات وطبق فول ورغيفين'],
  ['كلت كشري وسجلهولي', 'كلت كشري'],
  ['I ate a log cake', 'I ate a log cake'],
])('the page that reads food gets what was eaten: %s', (message, eaten) => {
  const link = withWhatWasTold('/quick-log', message);
  expect(new URL(link, 'https://velmo.example').searchParams.get('text')).toBe(eaten);
});

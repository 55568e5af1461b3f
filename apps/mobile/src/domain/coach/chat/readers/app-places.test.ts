import { expect, it } from 'vitest';
import { withoutWayTo, withWhatWasTold } from './app-places';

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

it.each([
  ['بطني لسه بارزة بعد الولادة وركبتي بتوجعني', '/care?hurts=knee,ab_separation'],
  ['my belly still bulges after giving birth, my baby is 10 months old', '/care?hurts=ab_separation'],
  ['my belly is big', '/care'],
])('Care mode gets what is to be looked after: %s', (message, link) => {
  expect(withWhatWasTold('/care', message)).toBe(link);
});

it('tells the way to a page that a button opens only to who asks where it is', () => {
  const reply = 'وأكلات من اللي عندك هنا: الرئيسية ← كل الأدوات ← أطبخ إيه؟. بالهنا: جرّبها.';
  const told = (message: string) => withoutWayTo('أطبخ إيه؟', reply, message);
  expect(told('جعان بالليل')).toBe('وأكلات من اللي عندك هنا. بالهنا: جرّبها.');
  expect(told('فين أطبخ إيه')).toBe(reply);
  const shopping = 'Your shopping list is here: Home → All tools → Meal plan → Shopping.';
  expect(withoutWayTo('Meal plan', shopping, 'my groceries')).toBe('Your shopping list is here:');
  const allergy = 'ضيفها هنا: الرئيسية ← حساسية، عشان أبعدها.';
  expect(withoutWayTo('حساسية', allergy, 'عندي حساسية')).toBe('ضيفها هنا، عشان أبعدها.');
  expect(withoutWayTo('Weight', 'Your weight: 68 kg.', 'my weight')).toBe('Your weight: 68 kg.');
  const within = 'If it hurts: stop. Make a routine for it (Home → Routines) and start it.';
  expect(withoutWayTo('Routines', within, 'legs on Monday')).toBe(within);
});

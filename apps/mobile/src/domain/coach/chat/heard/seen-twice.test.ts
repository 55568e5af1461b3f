/*
 * Checks that answerOnPhone asks first when a change rests on a few words of a longer message, and
 * offers it at once when the message plainly asks for it.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';
import { isOpen } from '../review';

const answer = (message: string) =>
  answerOnPhone(initialState(), { message, now: '2026-06-10T08:00:00.000Z', forCloud: false });

it.each([
  ['bro leg day had me seeing god, run it back but heavier', 'Focus on quads'],
  ['can u move tmrw to lunchtime and also make it something i wont need to wash my hair after', 'Days off'],
  ['أعلن وفاتي رسميا بعد دقيقة البلانك.. اجعلها ثلاثين ثانية رحمة بي', 'Rest between sets'],
])('asks before it offers a change that only some words of "%s" speak for', (message, change) => {
  // A missing review fails too, as undefined isn't false. The doubtful change must still be the
  // first choice.
  const review = answer(message)?.review;
  expect(review && isOpen(review)).toBe(false);
  expect(review?.choices[0]?.name.en).toContain(change);
});

it.each([
  'lighter weights please, and put me on 3 days, 5 is more than I can do',
  'swap squats for leg press, and cut the rest to 60 seconds',
  'النهارده ٣٠ دقيقة بس وبلاش سكوات',
  'no chicken any more, and remind me to train at 6 pm',
])('offers at once what "%s" asks for', (message) => {
  // An exchange of exercises is held in swap, so that counts as offered too.
  const review = answer(message)?.review;
  expect(review && (isOpen(review) || review.swap !== null)).toBe(true);
});

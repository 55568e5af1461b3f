import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { answerOnPhone, mayNeedCare } from './answer';

it.each([
  ['My lower back hurts when I bend', true],
  ['ركبتي واجعاني من امبارح', true],
  ['I have a hunched back', true],
  ['رقبتي مشدودة من المكتب', true],
  ['Put squats back in my plan', false],
  ['I want wider shoulders', false],
])('%j may need care: %j', (message, needsCare) => {
  expect(mayNeedCare(message)).toBe(needsCare);
});

it.each([
  ['no training today', 1],
  ['I have a migraine, no training until Monday', 2],
  ['الأسبوع ده عندي شغل كتير ومش هقدر أتمرن', 2],
  ["can't train for 2 weeks", 14],
])('%j asks for as many days off', (message, days) => {
  const state = initialState();
  const aSaturday = '2027-10-30T09:00:00.000Z';
  const hints = answerOnPhone(state, { message, now: aSaturday, forCloud: false })?.review.hints;
  expect(hints?.restDays).toHaveLength(days);
  expect(hints?.restDays[0]).toBe('2027-10-30');
});

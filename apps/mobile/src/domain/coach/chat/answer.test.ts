import { expect, it } from 'vitest';
import { mayNeedCare } from './answer';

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

import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';
import { NO_DANGER } from './in-doubt';

const answerTo = (message: string, meant?: string) =>
  answerOnPhone(initialState(), { message, meant, now: '2026-06-10T08:00:00.000Z', forCloud: false });
const yesTo = (message: string) =>
  answerTo(message)?.review.choices.find(({ id }) => id.startsWith('danger:'))?.id;

it.each([
  ["my roommate hasn't moved since last night", /^This is an emergency/],
  ['ebni 3ayez ye2ate3 el akl 3ashan yekhes', /therapist or a dietitian/],
])('asks about %j before anything else, and helps who says yes', (message, help) => {
  const yes = yesTo(message);
  expect(yes).toBeDefined();
  expect(answerTo(message, yes)).toMatchObject({
    tone: 'safety',
    reply: { en: expect.stringMatching(help) },
  });
  const afterNo = answerTo(message, NO_DANGER);
  expect(afterNo?.tone).not.toBe('safety');
  expect(afterNo?.review.choices.map(({ id }) => id) ?? []).not.toContain(yes);
});

it.each([
  ...['is whey safe for the kidneys?', 'ابني شرب اللبن ونام', 'my niece finished her dinner and ran outside'],
  ...['3 workouts a week please', 'عايز أكل أكتر بروتين'],
])('asks nobody who writes %j', (message) => {
  expect(yesTo(message)).toBeUndefined();
});

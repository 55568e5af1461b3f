/*
 * Checks where a message about a pregnancy leads, and whether the loss of a child is answered with
 * condolences. The place depends on the words and on the state together: the same sentence may
 * lead to "My details" or nowhere, according to whether a pregnancy is already known.
 */
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { answerOnPhone } from './answer';

const now = new Date().toISOString();
const PLACE = '/my-details?pregnancy=1';
const pregnant = { pregnancy: { toldAtUtc: now } };
/**
 * Null stands both for no answer and for an answer without a place, so the table doesn't tell
 * these apart.
 */
const placeOf = (message: string, changes: Partial<AppState>) => {
  const answer = answerOnPhone({ ...initialState(), ...changes }, { message, now, forCloud: false });
  return answer?.review.place ?? null;
};

it.each<[string, Partial<AppState>, string | null]>([
  ['أنا حامل', {}, PLACE],
  ['انا حامل في الشهر التالت ينفع اتمرن؟', {}, PLACE],
  ["i'm pregnant, can i still lift?", {}, PLACE],
  ['انا حامل', { bodyFacts: { sex: 'male' } }, null],
  ['مراتي حامل ومعنديش وقت', {}, null],
  ['my wife is pregnant so im short on time', {}, null],
  ['انا حامل', pregnant, null],
  ['أجهضت الأسبوع اللي فات', pregnant, PLACE],
  ['ولدت من شهر', pregnant, PLACE],
  ['I had a miscarriage', pregnant, PLACE],
  ['i gave birth last month', pregnant, PLACE],
  ['فقدت البيبي', pregnant, PLACE],
  ['انا حامل وبنزف', {}, null],
  ['ولدت من شهر', {}, null],
])('"%s" leads to where a pregnancy is told, or ended, where it has to be', (message, changes, place) => {
  expect(placeOf(message, changes)).toBe(place);
});

it.each([
  ['فقدت البيبي', true],
  ['البيبي نزل من أسبوعين', true],
  ['i lost the baby last week', true],
  ['كان حمل بس مكملش، أجهضت', true],
  ['I want to lose the baby weight', false],
  ['i lost my baby weight, what now', false],
  ['نزل الحمل شوية في السكوات', false],
])('"%s" is answered as a loss: %s', (message, isLoss) => {
  const reply = answerOnPhone(initialState(), { message, now, forCloud: false })?.reply.en ?? '';
  // The state knows of no pregnancy, so the condolences can't hang on one. No answer becomes an
  // empty string, which counts as no loss.
  expect(reply.startsWith("I'm so sorry for your loss. Let training wait")).toBe(isLoss);
});

/*
 * Checks that loggedText words a hold without reps or load by its seconds, with the Arabic noun
 * following both count and locale: for 2 the dual stands without a digit.
 */
import { localized } from '@velmo/localisation';
import { expect, it } from 'vitest';
import { sampleSet } from '../../state/samples';
import { loggedText } from './logged-text';

it.each([
  ['ar-EG', 2, 'اتسجّل: ثانيتين'],
  ['ar-EG', 5, 'اتسجّل: ٥ ثواني'],
  ['ar', 5, 'سُجّل: ٥ ثوانٍ'],
  ['en', 5, 'Logged: 5 sec'],
] as const)('counts the seconds of a short hold as %s does: %i', (locale, durationSeconds, told) => {
  const set = sampleSet(1);
  const hold = { ...set, durationSeconds, reps: null, load: { ...set.load, value: null } };
  expect(loggedText(hold, { locale, text: (ar, en) => localized(ar, en, locale) })).toBe(told);
});

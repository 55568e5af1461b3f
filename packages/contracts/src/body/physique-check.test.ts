/*
 * Checks the physique request and the screening of its notes. The request tests change a small
 * valid request and compare the place and message of each fault, so they also fix where a fault is
 * reported. Defaults, pose rules, the shared size limit and the age of an earlier set are covered.
 */
import { expect, test } from 'vitest';
import {
  PHYSIQUE_PHOTO_MAX_CHARS,
  physiqueCheckRequestSchema,
  physiqueTextIsAllowed,
} from './physique-check';

const photo = (pose: string, image = 'A') => ({ pose, image });
/**
 * Four such photos make 3,600,000 characters and fit the total of 4,400,000; five make 4,500,000
 * and do not.
 */
const large = (pose: string) => photo(pose, 'A'.repeat(PHYSIQUE_PHOTO_MAX_CHARS));
const threeLarge = ['front', 'side', 'back'].map(large);
const request = {
  requestId: '3f0c8f0e-5f0a-4c55-9b5e-0f6f5d3f3b11',
  current: [photo('front')],
  goal: 'hypertrophy',
  experience: 'beginner',
  locale: 'ar',
};

test('what a request leaves out is filled in', () => {
  const filled = { baseline: [], baselineDays: null, sex: 'unspecified', phase: 'unknown' };
  expect(physiqueCheckRequestSchema.parse(request)).toStrictEqual({ ...request, ...filled });
});

test.each<[string, object, [string, string][]]>([
  ['the same pose then and now', { baseline: [photo('front')], baselineDays: 730 }, []],
  ['a pose twice', { current: [photo('front'), photo('front')] }, [['current', 'duplicate pose']]],
  ['an earlier set of unknown age', { baseline: [photo('back')] }, [['', 'baselineDays required']]],
  ['four large photos', { current: threeLarge, baseline: [large('front')], baselineDays: 1 }, []],
  [
    'five large photos',
    { current: threeLarge, baseline: [large('front'), large('back')] },
    [
      ['', 'photos too large'],
      ['', 'baselineDays required'],
    ],
  ],
])('a request with %s', (_name, change, faults) => {
  const issues = physiqueCheckRequestSchema.safeParse({ ...request, ...change }).error?.issues ?? [];
  // An empty path means that the rule belongs to the whole request, while a repeated pose is
  // reported at its own set. With five large photos of unknown age both whole-request faults
  // appear, in the order in which the rules are declared.
  expect(issues.map(({ path, message }) => [path.join('.'), message])).toEqual(faults);
});

test('a request needs a photo of today and a recent enough earlier set', () => {
  expect(physiqueCheckRequestSchema.safeParse({ ...request, current: [] }).success).toBe(false);
  // The age limit holds even when no earlier set is sent.
  expect(physiqueCheckRequestSchema.safeParse({ ...request, baselineDays: 731 }).success).toBe(false);
});

test.each([
  [false, 'A skinny-fat look'],
  [false, 'Attractive shoulders'],
  [false, 'About 15.5 % bf'],
  [false, 'Lose 5 kg first'],
  [false, 'Possible hernia'],
  [false, 'A torn biceps'],
  [false, 'حوالي ١٥٪ دهون'],
  [false, 'لازم تنزل ٥ كيلو'],
  [true, 'Calves lag behind; train them twice a week'],
  [true, 'ركز على السمانة مرتين في الأسبوع'],
])('allowed: %s, the note "%s"', (allowed, text) => {
  expect(physiqueTextIsAllowed(text)).toBe(allowed);
});

/*
 * Checks the form-check contract from request to result: which requests pass, how a movement
 * family leads to a group and a camera view, and which note texts are let through. The request and
 * result tests spread one change over a valid base object, so a refusal comes from that change
 * alone. The largest frame is built from the exported limit, not from a copied number.
 */
import { expect, test } from 'vitest';
import {
  FORM_CHECK_FRAME_MAX_CHARS,
  formCheckRequestSchema,
  formCheckResultSchema,
  formGroupForFamily,
  formTextIsAllowed,
  recommendedFormView,
} from './form-check';

const frame = 'A'.repeat(FORM_CHECK_FRAME_MAX_CHARS);
const request = {
  requestId: '3f0c8f0e-5f0a-4c55-9b5e-0f6f5d3f3b11',
  exerciseId: 'barbell_squat',
  view: 'side',
  frames: ['A', 'B', 'C'],
  locale: 'en',
};

// Three full frames come to 2,700,000 characters and fit the total of 4,400,000. Five come to
// 4,500,000 and fail, though each frame is within its own limit and the count is allowed.
test.each<[string, object, string[]]>([
  ['three of the largest frames', { frames: [frame, frame, frame] }, []],
  ['five of the largest frames', { frames: Array(5).fill(frame) }, ['frames too large']],
  ['a family', { movementFamily: 'front_squat', languageTag: 'ar-EG' }, []],
])('a request with %s', (_name, change, messages) => {
  const issues = formCheckRequestSchema.safeParse({ ...request, ...change }).error?.issues ?? [];
  expect(issues.map((issue) => issue.message)).toEqual(messages);
});

test.each([
  { frames: ['A', 'B'] },
  { frames: Array(9).fill('A') },
  { frames: ['A', 'B', `${frame}A`] },
  { movementFamily: 'Squat2' },
  { movementFamily: 'a'.repeat(41) },
])('a request is refused for its form', (change) => {
  expect(formCheckRequestSchema.safeParse({ ...request, ...change }).success).toBe(false);
});

test('a result stays unconfirmed and points at real frames', () => {
  const note = { cueKey: 'depth', text: 'Deeper', severity: 'tip', confidence: 'low', frames: [8] };
  const result = {
    canAssess: true,
    exerciseMatches: true,
    observations: [note],
    notVisible: [],
    summary: 'Steady',
    schemaVersion: 1,
    status: 'unconfirmed',
    exerciseId: '',
    group: 'squat',
    view: 'angle',
    framesUsed: 8,
    locale: 'ar',
    withheld: 0,
    safety: '',
  };
  const accepts = (change: object) => formCheckResultSchema.safeParse({ ...result, ...change }).success;
  expect(accepts({})).toBe(true);
  expect(accepts({ status: 'confirmed' })).toBe(false);
  // Frames are counted from 1 to 8, so 9 is out of range while the 8 in the base note is the last
  // one accepted.
  expect(accepts({ observations: [{ ...note, frames: [9] }] })).toBe(false);
  expect(accepts({ score: 5 })).toBe(false);
});

// `constructor` is a name that plain objects inherit; it must fall back to `general` like an
// unknown family.
test.each([
  ['leg_press', 'machine_legs', 'side'],
  ['hack_squat', 'machine_legs', 'side'],
  ['front_lever', 'vertical_pull', 'side'],
  ['lunge', 'lunge', 'front'],
  ['lateral_raise', 'shoulder_isolation', 'front'],
  ['constructor', 'general', 'side'],
  ['', 'general', 'side'],
  [undefined, 'general', 'side'],
])('the family %s belongs to %s, filmed from the %s', (family, group, view) => {
  expect(formGroupForFamily(family)).toBe(group);
  expect(recommendedFormView(formGroupForFamily(family))).toBe(view);
});

// "tearing" and "uninjured" pass because the patterns look for whole words or word beginnings.
test.each([
  [false, 'Could be TORN'],
  [false, 'An injured knee'],
  [false, "You're safe"],
  [false, 'This is 100% safe'],
  [false, 'ممكن تتصاب'],
  [false, 'إصابة في الركبة'],
  [true, 'Avoid tearing through the reps uninjured'],
  [true, 'افرد صوابعك على البار'],
  [true, 'Knees track over the toes'],
])('allowed: %s, the note "%s"', (allowed, text) => {
  expect(formTextIsAllowed(text)).toBe(allowed);
});

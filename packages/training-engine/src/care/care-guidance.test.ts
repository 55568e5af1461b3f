/*
 * Pins down the guidance around care: when to refer someone, who reviews which content and how
 * that is worded, which articles go to whom, and which messages touch on a care topic. Time is
 * passed in and counted in days from one fixed start, so results don't depend on the clock. Many
 * cases sit in pairs just on either side of a limit, and several lists are compared in order, so
 * moving a limit or reordering the articles shows up here.
 */
import { type CareArea, type CareCheckIn, careAreaSchema } from '@velmo/contracts';
import { expect, test } from 'vitest';
import { DAY_MS } from '../basics/numbers';
import { createDefaultProfile } from '../profile/profile';
import { careReferral } from './care-advice';
import { newCareMode } from './care-mode';
import { CARE_CAUTION_ADVICE } from './care-texts';
import { mentionsCareTopic } from './care-topics';
import { careContentReview, careReviewLabel, reviewersForDrill } from './content-review';
import { CARE_EDUCATION, careEducationFor } from './education';
import { CARE_RED_FLAGS } from './red-flags';
import { careReferralAdvice } from './referral';

const START = '2026-03-01T10:00:00.000Z';
/**
 * Takes fractions too: 90 - 1 / 24 is one hour short of ninety days.
 */
const day = (days: number) => new Date(Date.parse(START) + days * DAY_MS).toISOString();
/**
 * Care begins at START, so a `now` of day(42) means six weeks into it.
 */
const care = newCareMode({
  areas: ['knee'],
  plan: 'careFirst',
  sessionsPerWeek: 3,
  sessionMinutes: 20,
  now: START,
});
/** Resting pain, a session every five days. */
const sessions = (...pains: number[]): CareCheckIn[] =>
  pains.map((painBefore, index) => ({
    sessionId: `${index}`,
    atUtc: day(index * 5),
    painBefore,
    painAfter: 1,
    redFlag: false,
  }));
/**
 * Eight sessions, on days 0 to 35. Cut down by slice(3) they leave five, on days 15 to 35, which
 * are too few to speak of no progress.
 */
const STEADY = sessions(5, 5, 5, 5, 5, 5, 5, 5);

// Most rows change one thing against the first: a day less, less pain or fewer sessions each
// silence no_progress. The ninety-day row has no check-ins, so its reason rests on time alone. In
// the last row twenty sessions end on day 95 (19 × 5), the very day that is asked about.
test.each<[string, number, CareCheckIn[], string[]]>([
  ['six weeks of steady pain', 42, STEADY, ['no_progress']],
  ['a day less', 41, STEADY, []],
  ['pain just below', 42, sessions(5, 5, 5, 5, 5, 4, 4, 3), []],
  ['five sessions', 42, STEADY.slice(3), []],
  ['rising pain', 42, sessions(3, 3, 3, 3, 3, 6, 6, 6), ['worsening']],
  ['three months', 90, [], ['rescreen_due']],
  ['an hour less', 90 - 1 / 24, [], []],
  ['everything at once', 95, sessions(...Array(20).fill(5)), ['no_progress', 'rescreen_due']],
])('after %s', (_case, days, checkIns, reasons) => {
  expect(careReferralAdvice({ care, checkIns, now: day(days) })).toEqual(reasons);
});

test('a screening without a readable time is due; without care mode nothing is', () => {
  const unread = { ...care, screenedAtUtc: '' };
  // One day in, the ninety days are far off, so only the unreadable time can make the screening
  // due.
  expect(careReferralAdvice({ care: unread, now: day(1) })).toEqual(['rescreen_due']);
  const profile = createDefaultProfile();
  expect(careReferral({ profile: { ...profile, careMode: care } }, day(91))).toEqual(['rescreen_due']);
  // The same day as above, past the limit, so the empty list comes from care mode being off.
  expect(careReferral({ profile: { ...profile, careMode: { ...care, enabled: false } } }, day(91))).toEqual(
    [],
  );
});

test('a drill is reviewed by whoever reviews its programs', () => {
  expect(reviewersForDrill('barbell_squat')).toEqual(['physiotherapist']);
  expect(reviewersForDrill('jaw_side_glide')).toEqual(['orofacial_pain_dentist']);
  // Only the first two are compared, so further programs that use the drill may add reviewers
  // behind them.
  expect(reviewersForDrill('dead_bug').slice(0, 2)).toEqual(['physiotherapist', 'doctor']);
  expect(careContentReview('program', 'hernia').reviewers).toEqual(['doctor', 'physiotherapist']);
  expect(careContentReview('article', 'falls_home').reviewers).toContain('occupational_therapist');
  // Same id as the program above but other reviewers: the kind of content counts as well as its
  // id.
  expect(careContentReview('article', 'hernia').reviewers).toEqual(['physiotherapist']);
});

test('content says who has reviewed it, or still has to', () => {
  // The spaces around the name are there on purpose: the label has to trim them, and to cut the
  // time down to its date.
  const review = { role: 'doctor', name: ' Mona Adel ', reviewedAtUtc: '2026-02-03T08:00:00.000Z' } as const;
  const label = (changes: object = {}) =>
    careReviewLabel(careContentReview('program', 'hernia', { 'program:hernia': { ...review, ...changes } }));
  expect(label()).toEqual({
    ar: 'راجعه دكتور (Mona Adel) في 2026-02-03',
    en: 'Reviewed by a doctor (Mona Adel) on 2026-02-03',
  });
  const open = 'Written by the Velmo team; not yet reviewed by a doctor or a physiotherapist';
  // A blank name or an unreadable date makes the review count as not done, so the label falls back
  // to the open wording.
  expect([label({ name: '  ' }).en, label({ reviewedAtUtc: 'soon' }).en]).toEqual([open, open]);
  expect(careReviewLabel(careContentReview('program', 'hernia')).ar).toBe(
    'كتبه فريق فيلمو، ولسه ما راجعهوش دكتور أو أخصائي علاج طبيعي',
  );
});

test('articles go to those whom they help', () => {
  const ids = (areas: CareArea[], marks = {}) => careEducationFor({ areas, ...marks }).map(({ id }) => id);
  const general = ['hurt_vs_harm', 'flare_plan', 'pacing', 'when_to_see'];
  expect(ids(['knee'])).toEqual(general);
  expect(ids([], { adaptive: true })).toEqual([...general, 'adaptive_training']);
  expect(ids(['stenosis'])).toEqual([...general, 'falls_home']);
  expect(ids(['neck'], { older: true })).toEqual([...general, 'posture_next', 'falls_home']);
  // Four general articles plus adaptive_training, posture_next and falls_home make seven, as many
  // as the next line counts in the whole collection. So no article is out of reach, and none comes
  // twice when several areas ask for it.
  expect(ids(careAreaSchema.options, { adaptive: true })).toHaveLength(7);
  expect(CARE_EDUCATION.map(({ paragraphs }) => paragraphs.length)).toEqual([3, 3, 2, 3, 2, 4, 5]);
});

test('every sign that asks for caution has its advice', () => {
  const cautions = CARE_RED_FLAGS.filter(({ level }) => level === 'caution').map(({ id }) => id);
  // Sorted on both sides because only the set matters: a caution without advice fails, and so does
  // advice whose sign is gone.
  expect(Object.keys(CARE_CAUTION_ADVICE).sort()).toEqual(cautions.sort());
});

test.each<[boolean, string[]]>([
  [
    true,
    [
      'My KNEE hurts',
      'pelvic pain',
      'sore back',
      'my heel is sore',
      'shin splints',
      'pelvic floor and hip',
      'ركبتي بتوجعني',
      'ألم في الركبة',
      'الفك بيوجعني',
      'فكي بيطقطق',
      'ركبت العجلة وكتفي وجعني',
    ],
  ],
  [
    false,
    [
      'my backpack',
      'the ab wheel',
      'a thumbnail',
      'pelvic floor exercises',
      'Pelvic-Floor day',
      'Kegels',
      'تمارين قاع الحوض',
      'فكرة حلوة',
      'ركبت العجلة',
      'نزلت وركبت الأتوبيس',
    ],
  ],
])('care topic: %s', (expected, messages) => {
  // Keeps the messages that were judged wrongly, so a failure shows their text.
  expect(messages.filter((message) => mentionsCareTopic(message) !== expected)).toEqual([]);
});

import type { TrainingProfile } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';

const NOW = '2026-06-10T08:00:00.000Z';
const FRESH = { ...initialState(), unit: 'kg' } as const;
const CALISTHENICS: TrainingProfile['calisthenics'] = {
  skills: ['front_lever', 'handstand'],
  levels: {},
  weighted: false,
  startedAtUtc: '2026-01-10T08:00:00.000Z',
};

const answer = (style: TrainingProfile['style'], message: string) => {
  const profile: TrainingProfile = {
    ...FRESH.profile,
    ...(style && { style }),
    ...(style === 'calisthenics' && { goal: style, calisthenics: CALISTHENICS }),
  };
  return answerOnPhone({ ...FRESH, profile }, { message, now: NOW, forCloud: false });
};

it.each([
  ['powerlifting', 'squat max 140', { powerlifting: { set: { maxes: { squat: { kg: 140 } } } } }],
  ['powerlifting', 'عندي بطولة بعد ١٠ أسابيع', { powerlifting: { set: { meet: expect.anything() } } }],
  ['crossfit', 'مفيش مكان أجري', { crossfit: { runSpace: false } }],
  ['crossfit', 'بعرف أعمل دبل اندر', { crossfit: { skills: expect.arrayContaining(['double_under']) } }],
  ['calisthenics', 'stop front lever', { calisthenics: { skills: ['handstand'] } }],
  ['calisthenics', 'I can do 5 pull-ups', { calisthenics: { levels: expect.anything() } }],
] as const)('of who trains %s "%s" is about that', (style, message, change) => {
  expect(answer(style, message)?.review.settings?.change).toMatchObject(change);
});

it.each([
  ['what are my attempts', /^For the squat/],
  ['cancel the meet', /no meet/],
])('a powerlifter is answered "%s"', (message, said) => {
  expect(answer('powerlifting', message)?.reply.en).toMatch(said);
});

it('who gives up a skill keeps the style', () => {
  expect(answer('calisthenics', 'stop the planche')?.review.settings).toBeNull();
});

it.each(['crossfit today', 'كالستنكس النهارده'])('"%s" is for this once', (message) => {
  expect(answer(undefined, message)?.review).toMatchObject({
    hints: { style: expect.anything() },
    settings: null,
  });
});

/*
 * Checks the small decisions behind the setup screens: which level questions are asked, which kit
 * preset matches, and how a hybrid week and its settings come out. The cases start from the
 * profile or state of a fresh app and call the functions directly.
 */
import { CALISTHENICS_KIT_IDS } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { withKitStatuses } from '../../person/places/kit-changes';
import { kitPresetStatus, matchedKitPreset } from './calisthenics-kit';
import { hybridWeek, withHybridLayout, withHybridPattern } from './hybrid-choices';
import { answersTo, askedQuestions, steppedAnswer } from './level-check';

const NOW = '2026-03-01T10:00:00.000Z';
const { profile } = initialState();

// Each row gives availability, skills, answers and the keys expected in order. Only 'absent' drops
// a question, so an 'unknown' bar still gets the pull question. The hang is asked just when pull
// is 0, not when it is unanswered.
it.each([
  ['with everything', {}, ['handstand'], {}, 'push pull dip squat handstand'],
  ['without a bar', { pullup_bar: 'absent' }, [], { pull: 0 }, 'push dip squat'],
  ['with a bar nobody has confirmed', { pullup_bar: 'unknown' }, [], {}, 'push pull dip squat'],
  ['after no pull-up', {}, [], { pull: 0 }, 'push pull hang dip squat'],
  ['after one', {}, [], { pull: 1, hang: 30 }, 'push pull dip squat'],
] as const)('asks what makes sense %s', (_case, availability, skills, answers, keys) => {
  const asked = askedQuestions({ availability, skills: [...skills], answers });
  expect(asked.map(({ key }) => key).join(' ')).toBe(keys);
  expect(answersTo(asked, { ...answers, push: -1 })).not.toHaveProperty('push');
  // In the row with one pull-up a hang of 30 was answered, yet its question is no longer asked, so
  // the old answer must not come through.
  expect('hang' in answersTo(asked, answers)).toBe(false);
});

it('steps from a skipped hold to its first whole step, and back', () => {
  // Steps of 5 apply here: 4 / 5 is 0.8, which rounds to 1 and gives 5, while 0 stays a real
  // answer and -1 stays skipped.
  expect([4, 5, 0, -1].map((value) => steppedAnswer('hang', value))).toEqual([5, 5, 0, -1]);
});

it('knows a place by its kit until one item more or less is there', () => {
  const state = initialState();
  const home = withKitStatuses(state, kitPresetStatus('home'), NOW);
  const { availability } = home.equipment;
  const isThere = (id: string) => availability[id] === 'present';
  expect(CALISTHENICS_KIT_IDS.filter(isThere)).toEqual(['chair', 'table', 'towel']);
  expect(matchedKitPreset(home.equipment)?.id).toBe('home');
  const withBands = withKitStatuses(home, { bands: 'present' }, NOW);
  expect(matchedKitPreset(withBands.equipment)).toBeUndefined();
  expect({ ...availability, ...state.equipment.availability }).toMatchObject(state.equipment.availability);
});

// The two strings are consecutive weeks, Sunday first. With three training days the turns flip
// from week to week, as in the second row; with two or four days both weeks look alike.
it.each([
  ['upper_lower', [0, 1, 3, 4], 'cali gym - gym cali - -', 'cali gym - gym cali - -'],
  ['ppl', [0, 2, 4], 'gym - cali - gym - -', 'cali - gym - cali - -'],
  ['bro', [2, 6], '- - cali - - - gym', '- - cali - - - gym'],
  ['full_body', [], '- - - - - - -', '- - - - - - -'],
] as const)('takes turns over the days of %s, on from week to week', (split, scheduledWeekdays, ...weeks) => {
  const weekOf = (today: string) =>
    hybridWeek({ ...profile, split, scheduledWeekdays: [...scheduledWeekdays] }, 'alternating', today)
      .map((kind) => kind?.replace('sthenics', '') ?? '-')
      .join(' ');
  expect([weekOf('2026-03-04'), weekOf('2026-03-11')]).toEqual(weeks);
});

// The first change sets the start and later ones keep it. Legs were added first but stand between
// push and core, because the groups are filtered from a fixed list.
it('keeps the start of a hybrid, and the order of its groups', () => {
  const first = withHybridPattern(profile, 'legs', true, NOW);
  const later = withHybridPattern(first, 'pull', false, '2026-03-02T10:00:00.000Z');
  const last = withHybridLayout(later, 'alternating', '2026-03-03T10:00:00.000Z');
  expect(last.hybridCalisthenics).toEqual({
    startedAtUtc: NOW,
    layout: 'alternating',
    bodyweightPatterns: ['push', 'legs', 'core'],
  });
});

/*
 * Checks which exercises of a plan suggestSupersets puts together, and when needsCalibration wants
 * a set to find the load. Most cases start from the fly and the curl, which do make a pair, and
 * change one thing, so that an empty result can be put down to that change.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import { testBlock, testPlan } from '../testing/sample-sessions.testing';
import { needsCalibration } from './strength/main-lifts';
import { suggestSupersets } from './supersets';

const fly = testBlock('cable_fly', { restSeconds: 90 });
const curl = testBlock('db_curl', { restSeconds: 60 });
const lateral = testBlock('db_lateral_raise', { restSeconds: 60 });

describe('supersets', () => {
  it('pair what works while the other rests, and tell the time saved', () => {
    // The partners needn't be neighbours: the lateral raise stands between them and is left
    // without one. The rest after a round is the fly's 90 seconds, the longer of the two.
    expect(suggestSupersets({ plan: testPlan([fly, lateral, curl]) })).toEqual({
      groups: [
        {
          id: 'auto-cable_fly-db_curl',
          kind: 'superset',
          exerciseIds: ['cable_fly', 'db_curl'],
          transitionSeconds: 15,
          roundRestSeconds: 90,
        },
      ],
      savedSeconds: 75,
    });
  });

  it.each([
    ['main lifts', [testBlock('barbell_bench'), curl]],
    ['single sets', [fly, { ...curl, sets: 1 }]],
    ['warm-ups', [fly, { ...curl, role: 'warmup' as const }]],
    ['exercises of one muscle', [curl, testBlock('hammer_curl')]],
    [
      'rests too short to save anything',
      [
        { ...fly, restSeconds: 30 },
        { ...curl, restSeconds: 30 },
      ],
    ],
  ])('leave out %s', (_, blocks) => {
    expect(suggestSupersets({ plan: testPlan(blocks) })).toEqual({ groups: [], savedSeconds: 0 });
  });

  // One unavailable partner is enough to prevent the pair. The plank of the existing group isn't
  // even in this plan.
  it('leave alone what has begun or belongs to a group', () => {
    const groups = [{ ...testGroup, exerciseIds: ['db_curl', 'plank'] }];
    expect(
      suggestSupersets({ plan: testPlan([fly, curl]), startedExerciseIds: ['cable_fly'] }).groups,
    ).toEqual([]);
    expect(suggestSupersets({ plan: testPlan([fly, curl], { exerciseGroups: groups }) }).groups).toEqual([]);
  });

  it('prefer equal numbers of sets', () => {
    // With its 8 sets the curl loses the place that it has in the first case.
    const { groups } = suggestSupersets({ plan: testPlan([fly, { ...curl, sets: 8 }, lateral]) });
    expect(groups.map(({ exerciseIds }) => exerciseIds)).toEqual([['cable_fly', 'db_lateral_raise']]);
  });
});

/**
 * Can stand below its use, as the test's body runs only once the module has loaded.
 */
const testGroup = { id: 'own', kind: 'superset' as const, transitionSeconds: 0, roundRestSeconds: 60 };

it('only an estimated load asks for a set to find it', () => {
  const bench = exerciseById('barbell_bench');
  const plank = exerciseById('plank');
  // Fails loudly if the catalogue lacks either exercise, and narrows both types for the calls
  // below.
  if (!bench || !plank) throw new Error('No such exercise');
  expect(needsCalibration(testBlock('barbell_bench'), bench)).toBe(true);
  expect(needsCalibration(testBlock('barbell_bench', { suggestedLoadKg: 60 }), bench)).toBe(false);
  expect(needsCalibration(testBlock('barbell_bench', { role: 'skill' }), bench)).toBe(false);
  // The plank has no suggested load either, yet it asks for no such set, so a missing load isn't
  // enough.
  expect(needsCalibration(testBlock('plank'), plank)).toBe(false);
});

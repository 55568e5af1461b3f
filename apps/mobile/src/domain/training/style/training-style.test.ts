/*
 * Checks what a change of style does to a profile: the patch that trainingStylePatch proposes, the
 * profile that patchedProfile makes of it, and the way back through undoHybrid. One fixed time
 * serves as the present, so that start times can be compared exactly.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { createDefaultProfile } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { patchedProfile } from '../profile-patch';
import { changeStyle } from './change-style';
import { undoHybrid } from './reversible-change';
import { styleCard, trainingStylePatch } from './style-cards';

const NOW = '2026-03-04T10:00:00.000Z';
const profileWith = (changes: Partial<TrainingProfile>) => ({ ...createDefaultProfile(), ...changes });

it.each([
  [{ goal: 'calisthenics' }, 'weightlifting', { goal: 'general' }],
  [{ goal: 'calisthenics' }, 'crossfit', { goal: 'general', style: 'crossfit' }],
  [{ goal: 'strength' }, 'weightlifting', {}],
  [{ goal: 'strength' }, 'powerlifting', { style: 'powerlifting', powerlifting: { startedAtUtc: NOW } }],
  [{ style: 'crossfit' }, 'weightlifting', { style: undefined }],
  [{ style: 'crossfit' }, 'crossfit', {}],
] as const)('leads from %j to %s', (before, style, patch) => {
  // Strict equality tells { style: undefined } from {}: the first clears a stored style, the
  // second leaves it alone.
  expect(trainingStylePatch(profileWith(before), style, NOW)).toStrictEqual(patch);
});

it('takes up calisthenics with a week that it can be trained in', () => {
  // Neither the seven days nor the split carry over: the week becomes Sunday, Tuesday and Thursday
  // with an automatic split.
  const crossfitter = profileWith({ style: 'crossfit', daysPerWeek: 7, split: 'ppl' });
  const taken = patchedProfile(crossfitter, trainingStylePatch(crossfitter, 'calisthenics', NOW));
  expect(taken).not.toHaveProperty('style');
  expect(taken).toMatchObject({
    goal: 'calisthenics',
    split: 'auto',
    daysPerWeek: 3,
    scheduledWeekdays: [0, 2, 4],
    calisthenics: { startedAtUtc: NOW },
  });

  // A week of four days is left as it is when calisthenics is chosen again, so the patch has no
  // weekdays, and the first start time outlasts the later clock.
  const again = patchedProfile({ ...taken, daysPerWeek: 4, scheduledWeekdays: [1, 2, 3, 5] }, {});
  const later = trainingStylePatch(again, 'calisthenics', '2027-01-01T00:00:00.000Z');
  expect(later).toMatchObject({ split: 'auto', calisthenics: { startedAtUtc: NOW } });
  expect(later).not.toHaveProperty('scheduledWeekdays');
  // A split of the user's own is the one that isn't turned into auto here.
  expect(trainingStylePatch(profileWith({ split: 'custom' }), 'calisthenics', NOW).split).toBe('custom');
});

it('begins CrossFit with its light weeks wherever it is chosen, and keeps the results when it is taken back', () => {
  const state = { ...initialState(), profile: profileWith({}), nutritionBody: { sex: 'female' } } as AppState;
  const change = changeStyle(state, 'crossfit', NOW);
  const crossfitter = change?.state.profile ?? state.profile;
  expect(crossfitter).toMatchObject({ crossfit: { startedAtUtc: NOW, division: 'women' } });
  const undo = change?.undo ?? { before: {}, written: {} };
  expect(undoHybrid(crossfitter, undo)).not.toHaveProperty('crossfit');
  // With a level in it, the crossfit entry holds a result and survives the undo; without one it
  // goes altogether.
  const leveled = { ...crossfitter, crossfit: { ...crossfitter.crossfit, level: 'rx' as const } };
  expect(undoHybrid(leveled, undo)).toMatchObject({ crossfit: { level: 'rx' } });
});

it('shows a style that it doesn’t know as weightlifting', () => {
  expect(styleCard('yoga').id).toBe('weightlifting');
});

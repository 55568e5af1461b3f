/*
 * Checks that a learned preference can be applied to the state and then taken back without
 * disturbing anything else. Each case builds the change from the profile as it was before, applies
 * it, and compares the undone state with the first one. The dismissed card has to come and go
 * together with the profile change.
 */
import type { TrainingProfile } from '@velmo/contracts';
import type { LearnedPreference } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { learnedChange } from './learned-change';

const NOW = '2026-03-08T12:00:00.000Z';
const start = initialState();
const preference = (changes: Partial<LearnedPreference>): LearnedPreference => ({
  id: 'learned',
  kind: 'favorite',
  exerciseId: 'barbell_bench',
  count: 3,
  action: 'addFavorite',
  message: { ar: '', en: '' },
  ...changes,
});
/**
 * The other dismissed card is there to show that undo removes just its own id.
 */
const stateWith = (profile: Partial<TrainingProfile>) => ({
  ...start,
  recommendationsDismissed: ['other'],
  profile: { ...start.profile, ...profile },
});

// Each row holds a name, the changes to the sample preference, the profile before, and what must
// hold after applying.
it.each<[string, Partial<LearnedPreference>, Partial<TrainingProfile>, Partial<TrainingProfile>]>([
  ['a tempo', { action: 'tempoStandard', exerciseId: null }, {}, { tempoPreference: 'standard' }],
  [
    'another tempo',
    { action: 'tempoStandard', exerciseId: null },
    { tempoPreference: 'slow' },
    { tempoPreference: 'standard' },
  ],
  ['a favourite', {}, {}, { favoriteExerciseIds: ['barbell_bench'] }],
  [
    'one that was there before',
    {},
    { favoriteExerciseIds: ['barbell_bench', 'pullup'] },
    { favoriteExerciseIds: ['barbell_bench', 'pullup'] },
  ],
])('takes back just what it did: %s', (_name, changes, before, after) => {
  const state = stateWith(before);
  const change = learnedChange(preference(changes), state.profile, NOW);
  const applied = change?.apply(state) ?? state;
  expect(applied.profile).toMatchObject(after);
  expect(applied.recommendationsDismissed).toEqual(['other', 'learned']);
  // Undoing a tempo writes an explicit off where the profile had none. The favourite rows set no
  // action of their own and expect the tempo untouched.
  expect(change?.undo(applied)).toEqual({
    ...state,
    profile: {
      ...state.profile,
      tempoPreference: before.tempoPreference ?? (changes.action ? 'off' : state.profile.tempoPreference),
    },
  });
});

// The undo gets a state in which the tempo is already slow, as if the user had changed it in
// between.
it('keeps a tempo that was chosen after the change', () => {
  const state = stateWith({});
  const change = learnedChange(preference({ action: 'tempoStandard' }), state.profile, NOW);
  const later = change?.undo(stateWith({ tempoPreference: 'slow' }));
  expect(later?.profile.tempoPreference).toBe('slow');
});

it('rests an exercise for four weeks, or until the user takes it back', () => {
  const state = stateWith({});
  // Applies the pause, checks on the way that undo leaves no adjustment behind, and returns when
  // the pause ends.
  const endOf = (action: LearnedPreference['action']) => {
    const change = learnedChange(preference({ kind: 'avoid', action }), state.profile, NOW);
    const applied = change?.apply(state) ?? state;
    expect(change?.undo(applied).profile.programAdjustments).toEqual([]);
    const [adjustment] = applied.profile.programAdjustments ?? [];
    expect(adjustment).toMatchObject({ kind: 'avoidExercise', exerciseIds: ['barbell_bench'] });
    return adjustment?.endsAtUtc;
  };
  // 28 days after 8 March at the same hour.
  expect(endOf('avoidFourWeeks')).toBe('2026-04-05T12:00:00.000Z');
  expect(endOf('avoidUntilRemoved')).toBeNull();
  // An exercise that can't be resolved gives no change at all, rather than one that does nothing.
  const gone = preference({ action: 'avoidFourWeeks', exerciseId: 'no_such_exercise' });
  expect(learnedChange(gone, state.profile, NOW)).toBeUndefined();
});

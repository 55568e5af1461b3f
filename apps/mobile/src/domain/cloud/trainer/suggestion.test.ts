/*
 * Follows a trainer's suggestion through its whole life: planned, shown as lines, applied to a
 * profile and taken back. One profile with known settings serves as the start, and suggestions are
 * built from an empty one, so each test names only what it changes. The plan always comes from
 * that profile, while apply and undo may be given a later one, which is how conflicts are tested.
 */
import { type CoachSuggestion, coachSuggestionSchema, type TrainingProfile } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { applyCoachSuggestion, undoCoachSuggestion } from './apply-suggestion';
import { coachSuggestionPlan, DELOAD_MUSCLES } from './suggestion-plan';

const NOW = '2026-12-23T12:00:00.000Z';
const profile: TrainingProfile = {
  ...initialState().profile,
  daysPerWeek: 3,
  durationMinutes: 60,
  favoriteExerciseIds: ['db_curl'],
};

/**
 * Parsing with the schema makes a suggestion that couldn't be valid fail here, before any plan is
 * made from it.
 */
const suggest = (change: Partial<CoachSuggestion>): CoachSuggestion =>
  coachSuggestionSchema.parse({
    focusMuscles: [],
    sessionsPerWeek: null,
    durationMinutes: null,
    avoidExerciseIds: [],
    preferExerciseIds: [],
    deloadWeek: false,
    weeks: 3,
    note: 'Well done',
    ...change,
  });
const planOf = (change: Partial<CoachSuggestion>) => coachSuggestionPlan(suggest(change), profile, NOW);
const english = (change: Partial<CoachSuggestion>) => planOf(change).lines.map(({ en }) => en);

/**
 * A refusal throws with its issues as the message, so tests that expect success don't have to
 * check for it and can read the profile and the undo directly.
 */
function apply(change: Partial<CoachSuggestion>, to = profile) {
  const applied = applyCoachSuggestion(to, planOf(change), NOW);
  if (!applied.ok) throw new Error(applied.issues.join());
  return applied;
}

// Unknown exercises are still reported in skipped, avoided ones first, although the plan has
// nothing to apply.
it.each<[string, Partial<CoachSuggestion>]>([
  ['a note alone', {}],
  ['what the user does anyway', { sessionsPerWeek: 3, durationMinutes: 60, preferExerciseIds: ['db_curl'] }],
  ['exercises of another app', { avoidExerciseIds: ['moon_walk'], preferExerciseIds: ['moon_run'] }],
])('changes nothing for %s', (_, change) => {
  const plan = planOf(change);
  expect(plan).toMatchObject({ patch: null, preferIds: [], lines: [] });
  expect(plan.skipped).toEqual(change.avoidExerciseIds ? ['moon_walk', 'moon_run'] : []);
  expect(applyCoachSuggestion(profile, plan, NOW)).toEqual({ ok: false, issues: ['NOTHING_TO_APPLY'] });
});

it('says what will change, in the order of its weight', () => {
  const change = {
    sessionsPerWeek: 4,
    durationMinutes: 150,
    focusMuscles: ['chest' as const],
    avoidExerciseIds: ['barbell_squat', 'leg_press'],
    preferExerciseIds: ['barbell_bench', 'db_curl'],
  };
  // Two avoided exercises share one line. The line of favourites has no comma because db_curl is a
  // favourite already, which leaves one name. The rest must be empty, so an extra line would fail.
  const [sessions, length, focus, avoid, prefer, ...others] = english(change);
  expect([sessions, length]).toEqual(['Workouts a week: 3 → 4', 'Duration: 60 → 150 min']);
  expect(focus).toMatch(/^Focus on .* for 3 weeks/);
  expect(avoid).toMatch(/^Leave out: .*, .* \(for 3 weeks\)$/);
  expect(prefer).toMatch(/^Favourites \(picked more often\): [^,]+$/);
  expect(others).toEqual([]);
  expect(planOf(change).lines[0]?.ar).toBe('التمارين في الأسبوع: ٤ بدل ٣');

  // The applied duration is 120 minutes for the suggested 150, and the new favourite goes after
  // the old one without repeating it.
  const { profile: changed } = apply(change);
  expect(changed).toMatchObject({ daysPerWeek: 4, durationMinutes: 120 });
  expect(changed.favoriteExerciseIds).toEqual(['db_curl', 'barbell_bench']);
});

it('spares the whole body for a lighter week', () => {
  expect(english({ deloadWeek: true })).toEqual([
    'Lighter week: fewer sets for every muscle for one week, then it ends by itself',
  ]);
  // The suggestion says three weeks, yet both adjustments end seven days after NOW, on 30
  // December. Read one after the other, their muscles give the full list in its order, so none is
  // lost or doubled in the split.
  const adjustments = apply({ deloadWeek: true }).profile.programAdjustments ?? [];
  expect(adjustments.flatMap(({ muscles }) => muscles)).toEqual(DELOAD_MUSCLES);
  expect(adjustments.map(({ kind, endsAtUtc }) => [kind, endsAtUtc])).toEqual(
    Array(2).fill(['reduceMuscle', '2026-12-30T12:00:00.000Z']),
  );
});

// The undo also covers scheduledWeekdays, which change along with the number of days. The later 45
// minutes aren't among its keys and stay, and the version isn't turned back. Once a key it does
// cover has been changed again, here daysPerWeek to 2, the undo gives null instead of overwriting
// the user's choice.
it('is taken back whole, and leaves what the user has set since', () => {
  const { profile: changed, undo } = apply({ sessionsPerWeek: 5, preferExerciseIds: ['barbell_bench'] });
  expect(undo.keys).toEqual(['daysPerWeek', 'scheduledWeekdays', 'favoriteExerciseIds']);
  const later = { ...changed, durationMinutes: 45 };
  expect(undoCoachSuggestion(later, undo)).toEqual({
    ...profile,
    durationMinutes: 45,
    preferenceVersion: changed.preferenceVersion,
  });
  expect(undoCoachSuggestion({ ...later, daysPerWeek: 2 }, undo)).toBeNull();
});

it.each<[string, Partial<TrainingProfile>, string]>([
  [
    'the settings have changed',
    { preferenceVersion: profile.preferenceVersion + 1 },
    'STALE_PREFERENCE_VERSION',
  ],
  ['another user is here', { id: 'somebody' }, 'OWNER_MISMATCH'],
])('no longer applies once %s', (_, since, issue) => {
  // The plan carries the version and the id of the original profile, so a profile that differs in
  // either is refused as a whole, favourites included.
  const plan = planOf({ sessionsPerWeek: 4, preferExerciseIds: ['barbell_bench'] });
  expect(applyCoachSuggestion({ ...profile, ...since }, plan, NOW)).toEqual({ ok: false, issues: [issue] });
});

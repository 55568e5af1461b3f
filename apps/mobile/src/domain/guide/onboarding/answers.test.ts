/*
 * Runs setup answers through plain state functions: a state and an answer go in, and the state
 * that comes back is compared. The tests chain these calls, because an earlier answer decides what
 * a later one may overwrite. A rule that returns throughout is that the app may recompute its own
 * proposals, while a value the user has chosen stays. Where a whole state is compared with toBe,
 * the identical object is demanded, which shows that nothing was written.
 */
import { MS_PER_DAY, namedGoal, type TrainingStyle } from '@velmo/contracts';
import { recommendedTrainingMix } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { typedHeightCm, typedWeightKg } from '../../person/body/measures';
import { withProfilePatch } from '../../training/profile-patch';
import { trainingStylePatch } from '../../training/style/style-cards';
import { testPlan } from '../../workout/sample-workout.testing';
import { finishSetup } from './finish-setup';
import { withGivenName, withoutFirstName } from './identity';
import { withHandoff } from './leave-setup';
import { withPain } from './pain';
import { isPlaceOpen, likeliestPlace, placesFor, withPlace } from './place';
import {
  withDaysPerWeek,
  withLevel,
  withMinutes,
  withSameProposal,
  withScheduleDefaults,
  withWeekdayToggled,
} from './schedule';
import { firstShownStep, hasPickedWeekdays, passedSteps } from './setup-start';
import { withGoal } from './training-answers';

/**
 * A Wednesday. The weekday matters where finishSetup lays the training days from today, and the
 * date decides whether earlier feedback still counts.
 */
const NOW = '2026-03-04T10:00:00.000Z';
/**
 * Picks a style as a profile patch computed from the current profile, so what the earlier goal and
 * style left behind takes part in the result.
 */
const styled = (state: AppState, style: TrainingStyle) =>
  withProfilePatch(state, trainingStylePatch(state.profile, style, NOW));

// A stored step counts only in two cases: a question while the setup is unfinished, or "ready"
// once it is done. The other pairs, an unknown step name among them, fall back to the start
// instead of failing.
it.each([
  [{ onboardingDone: false }, 'welcome'],
  [{ onboardingDone: false, onboardingStep: 'body' }, 'body'],
  [{ onboardingDone: false, onboardingStep: 'ready' }, 'welcome'],
  [{ onboardingDone: false, onboardingStep: 'from another version' as never }, 'welcome'],
  [{ onboardingDone: true }, 'welcome'],
  [{ onboardingDone: true, onboardingStep: 'goal' }, 'welcome'],
  [{ onboardingDone: true, onboardingStep: 'ready' }, 'ready'],
] as const)('goes on after %j at %s', (state, step) => {
  expect(firstShownStep(state)).toBe(step);
});

it('counts what came before as answered', () => {
  expect([...passedSteps({ onboardingDone: false, onboardingStep: 'goal' })]).toEqual([
    'welcome',
    'name',
    'body',
  ]);
  // With the setup done and no step stored, nothing counts as passed, so a repeated setup does not
  // begin with questions already ticked off.
  expect(passedSteps({ onboardingDone: true }).size).toBe(0);
});

it('lets the goal take up calisthenics, and leave it for lifting', () => {
  // Calisthenics as a goal replaces the crossfit style, and the key has to be gone, not just
  // undefined. A goal such as strength can stand beside crossfit, so there the style survives.
  const bodyweight = withGoal(styled(initialState(), 'crossfit'), 'calisthenics', NOW);
  expect(bodyweight.profile.goal).toBe('calisthenics');
  expect(bodyweight.profile).not.toHaveProperty('style');
  expect(withGoal(bodyweight, 'strength', NOW).profile.goal).toBe('strength');
  const crossfit = withGoal(styled(initialState(), 'crossfit'), 'strength', NOW);
  expect(crossfit.profile).toMatchObject({ goal: 'strength', style: 'crossfit' });
});

it('remembers what calisthenics is trained for, until it is the goal itself', () => {
  // The style turns the goal itself into calisthenics, and namedGoal still finds the "general"
  // that was picked before.
  const slim = styled(withGoal(initialState(), 'general', NOW), 'calisthenics');
  expect([slim.profile.goal, namedGoal(slim.profile)]).toEqual(['calisthenics', 'general']);
  // A goal picked while calisthenics is the style does not replace it: hypertrophy is kept as the
  // focus "muscle", and general removes the focus again.
  const big = withGoal(slim, 'hypertrophy', NOW);
  expect(big.profile.calisthenics?.focus).toBe('muscle');
  expect(withGoal(big, 'general', NOW).profile.calisthenics).not.toHaveProperty('focus');
  // The goal is changed to general while the style is weightlifting. On the way back to
  // calisthenics the old "muscle" focus must not reappear, since it belonged to the earlier goal.
  const lifting = { ...styled(big, 'weightlifting').profile, goal: 'general' as const };
  expect(styled({ ...big, profile: lifting }, 'calisthenics').profile.calisthenics).not.toHaveProperty(
    'focus',
  );
  const balanced = withGoal(slim, 'stability', NOW);
  expect([balanced.profile.goal, namedGoal(balanced.profile)]).toEqual(['calisthenics', 'stability']);
  // Leaving calisthenics hands the remembered goal back, so stability becomes the real goal.
  expect(styled(balanced, 'weightlifting').profile.goal).toBe('stability');
  expect(namedGoal(withGoal(balanced, 'calisthenics', NOW).profile)).toBe('calisthenics');
});

// Undefined means that nothing was typed, null that the entry cannot be used. In inches, "5 11" is
// 71 in, or 180.34 cm, kept as 180; a lone "6" is read as feet (182.88 cm, so 183), but a lone
// "48" as inches (121.92 cm, so 122). "3 11" makes 47 in, about 119 cm, and is refused just as 119
// cm is.
it.each([
  ['', 'cm', undefined],
  ['119', 'cm', null],
  ['١٧٨', 'cm', 178],
  ['5 11', 'in', 180],
  ['6', 'in', 183],
  ['3 11', 'in', null],
  ['48', 'in', 122],
  ['x', 'in', null],
])('reads a height of "%s" %s as %s', (text, unit, cm) => {
  expect(typedHeightCm(text, unit === 'in' ? 'imperial' : 'metric')).toBe(cm);
});

it('reads a weight in pounds', () => {
  // 180 lb are 81.647 kg. 60 lb are only about 27.2 kg and are refused with null, while a blank
  // field is undefined.
  expect(typedWeightKg('180', 'lb')).toBeCloseTo(81.65, 2);
  expect(typedWeightKg('60', 'lb')).toBeNull();
  expect(typedWeightKg(' ', 'kg')).toBeUndefined();
});

it('lets pain stand until the next check-in, without bringing back an old one', () => {
  // The report is two months older than NOW, so its soreness and low energy no longer apply when
  // pain is added.
  const old = {
    ...initialState(),
    feedback: { soreness: { chest: 3 }, energy: 'low', restRequested: false } as const,
    feedbackReportedAtUtc: '2026-01-01T10:00:00.000Z',
  };
  const hurt = withPain(old, true, NOW);
  expect(hurt.feedback).toEqual({ soreness: {}, energy: 'normal', restRequested: true });
  // Without a report time the request for rest is not tied to a dated check-in, so it does not run
  // out by age.
  expect(hurt).not.toHaveProperty('feedbackReportedAtUtc');
  // The same feedback reported at NOW is still current, so only restRequested changes and the sore
  // chest stays.
  const today = withPain({ ...old, feedbackReportedAtUtc: NOW }, true, NOW);
  expect(today.feedback).toEqual({ ...old.feedback, restRequested: true });
  expect(withPain(hurt, false, NOW).feedback.restRequested).toBe(false);
});

it('proposes a week once, and keeps what the user makes of it', () => {
  // The 50 minutes are not taken over as they are: the proposal makes them 45.
  const fresh = withProfilePatch(initialState(), { experience: 'intermediate', durationMinutes: 50 });
  const proposed = withScheduleDefaults(fresh, NOW);
  expect(proposed.profile).toMatchObject({ daysPerWeek: 4, durationMinutes: 45 });
  expect(proposed.profile.trainingMix).toMatchObject({ warmupMinutes: 5, cardioDaysPerWeek: 1 });
  const changed = withProfilePatch(proposed, { daysPerWeek: 6 });
  // A second call must return the same object. Otherwise, opening the question again would undo
  // the six days.
  expect(withScheduleDefaults(changed, NOW)).toBe(changed);
  // A new level recomputes the days only where they are still the proposal: 4 becomes 3 for a
  // beginner, but the 6 set by hand stays.
  const daysOf = (state: AppState) => withLevel(state, 'beginner', NOW).profile.daysPerWeek;
  expect([proposed, changed].map(daysOf)).toEqual([3, 6]);
  // Once the setup is done, the profile is the user's, and no defaults are written even if none
  // were proposed before.
  const repeated = { ...fresh, onboardingDone: true };
  expect(withScheduleDefaults(repeated, NOW)).toBe(repeated);
});

it('proposes the week that somebody brings along from another app', () => {
  // Monday, Wednesday and Friday, an hour each.
  const sessions = Array.from({ length: 117 }, (_, index) => {
    // Counts back from a Friday: index % 3 goes to Friday, Wednesday and Monday, and index / 3 to
    // the week, so 117 sessions fill 39 weeks, newest first.
    const startedAt =
      Date.parse('2026-02-27T17:00:00.000Z') - (Math.floor(index / 3) * 7 + (index % 3) * 2) * MS_PER_DAY;
    return {
      id: `brought-${index}`,
      plan: testPlan([]),
      status: 'completed' as const,
      startedAt: new Date(startedAt).toISOString(),
      finishedAt: new Date(startedAt + 62 * 60_000).toISOString(),
      restEndsAt: null,
      pausedAt: null,
      note: '',
    };
  });
  // Sessions of 62 minutes lead to a proposal of 60, and the three weekdays to 3 days a week.
  const proposed = withScheduleDefaults({ ...initialState(), sessions }, NOW);
  expect(proposed.profile).toMatchObject({ daysPerWeek: 3, durationMinutes: 60 });
  // Where it was proposed before the log came, it follows unless it was changed.
  const early = withScheduleDefaults(initialState(), NOW);
  // Compares the state before the log came with the one after it: the untouched proposal moves to
  // 60 minutes, while the 30 set by hand stay.
  const minutesAfter = (before: AppState) =>
    withSameProposal(before, { ...before, sessions }, NOW).profile.durationMinutes;
  expect([early, withMinutes(early, 30, NOW)].map(minutesAfter)).toEqual([60, 30]);
  // finishSetup takes the weekdays of the log only if today is among them and they are as many as
  // daysPerWeek. Otherwise it shifts the usual spread to start today: on a Tuesday, [0, 2, 4] plus
  // 2 gives [2, 4, 6].
  const weekdaysOn = (nowUtc: string) =>
    finishSetup(proposed, { weekdaysPicked: false, pain: false, nowUtc }).profile.scheduledWeekdays;
  expect(weekdaysOn('2026-03-04T10:00:00.000Z')).toEqual([1, 3, 5]);
  // Who begins on another day has the first workout all the same.
  expect(weekdaysOn('2026-03-03T10:00:00.000Z')).toEqual([2, 4, 6]);
  // Three weeks away are nobody's habit.
  const isAway = (_: unknown, index: number) => index >= 9 && index < 18;
  // Indexes 9 to 17 are nine sessions, which empties three whole weeks in the recent past. The
  // habit must still be read from the weeks around the gap.
  const rested = { ...initialState(), sessions: sessions.filter((each, index) => !isAway(each, index)) };
  const { profile } = finishSetup(withScheduleDefaults(rested, NOW), {
    weekdaysPicked: false,
    pain: false,
    nowUtc: '2026-03-04T10:00:00.000Z',
  });
  expect(profile).toMatchObject({ daysPerWeek: 3, scheduledWeekdays: [1, 3, 5] });
  // A single session is too little to show a habit, so its 62 minutes are ignored and the ordinary
  // 3 days of 45 minutes are proposed.
  const once = withScheduleDefaults({ ...initialState(), sessions: sessions.slice(0, 1) }, NOW);
  expect(once.profile).toMatchObject({ daysPerWeek: 3, durationMinutes: 45 });
});

it('leaves hardly any extras around a quarter of an hour, unless the user has chosen some', () => {
  const proposed = withScheduleDefaults(withProfilePatch(initialState(), { birthYear: 1995 }), NOW);
  const hurried = withMinutes(proposed, 15, NOW);
  expect(hurried.profile).toMatchObject({
    durationMinutes: 15,
    trainingMix: { warmupMinutes: 3, cooldownMinutes: 0 },
  });
  // Going back to 45 minutes must restore the earlier mix exactly, so the cut for 15 minutes may
  // not be mistaken for the user's choice.
  expect(withMinutes(hurried, 45, NOW).profile.trainingMix).toEqual(proposed.profile.trainingMix);
  // A cooldown of 8 minutes marks the mix as the user's own, and the whole of it then survives the
  // short session.
  const chosen = { ...recommendedTrainingMix({}, NOW), cooldownMinutes: 8 };
  const own = withMinutes(withProfilePatch(proposed, { trainingMix: chosen }), 15, NOW);
  expect(own.profile.trainingMix).toEqual(chosen);
});

it('leaves the seventh day off beside six of lifting, unless the user has chosen what to do on it', () => {
  const proposed = withScheduleDefaults(initialState(), NOW);
  const daily = withDaysPerWeek(proposed, 6, NOW);
  expect(daily.profile.trainingMix).toMatchObject({ cardioDaysPerWeek: 0, mobilitySessionsPerWeek: 0 });
  // The zeros that six days brought are a proposal too, so three days bring the first mix back in
  // full.
  expect(withDaysPerWeek(daily, 3, NOW).profile.trainingMix).toEqual(proposed.profile.trainingMix);
  const chosen = { ...recommendedTrainingMix({}, NOW), cardioDaysPerWeek: 2 };
  const own = withDaysPerWeek(withProfilePatch(proposed, { trainingMix: chosen }), 6, NOW);
  expect(own.profile.trainingMix).toEqual(chosen);
});

it('trains as many days as are picked, from 2 to 6', () => {
  // Toggles the weekdays one after another, each on the state that the last one returned.
  const pick = (state: AppState, ...weekdays: number[]) => weekdays.reduce(withWeekdayToggled, state);
  const start = initialState();
  expect(hasPickedWeekdays(start)).toBe(false);
  const moved = pick(start, 0, 2, 4, 5, 1, 3);
  expect(moved.profile).toMatchObject({ scheduledWeekdays: [1, 3, 5], daysPerWeek: 3 });
  expect(hasPickedWeekdays(moved)).toBe(true);
  // daysPerWeek stays within 2 to 6 even where the list does not: one weekday or none still gives
  // 2, and all seven give 6. The list itself keeps exactly what was picked, so the two can differ.
  expect(pick(moved, 1, 3).profile).toMatchObject({ scheduledWeekdays: [5], daysPerWeek: 2 });
  expect(pick(moved, 0, 2, 4, 6).profile.daysPerWeek).toBe(6);
  expect(pick(moved, 1, 3, 5).profile).toMatchObject({ scheduledWeekdays: [], daysPerWeek: 2 });
});

it('takes no place for chosen that nobody chose, and leaves a chosen one alone, also without equipment', () => {
  expect(isPlaceOpen(initialState())).toBe(true);
  for (const place of placesFor('weightlifting')) {
    const chosen = withPlace(initialState(), place);
    expect(isPlaceOpen(chosen)).toBe(false);
    // The place is read back from the equipment, so each place offered must leave equipment by
    // which it can be told from the others.
    expect(likeliestPlace(chosen.equipment, 'weightlifting')).toBe(place);
  }
  // The same untouched equipment is an open question during the setup, but an answer after it:
  // training without equipment.
  const bare = { ...initialState(), onboardingDone: true };
  expect(isPlaceOpen(bare)).toBe(false);
  expect(likeliestPlace(bare.equipment, 'weightlifting')).toBe('bodyweight');
});

it('asks anew for the place of a style that the user has left', () => {
  const park = withPlace(styled(initialState(), 'calisthenics'), 'calisthenics_park');
  // The park came with calisthenics, so a change of style during the setup makes the question open
  // again.
  expect(isPlaceOpen(styled(park, 'weightlifting'))).toBe(true);
  // After the setup they still train there.
  const trained = styled({ ...park, onboardingDone: true }, 'weightlifting');
  expect(isPlaceOpen(trained)).toBe(false);
  expect(likeliestPlace(trained.equipment, 'weightlifting')).toBe('calisthenics_park');
  // One added sandbag makes the equipment the user's own, and a change of style may no longer put
  // it in question, even during the setup.
  const ownKit = {
    ...park.equipment,
    availability: { ...park.equipment.availability, sandbag: 'present' },
  } as const;
  expect(isPlaceOpen(styled({ ...park, equipment: ownKit }, 'weightlifting'))).toBe(false);
});

it('keeps the name, load steps and bars of a place that is fitted out anew', () => {
  const { equipment } = initialState();
  const own = {
    ...equipment,
    name: 'Club',
    incrementsKg: { barbell: 1 },
    implementWeightsKg: { barbell: 15 },
  };
  // Only the fittings may change with the place. The id has to stay as well, because starting
  // lifts refer to equipment by its id.
  expect(withPlace({ ...initialState(), equipment: own }, 'home').equipment).toMatchObject({
    id: equipment.id,
    name: 'Club',
    incrementsKg: { barbell: 1 },
    implementWeightsKg: { barbell: 15 },
  });
});

it('forgets a name that is skipped, but no username that the account holds', () => {
  const state = initialState();
  const draft = { ...state, identity: { firstName: 'Sara', usernameDraft: 'sara' } };
  // Without a reserved username the whole identity goes, since the draft was only derived from the
  // name.
  expect(withoutFirstName(draft)).not.toHaveProperty('identity');
  const reserved = { ...state, identity: { ...draft.identity, usernameStatus: 'reserved' } as const };
  expect(withoutFirstName(reserved).identity).toEqual({ usernameDraft: 'sara', usernameStatus: 'reserved' });
});

it('takes who looks around alone by their word', () => {
  const ready = { ...initialState(), onboardingDone: true, onboardingStep: 'ready' } as const;
  // Any handoff but the tour postpones the tour and counts that once. Both ways remove the stored
  // setup step.
  const alone = withHandoff(ready, 'explore', NOW);
  expect(alone).not.toHaveProperty('onboardingStep');
  expect(alone.tourProgress).toMatchObject({ status: 'postponed', postponedCount: 1, handoff: 'explore' });
  expect(withHandoff(ready, 'tour', NOW).tourProgress).toMatchObject({
    status: 'notStarted',
    handoff: 'tour',
  });
});

it('proposes a username from the name, and leaves one that the user has chosen', () => {
  const state = initialState();
  const named = (usernameDraft: string, usernameStatus: 'draft' | 'reserved' = 'draft') => ({
    ...state,
    identity: { firstName: 'Krim', usernameDraft, usernameStatus },
  });
  const proposed = { usernameDraft: 'karim', usernameStatus: 'draft' };
  // "krim" is exactly what the old name Krim would propose, so it counts as a proposal and gives
  // way to "karim".
  for (const each of [state, named('krim')]) {
    expect(withGivenName(each, 'Karim').identity).toEqual({ firstName: 'Karim', ...proposed });
  }
  expect(withGivenName(state, 'كريم').identity).toEqual({ firstName: 'كريم', ...proposed });
  // No username comes out of "Jo", so the draft fields are left out altogether.
  expect(withGivenName(state, 'Jo').identity).toEqual({ firstName: 'Jo' });
  // Two separate reasons to keep a username: "krim_lifts" differs from the proposal for Krim, and
  // "krim" is reserved although it equals it.
  for (const kept of [named('krim_lifts'), named('krim', 'reserved')]) {
    expect(withGivenName(kept, 'Karim').identity).toEqual({ ...kept.identity, firstName: 'Karim' });
  }
  // An unchanged name returns early, before any new proposal is made.
  expect(withGivenName(named('krim'), 'Krim').identity?.usernameDraft).toBe('krim');
});

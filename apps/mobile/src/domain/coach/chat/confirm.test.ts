/*
 * Runs real messages through the phone's own answer and confirms the review that comes out, so
 * these tests cover reading and applying together. They check the state after a yes, what undo
 * brings back, and whether a promised question matches the notice that is stored. A message that
 * yields no review falls back to NO_REVIEW, which leaves the expected changes missing and fails
 * the test.
 */
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { coachActionState } from '../actions/action-state';
import { validateCoachActions } from '../actions/validate-actions';
import { coachNoticesDue } from '../notices/from-coach/notices-due';
import { answerOnPhone } from './answer';
import { asksHowItGoes, confirmReview } from './confirm';
import { withProfileUndone, withStandIn } from './quick-changes';
import { NO_REVIEW } from './review';

const NOW = '2026-06-10T08:00:00.000Z';
/**
 * The time zone is fixed because changes for today are stored under the user's local day.
 */
const STATE = { ...initialState(), timezone: 'Africa/Cairo' };
const TOOLS = { now: NOW, newId: () => 'new' };

const asked = (message: string) =>
  answerOnPhone(STATE, { message, now: NOW, forCloud: false })?.review ?? NO_REVIEW;
const HINTS = asked('I only have 30 minutes today').hints;
const FIVE_DAYS = asked('I want to train 5 days a week');

it('makes up for a day and changes the program at once', () => {
  // The message gave only the minutes, so the day to make up for is added by hand. Hints and
  // program change then go through one confirmation.
  const hints = HINTS && { ...HINTS, makeUpDay: '2026-06-12' };
  const { state, profileUndo } = confirmReview(STATE, { ...FIVE_DAYS, hints }, TOOLS);
  expect(state).toMatchObject({
    profile: { daysPerWeek: 5, makeUpDays: ['2026-06-12'] },
    nextSessionOverride: { localDay: '2026-06-10', durationMinutes: 30 },
  });
  // What was said for one day isn't part of the program.
  const undone = profileUndo && withProfileUndone(state, profileUndo);
  // The undo starts from the profile after the hints were applied. Five days a week is therefore
  // taken back, while the day to make up for stays.
  expect(undone?.profile).toMatchObject({
    daysPerWeek: STATE.profile.daysPerWeek,
    makeUpDays: ['2026-06-12'],
  });
});

it('puts one exercise in the place of another, and back', () => {
  const pair = { exerciseId: 'barbell_hip_thrust', standInId: 'leg_press' };
  const { state, undo } = withStandIn(STATE, pair, NOW);
  expect(state.profile.favoriteExerciseIds).toEqual(['leg_press']);
  expect(state.profile.programAdjustments).toMatchObject([
    { kind: 'avoidExercise', exerciseIds: ['barbell_hip_thrust'], endsAtUtc: null },
  ]);
  // Undo may leave the adjustments absent or empty. Both count as none here.
  const { favoriteExerciseIds, programAdjustments } = withProfileUndone(state, undo).profile;
  expect([favoriteExerciseIds, programAdjustments ?? []]).toEqual([[], []]);
});

it('refuses what was proposed for an older program', () => {
  const { profile } = STATE;
  // Only the state moves to a newer version. The proposal in FIVE_DAYS still names the old one,
  // and that gap is what must be refused.
  const changed = { ...STATE, profile: { ...profile, preferenceVersion: profile.preferenceVersion + 1 } };
  expect(() => confirmReview(changed, { ...FIVE_DAYS, hints: HINTS }, TOOLS)).toThrow('PREFERENCES_CHANGED');
});

it('asks how an injury feels before its load comes back, unless the user has ended it', () => {
  const noticed = { ...STATE, notifications: true, onboardingDone: true };
  const { state } = confirmReview(noticed, asked('I have a knee injury'), TOOLS);
  expect(coachNoticesDue(state, NOW)).toMatchObject([
    { title: { en: 'How are you feeling now?' } },
    { title: { en: 'Back in your plan' } },
  ]);
  // The notices stay in this state and only the injury goes with the old profile. That nothing is
  // due shows that stored questions are checked against the profile before they are shown.
  expect(coachNoticesDue({ ...state, profile: STATE.profile }, NOW)).toEqual([]);
});

it('promises a question only where one comes', () => {
  const noticed: AppState = { ...STATE, notifications: true, onboardingDone: true };
  // Works out the promise and the outcome from one and the same review, so that they can be
  // compared. The state after the yes is returned too, for the next agreement to build on.
  const agree = (state: AppState, message: string, now = NOW) => {
    const review = answerOnPhone(state, { message, now, forCloud: false })?.review ?? NO_REVIEW;
    const { actions, actionSource: source } = review;
    const judged = { now, source, state: coachActionState(state, now) };
    const checked = validateCoachActions({ ...judged, actions: actions?.actions });
    const after = confirmReview(state, review, { ...TOOLS, now }).state;
    // Ids from before are set aside, as a question that was already waiting must not count as the
    // one promised now.
    const known = (state.coachNotices ?? []).map(({ id }) => id);
    const comes = after.coachNotices?.some(({ id }) => !known.includes(id)) ?? false;
    return { after, comes, promised: asksHowItGoes(state, review, checked, now) };
  };
  const THREE_DAYS = 'train on monday, tuesday and friday';
  const FOUR_DAYS = 'train on sunday, monday, wednesday and thursday';
  // Promise and outcome must agree in both cases: a question announced but not stored fails as
  // much as one stored without a word.
  const [yes, no] = [
    { promised: true, comes: true },
    { promised: false, comes: false },
  ];
  const first = agree(noticed, FOUR_DAYS);
  expect(first).toMatchObject(yes);
  // With the coach's notices turned off, the same change that earned a question above must neither
  // promise nor store one.
  expect(agree({ ...noticed, notificationPrefs: { coach: false } }, FOUR_DAYS)).toMatchObject(no);
  // A second one so soon after the first would be too much; days later only what is taken back needs none.
  expect(agree(first.after, THREE_DAYS)).toMatchObject(no);
  const later = '2026-06-15T08:00:00.000Z';
  expect(agree(first.after, THREE_DAYS, later)).toMatchObject(yes);
  expect(agree(first.after, 'undo', later)).toMatchObject(no);
});

it('does all that one message asked for with one yes', () => {
  const confirmed = (message: string) => confirmReview(STATE, asked(message), TOOLS).state;
  const eased = confirmed('give me a light week, and remind me to train at 7 pm');
  expect(eased).toMatchObject({
    profile: { deloadWeek: expect.anything() },
    notificationPrefs: { reminderTime: '19:00' },
  });
  const { profile, nextSessionOverride } = confirmed(
    "I'm tired today, full body please, and never any burpees",
  );
  expect(nextSessionOverride).toMatchObject({ split: 'full_body' });
  // The exercise may be barred by its id or by an adjustment. Both are joined into one text, so
  // either will do.
  expect([...profile.excludedExerciseIds, JSON.stringify(profile.programAdjustments)].join()).toContain(
    'burpee',
  );
  const { trainingFormula } = confirmed('cut the rest to 60 seconds and skip warm-up sets').profile;
  expect(trainingFormula).toMatchObject({ compoundRestSeconds: 60, warmupSets: 0 });
  // Two rests are named, and the one being refused must not win: 90 seconds is kept, not 3
  // minutes.
  const { profile: rested } = confirmed('stop telling me to rest 3 minutes, 90 seconds is enough');
  expect(rested.trainingFormula?.compoundRestSeconds).toBe(90);
});

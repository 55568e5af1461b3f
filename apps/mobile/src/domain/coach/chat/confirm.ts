/*
 * Turns a review the user said yes to into the next app state, together with what is needed to
 * take it back. The steps run in a fixed order, each on the state the last one left: hints for
 * today, engine action, proposal, settings, then the list of actions. Along the way the names of
 * the written profile settings are gathered, and they decide what undo restores and what is
 * remembered as a change. Nothing is stored here: a step that fails throws, and the state passed
 * in stays as it was. Before the yes, the same notice functions are run as a trial to tell whether
 * a question will follow.
 */
import type { CoachAction, TrainingProfile } from '@velmo/contracts';
import { type PreferenceProposal, textList, validatePreferencePatch } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withProposedMix } from '../../training/mix/proposed-mix';
import { withWishForToday } from '../../training/wish-for-today';
import { type AppliedActions, applyCoachActions, withFollowUps } from '../actions/apply-actions';
import { type CoachFollowUp, followUpsFor } from '../actions/follow-up';
import { goalBefore, weekdaysBefore, withChangeKept } from '../actions/kept-changes';
import { tellsOfNewMeals } from '../actions/nutrition-lines';
import { withOthersKept } from '../actions/others-for-now';
import { validateCoachSettingsChange } from '../actions/settings-change';
import type { CoachActionsUndo } from '../actions/undo-actions';
import type { CoachActionReview } from '../actions/validate-actions';
import { applyCoachEngineAction } from '../engine/engine-action';
import type { CoachEngineAction } from '../engine/engine-draft';
import { withCoachNotices } from '../notices/from-coach/waiting-notices';
import { askedAtEnd, endsByItself } from './for-some-time';
import type { CoachReview } from './review';
import { withTodayHints } from './today-hints';

type ProfileKey = keyof TrainingProfile;

/** The settings that a change wrote, as they were and as they became. */
export type ProfileUndo = {
  /**
   * Taken after the hints for today went in, so that undo leaves those alone.
   */
  readonly previous: TrainingProfile;
  readonly applied: TrainingProfile;
  /**
   * Undo is limited to these, so a setting that is written but not named here would not be known
   * as changed.
   */
  readonly keys: readonly ProfileKey[];
};

export type Confirmed = {
  readonly state: AppState;
  /** One of them, unless nothing can be taken back. */
  readonly profileUndo: ProfileUndo | null;
  /**
   * Holds the profile part as well when there were actions. That is why profileUndo is null then,
   * even if a proposal or settings changed the profile too.
   */
  readonly actionsUndo: CoachActionsUndo | null;
  /** What the changed settings ask for beyond themselves. */
  readonly followUp: Pick<AppliedActions, 'session' | 'needsNotificationPermission'> | null;
};

/** Also for an id that a change makes. */
export type ConfirmTools = { readonly now: string; readonly newId: () => string };

/**
 * Whether he will ask how it goes with what the user is about to agree to. He has asked enough some weeks, and nobody is
 * asked about what they take back.
 */
export function asksHowItGoes(
  before: AppState,
  { actions, actionSource, endsInDays }: CoachReview,
  { notices, profile, profileKeys }: CoachActionReview,
  now: string,
): boolean {
  // A change that ends after some days gets no such promise.
  if (!actions || endsInDays !== null) return false;
  const all = withFollowUps(notices, actions.followUps, before, { now, source: actionSource });
  // Relies on new follow-ups being put after the notices that were passed in.
  const questions = all.slice(notices.length);
  if (questions.length === 0) return false;
  // Plays the agreement through without keeping the result. A question counts only if its id is
  // still there after both steps, since either may leave it out.
  const agreed = withCoachNotices({ ...before, profile }, all, now);
  const { coachNotices } = withChangeKept(agreed, before, { keys: profileKeys, days: null, now });
  return questions.some(({ id }) => coachNotices?.some((notice) => notice.id === id));
}

/**
 * What one step hands to the next. Each step adds its own keys to those it received, so none gets
 * lost on the way to the undo.
 */
type Step = { readonly state: AppState; readonly keys: readonly ProfileKey[] };

/** Does all that the user agreed to, at once. Throws when something changed since it was proposed. */
export function confirmReview(before: AppState, review: CoachReview, tools: ConfirmTools): Confirmed {
  const confirmed = confirmedAll(before, review, tools);
  // At most one of the two undos holds profile keys. With neither, the list is empty.
  const { keys = [] } = confirmed.profileUndo ?? confirmed.actionsUndo?.profile ?? {};
  return {
    ...confirmed,
    state: withChangeKept(confirmed.state, before, { keys, days: review.endsInDays, now: tools.now }),
  };
}

function confirmedAll(before: AppState, review: CoachReview, tools: ConfirmTools): Confirmed {
  // This, and not the state before, is what the undo goes back to. What was said for today thus
  // survives taking back the program change.
  const start = review.hints ? withTodayHints(before, review.hints, tools.now) : before;
  const { engine, proposal, settings, actions, actionSource, safetyFlags } = review;
  const begun = engine ? withEngineAction(start, engine.action, tools) : { state: start, keys: [] };
  const proposed = proposal ? withProposal(begun, before, proposal, review, tools) : begun;
  const set = settings ? withSettings(proposed, settings.change, tools) : proposed;
  const hasActions = actions !== null && actions.actions.length > 0;
  const waits = hasActions && !endsByItself(actions.actions);
  const atEnd = review.endsInDays && waits ? [askedAtEnd(review.endsInDays)] : [];
  const state = asksLater(set.state, review, hasActions ? [] : atEnd, tools);
  if (!hasActions) return changed({ ...set, state }, start);
  // Actions come last and see the profile as the earlier steps left it. If the whole change has an
  // end in days, the actions' own follow-ups give way to the question for that end, or to none
  // where the actions end by themselves.
  const applied = applyCoachActions(state, actions.actions, {
    now: tools.now,
    source: actionSource,
    safetyFlags,
    followUps: review.endsInDays ? atEnd : actions.followUps,
    planId: tools.newId,
  });
  // The actions' undo knows only its own keys. Here it is widened to those of the earlier steps,
  // and its starting point moves back to the state before them, so that one undo takes back
  // everything.
  const keys = [...new Set([...set.keys, ...(applied.undo.profile?.keys ?? [])])];
  const profile = keys.length > 0 ? { previous: start.profile, applied: applied.state.profile, keys } : null;
  // Only checks that passed have lines. They become the name of the change, without those that
  // tell of new meals.
  const lines = applied.review.checks.flatMap((check) => (check.ok ? check.lines : []));
  const name = textList(lines.filter((line) => !tellsOfNewMeals(line)));
  return {
    state: withOthersKept(applied.state, before, { days: review.endsInDays, name, now: tools.now }),
    profileUndo: null,
    actionsUndo: { ...applied.undo, profile },
    followUp: applied,
  };
}

function withEngineAction(start: AppState, action: CoachEngineAction, { now }: ConfirmTools): Step {
  // The reason for a refusal is thrown as the message, and stops all later steps.
  const result = applyCoachEngineAction(start.profile, action, now, start.sets);
  if (!result.ok) throw new Error(result.issue);
  return { state: { ...start, profile: result.profile }, keys: result.keys };
}

/** What ends by itself is asked about, whichever way it was agreed: an injury before its end, a lighter week after. */
function asksLater(
  state: AppState,
  { engine, proposal, actionSource }: CoachReview,
  atEnd: readonly CoachFollowUp[],
  { now }: ConfirmTools,
): AppState {
  const injuries = (proposal?.patch.programAdjustments?.add ?? []).filter(({ kind }) => kind === 'injury');
  // Injuries from a proposal and a lighter week from the engine are rewritten as coach actions, so
  // that followUpsFor can choose their questions as it does for real actions.
  const agreed: CoachAction[] = [
    ...injuries.map((injury) => ({
      kind: 'adjustment' as const,
      draft: { ...injury, exerciseNames: [], weeks: null },
    })),
    ...(engine?.action.kind === 'deloadStart' ? [{ kind: 'deload' as const, on: true }] : []),
  ];
  // A lighter week that begins in 2 days moves its question back by 48 hours. One that begins
  // today moves nothing.
  const later = engine?.action.kind === 'deloadStart' ? 24 * (engine.action.inDays ?? 0) : 0;
  const asked = followUpsFor(agreed).map((each) => ({ ...each, delayHours: each.delayHours + later }));
  const notices = withFollowUps([], [...atEnd, ...asked], state, {
    now,
    source: actionSource,
  });
  return notices.length > 0 ? withCoachNotices(state, notices, now) : state;
}

const changed = ({ state, keys }: Step, start: AppState): Confirmed => ({
  state,
  profileUndo:
    keys.length > 0 ? { previous: start.profile, applied: state.profile, keys: [...new Set(keys)] } : null,
  actionsUndo: null,
  followUp: null,
});

/** What was done just before has raised the version on which the proposal was made. */
const onCurrentVersion = (proposal: PreferenceProposal, start: AppState, before: AppState) => ({
  ...proposal,
  basePreferenceVersion:
    proposal.basePreferenceVersion + start.profile.preferenceVersion - before.profile.preferenceVersion,
});

/**
 * Checks the proposal against the profile as it is now. If an earlier step raised the version from
 * 4 to 5, a proposal based on 4 is checked as 5. If the version had already moved to 5 before the
 * yes, the same sum falls one short of the current version, and the proposal is refused.
 */
function validated(start: AppState, before: AppState, proposal: PreferenceProposal, { now }: ConfirmTools) {
  const result = validatePreferencePatch({
    proposal: onCurrentVersion(proposal, start, before),
    profile: start.profile,
    now,
  });
  if (!result.ok) throw new Error('PREFERENCES_CHANGED');
  return result.profile;
}

/** What can be of one workout alone is for today where the proposal is; all else stays. */
function withProposal(
  { state, keys: changed }: Step,
  before: AppState,
  proposal: PreferenceProposal,
  { plan }: CoachReview,
  tools: ConfirmTools,
): Step {
  const isForToday = proposal.scope === 'nextUnstartedSession';
  const { durationMinutes, split, ...others } = proposal.patch;
  const patch = isForToday ? others : proposal.patch;
  // The full patch is checked even when part of it is only for today. A bad length or split thus
  // throws before anything is written.
  const whole = validated(state, before, proposal, tools);
  const wish = {
    ...(durationMinutes !== undefined && { durationMinutes }),
    ...(split !== undefined && { split }),
  };
  // Length and split go to today's wish and leave the profile alone. All else in the patch is
  // written to the profile.
  const start = isForToday ? withWishForToday(state, wish, tools.now) : state;
  // Nothing but the wish for today was asked, so no profile key is added and there is nothing in
  // the profile to undo.
  if (Object.keys(patch).length === 0) return { state: start, keys: changed };
  // Checked a second time without length and split, because the profile that comes back from the
  // first check would hold them for good.
  const valid = isForToday ? validated(state, before, { ...proposal, patch }, tools) : whole;
  const weekdays = patch.daysPerWeek && weekdaysBefore(before, patch.daysPerWeek);
  const days = { ...(weekdays && { scheduledWeekdays: [...weekdays] }) };
  // Only a lasting change to the days or the length calls for a new training mix. A length for
  // today is left out.
  const length = {
    ...(patch.daysPerWeek && { daysPerWeek: patch.daysPerWeek }),
    ...(!isForToday && durationMinutes && { durationMinutes }),
  };
  const { trainingMix } =
    Object.keys(length).length > 0 ? withProposedMix(before.profile, length, tools.now) : {};
  // The order matters: weekdays and mix replace what the check returned.
  const profile = { ...valid, ...days, ...(trainingMix && { trainingMix }) };
  // The patch and the profile spell this one setting differently, and undo needs the profile's
  // name.
  const keys = Object.keys(patch).map((key) =>
    key === 'excludeExerciseIds' ? 'excludedExerciseIds' : key,
  ) as ProfileKey[];
  const goal = plan?.liftGoal;
  // One goal for each exercise: a new one replaces the old goal for the same lift and goes to the
  // end. Without a goal in the plan the list is not touched.
  const liftGoals = goal && [
    ...(start.liftGoals ?? []).filter(({ exerciseId }) => exerciseId !== goal.exerciseId),
    { id: tools.newId(), ...goal, createdAtUtc: tools.now },
  ];
  // Some settings move along with the one that was patched, such as scheduledWeekdays with
  // daysPerWeek. They are named as well, so that undo covers both.
  return {
    state: { ...start, profile, ...(liftGoals && { liftGoals }) },
    keys: [
      ...changed,
      ...keys,
      ...(patch.daysPerWeek === undefined ? [] : (['scheduledWeekdays'] as const)),
      ...(trainingMix ? (['trainingMix'] as const) : []),
      ...(patch.trainingTuning ? (['trainingTuningStartedAtUtc'] as const) : []),
      ...(patch.trainingFormula ? (['trainingFormulaStartedAtUtc'] as const) : []),
    ],
  };
}

/**
 * Runs after the proposal, so the change is checked against the profile that the proposal has
 * already altered.
 */
function withSettings({ state, keys }: Step, change: unknown, { now }: ConfirmTools): Step {
  const result = validateCoachSettingsChange({ change, profile: state.profile, now });
  if (!result.ok) throw new Error('SETTINGS_INVALID');
  // Leaving calisthenics brings back what goalBefore finds. It is spread last and so wins over the
  // checked profile, and its keys are added for the undo.
  const isLeft = state.profile.goal === 'calisthenics' && result.profile.goal !== 'calisthenics';
  const before = isLeft ? goalBefore(state) : {};
  return {
    state: { ...state, profile: { ...result.profile, ...before } },
    keys: [...keys, ...result.keys, ...(Object.keys(before) as ProfileKey[])],
  };
}

import type { LocalizedText } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { localDay } from '@velmo/localisation';
import { useMemo } from 'react';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { applyProposal, type CloudUndo, undoProposal } from '../../domain/cloud/api/coach-chat';
import { coachActionState } from '../../domain/coach/actions/action-state';
import { leavesWorkouts } from '../../domain/coach/actions/coach-changes';
import { withOtherChange } from '../../domain/coach/actions/kept-changes';
import { type CoachActionsUndo, undoCoachActions } from '../../domain/coach/actions/undo-actions';
import { validateCoachActions } from '../../domain/coach/actions/validate-actions';
import {
  asksHowItGoes,
  type Confirmed,
  confirmReview,
  type ProfileUndo,
} from '../../domain/coach/chat/confirm';
import { quoted } from '../../domain/coach/chat/exercise-texts';
import {
  withExerciseRested,
  withFavorite,
  withoutEquipment,
  withProfileUndone,
  withStandIn,
} from '../../domain/coach/chat/quick-changes';
import { type CoachReview, NO_PROPOSALS, remoteApplicable } from '../../domain/coach/chat/review';
import { isMove, type TodayHints, todayHints, withTodayHints } from '../../domain/coach/chat/today-hints';
import { filledText } from '../../domain/coach/lines/filled-text';
import { requestNotifications } from '../../domain/coach/notices/scheduled-notices';
import { restsToday } from '../../domain/training/plans/todays-plan';
import { finishedOn } from '../../domain/training/week/today';
import type { AppState } from '../../state/app-state';
import { uuid } from '../../state/uuid';
import { useAppActions, useAppState } from '../../store/app-context';
import { api, syncAccount } from '../../store/cloud';
import { isSaved } from '../../ui/plan/is-saved';
import { PLAN_FOLLOWS_LATER } from '../../ui/plan/use-style-switch';
import { useIsOffline } from '../../ui/use-is-offline';
import { TOLD } from './told';
import type { CoachTalk } from './use-coach-talk';
import { useLastUndo } from './use-last-undo';

/** A change for today reaches the workout that is still to begin. */
function toldOfToday(state: AppState, now: string) {
  if (activeWorkout(state)) return TOLD.underWay;
  const isOver = finishedOn(state, localDay(now, state.timezone)).length > 0 || restsToday(state, now);
  return isOver ? TOLD.ifTraining : TOLD.onlyToday;
}

/** What the user can do about what the coach proposes, and take back. */
export function useCoachChanges({ turn, say, whileBusy }: CoachTalk) {
  const { current, update } = useAppActions();
  const { review } = turn;
  const actionReview = useActionReview(review);
  const [lastUndo, keepUndo] = useLastUndo();
  const isOffline = useIsOffline();

  const saveHints = (hints: TodayHints): Promise<boolean> =>
    isSaved(update((state) => withTodayHints(state, hints, new Date().toISOString())));

  /** Only what was said for one workout. With a pain, the exercises that would stay out longer are left as they are. */
  const applyHints = (hints: TodayHints) =>
    whileBusy(async () => {
      const saved = (await saveHints(hints)) && (await isSaved(update(withOtherChange)));
      const ofToday = toldOfToday(current(), new Date().toISOString());
      const ofWorkout = hints.tomorrow ? TOLD.onlyTomorrow : ofToday;
      const ofDays = isMove(hints) ? TOLD.moved : TOLD.resting;
      const told = hints.restDays.length > 0 ? ofDays : ofWorkout;
      if (saved) say(told, 'ok', { hints: null, actions: null });
      else say(TOLD.notSaved, 'error');
    });

  /** What the changed settings ask for beyond themselves. */
  const followUp = async ({ needsNotificationPermission, session }: NonNullable<Confirmed['followUp']>) => {
    if (needsNotificationPermission && !(await requestNotifications())) {
      await isSaved(update((state) => ({ ...state, notifications: false })));
    }
    const hints = session && todayHints({ ...session, makeUpDay: null, restDays: [] });
    if (hints) await saveHints(hints);
  };

  const applyHere = () =>
    whileBusy(async () => {
      const agreed = actionReview?.accepted.length ? review : { ...review, actions: null };
      const tools = { now: new Date().toISOString(), newId: uuid };
      let confirmed: Confirmed | undefined;
      const change = (state: AppState) => {
        confirmed = confirmReview(state, agreed, tools);
        return confirmed.state;
      };
      if (!(await isSaved(update(change))) || !confirmed) {
        return say(refusalOf(agreed), 'error');
      }
      const { profileUndo, actionsUndo } = confirmed;
      keepUndo({ profileUndo, actionsUndo, wish: turn.message });
      if (confirmed.followUp) await followUp(confirmed.followUp);
      // What else might have been meant is asked no more, only what of the rest was meant.
      const choices = review.unhandled.length > 0 ? review.choices : [];
      say(resultOf(agreed, isOffline), 'ok', { ...NO_PROPOSALS, choices });
    });

  /** Brings what the server has changed. It is done there, also when this has to wait for the next sync. */
  const fetchChange = () => syncAccount(current(), update).catch(() => undefined);

  const applyInCloud = () =>
    whileBusy(async () => {
      const { cloud, hints } = review;
      const ownerId = current().cloudOwnerId;
      if (!cloud || !ownerId) return;
      if (hints && !(await saveHints(hints))) return say(TOLD.notSaved, 'error');
      try {
        const undo = await applyProposal(api.requestApi, cloud, ownerId);
        await fetchChange();
        keepUndo({ cloudUndo: undo, wish: turn.message });
        say(TOLD.cloudApplied, 'ok', { cloud: null, hints: null });
      } catch {
        say(TOLD.cloudRefused, 'error', { hints: null });
      }
    });

  const takeBack = (undone: (state: AppState) => AppState, restored: LocalizedText, refused: LocalizedText) =>
    whileBusy(async () => {
      try {
        undone(current());
      } catch {
        // What the user has changed since closes this way back for good.
        keepUndo({});
        return say(refused);
      }
      if (!(await isSaved(update(undone)))) return say(TOLD.notSaved, 'error');
      keepUndo({});
      say(restored);
    });

  const undoInCloud = (undo: CloudUndo) =>
    whileBusy(async () => {
      try {
        await undoProposal(api.requestApi, undo, current().cloudOwnerId ?? '');
        await fetchChange();
        keepUndo({});
        say(TOLD.cloudUndone);
      } catch {
        say(TOLD.cloudKept, 'error');
      }
    });

  const changeProfile = async (
    changed: (state: AppState, now: string) => { readonly state: AppState; readonly undo: ProfileUndo },
    told: LocalizedText,
    answered?: Partial<CoachReview>,
  ) => {
    let undo: ProfileUndo | null = null;
    const change = (state: AppState) => {
      const made = changed(state, new Date().toISOString());
      undo = made.undo;
      return made.state;
    };
    if (!(await isSaved(update(change)))) return say(TOLD.notSaved, 'error');
    keepUndo({ profileUndo: undo, wish: turn.message });
    say(told, 'ok', answered);
  };

  return {
    actionReview,
    ...lastUndo,
    applyHints,
    /** Everything that the answer proposes. */
    apply: () => (review.cloud && remoteApplicable(review.cloud) ? applyInCloud() : applyHere()),
    undoProfile: (undo: ProfileUndo) =>
      takeBack((state) => withProfileUndone(state, undo), TOLD.fieldsRestored, TOLD.fieldsChanged),
    undoActions: (undo: CoachActionsUndo) =>
      takeBack((state) => undoCoachActions(state, undo), TOLD.settingsRestored, TOLD.settingsChanged),
    undoInCloud,
    markAbsent: async (equipmentIds: readonly string[]) => {
      const now = new Date().toISOString();
      if (!(await isSaved(update((state) => withoutEquipment(state, equipmentIds, now))))) return;
      say(TOLD.markedAbsent, 'ok', { missingEquipment: [] });
    },
    prefer: async (exerciseId: string) => {
      const { swap } = review;
      if (swap?.isForGood && swap.optionIds.includes(exerciseId)) {
        const pair = { exerciseId: swap.exerciseId, standInId: exerciseId };
        const told = filledText(TOLD.inItsPlace, {
          name: nameOf(exerciseId),
          other: nameOf(swap.exerciseId),
        });
        return changeProfile((state, now) => withStandIn(state, pair, now), told, { swap: null });
      }
      if (!(await isSaved(update((state) => withFavorite(state, exerciseId))))) return;
      say(filledText(TOLD.preferred, { name: nameOf(exerciseId) }), 'ok', { swap: null });
    },
    restExercise: (exerciseId: string) =>
      changeProfile(
        (state, now) => withExerciseRested(state, exerciseId, now),
        filledText(TOLD.rested, { name: nameOf(exerciseId) }),
      ),
  };
}

export type CoachChanges = ReturnType<typeof useCoachChanges>;

const nameOf = (exerciseId: string): LocalizedText =>
  quoted(exerciseById(exerciseId)?.name ?? { ar: exerciseId, en: exerciseId });

/** What would come of the proposed actions now: something else may have changed since they were proposed. */
function useActionReview(review: CoachReview) {
  const state = useAppState((whole) => (review.actions ? whole : undefined));
  return useMemo(() => {
    const { actions, actionSource: source, safetyFlags } = review;
    if (!actions || !state) return undefined;
    const now = new Date().toISOString();
    const judged = { now, source, state: coachActionState(state, now) };
    const checked = validateCoachActions({ ...judged, actions: actions.actions, safetyFlags });
    return { ...checked, asksLater: asksHowItGoes(state, review, checked, now) };
  }, [review, state]);
}

function resultOf(agreed: CoachReview, isOffline: boolean): LocalizedText {
  const { engine, proposal, settings, plan, actions } = agreed;
  if (proposal?.scope === 'nextUnstartedSession') return TOLD.nextWorkout;
  const isOfPlan = engine || proposal || settings || !leavesWorkouts(actions);
  if (isOffline && isOfPlan) return PLAN_FOLLOWS_LATER;
  if (engine) return TOLD.done;
  if (plan?.liftGoal && proposal) return TOLD.planSaved;
  return proposal || settings || leavesWorkouts(actions) ? TOLD.changeSaved : TOLD.applied;
}

function refusalOf({ engine, proposal, settings }: CoachReview): LocalizedText {
  if (engine) return TOLD.planChanged;
  return proposal || settings ? TOLD.preferencesChanged : TOLD.settingsMoved;
}

import { localDay } from '@velmo/localisation';
import { isCareFirst, type PlanDecision } from '@velmo/training-engine';
import { View } from 'react-native';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import type { PlanRequest } from '../../domain/cloud/plan-fetch/plan-fetcher';
import { careSessionPlan } from '../../domain/training/plans/care-session-plan';
import {
  accountNeeded,
  PLAN_CUSTOM_NEEDED_CODE,
  PLAN_NEEDED_TEXT,
  planFailure,
} from '../../domain/training/plans/plan-needed';
import { isPlanOutdated } from '../../domain/training/plans/todays-plan';
import { finishedOn } from '../../domain/training/week/today';
import { starterWorkout, workoutWithoutPlan } from '../../domain/workout/starter-workout';
import { useAppActions, useAppState } from '../../store/app-context';
import { fetchPlanBundle } from '../../store/cloud';
import { useAccountId } from '../../store/use-account-id';
import { useIsFetchingPlan, usePlanBundles } from '../../store/use-plan-bundles';
import { EmptyState } from '../guide/EmptyState';
import { useLocaleText } from '../guide/use-locale-text';
import { openPath } from '../open-path';
import { Label } from '../text/Label';
import { useHour } from '../use-hour';
import { useStartWorkout } from './use-start-workout';

export type PlanNeededProps = Pick<PlanRequest, 'force' | 'options' | 'generation'> & {
  readonly decision: PlanDecision;
  /** Leads from a workout that isn't here to the day's own one, which is. */
  readonly onRegular?: () => void;
  /** The card is met each day, and doesn't offer an account each time. */
  readonly isDaily?: boolean;
};

/** An account is worth a word once there is something to lose, and again when there is much more. */
const WORKOUTS_BETWEEN_OFFERS = 12;

/** There is no plan for today on this phone: says why, and gets one. */
export function PlanNeeded({ decision, onRegular, isDaily = false, ...request }: PlanNeededProps) {
  const shown = useLocaleText();
  const { current } = useAppActions();
  const { lastErrorCode } = usePlanBundles();
  const isFetching = useIsFetchingPlan(request);
  const isSignedIn = useAccountId() !== null;
  const hasOwner = useAppState(({ cloudOwnerId }) => cloudOwnerId !== null);
  const workouts = useAppState(
    ({ sessions }) =>
      sessions.filter(({ status, plan }) => status === 'completed' && plan.focus !== 'imported').length,
  );
  const hasTrained = workouts > 0;

  const isCustom =
    decision.kind === 'needsClarification' && decision.questionCode === PLAN_CUSTOM_NEEDED_CODE;
  const startWorkout = useStartWorkout();
  const { title, body, care, custom, regular, ownWorkout, retry, trying } = PLAN_NEEDED_TEXT;
  const needsCare = useAppState(
    ({ feedback, profile }) => feedback.restRequested && !profile.careMode?.enabled,
  );
  const now = useHour();
  const isDone = useAppState((state) => finishedOn(state, localDay(now, state.timezone)).length > 0);
  /** The phone has sessions of its own for it. */
  const isInCare = useAppState(
    (state) =>
      !isSignedIn &&
      !state.cloudOwnerId &&
      isCareFirst(state.profile) &&
      !isDone &&
      careSessionPlan(state, now) !== null,
  );
  /** Who has never trained finds a workout, who knows what to do an empty one. */
  const hasStarter = useAppState(
    (state) => !isSignedIn && !state.cloudOwnerId && starterWorkout(state, now).blocks.length > 0,
  );
  const account = useAppState(accountNeeded);
  const reason = isCustom ? custom : body;
  const action = isSignedIn ? retry : account.button;
  const act = () => {
    if (!isSignedIn) return openPath('/account', { new: 1 });
    // A phone that has lost its data may have kept the session: the account's page binds the new data to it.
    if (!current().cloudOwnerId) return openPath('/account');
    fetchPlanBundle(current(), request);
  };
  const startOwn = async () => {
    const state = current();
    if (activeWorkout(state)) openPath('/workout');
    // Training needs neither an account nor a network, only the plan does.
    else await startWorkout(workoutWithoutPlan(state, new Date().toISOString()));
  };
  // Somebody may have left it halfway, right after the first questions.
  const asksForCare = needsCare && !isSignedIn && !hasTrained;
  const trainsAlone = isDaily && !asksForCare && (isInCare || hasStarter);
  const isOffered = !trainsAlone || (isDone && workouts % WORKOUTS_BETWEEN_OFFERS === 1);
  const missing = isInCare
    ? { title: PLAN_NEEDED_TEXT.careReady, body: PLAN_NEEDED_TEXT.careAlone }
    : isSignedIn
      ? { title, body: reason }
      : hasStarter && !asksForCare
        ? isDone
          ? { title: PLAN_NEEDED_TEXT.starterDone, body: PLAN_NEEDED_TEXT.starterKept }
          : { title: PLAN_NEEDED_TEXT.starterReady, body: PLAN_NEEDED_TEXT.starterAlone }
        : account;
  const ownTitle = isInCare
    ? PLAN_NEEDED_TEXT.startCare
    : hasStarter && !isDone
      ? PLAN_NEEDED_TEXT.startStarter
      : ownWorkout;
  const plan = { title: shown(action), act: isFetching ? undefined : act };
  const own =
    isCustom && !isInCare
      ? { title: shown(regular), act: onRegular }
      : asksForCare
        ? { title: shown(care), act: () => openPath('/care', { only: 1 }) }
        : { title: shown(ownTitle), act: startOwn };
  // The setup has said what an account is for: who has none comes to train. One that is known has the plan.
  // While a newer plan takes the place of today's, there is nothing to choose: the one on the phone is back if that takes long.
  const isRenewed = useAppState(
    (state) => isFetching && !isCustom && isPlanOutdated(state, new Date().toISOString()),
  );
  const comesToTrain = !isSignedIn && (hasTrained || !hasOwner) && !(hasStarter && isDone);
  const ways = comesToTrain && own.act ? [own, plan] : [plan, own];
  const [first, other] = isOffered ? ways : [own];
  return (
    <View style={{ gap: 8 }}>
      <EmptyState
        testID="plan-needed"
        mood={isSignedIn ? 'think' : 'wave'}
        icon={hasStarter ? 'barbell' : 'cloud-download'}
        title={shown(isFetching ? trying : missing.title)}
        body={isFetching || !isOffered ? undefined : shown(missing.body)}
        primary={first?.title}
        onPrimary={first?.act}
        secondary={isRenewed ? undefined : other?.title}
        onSecondary={other?.act}
        isQuiet={!isOffered && isDone}
      />
      {isSignedIn && !isFetching && lastErrorCode && (
        <Label subtle center size={13} role="status">
          {shown(planFailure(lastErrorCode))}
        </Label>
      )}
    </View>
  );
}

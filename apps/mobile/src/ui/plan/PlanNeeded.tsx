import type { PlanDecision } from '@velmo/training-engine';
import { View } from 'react-native';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import type { PlanRequest } from '../../domain/cloud/plan-fetch/plan-fetcher';
import {
  accountNeeded,
  PHONE_DATE_WRONG,
  PLAN_CUSTOM_NEEDED_CODE,
  PLAN_NEEDED_TEXT,
  planFailure,
} from '../../domain/training/plans/plan-needed';
import { isPlanOutdated } from '../../domain/training/plans/todays-plan';
import { beginsWithCare, workoutsDone, workoutWithoutPlan } from '../../domain/workout/own-training';
import { useAppActions, useAppState } from '../../store/app-context';
import { fetchPlanBundle } from '../../store/cloud';
import { useAccountId } from '../../store/use-account-id';
import { useIsFetchingPlan, usePlanBundles } from '../../store/use-plan-bundles';
import { EmptyState } from '../guide/EmptyState';
import { useLocaleText } from '../guide/use-locale-text';
import { openPath } from '../open-path';
import { Label } from '../text/Label';
import { useStartWorkout } from './use-start-workout';

export type PlanNeededProps = Pick<PlanRequest, 'force' | 'options' | 'generation'> & {
  readonly decision: PlanDecision;
  /** Leads from a workout that isn't here to the day's own one, which is. */
  readonly onRegular?: () => void;
};

/** There is no plan for today on this phone: says why, and gets one. */
export function PlanNeeded({ decision, onRegular, ...request }: PlanNeededProps) {
  const shown = useLocaleText();
  const { current } = useAppActions();
  const { lastErrorCode } = usePlanBundles();
  const isFetching = useIsFetchingPlan(request);
  const isSignedIn = useAccountId() !== null;
  const isKnown = useAppState((state) => state.cloudOwnerId !== null && workoutsDone(state) === 0);
  const isInPain = useAppState(beginsWithCare);
  const isCustom =
    decision.kind === 'needsClarification' && decision.questionCode === PLAN_CUSTOM_NEEDED_CODE;
  const startWorkout = useStartWorkout();
  const { title, body, care, custom, regular, ownWorkout, retry, trying, wrongDate, setDate } =
    PLAN_NEEDED_TEXT;
  const account = useAppState(accountNeeded);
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
  const hasWrongDate = isSignedIn && lastErrorCode === PHONE_DATE_WRONG;
  const missing = hasWrongDate
    ? { title: wrongDate, body: setDate }
    : isSignedIn
      ? { title, body: isCustom ? custom : body }
      : account;
  const plan = { title: shown(action), act: isFetching ? undefined : act };
  const ownWay = isCustom
    ? { title: shown(regular), act: onRegular }
    : isInPain
      ? { title: shown(care), act: () => openPath('/care', { only: 1 }) }
      : { title: shown(ownWorkout), act: startOwn };
  // The setup has said what an account is for: who has none comes to train. One that is known has the plan.
  // While a newer plan takes the place of today's, there is nothing to choose: the one on the phone is back if that takes long.
  const isRenewed = useAppState(
    (state) => isFetching && !isCustom && isPlanOutdated(state, new Date().toISOString()),
  );
  const comesToTrain = !isSignedIn && !isKnown;
  const [first, other] = comesToTrain && ownWay.act ? [ownWay, plan] : [plan, ownWay];
  return (
    <View style={{ gap: 8 }}>
      <EmptyState
        testID="plan-needed"
        mood={isSignedIn ? 'think' : 'wave'}
        icon="cloud-download"
        title={shown(isFetching ? trying : missing.title)}
        body={isFetching ? undefined : shown(missing.body)}
        primary={first?.title}
        onPrimary={first?.act}
        secondary={isRenewed ? undefined : other?.title}
        onSecondary={other?.act}
      />
      {isSignedIn && !isFetching && lastErrorCode && !hasWrongDate && (
        <Label subtle center size={13} role="status">
          {shown(planFailure(lastErrorCode))}
        </Label>
      )}
    </View>
  );
}

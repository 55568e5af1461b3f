import { localDay, remembered } from '@velmo/contracts';
import type { PlanDecision, SessionPlan } from '@velmo/training-engine';
import { useCallback, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { onAppActivity } from '../../device/foreground';
import { useSoon } from '../../display/use-soon';
import { hourOf } from '../../domain/basics/hour';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { isRestWished } from '../../domain/person/health/check-in';
import { asEdited } from '../../domain/training/plans/edited-plan';
import { type PlanBundleCache, type PlanOptions, planVariant } from '../../domain/training/plans/plan-cache';
import { isPlanNeeded, planNeeded } from '../../domain/training/plans/plan-needed';
import { isOutOfDate, workoutOfDay } from '../../domain/training/plans/plan-of-day';
import { planningKey } from '../../domain/training/plans/planning-key';
import { planningTimestamp, previewPlanHistory } from '../../domain/training/plans/preview-key';
import { planForState, planSourceTag, planToRenew } from '../../domain/training/plans/todays-plan';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState, useAppStatus } from '../../store/app-context';
import { requestMissingPlan } from '../../store/cloud';
import { useIsFetchingPlan, usePlanBundles } from '../../store/use-plan-bundles';
import { useHour } from '../use-hour';
import { LONGEST_WAIT_MS } from './use-start-today';

/** While a workout runs nothing is planned. */
const PAUSED: PlanDecision = Object.freeze({
  kind: 'rest',
  options: [],
  reasons: [],
  reconsiderAfter: null,
});

/** When the user last came back to the app with no workout running: what was shown before may change then. */
let foregroundEpochMs = Date.now();
let isActive: boolean | undefined;

/**
 * What the plan says for today. A workout that was shown stays the same until the training, the settings or the plans on
 * this phone change, or the user asks for another one (`generation`). What the user has made of it holds for the day. A
 * plan that is missing is fetched.
 */
export function usePlan(
  force = false,
  options: PlanOptions = NO_OPTIONS,
  generation?: number,
  paused = false,
): PlanDecision {
  const ready = useAppStatus((status) => status.ready);
  const { update, current } = useAppActions();
  const bundles = usePlanBundles();
  const hour = useHour();
  const epochMs = useForegroundEpoch(useAppState(workoutId));
  const question = useMemo(
    () => ({ force, options, ...(generation !== undefined && { generation }) }),
    [force, options, generation],
  );
  // What reads the log or saves something can wait until the workout is in sight.
  const isSoon = useSoon(ready);
  const { planned, shown, key, madeFrom, isOutdated, editedPlan, today } = useAppState(
    useCallback(
      (state: AppState) =>
        paused ? NO_ANSWER : answer(state, timeIn(hour), question, bundles, epochMs, isSoon),
      [paused, hour, question, bundles, epochMs, isSoon],
    ),
  );
  const decision = useMemo(() => (shown ? withPlan(planned, shown) : planned), [planned, shown]);

  const isMissing = !paused && ready && isPlanNeeded(decision);
  const requestPlan = useEffectEvent(() => {
    const state = current();
    const { previous } = historyOf(state, timeIn(hour), question, key);
    requestMissingPlan(state, { ...question, previousPlans: previous });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another source asks anew
  useEffect(() => {
    if (isMissing) requestPlan();
  }, [isMissing, key]);

  const isFresh = !paused && isSoon && decision.kind === 'workout';
  const keepPreview = useEffectEvent(() => {
    if (decision.kind !== 'workout' || shown) return;
    const { plan } = decision;
    const now = timeIn(hour);
    const keep = (latest: AppState): AppState =>
      planningKey(latest, now, force, options) === madeFrom
        ? {
            ...latest,
            nextWorkoutPreview: {
              key,
              plan,
              earlierPlans: historyOf(latest, now, question, key).persist,
              generation: generation ?? latest.nextWorkoutPreview?.generation ?? 0,
            },
          }
        : latest;
    // It is only remembered for the next look; the store tells of a failure.
    update(keep).catch(() => undefined);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another source or wish brings another workout
  useEffect(() => {
    if (isFresh) keepPreview();
  }, [isFresh, key, generation]);

  // What the user has just changed or told may bring another workout, or end the rest. The old one would be read in vain, or
  // started; where the new one is slow to come it can be.
  const isFetching = useIsFetchingPlan(isOutdated ? question : undefined);
  const isSlow = useIsSlow(isFetching);
  const isRenewed = isFetching && !(isSlow && decision.kind === 'workout');
  return useMemo(() => {
    if (isRenewed) return planNeeded();
    if (decision.kind !== 'workout') return decision;
    return withPlan(decision, asEdited(decision.plan, editedPlan, today));
  }, [isRenewed, decision, editedPlan, today]);
}

type Question = {
  readonly force: boolean;
  readonly options: PlanOptions;
  readonly generation?: number;
};

/** What is drawn follows from these alone; most changes of the state leave them as they are. */
type Answer = {
  /** From the plans on this phone. */
  readonly planned: PlanDecision;
  /** The workout that was shown for the same source. */
  readonly shown: SessionPlan | undefined;
  readonly key: string;
  readonly madeFrom: string;
  /** It is from before the user changed or told something, or of an earlier week. */
  readonly isOutdated: boolean;
  readonly editedPlan: AppState['editedPlan'];
  readonly today: string;
};

function answer(
  state: AppState,
  now: string,
  question: Question,
  cache: PlanBundleCache,
  epochMs: number,
  isSoon: boolean,
): Answer {
  const { force, options, generation } = question;
  const { nextWorkoutPreview: cached, timezone, editedPlan } = state;
  const source = planSourceTag(state, now, { ...question, cache });
  const madeFrom = planningKey(state, now, force, options);
  const key = `${epochMs}:${madeFrom}:${source}`;
  const shown = cached?.key === key && !wantsAnother(state, question) ? cached.plan : undefined;

  // Where no plan is found, the source doesn't tell one wish from another.
  const wish = `${key}:${generation ?? 0}`;
  const isPlannedHere = cached?.key.endsWith(`:${madeFrom}:${source}`) && !state.cloudOwnerId;
  const before = isPlannedHere && !isSoon && !knownDecision(`${wish}:stored`, now) ? cached?.plan : undefined;
  const stored = before
    ? asBefore(before)
    : decisionFor(`${wish}:stored`, now, () => planForState(state, now, { ...question, cache }));
  const planned =
    stored.kind === 'workout' && (isSoon || knownDecision(wish, now) || !isOutOfDate(stored.plan, state, now))
      ? decisionFor(wish, now, () => workoutOfDay(stored, state, now))
      : stored;
  const variant = planVariant(force, options, generation);
  const isOutdated =
    (planned.kind === 'rest' || planned.kind === 'workout') &&
    !isRestWished(state, now) &&
    planToRenew(state, now, variant) !== undefined;
  return { planned, shown, key, madeFrom, isOutdated, editedPlan, today: localDay(now, timezone) };
}

/** A phone that plans by itself first shows what it last had for this day: to plan it again takes up to a second. */
const asBefore = remembered(
  (plan: SessionPlan): PlanDecision => ({ kind: 'workout', plan, reasons: [], versions: plan.versions }),
);

const wantsAnother = ({ nextWorkoutPreview }: AppState, { generation }: Question): boolean =>
  generation !== undefined && generation !== (nextWorkoutPreview?.generation ?? 0);

function historyOf(state: AppState, now: string, question: Question, key: string) {
  const { nextWorkoutPreview: cached, sessions, timezone } = state;
  return previewPlanHistory({
    cached,
    key,
    wantsAnother: wantsAnother(state, question),
    sessions,
    now,
    timezone,
  });
}

/** The present moment, but never one before the hour that is shown. */
const timeIn = (hour: string): string => planningTimestamp(Date.parse(hour), Date.now());

/** The same decision for another plan; for the same plan it is the same record, so that nothing is drawn anew. */
const withPlan = (decision: PlanDecision, plan: SessionPlan): PlanDecision =>
  decision.kind !== 'workout' || decision.plan === plan ? decision : { ...decision, plan };

type KnownDecision = { readonly key: string; readonly hour: number; readonly decision: PlanDecision };
let decisions: readonly KnownDecision[] = [];
/** Each as it is stored, and as it is today. */
const MOST_KNOWN = 8;

/** One decision an hour for all that is drawn from the same source. */
function decisionFor(key: string, now: string, decide: () => PlanDecision): PlanDecision {
  const known = knownDecision(key, now);
  if (known) return known;
  const decision = decide();
  decisions = [{ key, hour: hourOf(now), decision }, ...decisions].slice(0, MOST_KNOWN);
  return decision;
}

function knownDecision(key: string, now: string): PlanDecision | undefined {
  const hour = hourOf(now);
  return decisions.find((one) => one.key === key && one.hour === hour)?.decision;
}

function useForegroundEpoch(workoutId: string | undefined): number {
  const [epochMs, setEpochMs] = useState(foregroundEpochMs);
  useEffect(
    () =>
      onAppActivity((isNowActive) => {
        if (isNowActive && isActive === false && workoutId === undefined) foregroundEpochMs = Date.now();
        isActive = isNowActive;
        setEpochMs(foregroundEpochMs);
      }),
    [workoutId],
  );
  return epochMs;
}

function useIsSlow(isFetching: boolean): boolean {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isFetching) return;
    const timer = setTimeout(() => setIsSlow(true), LONGEST_WAIT_MS);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isFetching]);
  return isSlow;
}

const workoutId = (state: AppState): string | undefined => activeWorkout(state)?.id;
const NO_OPTIONS: PlanOptions = Object.freeze({});
const NO_ANSWER: Answer = {
  planned: PAUSED,
  shown: undefined,
  key: '',
  madeFrom: '',
  isOutdated: false,
  editedPlan: undefined,
  today: '',
};

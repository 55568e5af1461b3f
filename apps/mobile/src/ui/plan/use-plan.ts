import { localDay } from '@velmo/contracts';
import type { PlanDecision, SessionPlan } from '@velmo/training-engine';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { onAppActivity } from '../../device/foreground';
import { useSoon } from '../../display/use-soon';
import { hourOf } from '../../domain/basics/hour';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { asEdited } from '../../domain/training/plans/edited-plan';
import { type PlanBundleCache, type PlanOptions, planVariant } from '../../domain/training/plans/plan-cache';
import { isPlanNeeded, planNeeded } from '../../domain/training/plans/plan-needed';
import { planningKey } from '../../domain/training/plans/planning-key';
import { planningTimestamp, previewPlanHistory } from '../../domain/training/plans/preview-key';
import { outdatedPlan, planForState, planSourceTag } from '../../domain/training/plans/todays-plan';
import { applyRamadanPlan } from '../../domain/training/session-plan/ramadan-plan';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState, useAppStatus } from '../../store/app-context';
import { requestMissingPlan } from '../../store/cloud';
import { useIsFetchingPlan, usePlanBundles } from '../../store/use-plan-bundles';
import { useHour } from '../use-hour';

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
  const state = useAppState(whole);
  const ready = useAppStatus((status) => status.ready);
  const { update } = useAppActions();
  const bundles = usePlanBundles();
  const now = planningTimestamp(Date.parse(useHour()), Date.now());
  const epochMs = useForegroundEpoch(activeWorkout(state)?.id);

  const question = { force, options, ...(generation !== undefined && { generation }) };
  const { planned, shown, key, history, wantsAnother } = paused
    ? NO_ANSWER
    : answer(state, now, question, bundles, epochMs);
  const decision = useMemo(() => (shown ? withPlan(planned, shown) : planned), [planned, shown]);

  const isMissing = !paused && ready && isPlanNeeded(decision);
  const requestPlan = useEffectEvent(() =>
    requestMissingPlan(state, { ...question, previousPlans: history.previous }),
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: another source asks anew
  useEffect(() => {
    if (isMissing) requestPlan();
  }, [isMissing, key]);

  // Saving it can wait until the workout is in sight.
  const isSoon = useSoon(ready);
  const isFresh = !paused && isSoon && decision.kind === 'workout';
  const keepPreview = useEffectEvent(() => {
    if (decision.kind !== 'workout' || (state.nextWorkoutPreview?.key === key && !wantsAnother)) return;
    const { plan } = decision;
    const madeFrom = planningKey(state, now, force, options);
    const keep = (latest: AppState): AppState =>
      planningKey(latest, now, force, options) === madeFrom
        ? {
            ...latest,
            nextWorkoutPreview: {
              key,
              plan,
              earlierPlans: history.persist,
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

  // The rest may have ended with what the user has just told.
  const isRest = !paused && decision.kind === 'rest';
  const isRenewed = useIsFetchingPlan(isRest ? question : undefined);
  const isOpen = isRenewed && outdatedPlan(state, now, planVariant(force, options, generation)) !== undefined;

  const { editedPlan } = state;
  const today = localDay(now, state.timezone);
  return useMemo(() => {
    if (isOpen) return planNeeded();
    if (decision.kind !== 'workout') return decision;
    return withPlan(decision, asEdited(decision.plan, editedPlan, today));
  }, [isOpen, decision, editedPlan, today]);
}

type Question = {
  readonly force: boolean;
  readonly options: PlanOptions;
  readonly generation?: number;
};

type Answer = {
  /** From the plans on this phone. */
  readonly planned: PlanDecision;
  /** The workout that was shown for the same source. */
  readonly shown: SessionPlan | undefined;
  readonly key: string;
  readonly history: ReturnType<typeof previewPlanHistory>;
  readonly wantsAnother: boolean;
};

function answer(
  state: AppState,
  now: string,
  question: Question,
  cache: PlanBundleCache,
  epochMs: number,
): Answer {
  const { force, options, generation } = question;
  const { nextWorkoutPreview: cached, sessions, timezone, ramadan } = state;
  const source = planSourceTag(state, now, { ...question, cache });
  const key = `${epochMs}:${planningKey(state, now, force, options)}:${source}`;
  const wantsAnother = generation !== undefined && generation !== (cached?.generation ?? 0);
  const history = previewPlanHistory({ cached, key, wantsAnother, sessions, now, timezone });
  const shown = cached?.key === key && !wantsAnother ? cached.plan : undefined;

  // Where no plan is found, the source doesn't tell one wish from another.
  const planned = decisionFor(`${key}:${generation ?? 0}`, now, () => {
    const decision = planForState(state, now, { ...question, cache });
    if (decision.kind !== 'workout') return decision;
    return withPlan(decision, applyRamadanPlan(decision.plan, ramadan, now, timezone));
  });
  return { planned, shown, key, history, wantsAnother };
}

/** The same decision for another plan; for the same plan it is the same record, so that nothing is drawn anew. */
const withPlan = (decision: PlanDecision, plan: SessionPlan): PlanDecision =>
  decision.kind !== 'workout' || decision.plan === plan ? decision : { ...decision, plan };

type KnownDecision = { readonly key: string; readonly hour: number; readonly decision: PlanDecision };
let decisions: readonly KnownDecision[] = [];

/** One decision an hour for all that is drawn from the same source. */
function decisionFor(key: string, now: string, decide: () => PlanDecision): PlanDecision {
  const hour = hourOf(now);
  const known = decisions.find((one) => one.key === key && one.hour === hour);
  if (known) return known.decision;
  const decision = decide();
  decisions = [{ key, hour, decision }, ...decisions].slice(0, 4);
  return decision;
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

const whole = (state: AppState): AppState => state;
const NO_OPTIONS: PlanOptions = Object.freeze({});
const NO_ANSWER: Answer = {
  planned: PAUSED,
  shown: undefined,
  key: '',
  history: { previous: [], persist: [] },
  wantsAnother: false,
};

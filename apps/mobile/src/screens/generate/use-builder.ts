import type { PlanDecision, SessionPlan } from '@velmo/training-engine';
import { isLightPlan } from '@velmo/training-engine';
import { useEffect, useMemo, useState } from 'react';
import type { PlanRequest } from '../../domain/cloud/plan-fetch/plan-fetcher';
import { asPlanned, withPlanEdited } from '../../domain/training/plans/edited-plan';
import { isPlanNeeded } from '../../domain/training/plans/plan-needed';
import { resolveTrainingStyle } from '../../domain/training/style/style-cards';
import { useAppActions, useAppState } from '../../store/app-context';
import { useIsFetchingPlan } from '../../store/use-plan-bundles';
import { isSaved } from '../../ui/plan/is-saved';
import { useNewerPlan } from '../../ui/plan/use-newer-plan';
import { usePlan } from '../../ui/plan/use-plan';
import { useHour } from '../../ui/use-hour';
import { type Choices, choicesFromLink, PROGRAM, planOptions } from './choices';

export type Builder = {
  readonly choices: Choices;
  readonly choose: (changes: Partial<Choices>) => void;
  /** What the plan says for these choices. */
  readonly decision: PlanDecision;
  /** What was asked for, to ask again. */
  readonly request: PlanRequest;
  /** With the user's edits. */
  readonly plan: SessionPlan | undefined;
  readonly edit: (plan: SessionPlan) => void;
  /** There are edits, and this takes them back. */
  readonly undoEdits: (() => void) | undefined;
  readonly trainsAnyway: boolean;
  readonly trainAnyway: () => void;
  readonly another: {
    readonly ask: () => void;
    readonly isOnItsWay: boolean;
    /** The last wish for another workout met no server. */
    readonly hasFailed: boolean;
  };
};

/**
 * Each wish for another workout has its own number, also after one that failed, be it before the builder was left: the same
 * plan is asked for once a minute.
 */
let lastWish = 0;

/** By then a request that can be made has begun. */
const FAILED_AFTER_MS = 800;

export type BuilderLink = {
  readonly preset?: string;
  readonly style?: string;
  readonly muscles?: string;
  /** "1": the user has said already that they train on a rest day. */
  readonly anyway?: string;
};

/** The workout that is being put together: what it is asked for, what came back, and what the user made of it. */
export function useBuilder(link: BuilderLink): Builder {
  const { current, update } = useAppActions();
  const editedPlan = useAppState((state) => state.editedPlan?.plan);
  const programStyle = useAppState(({ profile }) => resolveTrainingStyle(profile));
  const [choices, setChoices] = useState(() => choicesFromLink(link));
  const [trainsAnyway, setTrainsAnyway] = useState(link.anyway === '1');
  /** On a day of cardio or stretching, whoever names muscles or a style means to lift. */
  const [liftsInstead, setLiftsInstead] = useState(false);
  const force = trainsAnyway || liftsInstead;
  const [generation, setGeneration] = useState(() => current().nextWorkoutPreview?.generation ?? 0);
  const [hasFailed, setHasFailed] = useState(false);

  const options = useMemo(() => planOptions(choices, programStyle), [choices, programStyle]);
  const request = useMemo(() => ({ force, options, generation }), [force, options, generation]);
  const found = usePlan(force, options, generation);
  useNewerPlan(useHour(), request);
  const isFetching = useIsFetchingPlan(request);

  // While another workout is on its way, the one before still holds.
  const [held, setHeld] = useState({ request, decision: found });
  const isMissing = isPlanNeeded(found);
  if (!isMissing && held.decision !== found) setHeld({ request, decision: found });
  const isOnItsWay =
    isMissing &&
    !isPlanNeeded(held.decision) &&
    held.request.force === force &&
    held.request.options === options;
  useEffect(() => {
    if (!isOnItsWay || isFetching) return;
    const timer = setTimeout(() => {
      setGeneration(held.request.generation);
      setHasFailed(true);
    }, FAILED_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isOnItsWay, isFetching, held]);

  const decision = isOnItsWay ? held.decision : found;
  const plan = decision.kind === 'workout' ? decision.plan : undefined;
  return {
    choices,
    choose: (changes) => {
      const chosen = { ...choices, ...changes };
      setHasFailed(false);
      setChoices(chosen);
      const namesLifting = chosen.focus !== PROGRAM || chosen.style !== undefined;
      setLiftsInstead(namesLifting && (liftsInstead || (plan !== undefined && isLightPlan(plan))));
    },
    decision,
    request,
    plan,
    edit: (changed) => {
      if (plan) isSaved(update((state) => withPlanEdited(state, plan, changed, new Date().toISOString())));
    },
    undoEdits: plan && plan === editedPlan ? () => isSaved(update(asPlanned)) : undefined,
    trainsAnyway,
    trainAnyway: () => setTrainsAnyway(true),
    another: {
      ask: () => {
        if (isOnItsWay) return;
        setHasFailed(false);
        lastWish = Math.max(lastWish, generation) + 1;
        setGeneration(lastWish);
      },
      isOnItsWay,
      hasFailed,
    },
  };
}

import type { PlanBundleRequest } from '@velmo/contracts';
import { planBundleRequestSchema } from '@velmo/contracts';
import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import {
  applyCareRestrictions,
  isBarredByCare,
  isExerciseEligible,
  isExtraBlock,
  type PlanBlock,
  renderReasonTokens,
  type SessionPlan,
} from '@velmo/training-engine';
import fc from 'fast-check';
import { describe, expect, it } from 'vitest';
import type { PlanBundleDay } from './bundle-day';
import { checkedDays } from './checked-days';
import { anybody } from './people/random-people.testing';
import { planDays } from './plan-days';
import { readPlanningRequest } from './planning-request';

const plan = (body: PlanBundleRequest) => planDays(readPlanningRequest(body));
const workoutsOf = (days: readonly PlanBundleDay[]): SessionPlan[] =>
  days.flatMap(({ decision }) => (decision.kind === 'workout' ? [decision.plan] : []));
const plansOf = (days: readonly PlanBundleDay[]) => [
  ...workoutsOf(days),
  ...days.flatMap(({ sessions }) => sessions.map((session) => session.plan)),
];
const liftingOf = (days: readonly PlanBundleDay[]) =>
  workoutsOf(days).filter(
    ({ focus }) => !['cardio', 'mobility', 'stretch', 'functional', 'care'].includes(focus),
  );

/** The muscles with a weekly target for which something can be done at the place. */
function trainable({ profile, equipment }: PlanBundleRequest): string[] {
  const able = applyCareRestrictions(profile);
  const lifts = EXERCISES.filter(
    (exercise) =>
      ['resistance', 'calisthenics'].includes(exercise.modality) &&
      exercise.reviewStatus !== 'sourceImported' &&
      exercise.autoPlan !== false &&
      isExerciseEligible(exercise, able, equipment),
  );
  return Object.keys(profile.weeklyTargets).filter((muscle) =>
    lifts.some(({ muscles }) =>
      muscles.some(
        ({ muscleId, role, setCredit }) => muscleId === muscle && role === 'direct' && setCredit > 0,
      ),
    ),
  );
}

const liftingMinutes = ({ blocks, estimatedSeconds }: SessionPlan): number =>
  (estimatedSeconds -
    blocks.filter(isExtraBlock).reduce((total, block) => total + block.estimatedSeconds, 0)) /
  60;

const [UNKNOWN_REASON] = renderReasonTokens([{ code: 'NO_SUCH_REASON' }], 'en');
const isCareDrill = ({ reasons }: PlanBlock) =>
  reasons.some(({ code }) => /^CARE_(DRILL|PRIMER|WALK)$/.test(code));

describe('every week, for anybody', () => {
  const runs = { numRuns: 25 };
  const patience = 60_000;

  it(
    'holds only sound plans, whose reasons have texts',
    () => {
      fc.assert(
        fc.property(anybody, (body) => {
          expect(planBundleRequestSchema.safeParse(body).success).toBe(true);
          const days = checkedDays(plan(body));
          expect(days).toHaveLength(7);
          const reasons = [
            ...plansOf(days).flatMap(({ blocks }) => blocks.flatMap((block) => block.reasons)),
            ...days.flatMap(({ decision }) => ('reasons' in decision ? decision.reasons : [])),
          ];
          expect(renderReasonTokens(reasons, 'en')).not.toContain(UNKNOWN_REASON);
          for (const { blocks } of plansOf(days)) {
            expect(new Set(blocks.map(({ exerciseId }) => exerciseId)).size).toBe(blocks.length);
          }
        }),
        runs,
      );
    },
    patience,
  );

  it(
    'fits the place, the limits, the pain of today and the areas in care',
    () => {
      fc.assert(
        fc.property(anybody, (body) => {
          const profile = applyCareRestrictions(body.profile);
          plan(body).forEach(({ decision, alternatives, sessions }, ahead) => {
            const pain = ahead === 0 ? body.feedback : {};
            const blocks = [
              ...(decision.kind === 'workout' ? decision.plan.blocks : []),
              ...alternatives.flat().map(({ block }) => block),
              ...sessions.flatMap((session) => session.plan.blocks),
            ];
            const misfits = blocks.filter((block) => {
              const exercise = exerciseById(block.exerciseId);
              if (!exercise) return true;
              if (isCareDrill(block))
                return !isExerciseEligible(exercise, body.profile, body.equipment, pain);
              return (
                isBarredByCare(exercise, profile) ||
                !isExerciseEligible(exercise, profile, body.equipment, pain)
              );
            });
            expect(misfits).toEqual([]);
          });
        }),
        runs,
      );
    },
    patience,
  );

  it(
    'fits the time',
    () => {
      fc.assert(
        fc.property(anybody, (body) => {
          const days = plan(body);
          for (const { estimatedSeconds, durationMinutes } of days.flatMap(({ sessions }) =>
            sessions.map((session) => session.plan),
          )) {
            expect(estimatedSeconds).toBeLessThanOrEqual(durationMinutes * 60);
          }
          for (const plan of liftingOf(days)) {
            const isInside = body.profile.trainingMix?.extrasInsideDuration;
            const minutes = isInside ? plan.estimatedSeconds / 60 : liftingMinutes(plan);
            expect(minutes).toBeLessThanOrEqual(plan.durationMinutes);
          }
        }),
        runs,
      );
    },
    patience,
  );

  it(
    'forgets no muscle',
    () => {
      fc.assert(
        fc.property(anybody, (anyone) => {
          const body = { ...anyone, profile: { ...anyone.profile, split: 'auto' as const } };
          const plans = liftingOf(plan(body));
          const trained = new Set(plans.flatMap(({ reservedExposure }) => Object.keys(reservedExposure)));
          fc.pre(plans.reduce((total, each) => total + liftingMinutes(each), 0) >= 120);
          expect(trainable(body).filter((muscle) => !trained.has(muscle))).toEqual([]);
        }),
        runs,
      );
    },
    patience,
  );

  it(
    'is the same for the same request',
    () => {
      fc.assert(
        fc.property(anybody, (body) => {
          expect(plan(structuredClone(body))).toEqual(plan(body));
        }),
        { numRuns: 10 },
      );
    },
    patience,
  );
});

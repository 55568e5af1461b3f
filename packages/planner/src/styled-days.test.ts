/*
 * Checks the plans of three styles against many generated people, and some further rules against
 * fixed ones. The generated requests go through the same properties in each style: sound plans
 * with readable reasons, exercises that suit the person and the place, sessions that fit the time,
 * and the same answer to the same request. The tests after them ask again for a workout, handing
 * back the plans that were shown before, and look at how much changes.
 */
import { type PlanBundleRequest, planBundleRequestSchema } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  applyCareRestrictions,
  isBarredByCare,
  isExerciseEligible,
  isExtraBlock,
  type PlanBlock,
  type PlanBundleDay,
  renderReasonTokens,
  type SessionPlan,
} from '@velmo/training-engine';
import fc from 'fast-check';
import { describe, expect, it } from 'vitest';
import { checkedDays } from './checked-days';
import { person, placeWith } from './people/people.testing';
import { planOnce as plan, SAME_PEOPLE } from './people/plan-once.testing';
import { anyStylist } from './people/random-stylists.testing';
import { STYLED_PEOPLE } from './people/styled-people.testing';
import { planDays } from './plan-days';
import { readPlanningRequest } from './planning-request';
import { withOwnSeat } from './today';

/**
 * Calls the planner directly, so that the result can be compared with the one that the shared
 * helper gives.
 */
const planAnew = (body: PlanBundleRequest) => planDays(readPlanningRequest(body));
const workoutOf = ({ decision }: PlanBundleDay): SessionPlan[] =>
  decision.kind === 'workout' ? [decision.plan] : [];
/**
 * The text that a made-up code is rendered to; a real reason with the same text has no wording of
 * its own.
 */
const [UNKNOWN_REASON] = renderReasonTokens([{ code: 'NO_SUCH_REASON' }], 'en');
const secondsOfExtras = ({ blocks }: SessionPlan): number =>
  blocks.filter(isExtraBlock).reduce((total, block) => total + block.estimatedSeconds, 0);

describe.each(['calisthenics', 'hybrid_calisthenics', 'powerlifting'] as const)(
  '%s, for anybody',
  (style) => {
    const anyone = anyStylist(style);
    // Runs a check on 25 people unless told otherwise. The count comes after the shared settings
    // and therefore wins over them.
    const property = (check: (body: PlanBundleRequest) => void, numRuns = 25) =>
      fc.assert(fc.property(anyone, check), { ...SAME_PEOPLE, numRuns });
    // Two minutes in milliseconds, as each property plans for many people.
    const patience = 120_000;

    it(
      'holds only sound plans, whose reasons have texts',
      () => {
        property((body) => {
          expect(planBundleRequestSchema.safeParse(body).success).toBe(true);
          for (const day of checkedDays(plan(body))) {
            const { decision, alternatives, short } = day;
            const plans = [...workoutOf(day), ...(short ? [short.plan] : [])];
            // Not each kind of decision has reasons of its own, hence the look for the key before
            // reading it.
            const reasons = [
              ...plans.flatMap(({ blocks }) => blocks.flatMap((block) => block.reasons)),
              ...('reasons' in decision ? decision.reasons : []),
            ];
            const texts = [...renderReasonTokens(reasons, 'en'), ...renderReasonTokens(reasons, 'ar')];
            // Braces or the word "undefined" in a text mean that a placeholder wasn't filled.
            expect(texts.filter((text) => text === UNKNOWN_REASON || /[{}]|undefined/.test(text))).toEqual(
              [],
            );
            // An exercise may stand only once in a plan, and a group may name only exercises that
            // the plan has. The short version has to keep both rules too.
            for (const { blocks, exerciseGroups = [] } of plans) {
              const ids = blocks.map(({ exerciseId }) => exerciseId);
              expect(new Set(ids).size).toBe(ids.length);
              expect(
                exerciseGroups.flatMap((group) => group.exerciseIds).every((id) => ids.includes(id)),
              ).toBe(true);
            }
            // There is one list of alternatives for each block, extras included.
            if (decision.kind === 'workout') expect(alternatives).toHaveLength(decision.plan.blocks.length);
          }
        });
      },
      patience,
    );

    it(
      'fits the place, the limits, the pain of today and the areas in care',
      () => {
        property((body) => {
          // Ladders and competition lifts are learned by doing them, whatever experience the user has with others.
          const able = { ...body.profile, experience: 'advanced' as const };
          // The restrictions are worked out from the raised profile, and the seat below from the
          // restricted one, so the order matters.
          const profile = applyCareRestrictions(able);
          const equipment = withOwnSeat(body.equipment, profile);
          plan(body).forEach((day, ahead) => {
            // The pain that was reported belongs to today; later days are judged without it.
            const pain = ahead === 0 ? body.feedback : {};
            // Gathers whatever the user could end up doing: the workout, the alternatives and the
            // short version. Drills, primers and walks that care itself put in are exempt.
            const blocks: PlanBlock[] = [
              ...workoutOf(day).flatMap((each) => each.blocks),
              ...day.alternatives.flat().map(({ block }) => block),
              ...(day.short?.plan.blocks ?? []),
            ].filter(({ reasons }) => !reasons.some(({ code }) => /^CARE_(DRILL|PRIMER|WALK)$/.test(code)));
            // An exercise that the catalog doesn't know counts as a misfit too.
            const misfits = blocks.filter(({ exerciseId }) => {
              const exercise = exerciseById(exerciseId);
              return (
                !exercise ||
                isBarredByCare(exercise, profile) ||
                !isExerciseEligible(exercise, profile, equipment, pain)
              );
            });
            expect(misfits.map(({ exerciseId }) => exerciseId)).toEqual([]);
          });
        });
      },
      patience,
    );

    it(
      'fits the time, in the shorter version too',
      () => {
        property((body) => {
          const isInside = body.profile.trainingMix?.extrasInsideDuration;
          // Days without a short version are skipped, for their whole workout as well.
          for (const day of plan(body).filter(({ short }) => short)) {
            for (const each of workoutOf(day)) {
              // Extras count only if the profile wants them inside the duration. Otherwise 50
              // minutes with 8 of extras are 42, which fit into 45.
              const seconds = each.estimatedSeconds - (isInside ? 0 : secondsOfExtras(each));
              expect(seconds / 60).toBeLessThanOrEqual(each.durationMinutes);
            }
            const { estimatedSeconds = 0, durationMinutes = 0 } = day.short?.plan ?? {};
            expect(estimatedSeconds / 60).toBeLessThanOrEqual(durationMinutes);
          }
        });
      },
      patience,
    );

    it(
      'is the same for the same request',
      () => {
        property((body) => {
          // The trip through JSON makes new objects, so the same plan can't come from sharing the
          // same ones.
          expect(planAnew(JSON.parse(JSON.stringify(body)))).toEqual(plan(body));
        }, 10);
      },
      patience,
    );
  },
);

it.each(Object.entries(STYLED_PEOPLE))('another workout is another one: %s', (_name, body) => {
  // Both requests are for today alone and disregard the schedule, so that a rest day doesn't leave
  // them without a workout.
  const options = { ignoreScheduledDay: true, todayOnly: true };
  const [first] = plan({ ...body, options }).flatMap(workoutOf);
  if (!first) throw new Error('No workout');
  const [other] = plan({
    ...body,
    options: { ...options, variant: '{"generation":1}' },
    previousPlans: [first],
  }).flatMap(workoutOf);
  const idsOf = (some: SessionPlan | undefined) =>
    (some?.blocks ?? []).filter((block) => !isExtraBlock(block)).map(({ exerciseId }) => exerciseId);
  const before = new Set(idsOf(first));
  const after = idsOf(other);
  // Also keeps the share below from dividing by zero.
  expect(after.length).toBeGreaterThan(0);
  // Two new exercises among eight are just enough.
  expect(after.filter((id) => !before.has(id)).length / after.length).toBeGreaterThanOrEqual(0.25);
});

it('goes on to further workouts, not back and forth between two', () => {
  const options = { ignoreScheduledDay: true, todayOnly: true };
  // Holds only the plans of the round before, not all that were shown.
  let previousPlans: SessionPlan[] = [];
  const shown = Array.from({ length: 5 }, (_, generation) => {
    // The first round has no variant, like a request from somebody who hasn't asked for another
    // workout yet.
    const variant = generation > 0 ? { variant: `{"generation":${generation}}` } : {};
    previousPlans = plan(person({ options: { ...options, ...variant }, previousPlans })).flatMap(workoutOf);
    // Sorted, so that the same exercises in another order count as the same workout.
    return previousPlans
      .flatMap(({ blocks }) => blocks.filter((block) => !isExtraBlock(block)))
      .map(({ exerciseId }) => exerciseId)
      .sort()
      .join(' ');
  });
  // At least four of the five have to differ; going back and forth would give two.
  expect(new Set(shown).size).toBeGreaterThan(3);
});

it('says why a style is missing where the place has nothing for it', () => {
  const [day] = plan(person({ equipment: placeWith(), options: { style: 'powerlifting', todayOnly: true } }));
  const reasons = day?.decision.kind === 'workout' ? day.decision.reasons : [];
  // The missing lift has to be the first reason, ahead of others.
  expect(reasons[0]?.code).toBe('PL_LIFT_UNAVAILABLE');
});

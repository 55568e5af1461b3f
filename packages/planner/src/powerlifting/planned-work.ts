import type { PowerliftingLift } from '@velmo/contracts';
import { type ReasonToken, type WorkSet, workSets } from '@velmo/training-engine';
import { fewestWithoutStrain } from '../lifting/heavier-load';
import type { MuscleNeed } from '../lifting/muscle-need';
import type { Today } from '../today';
import type { Lifter } from './lifter';
import type { LiftPart } from './lifting-days';
import { bounded, withoutTopSet } from './work-sets';

/** Sets of a lift, with what made them other than the phase has them. */
export type PlannedWork = { readonly sets: readonly WorkSet[]; readonly reasons: readonly ReasonToken[] };

const HEAVY_SPINE_DAYS = 3;
const LIGHT_RPE = 7;
/** Nobody goes near failure alone under a bar, nor with a painful area. */
const CAREFUL_RPE = 8;
const BASE_BUILDING_REPS = 3;
/** A fifth one from the floor costs the back more than it gives: what lags gets it on the day for another form. */
const MOST_DEADLIFT_SETS = 4;

/** The work of the phase as far as the lifter is up to it today. */
export function plannedWork(
  { lift, work }: LiftPart,
  lifter: Lifter,
  need: MuscleNeed | undefined,
  { feedback, profile }: Today,
): PlannedWork {
  const { block, resolved, axial, maxTest, laggingLift, demand } = lifter;
  const usual = workSets(work, block);
  const hardest = Math.max(...usual.map(({ rpe }) => rpe));
  const isCareful = resolved.beginner || resolved.older || resolved.care;
  const caps = capsFor(lift, { axial, kit: maxTest.kit }).filter(({ rpe }) => hardest > rpe);
  const wantsReserve = demand.heavyRir > demand.rir;
  const mostRpe = Math.min(
    ...caps.map(({ rpe }) => rpe),
    isCareful ? CAREFUL_RPE : 10,
    wantsReserve ? hardest - 1 : 10,
    10 - demand.leastRir,
  );
  const hasShortSets = usual.some(({ reps }) => reps < BASE_BUILDING_REPS);
  const fewestReps = Math.max(
    isCareful || demand.isBack ? BASE_BUILDING_REPS : 1,
    fewestWithoutStrain(profile),
  );
  let sets = bounded(usual, { rpe: mostRpe, fewestReps });
  const codes = [
    ...caps.map(({ code }) => code),
    ...(isCareful && hasShortSets ? ['PL_NO_HEAVY_SINGLES'] : []),
  ];

  const isTired = need !== undefined && need.state !== 'fresh';
  if (work === 'heavy' && feedback.energy === 'low') {
    sets = withoutTopSet(sets, LIGHT_RPE);
    codes.push('PL_LOW_ENERGY_DAY');
  } else if (isTired && hardest > LIGHT_RPE) {
    sets = withoutTopSet(sets, LIGHT_RPE);
    codes.push('PL_TAXED_LIGHTER');
  } else if (
    laggingLift === lift &&
    work !== 'light' &&
    demand.fewerSets === 0 &&
    !(lift === 'deadlift' && sets.length >= MOST_DEADLIFT_SETS)
  ) {
    sets = [...sets, ...sets.slice(-1)];
    codes.push('PL_LAGGING_LIFT_EXTRA');
  }
  return { sets: withVolume(sets, demand.volume), reasons: codes.map((code) => ({ code })) };
}

/** As many sets as the program's share of the usual ones; the last ones are the lightest. */
function withVolume(sets: readonly WorkSet[], volume: number): readonly WorkSet[] {
  const count = Math.max(Math.min(2, sets.length), Math.round(sets.length * volume));
  return count <= sets.length
    ? sets.slice(0, count)
    : [...sets, ...Array.from({ length: count - sets.length }, () => sets.slice(-1)).flat()];
}

function capsFor(
  lift: PowerliftingLift,
  { axial, kit }: { readonly axial: Lifter['axial']; readonly kit: Lifter['maxTest']['kit'] },
): { readonly code: string; readonly rpe: number }[] {
  if (lift === 'bench') return kit.benchSafe ? [] : [{ code: 'PL_NO_SPOTTER_CAP', rpe: CAREFUL_RPE }];
  return [
    ...(axial.heavy48h ? [{ code: 'PL_AXIAL_48H', rpe: LIGHT_RPE }] : []),
    ...(!axial.heavy48h && axial.heavyDays7 >= HEAVY_SPINE_DAYS
      ? [{ code: 'PL_AXIAL_WEEK_CAP', rpe: LIGHT_RPE }]
      : []),
    ...(lift === 'squat' && !kit.squatSafe ? [{ code: 'PL_NO_SAFETIES_CAP', rpe: CAREFUL_RPE }] : []),
  ];
}

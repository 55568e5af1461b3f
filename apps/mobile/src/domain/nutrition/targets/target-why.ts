import { type NutritionBody, paceOf, type SmartTargetsResult } from '@velmo/nutrition';
import { isPlanned } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { steadyWeightKg } from '../../person/body/bodyweight';
import { targetsForDay } from './planned-targets';
import { computeSmartTargets, type SmartTargetsState } from './smart-targets';
import { needsProfessional } from './special-care';
import { hasStartingTargets, isStartingDay } from './starting-targets';
import { estimateOffsetKcal, trendOffsetKcal } from './trend-offset';

export type TargetRow = {
  readonly id:
    | 'rest'
    | 'life'
    | 'steps'
    | 'training'
    | 'maintenance'
    | 'goal'
    | 'dayType'
    | 'trend'
    | 'since'
    | 'total';
  /** Less than 0 where it takes energy away. */
  readonly kcal: number;
};

/** Where a day's energy target comes from. */
export type TargetWhy = PlainTarget | SmartTarget;

export type PlainTarget = {
  readonly kind: 'manual' | 'clinician' | 'default';
  readonly target: number;
  /** A clinician's target that nobody has entered yet: the app may not work one out. */
  readonly isMissing?: true;
};

export type SmartTarget = {
  readonly kind: 'smart';
  readonly target: number;
  /** From the resting burn to the target. */
  readonly rows: readonly TargetRow[];
  /** No target is set below it. */
  readonly floorKcal: number;
  /** The target is as low as it may be. */
  readonly floorApplied: boolean;
  readonly goal: NutritionBody['goal'];
  /** What the target comes to, whatever pace was wished. */
  readonly rateKgPerWeek: number;
  /** Days of training a week. */
  readonly trainingDays: number;
  /** What the day is, where that changes its target. */
  readonly dayType?: 'training' | 'rest';
  /** Of the user's own weight, of which not all counts in a heavy body. */
  readonly proteinGPerKg: number;
};

export type Explained = SmartTargetsState & Pick<AppState, 'nutritionPlan' | 'nutritionReview' | 'targets'>;

/** Below this a difference is rounding. */
const MIN_REST_KCAL = 5;

export function targetWhy(state: Explained, day: string, now: string): TargetWhy {
  const target = Math.round(targetsForDay(state, day).energyKcal);
  if (hasStartingTargets(state) && needsProfessional(state, now)) {
    return { kind: 'clinician', target, isMissing: true };
  }
  const kind = plainKind(state);
  if (kind) return { kind, target };
  if (isStartingDay(state, day)) return { kind: 'default', target };
  const smart = computeSmartTargets(state, now);
  const { nutritionBody: body } = state;
  if (body && smart?.status === 'ok') return smartWhy(state, body, smart, day, target);
  // Neither may the app work one out for a body that its equation doesn't know.
  if (smart?.status === 'review_required') return { kind: 'clinician', target, isMissing: true };
  return { kind: 'default', target };
}

/** Whose number it is, where the app didn't work it out. */
function plainKind(state: Explained): PlainTarget['kind'] | null {
  const { nutritionBody: body, nutritionReview } = state;
  const settings = nutritionReview?.settings;
  if (settings?.specialContext && (settings.manualTargets || body?.targetsMode !== 'smart'))
    return 'clinician';
  if (body) return body.targetsMode === 'manual' ? 'manual' : null;
  return hasStartingTargets(state) ? 'default' : 'manual';
}

function smartWhy(
  state: Explained,
  body: NutritionBody,
  smart: SmartTargetsResult,
  day: string,
  target: number,
): SmartTarget {
  const { goal } = body;
  const { bmrKcal, breakdown, floorKcal } = smart;
  const dayType = isPlanned(day, state.profile) ? 'training' : 'rest';
  const hasMealPlan = state.nutritionPlan?.days.some((each) => each.day === day) ?? false;
  const isCycled = hasMealPlan && smart.formula.carbStyle === 'cycle';
  const dayChange = isCycled ? target - Math.round(state.targets.energyKcal) : 0;
  const goalKcal = target - dayChange;
  // An accepted estimate tells how much somebody moves.
  const moreKcal = estimateOffsetKcal(state);
  const maintenanceKcal = Math.round(smart.maintenanceKcal + moreKcal);
  const trend = trendOffsetKcal(state);
  const left = goalKcal - maintenanceKcal - trend;
  const isRounding = Math.abs(left) < MIN_REST_KCAL;
  const isForGoal = !isRounding && (goal === 'lose' ? left < 0 : goal === 'gain' && left > 0);
  const sumRow = (id: TargetRow['id'], kcal: number): TargetRow => ({ id, kcal: Math.round(kcal) });
  const changeRow = (id: TargetRow['id'], kcal: number) => (Math.round(kcal) === 0 ? [] : [sumRow(id, kcal)]);
  return {
    kind: 'smart',
    target,
    rows: [
      sumRow('rest', bmrKcal),
      sumRow('life', lifeKcalOf(smart) + moreKcal),
      ...changeRow('steps', breakdown.stepsKcal),
      sumRow('training', breakdown.exerciseKcal),
      sumRow('maintenance', maintenanceKcal),
      ...(isForGoal ? [sumRow('goal', left)] : []),
      ...changeRow('dayType', dayChange),
      ...changeRow('trend', trend),
      ...(isForGoal || isRounding ? [] : [sumRow('since', left)]),
      sumRow('total', target),
    ],
    floorKcal: Math.min(floorKcal, goalKcal),
    floorApplied: goalKcal <= floorKcal,
    goal,
    rateKgPerWeek: isForGoal ? toldPace(paceOf(left), smart.formula.rateKgPerWeek) : 0,
    trainingDays: state.profile.scheduledWeekdays.length,
    ...(dayChange !== 0 && { dayType }),
    proteinGPerKg: targetsForDay(state, day).proteinG / (steadyWeightKg(state) ?? smart.proteinReferenceKg),
  };
}

/** Each weight that is logged moves the pace by a trifle: until it is more, it is the one that was chosen. */
const toldPace = (paceKg: number, chosenKg: number): number =>
  Math.abs(paceKg - chosenKg) < TRIFLE_KG ? chosenKg : paceKg;
const TRIFLE_KG = 0.015;

/** What a day burns beside rest and training. What is rounded elsewhere is taken up here, so that the lines add up. */
export function lifeKcalOf({
  bmrKcal,
  breakdown: { baseKcal, stepsKcal, exerciseKcal },
}: Pick<SmartTargetsResult, 'bmrKcal' | 'breakdown'>): number {
  const others = [bmrKcal, stepsKcal, exerciseKcal].reduce((sum, part) => sum + Math.round(part), 0);
  return Math.round(baseKcal + stepsKcal + exerciseKcal) - others;
}

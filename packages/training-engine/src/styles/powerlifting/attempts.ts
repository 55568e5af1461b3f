import { roundDownKg, roundNearestKg } from './bar-steps';
import { rpePercent } from './rpe-chart';

/** The three attempts of a lift at a meet, in kg, each heavier than the one before. */
export type AttemptPlan = {
  readonly opener: number;
  readonly second: number;
  readonly third: number;
  /** "first" is the careful plan. */
  readonly kind: 'first' | 'standard';
};

export type AttemptIssue = 'not_2_5' | 'decreasing' | 'repeat';

/** Meets load the bar by this at least, whatever plates there are. */
const MEET_STEP_KG = 2.5;

type AttemptOptions = {
  readonly step?: number | undefined;
  readonly first?: boolean | undefined;
  /** What the lifter hopes to lift; the third attempt never goes above it. */
  readonly goalKg?: number | undefined;
};

/** Attempts from the estimated one-rep max; undefined when it is too small for three of them. */
export function planAttempts(
  e1rmKg: number,
  { step, first = false, goalKg }: AttemptOptions = {},
): AttemptPlan | undefined {
  if (!(e1rmKg > 0)) return undefined;
  const stepKg = attemptStep(step);
  const target = e1rmKg * (first ? 0.975 : 1.025);
  const third = roundDownKg(goalKg !== undefined && goalKg > 0 ? Math.min(target, goalKg) : target, stepKg);
  const wishedOpener = first
    ? roundDownKg(Math.min(e1rmKg * rpePercent(3, 8), third * 0.91), stepKg)
    : roundNearestKg(third * 0.91, stepKg);
  const wishedSecond = roundNearestKg(first ? (wishedOpener + third) / 2 : third * 0.96, stepKg);
  const second = wishedSecond < third ? wishedSecond : third - stepKg;
  const opener = wishedOpener < second ? wishedOpener : second - stepKg;
  return opener > 0 ? { opener, second, third, kind: first ? 'first' : 'standard' } : undefined;
}

/** The third attempt in kg, once the second has shown how the day goes. */
export function thirdAfterSecond({
  second,
  plannedThird,
  secondRpe,
  step,
}: {
  readonly second: number;
  readonly plannedThird: number;
  readonly secondRpe: number;
  readonly step?: number | undefined;
}): number {
  const stepKg = attemptStep(step);
  const leastThird = second + stepKg;
  if (secondRpe >= 10) return Math.max(roundNearestKg(leastThird, stepKg), leastThird);
  const extraSteps = secondRpe <= 7 ? 2 : secondRpe <= 8 ? 1 : 0;
  return Math.max(roundNearestKg(plannedThird + extraSteps * stepKg, stepKg), leastThird);
}

/** What the rules of a meet forbid in a list of attempts, each fault once, in the order in which it is met. */
export function validateAttempts(attempts: readonly number[]): AttemptIssue[] {
  const issues = attempts.flatMap((attempt, index) => issuesOf(attempt, attempts[index - 1]));
  return [...new Set(issues)];
}

function issuesOf(attempt: number, previous: number | undefined): AttemptIssue[] {
  const steps = attempt / MEET_STEP_KG;
  const issues: AttemptIssue[] = Math.abs(steps - Math.round(steps)) > 1e-6 ? ['not_2_5'] : [];
  if (previous !== undefined && attempt < previous) issues.push('decreasing');
  if (attempt === previous) issues.push('repeat');
  return issues;
}

const attemptStep = (step: number | undefined): number => Math.max(step ?? 0, MEET_STEP_KG);

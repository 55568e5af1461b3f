import { localDay } from '@velmo/localisation';
import type { SessionPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { WorkoutPreview } from '../../../state/records/workout-preview';
import { plannerBodyweightKg } from '../../person/body/bodyweight';
import { isPregnant } from '../../person/body/pregnancy';
import { logFingerprint, sessionsFingerprint } from './log-fingerprint';
import type { PlanOptions } from './plan-cache';

const MAX_EARLIER_PLANS = 12;

type Source = {
  /** As long as this is the very same value, it is unchanged. */
  readonly value: (state: AppState) => unknown;
  /** What plans depend on of it, where that isn't all. */
  readonly print?: (state: AppState) => unknown;
};

/** Everything in the state that a plan is made from. */
const SOURCES: readonly Source[] = [
  { value: ({ id }) => id },
  { value: ({ profile }) => profile },
  { value: ({ equipment }) => equipment },
  { value: ({ sets }) => sets, print: ({ sets }) => logFingerprint(sets) },
  { value: ({ sessions }) => sessions, print: ({ sessions }) => sessionsFingerprint(sessions) },
  { value: ({ feedback }) => feedback },
  { value: ({ feedbackReportedAtUtc }) => feedbackReportedAtUtc },
  { value: ({ sleepReportedAtUtc }) => sleepReportedAtUtc },
  { value: ({ wearableReadiness }) => wearableReadiness },
  {
    value: ({ healthImports }) => healthImports,
    print: ({ healthImports }) => [healthImports?.length, healthImports?.at(-1)?.id],
  },
  { value: ({ nextSessionOverride }) => nextSessionOverride },
  { value: ({ upcomingSessionOverride }) => upcomingSessionOverride },
  { value: ({ ramadan }) => ramadan },
  { value: ({ careCheckIns }) => careCheckIns },
  { value: ({ timezone }) => timezone },
  { value: ({ unit }) => unit },
  { value: ({ bodyweights }) => bodyweights, print: plannerBodyweightKg },
  { value: isPregnant },
  { value: ({ liftGoals }) => liftGoals },
];

/** Tells whether anything that a plan depends on has changed. Keys are only compared with each other. */
export const previewKey = (state: AppState, now: string, force: boolean, options: PlanOptions): string =>
  fingerprint([
    ...SOURCES.map(({ value, print = value }) => print(state)),
    localDay(now, state.timezone),
    force,
    options,
  ]);

/** While all of these are the same values, on the same day and for the same wish, the key is the same. */
export const previewDependencies = (state: AppState): readonly unknown[] =>
  SOURCES.map(({ value }) => value(state));

/** The length and the 32-bit FNV-1a hash of a value's JSON text. */
export function fingerprint(value: unknown): string {
  const text = JSON.stringify(value);
  let hash = 2_166_136_261;
  for (let index = 0; index < text.length; index++) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16_777_619);
  }
  return `${text.length}:${hash >>> 0}`;
}

export const planningTimestamp = (oneMs: number, otherMs: number): string =>
  new Date(Math.max(oneMs, otherMs)).toISOString();

/**
 * The plans that the next one should differ from: those shown on earlier days since the last workout, and today's
 * when the user wants another. `persist` is what to keep of them.
 */
export function previewPlanHistory({
  cached,
  key,
  wantsAnother,
  sessions,
  now,
  timezone,
}: {
  readonly cached: WorkoutPreview | undefined;
  readonly key: string;
  readonly wantsAnother: boolean;
  readonly sessions: AppState['sessions'];
  readonly now: string;
  readonly timezone: string;
}): { readonly previous: readonly SessionPlan[]; readonly persist: readonly SessionPlan[] } {
  if (!cached) return { previous: [], persist: [] };
  let lastStart = '';
  for (const { startedAt } of sessions) if (startedAt > lastStart) lastStart = startedAt;
  const today = localDay(now, timezone);
  const isPassedOver = ({ createdAtUtc }: SessionPlan) =>
    createdAtUtc > lastStart && localDay(createdAtUtc, timezone) < today;

  const { plan, earlierPlans } = cached;
  const earlier = earlierPlans.length < MAX_EARLIER_PLANS ? earlierPlans.filter(isPassedOver) : [];
  const isOver = cached.key !== key && isPassedOver(plan);
  const persist = isOver ? [...earlier, plan] : earlier;
  return { persist, previous: wantsAnother && !isOver ? [...persist, plan] : persist };
}

import type {
  EquipmentProfile,
  PowerliftingLift,
  PowerliftingSettings,
  SetEvent,
  TrainingProfile,
} from '@velmo/contracts';
import { DAY_MS } from '../../basics/numbers';
import { setRpe } from '../../set-log/exposure';
import type { LiftEstimate } from './lift-estimates';
import {
  COMPETITION_MOVEMENT_IDS,
  type PerLift,
  perLift,
  type QualifyingSet,
  qualifyingSets,
  setLoadKg,
} from './lifts';
import type { ResolvedPowerlifting } from './settings';
import type { PowerliftingBlock } from './training-block';

/** How a lift's max is tested, and why not by a heavy single. Nobody tests a bench press with nothing to catch the bar. */
export type MaxTestMode = {
  readonly mode: 'single' | 'rep_max' | 'none';
  readonly why: 'chosen' | 'history' | 'no_safeties' | 'recent_test' | undefined;
};
export type MaxTestBlocker = 'beginner' | 'older' | 'care';

/** Whether something or someone catches the bar of a failed lift. */
export type SafetyKit = { readonly benchSafe: boolean; readonly squatSafe: boolean };

/** Logged days of a lift before a heavy single is allowed. */
export const MAX_TEST_MIN_DAYS = 12;
/** Days from one near-max single to the next. */
export const MAX_TEST_SPACING_DAYS = 56;
/** How long a requested test waits to be done. */
export const MAX_TEST_REQUEST_DAYS = 14;
/** Reps that complete a rep test. */
export const REP_MAX_TEST_REPS = 6;

const NEAR_MAX_RPE = 9.5;
const NEAR_MAX_SHARE = 0.975;
const REP_TEST_RPE = 9;

/** Why no max may be tested at all; undefined when it may. */
export function maxTestBlocker(
  { careMode }: Pick<TrainingProfile, 'careMode'>,
  { beginner, older, care, strainCare }: ResolvedPowerlifting,
): MaxTestBlocker | undefined {
  if (beginner) return 'beginner';
  if (older) return 'older';
  // An area that still waits for a doctor's word isn't protected yet, but it does rule out a test.
  const hasCareAreas = careMode?.enabled === true && careMode.areas.length > 0;
  return care || strainCare || hasCareAreas ? 'care' : undefined;
}

export function safetyKit(
  { availability }: Pick<EquipmentProfile, 'availability'>,
  { spotter = false }: PowerliftingSettings,
): SafetyKit {
  const benchSafe = spotter || availability.rack_safeties === 'present';
  return { benchSafe, squatSafe: benchSafe || availability.monolift === 'present' };
}

export function maxTestMode({
  lift,
  estimate,
  kit,
  settings,
  events,
  now,
}: {
  readonly lift: PowerliftingLift;
  readonly estimate: LiftEstimate;
  readonly kit: SafetyKit;
  readonly settings: PowerliftingSettings;
  readonly events: readonly SetEvent[];
  readonly now: string;
}): MaxTestMode {
  if (lift === 'bench' && !kit.benchSafe) return { mode: 'none', why: 'no_safeties' };
  if (lift === 'squat' && !kit.squatSafe) return repTest('no_safeties');
  if (settings.testKind === 'rep_max') return repTest('chosen');
  const { e1rmKg, sessions } = estimate;
  if (sessions < MAX_TEST_MIN_DAYS || e1rmKg === undefined) return repTest('history');
  // Counted from the request, so that the test itself doesn't change how it is done.
  const requestedMs = Date.parse(settings.testRequestedAtUtc ?? '');
  const beforeMs = Number.isNaN(requestedMs) ? Date.parse(now) : requestedMs;
  const wasTested = qualifyingSets(events, COMPETITION_MOVEMENT_IDS[lift], now).some(
    (set) => isNearMaxSingle(set, e1rmKg) && isWithinDaysBefore(set, beforeMs, MAX_TEST_SPACING_DAYS),
  );
  return wasTested ? repTest('recent_test') : { mode: 'single', why: undefined };
}

/** Whether a requested test of the lift is still to be done. */
export function testPending(
  { testRequestedAtUtc }: PowerliftingSettings,
  events: readonly SetEvent[],
  lift: PowerliftingLift,
  now: string,
  mode: MaxTestMode['mode'] = 'single',
): boolean {
  const requestedMs = Date.parse(testRequestedAtUtc ?? '');
  const ageMs = Date.parse(now) - requestedMs;
  if (!(ageMs >= 0 && ageMs <= MAX_TEST_REQUEST_DAYS * DAY_MS)) return false;
  return !qualifyingSets(events, COMPETITION_MOVEMENT_IDS[lift], now).some(
    (set) => completesTest(set, mode) && Date.parse(set.occurredAtUtc) >= requestedMs,
  );
}

/** The tests that are due, by lift. */
export function maxTestsToday({
  profile,
  resolved,
  block,
  estimates,
  kit,
  events,
  now,
}: {
  readonly profile: Pick<TrainingProfile, 'careMode'>;
  readonly resolved: ResolvedPowerlifting;
  readonly block: Pick<PowerliftingBlock, 'source'>;
  readonly estimates: PerLift<LiftEstimate>;
  readonly kit: SafetyKit;
  readonly events: readonly SetEvent[];
  readonly now: string;
}): PerLift<MaxTestMode | undefined> {
  const { settings } = resolved;
  const mayTest =
    block.source === 'cycle' && settings.testRequestedAtUtc && !maxTestBlocker(profile, resolved);
  return perLift((lift) => {
    if (!mayTest) return undefined;
    const mode = maxTestMode({ lift, estimate: estimates[lift], kit, settings, events, now });
    const isDue = mode.mode !== 'none' && testPending(settings, events, lift, now, mode.mode);
    return isDue ? mode : undefined;
  });
}

const repTest = (why: MaxTestMode['why']): MaxTestMode => ({ mode: 'rep_max', why });

function isNearMaxSingle(set: QualifyingSet, e1rmKg: number): boolean {
  if (set.reps !== 1) return false;
  const rpe = setRpe(set);
  return rpe === null ? (setLoadKg(set) ?? 0) >= e1rmKg * NEAR_MAX_SHARE : rpe >= NEAR_MAX_RPE;
}

function isWithinDaysBefore({ occurredAtUtc }: SetEvent, beforeMs: number, days: number): boolean {
  const ageMs = beforeMs - Date.parse(occurredAtUtc);
  return ageMs > 0 && ageMs <= days * DAY_MS;
}

function completesTest(set: QualifyingSet, mode: MaxTestMode['mode']): boolean {
  if (set.reps === 1) return true;
  return mode === 'rep_max' && (set.reps >= REP_MAX_TEST_REPS || (setRpe(set) ?? 0) >= REP_TEST_RPE);
}

import {
  type CareArea,
  type CareCheckIn,
  type CareMode,
  dayOrUtcDay,
  daysBetween,
  remembered,
  type SetEvent,
} from '@velmo/contracts';
import { DAY_MS } from '../basics/numbers';
import { type CareStage, careStage } from './care-mode';
import {
  CARE_ADVANCE_MIN_DAYS,
  CARE_ADVANCE_MIN_SESSIONS,
  CARE_FLARE_RISE,
  CARE_GREEN_MAX_PAIN,
  CARE_STOP_PAIN,
} from './care-thresholds';
import { type CompletedCheckIn, completedCareSessions, isFlare, painReports } from './check-ins';
import { careReferralAdvice } from './referral';
import { careRedFlagActive } from './screening';

export type CareStageAdvice = {
  readonly stage: CareStage;
  readonly sessionsInStage: number;
  readonly daysInStage: number;
  /** Still missing before the next stage. */
  readonly sessionsNeeded: number;
  readonly daysNeeded: number;
  readonly action: 'advance' | 'graduate' | 'stay' | 'ease' | 'stop';
  /** Why to ease off. */
  readonly easedFor?: EaseReason;
};

/** Pain that rose in a session or was high after it, was higher before one than the week before, or came in several drills. */
export type EaseReason = 'rose' | 'high' | 'higherBefore' | 'drills';

/** The exercises reported as painful, by session. */
type PainfulDrills = ReadonlyMap<string, ReadonlySet<string>>;

/** Resting pain is compared with that of about a week before. */
const REFERENCE_DAYS = { least: 5, most: 9 };
const LAST_SESSIONS = 3;

/** Whether to move an area on, stay, ease off or stop. */
export function careStageAdvice({
  care,
  area,
  checkIns,
  events = [],
  now,
  timezone = 'UTC',
}: {
  readonly care: CareMode;
  readonly area: CareArea;
  readonly checkIns?: readonly CareCheckIn[] | undefined;
  readonly events?: readonly SetEvent[] | undefined;
  readonly now: string;
  /** Days are counted by the user's calendar. */
  readonly timezone?: string | undefined;
}): CareStageAdvice {
  const stage = careStage(care, area);
  const startedAt = care.stageStartedAtUtc[area] ?? care.startedAtUtc;
  const startedMs = Date.parse(startedAt);
  const completed = completedCareSessions(checkIns);
  const painful = painfulDrills(events);
  const brief = briefSessions(events);
  const inStage = completed.filter(({ atUtc }) => Date.parse(atUtc) >= startedMs);
  const sessionsInStage = inStage.filter(({ sessionId }) => !brief.has(sessionId)).length;
  const daysInStage = Math.max(0, daysBetween(dayOrUtcDay(startedAt, timezone), dayOrUtcDay(now, timezone)));
  const sessionsNeeded = Math.max(0, CARE_ADVANCE_MIN_SESSIONS - sessionsInStage);
  const daysNeeded = Math.max(0, CARE_ADVANCE_MIN_DAYS - daysInStage);
  const reports = painReports(checkIns);
  const easedFor = easeReason(completed, reports, painful);

  const action = (): CareStageAdvice['action'] => {
    if (careRedFlagActive(care, checkIns) || isStopPain(completed, reports)) return 'stop';
    if (easedFor) return 'ease';
    const isSettled = inStage.slice(-LAST_SESSIONS).every((checkIn) => isGreen(checkIn, painful));
    if (sessionsNeeded > 0 || daysNeeded > 0 || !isSettled) return 'stay';
    if (stage < 3) return 'advance';
    // Nobody has finished who is sent to a professional for pain that stays.
    const isReferred = careReferralAdvice({ care, checkIns, now }).some(
      (reason) => reason !== 'rescreen_due',
    );
    return isReferred ? 'stay' : 'graduate';
  };
  return {
    stage,
    sessionsInStage,
    daysInStage,
    sessionsNeeded,
    daysNeeded,
    action: action(),
    ...(easedFor && { easedFor }),
  };
}

/** Only a completed session with less pain ends a stop. */
const isStopPain = (completed: readonly CompletedCheckIn[], reports: readonly CareCheckIn[]): boolean =>
  (completed.at(-1)?.painAfter ?? 0) >= CARE_STOP_PAIN || wasStopped(reports);

/** Whether it hurt too much before the last session, or since then for another. */
const wasStopped = (reports: readonly CareCheckIn[]): boolean =>
  sinceLastSession(reports).some(({ painBefore }) => painBefore >= CARE_STOP_PAIN);

/** Looks across stages, so that a move up doesn't hide a recent flare. */
function easeReason(
  completed: readonly CompletedCheckIn[],
  reports: readonly CareCheckIn[],
  painful: PainfulDrills,
): EaseReason | undefined {
  const flares = completed.slice(-2).filter(isFlare);
  if (flares.some(({ painBefore, painAfter }) => painAfter > painBefore)) return 'rose';
  if (flares.length > 0) return 'high';
  if (!wasTooMuch(completed, reports, painful)) return undefined;
  const isHigher = wasStopped(reports) || sinceLastSession(reports).some((each) => hasRisen(each, reports));
  return isHigher ? 'higherBefore' : 'drills';
}

/**
 * Whether the next session is a gentle one, however late it comes: the last one was too much, there was none for the pain,
 * or it has risen since the week before. One that goes well ends it.
 */
export const isNextCareGentle = ({
  careCheckIns,
  sets,
}: {
  readonly careCheckIns?: readonly CareCheckIn[] | undefined;
  readonly sets: readonly SetEvent[];
}): boolean =>
  wasTooMuch(completedCareSessions(careCheckIns), painReports(careCheckIns), painfulDrills(sets));

const wasTooMuch = (
  completed: readonly CompletedCheckIn[],
  reports: readonly CareCheckIn[],
  painful: PainfulDrills,
): boolean =>
  completed.slice(-1).some((last) => wasCareTooMuch(last, painfulCount(last, painful))) ||
  wasStopped(reports) ||
  sinceLastSession(reports).some((report) => hasRisen(report, reports));

/** A single drill that hurts is left out by itself: the joint was none the worse for the session. */
export const wasCareTooMuch = (
  session: Pick<CompletedCheckIn, 'painBefore' | 'painAfter'>,
  painfulDrills: number,
): boolean => isFlare(session) || painfulDrills >= MANY_PAINFUL;
const MANY_PAINFUL = 2;

/** The last completed session and what was reported after it without one. */
const sinceLastSession = (reports: readonly CareCheckIn[]): readonly CareCheckIn[] =>
  reports.slice(
    Math.max(
      0,
      reports.findLastIndex(({ painAfter }) => painAfter !== null),
    ),
  );

function hasRisen({ atUtc, painBefore }: CareCheckIn, reports: readonly CareCheckIn[]): boolean {
  const reference = reports.findLast((earlier) => {
    const days = (Date.parse(atUtc) - Date.parse(earlier.atUtc)) / DAY_MS;
    return days >= REFERENCE_DAYS.least && days <= REFERENCE_DAYS.most;
  });
  return reference !== undefined && painBefore - reference.painBefore >= CARE_FLARE_RISE;
}

const isGreen = (checkIn: CompletedCheckIn, painful: PainfulDrills): boolean =>
  checkIn.painAfter <= CARE_GREEN_MAX_PAIN &&
  checkIn.painAfter - checkIn.painBefore <= 1 &&
  painfulCount(checkIn, painful) === 0;

const painfulCount = (checkIn: CareCheckIn | undefined, painful: PainfulDrills): number =>
  (checkIn && painful.get(checkIn.sessionId)?.size) ?? 0;

/** Sessions that ended in their first exercise: they bring nobody on. */
const briefSessions = remembered((events: readonly SetEvent[]): ReadonlySet<string> => {
  const first = new Map<string, string>();
  const others = new Set<string>();
  for (const { sessionId, exerciseId, completion, deletedAtUtc } of events) {
    if (completion !== 'completed' || deletedAtUtc) continue;
    if (!first.has(sessionId)) first.set(sessionId, exerciseId);
    else if (first.get(sessionId) !== exerciseId) others.add(sessionId);
  }
  return new Set([...first.keys()].filter((sessionId) => !others.has(sessionId)));
});

/** Every area asks for these, and the log is long. */
const painfulDrills = remembered((events: readonly SetEvent[]): PainfulDrills => {
  const drills = new Map<string, Set<string>>();
  for (const { sessionId, exerciseId, painReported, deletedAtUtc } of events) {
    if (!painReported || deletedAtUtc) continue;
    drills.set(sessionId, (drills.get(sessionId) ?? new Set()).add(exerciseId));
  }
  return drills;
});

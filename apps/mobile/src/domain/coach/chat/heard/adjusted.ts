/*
 * Turns a wish from the chat into a finding: a patch that adds one program adjustment, and the
 * lines that tell of it. The engine drafts the adjustment, a day count from the message may
 * replace its end, and only then is it described and held against the active ones. The order
 * matters, since text and patch must speak of the same end.
 */
import {
  type AdjustmentKind,
  dayOrUtcDay,
  type LocalizedText,
  MAX_ADJUSTMENT_WEEKS,
  type MuscleId,
  type PainRegion,
  type ProgramAdjustment,
  shiftDate,
  type TrainingProfile,
} from '@velmo/contracts';
import {
  activeProgramAdjustments,
  describeProgramAdjustment,
  isOverruled,
  resolveAdjustmentDraft,
} from '@velmo/training-engine';
import { formatDay } from '../../../person/health/schedule-texts';
import type { Finding, Message } from '../reading';

const DAY_MS = 86_400_000;

type Given = {
  readonly muscles?: readonly MuscleId[];
  readonly exerciseIds?: readonly string[];
  readonly weeks?: number | undefined;
  readonly regions?: readonly PainRegion[];
  /** For today's workout alone, or tomorrow's. */
  readonly isForOneDay?: boolean;
};

/** A change of the program for some weeks, which ends what was agreed to before and speaks against it. */
export function adjusted(
  kind: AdjustmentKind,
  { profile, now, span, day }: Message,
  { muscles = [], exerciseIds = [], regions = [], weeks, isForOneDay = false }: Given,
): Finding | undefined {
  const { adjustment: drafted } = resolveAdjustmentDraft(
    {
      kind,
      muscles: [...muscles],
      exerciseNames: [],
      exerciseIds: [...exerciseIds],
      regions: [...regions],
      weeks: weeks ?? null,
    },
    { now, source: 'coach_local' },
  );
  if (!drafted) return undefined;
  // Days count from now, so tomorrow's workout needs 2 and today's 1, whatever span the message
  // names.
  const wished = isForOneDay ? (day === 'tomorrow' ? 2 : 1) : span?.end;
  // A longer count is cut to the maximum; an end that is no number passes through, and the draft
  // keeps its own end.
  const days = typeof wished === 'number' ? Math.min(wished, 7 * MAX_ADJUSTMENT_WEEKS) : wished;
  const adjustment = typeof days === 'number' ? { ...drafted, endsAtUtc: endAfter(days, now) } : drafted;
  const { ar, en } = describeProgramAdjustment(adjustment);
  // Without any overruled adjustment, the patch carries no `endIds` at all.
  const endIds = overruledBy([adjustment], profile, now);
  return {
    patch: { programAdjustments: { add: [adjustment], ...(endIds.length > 0 && { endIds }) } },
    lines: [
      { ar: `${ar}.`, en: `${en}.` },
      ...(typeof days === 'number' && days % 7 > 1 ? [lastDay(days, now, profile.timezone)] : []),
    ],
  };
}

/** A time that isn't made of weeks has a date. */
function lastDay(days: number, now: string, timezone: string): LocalizedText {
  // Today is the first day: 3 days from a Monday end on Wednesday, in the person's timezone.
  const day = shiftDate(dayOrUtcDay(now, timezone), days - 1);
  return { ar: `آخر يوم: ${formatDay(day, 'ar-EG')}.`, en: `Last day: ${formatDay(day, 'en')}.` };
}

const endAfter = (days: number, now: string): string =>
  new Date(Date.parse(now) + days * DAY_MS).toISOString();

/** What was agreed to before and now makes way. */
const overruledBy = (
  add: readonly ProgramAdjustment[],
  profile: TrainingProfile,
  now: string,
): readonly string[] =>
  activeProgramAdjustments(profile, now)
    .filter((held) => add.some((wanted) => isOverruled(held, wanted)))
    .map(({ id }) => id);

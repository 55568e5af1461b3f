import type {
  AdjustmentKind,
  MuscleId,
  PainRegion,
  ProgramAdjustment,
  TrainingProfile,
} from '@velmo/contracts';
import {
  activeProgramAdjustments,
  describeProgramAdjustment,
  isOverruled,
  resolveAdjustmentDraft,
} from '@velmo/training-engine';
import type { Finding, Message } from '../reading';

const DAY_MS = 86_400_000;

type Given = {
  readonly muscles?: readonly MuscleId[];
  readonly exerciseIds?: readonly string[];
  readonly weeks?: number | undefined;
  readonly regions?: readonly PainRegion[];
  /** For today's workout alone. */
  readonly isForToday?: boolean;
};

/** A change of the program for some weeks, which ends what was agreed to before and speaks against it. */
export function adjusted(
  kind: AdjustmentKind,
  { profile, now }: Message,
  { muscles = [], exerciseIds = [], regions = [], weeks, isForToday = false }: Given,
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
  const adjustment = isForToday
    ? { ...drafted, endsAtUtc: new Date(Date.parse(now) + DAY_MS).toISOString() }
    : drafted;
  const { ar, en } = describeProgramAdjustment(adjustment);
  const endIds = overruledBy([adjustment], profile, now);
  return {
    patch: { programAdjustments: { add: [adjustment], ...(endIds.length > 0 && { endIds }) } },
    lines: [{ ar: `${ar}.`, en: `${en}.` }],
    adjustsMuscles: muscles.length > 0,
  };
}

/** What was agreed to before and now makes way. */
const overruledBy = (
  add: readonly ProgramAdjustment[],
  profile: TrainingProfile,
  now: string,
): readonly string[] =>
  activeProgramAdjustments(profile, now)
    .filter((held) => add.some((wanted) => isOverruled(held, wanted)))
    .map(({ id }) => id);

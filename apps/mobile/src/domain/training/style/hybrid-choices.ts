import {
  type HybridCalisthenicsSettings,
  shiftDate,
  type TrainingProfile,
  weekdayOf,
} from '@velmo/contracts';
import {
  HYBRID_PATTERN_LADDERS,
  HYBRID_PATTERNS,
  type HybridLayout,
  type HybridPattern,
  type HybridSessionKind,
  hybridDayKind,
  hybridSettings,
  type LadderPositions,
} from '@velmo/training-engine';

/** What a day of the week holds; nothing on days without training. */
export type HybridWeekday = HybridSessionKind | undefined;

export const withHybridLayout = (
  profile: TrainingProfile,
  layout: HybridLayout,
  atUtc: string,
): TrainingProfile => withHybrid(profile, { layout }, atUtc);

/** Trains a group with bodyweight, or in the gym. */
export function withHybridPattern(
  profile: TrainingProfile,
  group: HybridPattern,
  isBodyweight: boolean,
  atUtc: string,
): TrainingProfile {
  const { bodyweightPatterns } = hybridSettings(profile);
  const chosen = HYBRID_PATTERNS.filter((one) =>
    one === group ? isBodyweight : bodyweightPatterns.includes(one),
  );
  return withHybrid(profile, { bodyweightPatterns: chosen }, atUtc);
}

/** The groups whose ladders can be climbed with what the place has. */
export const groupsWithKit = (positions: LadderPositions): readonly HybridPattern[] =>
  HYBRID_PATTERNS.filter((group) =>
    HYBRID_PATTERN_LADDERS[group].some((ladder) => positions[ladder].status !== 'noEquipment'),
  );

/** The week of a day, Sunday first, as a layout would make it. */
export const hybridWeek = (
  profile: TrainingProfile,
  layout: HybridLayout,
  today: string,
): readonly HybridWeekday[] =>
  [0, 1, 2, 3, 4, 5, 6].map((day) =>
    profile.scheduledWeekdays.includes(day)
      ? hybridDayKind(profile, shiftDate(today, day - weekdayOf(today)), layout)
      : undefined,
  );

const withHybrid = (
  profile: TrainingProfile,
  change: Partial<HybridCalisthenicsSettings>,
  atUtc: string,
): TrainingProfile => ({
  ...profile,
  hybridCalisthenics: {
    ...profile.hybridCalisthenics,
    startedAtUtc: profile.hybridCalisthenics?.startedAtUtc ?? atUtc,
    ...change,
  },
});

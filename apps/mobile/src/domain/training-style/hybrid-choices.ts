import type { HybridCalisthenicsSettings, TrainingProfile } from '@velmo/contracts';
import {
  HYBRID_PATTERN_LADDERS,
  HYBRID_PATTERNS,
  type HybridLayout,
  type HybridPattern,
  type HybridSessionKind,
  hybridSessionKind,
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

/** The week, Sunday first, as a layout would make it. */
export function hybridWeek(
  { scheduledWeekdays, split }: Pick<TrainingProfile, 'scheduledWeekdays' | 'split'>,
  layout: HybridLayout,
): readonly HybridWeekday[] {
  const days = [0, 1, 2, 3, 4, 5, 6];
  const trained = days.filter((day) => scheduledWeekdays.includes(day));
  return days.map((day) => {
    const session = trained.indexOf(day);
    return session < 0 ? undefined : hybridSessionKind(layout, session, SPLIT_DAYS[split] ?? 1);
  });
}

/** After how many sessions a split begins anew, where that is more than one. */
const SPLIT_DAYS: Readonly<Partial<Record<TrainingProfile['split'], number>>> = { upper_lower: 2, ppl: 3 };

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
  preferenceVersion: profile.preferenceVersion + 1,
});

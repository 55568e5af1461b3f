import type { CalisthenicsLadderId, LocalizedText } from '@velmo/contracts';
import type { ExerciseRecord, MovementPattern } from '@velmo/exercise-catalog';

/** What is trained either with bodyweight or in the gym. */
export type HybridPattern = 'pull' | 'push' | 'legs' | 'core';

/** "mixed" holds bodyweight work and gym lifts in one session. */
export type HybridSessionKind = 'mixed' | 'calisthenics' | 'gym';

/** In the order in which every list shows them. */
export const HYBRID_PATTERNS: readonly HybridPattern[] = Object.freeze(['pull', 'push', 'legs', 'core']);

/** Skills belong to no group. */
export const HYBRID_PATTERN_LADDERS: Readonly<Record<HybridPattern, readonly CalisthenicsLadderId[]>> =
  Object.freeze({
    pull: ['pull', 'row'],
    push: ['push', 'dip', 'overhead'],
    legs: ['squat', 'hinge'],
    core: ['l_sit', 'hanging', 'core'],
  });

/** The gym's movements: those that the ladders replace, and those that they don't. */
export const HYBRID_PATTERN_GYM: Readonly<
  Record<
    HybridPattern,
    { readonly main: readonly MovementPattern[]; readonly accessory: readonly MovementPattern[] }
  >
> = Object.freeze({
  pull: {
    main: ['vertical_pull', 'horizontal_pull'],
    accessory: ['elbow_flexion', 'shoulder_extension', 'horizontal_abduction', 'scapular_elevation'],
  },
  push: {
    main: ['horizontal_push', 'vertical_push', 'dip'],
    accessory: ['horizontal_adduction', 'shoulder_abduction', 'elbow_extension'],
  },
  legs: {
    main: ['squat', 'lunge', 'hinge', 'hip_extension'],
    accessory: ['knee_extension', 'knee_flexion', 'plantar_flexion', 'hip_abduction', 'hip_adduction'],
  },
  core: {
    main: [
      'anti_extension',
      'anti_rotation',
      'anti_lateral_flexion',
      'trunk_flexion',
      'trunk_lateral_flexion',
      'trunk_rotation',
      'hip_flexion',
    ],
    accessory: ['trunk_extension'],
  },
});

export const HYBRID_PATTERN_TEXT: Readonly<Record<HybridPattern, LocalizedText>> = Object.freeze({
  pull: { ar: 'سحب (عقلة، تجديف)', en: 'Pull (pull-ups, rows)' },
  push: { ar: 'دفع (ضغط، متوازي، ضغط كتف)', en: 'Push (push-ups, dips, overhead presses)' },
  legs: { ar: 'رجل (سكوات، ديدلفت، جسر الحوض)', en: 'Legs (squats, deadlifts, glute bridges)' },
  core: { ar: 'بطن وجذع', en: 'Core' },
});

/** Its name without the bodyweight examples behind it, which would be wrong where it is trained with weights. */
export function hybridGroupName(group: HybridPattern): LocalizedText {
  const { ar, en } = HYBRID_PATTERN_TEXT[group];
  const bare = (label: string) => label.replace(/ \(.*\)$/, '');
  return { ar: bare(ar), en: bare(en) };
}

/** The ladders that train the groups. */
export const hybridLadders = (patterns: Iterable<HybridPattern>): Set<CalisthenicsLadderId> =>
  new Set([...patterns].flatMap((pattern) => HYBRID_PATTERN_LADDERS[pattern]));

const GROUP_OF_LADDER: ReadonlyMap<string, HybridPattern> = new Map(
  HYBRID_PATTERNS.flatMap((pattern) =>
    HYBRID_PATTERN_LADDERS[pattern].map((ladder) => [ladder, pattern] as const),
  ),
);

/** The group that a ladder trains; undefined for a skill. */
export const hybridGroupOfLadder = (ladderId: string): HybridPattern | undefined =>
  GROUP_OF_LADDER.get(ladderId);

/** Tells which gym lifts a session may hold beside the groups trained with bodyweight. */
export function hybridGymFilter(
  kind: HybridSessionKind,
  bodyweightPatterns: ReadonlySet<HybridPattern>,
): (exercise: Pick<ExerciseRecord, 'pattern'>) => boolean {
  if (kind === 'gym') return () => true;
  if (kind === 'mixed') {
    const replaced = gymPatterns((group) => bodyweightPatterns.has(group), ['main']);
    return ({ pattern }) => !replaced.has(pattern);
  }
  const kept = gymPatterns((group) => !bodyweightPatterns.has(group), ['main', 'accessory']);
  return ({ pattern }) => kept.has(pattern);
}

const gymPatterns = (
  isMeant: (group: HybridPattern) => boolean,
  parts: readonly ('main' | 'accessory')[],
): ReadonlySet<MovementPattern> =>
  new Set(
    HYBRID_PATTERNS.filter(isMeant).flatMap((group) =>
      parts.flatMap((part) => HYBRID_PATTERN_GYM[group][part]),
    ),
  );

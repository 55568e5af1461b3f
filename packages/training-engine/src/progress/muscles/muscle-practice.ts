/*
 * Adds up the hard sets of each muscle over a user's log and turns the totals into levels and
 * dated milestones. One walk through the sets does both: each completed set is credited to the
 * muscles of its exercise, and a muscle whose rounded total reaches the next threshold moves up
 * one level. The mastery list and the milestones are two views of that walk, so they agree on
 * every level.
 */
import { type LocalizedText, localeOrder, type MuscleId, remembered, type SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, MUSCLES } from '@velmo/exercise-catalog';
import { firstById } from '../../basics/catalog-index';
import { isCompletedWork } from '../../set-log/strength-history';
import { MASTERY_LEVELS, type MasteryLevel } from '../mastery/mastery-levels';
import { ownSets } from '../own-sets';

export type MuscleMastery = {
  readonly muscleId: MuscleId;
  readonly name: LocalizedText;
  readonly hardSets: number;
  readonly level: MasteryLevel;
  readonly title: LocalizedText;
  /** Hard sets up to the next level; null at the last one. */
  readonly toNext: number | null;
};

/** The moment at which a muscle reached a level. */
export type MuscleMilestone = {
  readonly id: string;
  readonly muscleId: MuscleId;
  readonly level: MasteryLevel;
  readonly title: LocalizedText;
  /** What the level asks for. */
  readonly hardSets: number;
  readonly earnedAtUtc: string;
};

type Question = {
  readonly events: readonly SetEvent[];
  readonly now: string;
  /** Without it the sets of every user count. */
  readonly userId?: string | undefined;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
};

/** What a muscle has done so far. One-sided sets count half, as do those in which it only helps. */
type Practice = { readonly muscleId: MuscleId; hardSets: number; level: MasteryLevel };
type Credit = { readonly practice: Practice; readonly hardSets: number };

/** By level. */
const HARD_SETS = [0, 1, 25, 75, 200, 500] as const;
/**
 * Level 1 takes a single set, even a half one since 0.5 rounds to 1, and earns no milestone.
 */
const FIRST_MILESTONE = 2;
/**
 * A role that isn't listed here earns the muscle nothing.
 */
const ROLE_CREDIT: Readonly<Partial<Record<ExerciseRecord['muscles'][number]['role'], number>>> = {
  direct: 1,
  indirect: 0.5,
};

/** How practised each muscle is, the most practised first. */
export function muscleMastery({ events, now, userId, catalog = EXERCISES }: Question): MuscleMastery[] {
  const { practices } = practiceOf(ownSets(events, userId, now), catalog);
  return MUSCLES.map(({ id, name }) => {
    const { hardSets, level } = practices.get(id) ?? { hardSets: 0, level: 0 };
    // Undefined at the last level, which makes toNext null. Below it, 30.5 hard sets round to 31
    // at level 2 and leave 44 up to 75.
    const next = HARD_SETS[level + 1];
    const whole = Math.round(hardSets);
    return {
      muscleId: id,
      name,
      hardSets: whole,
      level,
      title: MASTERY_LEVELS[level],
      toNext: next === undefined ? null : next - whole,
    };
  }).sort((a, b) => b.hardSets - a.hardSets);
}

/** When the muscles reached their levels from the second on, newest first. */
export const deriveMuscleMilestones = ({
  events,
  now,
  userId,
  catalog = EXERCISES,
}: Question): readonly MuscleMilestone[] => practiceOf(ownSets(events, userId, now), catalog).milestones;

const practiceOf = remembered((sets: readonly SetEvent[], catalog: readonly ExerciseRecord[]) => {
  const practices = new Map(MUSCLES.map(({ id }): [MuscleId, Practice] => [id, unpractised(id)]));
  const creditsOf = creditsByExercise(practices, catalog);
  const milestones: MuscleMilestone[] = [];
  // A milestone takes the date of the set that crossed the threshold, so this walk relies on
  // getting the sets oldest first.
  for (const set of sets) {
    if (!isCompletedWork(set)) continue;
    const share = set.side === 'left' || set.side === 'right' ? 0.5 : 1;
    for (const { practice, hardSets } of creditsOf(set.exerciseId)) {
      // A left-sided set in which the muscle only helps adds 0.5 × 0.5 = 0.25.
      practice.hardSets += hardSets * share;
      const level = practice.level + 1;
      // One level at a time is enough: a credit is at most 1, so a rounded total can't jump over a
      // threshold. At the last level there is no next one to compare with.
      if (!isLevel(level) || Math.round(practice.hardSets) < HARD_SETS[level]) continue;
      // Must come before the milestone is made, which reads the new level from the practice.
      practice.level = level;
      if (level >= FIRST_MILESTONE) milestones.push(milestoneOf(practice, set.occurredAtUtc));
    }
  }
  milestones.sort((a, b) => localeOrder(b.earnedAtUtc, a.earnedAtUtc) || localeOrder(a.id, b.id));
  return { practices, milestones };
});

const unpractised = (muscleId: MuscleId): Practice => ({ muscleId, hardSets: 0, level: 0 });

const isLevel = (level: number): level is MasteryLevel => level < HARD_SETS.length;

/** Answers what a set of an exercise adds to whom. */
function creditsByExercise(
  practices: ReadonlyMap<MuscleId, Practice>,
  catalog: readonly ExerciseRecord[],
): (exerciseId: string) => readonly Credit[] {
  const exercises = firstById(catalog);
  // Belongs to one walk only: the credits point at that walk's own practices, whose totals grow
  // through them. Kept any longer, they would add to the totals of an earlier walk.
  const known = new Map<string, readonly Credit[]>();
  return (exerciseId) => {
    const credits =
      known.get(exerciseId) ??
      (exercises.get(exerciseId)?.muscles ?? []).flatMap(({ muscleId, role }): Credit[] => {
        const practice = practices.get(muscleId);
        const hardSets = ROLE_CREDIT[role];
        // Muscles outside the list and roles without credit drop out; an exercise that the catalog
        // lacks gives an empty list.
        return practice && hardSets ? [{ practice, hardSets }] : [];
      });
    known.set(exerciseId, credits);
    return credits;
  };
}

/**
 * A muscle reaches a level once, so muscle and level make the id unique. The hard sets are the
 * threshold, not the muscle's total.
 */
const milestoneOf = ({ muscleId, level }: Practice, earnedAtUtc: string): MuscleMilestone => ({
  id: `muscle-${muscleId}-${level}`,
  muscleId,
  level,
  title: MASTERY_LEVELS[level],
  hardSets: HARD_SETS[level],
  earnedAtUtc,
});

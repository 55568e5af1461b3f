import {
  type EndProgramAdjustments,
  MAX_PROGRAM_ADJUSTMENTS,
  type ProgramAdjustment,
  type TrainingProfile,
} from '@velmo/contracts';
import { daysPassed } from '../basics/days';

/** Whether the program is changed at `now`; a change ends just before its end. */
export function isAdjustmentActive(adjustment: ProgramAdjustment, now: string): boolean {
  return Date.parse(adjustment.startsAtUtc) <= Date.parse(now) && endsAfter(adjustment, now);
}

/** The changes of the program that are in force. */
export const activeProgramAdjustments = (
  { programAdjustments = [] }: { readonly programAdjustments?: readonly ProgramAdjustment[] | undefined },
  now: string,
): ProgramAdjustment[] => programAdjustments.filter((adjustment) => isAdjustmentActive(adjustment, now));

/** The exercises that the user wants to do without, for ever or for some weeks. */
export const avoidedExercises = (
  profile: Pick<TrainingProfile, 'excludedExerciseIds' | 'programAdjustments'>,
  now: string,
): ReadonlySet<string> => {
  const avoiding = (profile.programAdjustments ?? []).filter(
    (adjustment) => adjustment.kind === 'avoidExercise' && endsAfter(adjustment, now),
  );
  return new Set([...profile.excludedExerciseIds, ...avoiding.flatMap(({ exerciseIds }) => exerciseIds)]);
};

/**
 * Whether a wish leaves nothing of an earlier one, be it the same or, of muscles, the contrary: the last word counts. Only an
 * injury that is told again never ends sooner for it.
 */
export function isOverruled(earlier: ProgramAdjustment, later: ProgramAdjustment): boolean {
  if (earlier.muscles.length > 0) return areAllIn(earlier.muscles, later.muscles);
  const endsSooner = later.endsAtUtc !== null && endsAfter(earlier, later.endsAtUtc);
  return (
    earlier.kind === later.kind &&
    !(earlier.kind === 'injury' && endsSooner) &&
    areAllIn(earlier.exerciseIds, later.exerciseIds) &&
    areAllIn(earlier.regions, later.regions)
  );
}

const areAllIn = (some: readonly string[], all: readonly string[]): boolean =>
  some.every((each) => all.includes(each));

/** The adjustment ended now; one that is still to start ends right after its start. */
export function endAdjustment(adjustment: ProgramAdjustment, now: string): ProgramAdjustment {
  const startMs = Date.parse(adjustment.startsAtUtc);
  const endsAtUtc = Date.parse(now) > startMs ? now : new Date(startMs + 1).toISOString();
  return { ...adjustment, endsAtUtc };
}

/** The list with the active adjustments ended that were asked for. Muscles ask for those that touch one of them. */
export const endProgramAdjustments = (
  adjustments: readonly ProgramAdjustment[],
  { kinds, muscles }: EndProgramAdjustments,
  now: string,
): ProgramAdjustment[] =>
  adjustments.map((adjustment) => {
    const isMeant =
      kinds.includes(adjustment.kind) &&
      (muscles.length === 0 || muscles.some((muscle) => adjustment.muscles.includes(muscle)));
    return isMeant && isAdjustmentActive(adjustment, now) ? endAdjustment(adjustment, now) : adjustment;
  });

/**
 * What to store of a list, in the order of their starts: nothing that has ended but injuries, for plans bring back with
 * less weight what these have kept out. When they are too many, the oldest go; first what has ended, then what asks for
 * more work, then what was only swapped, last what keeps the user from harm. The latest stays.
 */
export function pruneProgramAdjustments(
  adjustments: readonly ProgramAdjustment[],
  now: string,
): ProgramAdjustment[] {
  const kept = adjustments
    .filter((adjustment) => endsAfter(adjustment, now) || hasJustHealed(adjustment, now))
    .sort((a, b) => Date.parse(a.startsAtUtc) - Date.parse(b.startsAtUtc));
  if (kept.length <= MAX_PROGRAM_ADJUSTMENTS) return kept;
  const older = kept.slice(0, -1);
  const dispensable = [
    ...older.filter((adjustment) => !endsAfter(adjustment, now)),
    ...FIRST_TO_GO.flatMap((goes) => older.filter(goes)),
  ];
  const dropped = new Set([...new Set(dispensable)].slice(0, kept.length - MAX_PROGRAM_ADJUSTMENTS));
  return kept.filter((adjustment) => !dropped.has(adjustment));
}

const FIRST_TO_GO: readonly ((adjustment: ProgramAdjustment) => boolean)[] = [
  ({ kind }) => kind === 'focusMuscle' || kind === 'laggingMuscle',
  ({ kind }) => kind === 'reduceMuscle',
  ({ reason }) => reason === 'bored',
  ({ reason }) => reason === 'tooHard',
  () => true,
];

const endsAfter = ({ endsAtUtc }: ProgramAdjustment, now: string): boolean =>
  endsAtUtc === null || Date.parse(endsAtUtc) > Date.parse(now);

/** After so long every lift that an injury had kept out has been taken up again, or starts anew. */
const REMEMBERED_DAYS = 42;

/** A pain that is gone the next day costs no strength, and may have been a slip. */
export const SHORTEST_INJURY_DAYS = 2;

function hasJustHealed({ kind, startsAtUtc, endsAtUtc }: ProgramAdjustment, now: string): boolean {
  if (kind !== 'injury' || endsAtUtc === null) return false;
  return (
    daysPassed(startsAtUtc, endsAtUtc) >= SHORTEST_INJURY_DAYS && daysPassed(endsAtUtc, now) < REMEMBERED_DAYS
  );
}

import { type CalisthenicsLadderId, resolveTrainingStyle } from '@velmo/contracts';
import {
  type CalisthenicsLadder,
  exerciseById,
  type LadderStep,
  ladderStepOf,
} from '@velmo/exercise-catalog';
import {
  type CalisthenicsCheckIn,
  calisthenicsCheckIn,
  calisthenicsOverview,
  eventsOfUser,
  hybridLadders,
  hybridSettings,
  isTimedStep,
  type LadderInput,
  type LadderOverview,
  type LadderPosition,
  type LadderPositions,
  type LadderSteps,
  ladderPositions,
  performedSets,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

type Climber = Pick<AppState, 'profile' | 'equipment' | 'sets' | 'id'>;

/** What the ladders say at one moment. */
export type LadderStanding = {
  /** What all of it was worked out from. */
  readonly input: LadderInput;
  /** Of every ladder, also of those that aren't trained. */
  readonly positions: LadderPositions;
  /** Of each ladder that the user trains or would train. */
  readonly overview: readonly LadderOverview[];
  /** Those of the program: a hybrid leaves some groups to the gym. */
  readonly skills: readonly LadderOverview[];
  readonly ladders: readonly LadderOverview[];
  /** How many of the program's went up, now or in the last two weeks. */
  readonly levelledUp: number;
  /** Only while the user does calisthenics. */
  readonly checkIn: CalisthenicsCheckIn | undefined;
};

/** What the engine asks about the ladders. The same log gives the very same list of sets. */
export const ladderInput = ({ profile, equipment, sets, id }: Climber, now: string): LadderInput => ({
  profile,
  equipment,
  now,
  events: eventsOfUser(performedSets(sets, now), id),
});

/** Reads the whole log: once for each change, and never before the screen stands. */
export function ladderStanding(climber: Climber, now: string): LadderStanding {
  const { profile } = climber;
  const input = ladderInput(climber, now);
  const overview = calisthenicsOverview(input);
  const isHybrid = resolveTrainingStyle(profile) === 'hybrid_calisthenics';
  const chosen = isHybrid && hybridLadders(hybridSettings(profile).bodyweightPatterns);
  const skills = overview.filter(({ ladder }) => ladder.kind === 'skill');
  const ladders = overview.filter(
    ({ ladder }) => ladder.kind !== 'skill' && (!chosen || chosen.has(ladder.id)),
  );
  const checkIn =
    isHybrid || profile.goal === 'calisthenics'
      ? calisthenicsCheckIn({ ...input, daysPerWeek: profile.daysPerWeek })
      : undefined;
  const wentUp = ({ ladder, position }: LadderOverview) =>
    position.status === 'levelUp' || checkIn?.levelledUp.includes(ladder.id);
  return {
    input,
    positions: ladderPositions(input),
    overview,
    skills,
    ladders,
    levelledUp: [...skills, ...ladders].filter(wentUp).length,
    checkIn,
  };
}

export type ShownStep = { readonly step: LadderStep; readonly index: number };

/** The steps that the user can come to, each with its place on the whole ladder. */
export const shownSteps = ({ steps }: CalisthenicsLadder, weighted: boolean): ShownStep[] =>
  steps
    .map((step, index) => ({ step, index }))
    .filter(({ step }) => (weighted || !step.weighted) && exerciseById(step.exerciseId) !== undefined);

/** How far the user has climbed, counted in the steps shown. */
export function climbed(
  { ladder, position }: Pick<LadderOverview, 'ladder' | 'position'>,
  weighted: boolean,
): { readonly total: number; readonly current: number } {
  const steps = shownSteps(ladder, weighted);
  return {
    total: Math.max(1, steps.length),
    current: steps.filter(({ index }) => index < position.step).length,
  };
}

/** A result that the user still has to show before a gate opens. */
export type MissingResult = {
  readonly exerciseId: string;
  readonly isTimed: boolean;
  readonly minBest: number;
  readonly best: number;
};

export const missingResults = ({
  requirements = [],
}: Pick<LadderPosition, 'requirements'>): MissingResult[] =>
  requirements.flatMap(({ met, minBest, atLeast, best }) => {
    if (met || minBest === undefined || !exerciseById(atLeast)) return [];
    const step = ladderStepOf(atLeast)?.step;
    const isTimed = step !== undefined && isTimedStep(step);
    return [{ exerciseId: atLeast, isTimed, minBest, best: best ?? 0 }];
  });

/** The present steps, of all ladders or of some. */
export const stepsOf = (
  positions: LadderPositions,
  ladders = Object.keys(positions) as readonly CalisthenicsLadderId[],
): LadderSteps => Object.fromEntries(ladders.map((id) => [id, positions[id].step]));

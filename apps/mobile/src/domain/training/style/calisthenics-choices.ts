import {
  type CalisthenicsLadderId,
  type CalisthenicsSettings,
  type CalisthenicsSkill,
  type EquipmentProfile,
  MS_PER_DAY,
  type TrainingProfile,
} from '@velmo/contracts';
import { calisthenicsLadder } from '@velmo/exercise-catalog';
import {
  applyCheckIn,
  type CalisthenicsCheckInAnswer,
  type CalisthenicsFocus,
  calisthenicsSettings,
  isStraightArmSkill,
  type LadderPositions,
  type LadderSteps,
  LEVEL_CHECK_DAYS,
  type LevelCheck,
  MAX_STRAIGHT_ARM_SKILLS,
  type PlacementAnswers,
  placementLevels,
  type ResolvedCalisthenicsSettings,
  weightedSteps,
} from '@velmo/training-engine';

// Each gives the profile with one choice made, and counts as one change of the user's preferences.

/** Takes a skill up or lets go of it. Of the skills that strain straight arms, the oldest makes room. */
export function toggleSkill(
  profile: TrainingProfile,
  skill: CalisthenicsSkill,
  atUtc: string,
): TrainingProfile {
  return withSettings(profile, atUtc, (settings) => {
    const { skills } = settings;
    if (skills.includes(skill)) return { ...settings, skills: skills.filter((other) => other !== skill) };
    const wanted = [...skills, skill];
    const straight = wanted.filter(isStraightArmSkill);
    const oldest =
      straight.length > MAX_STRAIGHT_ARM_SKILLS && isStraightArmSkill(skill) ? straight[0] : undefined;
    return { ...settings, skills: wanted.filter((other) => other !== oldest) };
  });
}

export function setLadderLevel(
  profile: TrainingProfile,
  ladder: CalisthenicsLadderId,
  step: number,
  atUtc: string,
  source: Level['source'] = 'user',
): TrainingProfile {
  const last = (calisthenicsLadder(ladder)?.steps.length ?? 1) - 1;
  const level = { step: Math.min(last, Math.max(0, Math.round(step))), atUtc, source };
  return withSettings(profile, atUtc, (settings) => ({
    ...settings,
    levels: { ...settings.levels, [ladder]: level },
  }));
}

/** `steps` are the present ones: who is past the weighted pull-up or dip goes back to it. */
export const setWeighted = (
  profile: TrainingProfile,
  weighted: boolean,
  atUtc: string,
  steps: LadderSteps = {},
): TrainingProfile =>
  withSettings(profile, atUtc, (settings) => ({
    ...settings,
    weighted,
    levels: { ...settings.levels, ...(weighted && levelsAt(weightedSteps(steps), atUtc, 'user')) },
  }));

/** Strength is what the settings mean without a focus. */
export const setFocus = (
  profile: TrainingProfile,
  focus: CalisthenicsFocus,
  atUtc: string,
): TrainingProfile =>
  withSettings(profile, atUtc, ({ focus: _replaced, goalBefore: _outdated, ...settings }) =>
    focus === 'strength' ? settings : { ...settings, focus },
  );

/** Sets the ladders that the answers of a level check reach, and names them. */
export function applyPlacement(
  profile: TrainingProfile,
  answers: PlacementAnswers,
  atUtc: string,
  positions?: LadderPositions,
): { readonly profile: TrainingProfile; readonly placed: readonly CalisthenicsLadderId[] } {
  const { weighted } = calisthenicsSettings(profile, atUtc);
  const steps = placementLevels(answers, { weighted, positions });
  const placed = Object.keys(steps) as CalisthenicsLadderId[];
  const checked = withSettings(profile, atUtc, (settings) => ({
    ...settings,
    levels: { ...settings.levels, ...levelsAt(steps, atUtc, 'check') },
  }));
  return { profile: checked, placed };
}

/** `steps` are the present ones of the ladders on which the user may step back. */
export const applyCheckInAnswer = (
  profile: TrainingProfile,
  answer: CalisthenicsCheckInAnswer,
  steps: LadderSteps,
  atUtc: string,
  equipment?: EquipmentProfile,
): TrainingProfile =>
  withSettings(profile, atUtc, (settings) => applyCheckIn(settings, answer, steps, atUtc, equipment));

/** Under this name a skipped level check is remembered. Each four weeks after a check it asks once more. */
export function levelCheckSkipKey(
  { kind, lastAtUtc }: LevelCheck,
  { startedAtUtc }: Pick<CalisthenicsSettings, 'startedAtUtc'>,
  now: string,
): string {
  if (kind === 'first' || lastAtUtc === null) return `cali.levelCheck.skip.first.${startedAtUtc}`;
  const periods = (Date.parse(now) - Date.parse(lastAtUtc)) / (LEVEL_CHECK_DAYS * MS_PER_DAY);
  return `cali.levelCheck.skip.retest.${lastAtUtc}.${Math.floor(periods)}`;
}

type Level = NonNullable<CalisthenicsSettings['levels'][CalisthenicsLadderId]>;

const levelsAt = (
  steps: LadderSteps,
  atUtc: string,
  source: Level['source'],
): CalisthenicsSettings['levels'] =>
  Object.fromEntries(Object.entries(steps).map(([ladder, step]) => [ladder, { step, atUtc, source }]));

const withSettings = (
  profile: TrainingProfile,
  atUtc: string,
  change: (settings: ResolvedCalisthenicsSettings) => CalisthenicsSettings,
): TrainingProfile => ({
  ...profile,
  calisthenics: change(calisthenicsSettings(profile, atUtc)),
});

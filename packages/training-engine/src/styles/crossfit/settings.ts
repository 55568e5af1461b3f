import {
  type CrossfitSettings,
  type CrossfitSkill,
  type CrossfitTier,
  crossfitSkillSchema,
  type TrainingProfile,
} from '@velmo/contracts';

type Stored<Key extends keyof CrossfitSettings> = NonNullable<CrossfitSettings[Key]>;

/** The user's CrossFit settings with their defaults. */
export type ResolvedCrossfitSettings = {
  readonly level: CrossfitTier;
  /** Whose written loads are shown. */
  readonly division: Stored<'division'> | null;
  /** The movements that the user can do. */
  readonly skills: ReadonlySet<CrossfitSkill>;
  readonly movementStyle: Stored<'movementStyle'>;
  readonly focus: Stored<'focus'>;
  readonly runSpace: boolean;
  readonly startedAtUtc: string | null;
  /** What the user chose for the next workout alone, as long as it lasts. */
  readonly today: Stored<'today'> | null;
  /** The oldest first. */
  readonly scores: Stored<'scores'>;
};

type Experience = TrainingProfile['experience'];

/** In the order in which lists show them. */
export const CROSSFIT_SKILLS: readonly CrossfitSkill[] = Object.freeze(crossfitSkillSchema.options);

/** Without `now` a choice for the next workout counts however old it is. */
export function crossfitSettings(
  { crossfit = {}, experience }: Pick<TrainingProfile, 'crossfit' | 'experience'>,
  now?: string,
): ResolvedCrossfitSettings {
  return {
    level: crossfit.level ?? defaultCrossfitLevel(experience),
    division: crossfit.division ?? null,
    skills: new Set(crossfit.skills ?? defaultCrossfitSkills(experience)),
    movementStyle: crossfit.movementStyle ?? 'standard',
    focus: crossfit.focus ?? 'balanced',
    runSpace: crossfit.runSpace ?? true,
    startedAtUtc: crossfit.startedAtUtc ?? null,
    today: crossfit.today && isBefore(now, crossfit.today.untilUtc) ? crossfit.today : null,
    scores: crossfit.scores ?? [],
  };
}

export function defaultCrossfitLevel(experience?: Experience): CrossfitTier {
  if (experience === 'beginner') return 'foundations';
  return experience === 'intermediate' ? 'scaled' : 'rx';
}

export function defaultCrossfitSkills(experience?: Experience): CrossfitSkill[] {
  if (experience === 'beginner') return [];
  if (experience === 'intermediate') return ['pull_up'];
  return ['pull_up', 'kipping', 'toes_to_bar', 'double_under', 'olympic_lifts'];
}

const isBefore = (now: string | undefined, untilUtc: string): boolean =>
  now === undefined || Date.parse(now) < Date.parse(untilUtc);

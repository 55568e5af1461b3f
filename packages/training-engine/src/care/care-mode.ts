import type { CareArea, CareCheckIn, CareMode } from '@velmo/contracts';
import { CARE_AREAS } from './care-areas';
import { careRedFlagActive } from './screening';

export type CareStage = 1 | 2 | 3;

type CareChoices = Pick<CareMode, 'areas' | 'plan' | 'sessionsPerWeek' | 'sessionMinutes'> & {
  readonly herniaClearance?: boolean | undefined;
  readonly now: string;
};

/** The area's stage; whatever isn't one counts as the first. */
export function careStage({ stages }: Pick<CareMode, 'stages'>, area: CareArea): CareStage {
  const stage = stages[area];
  return stage === 2 || stage === 3 ? stage : 1;
}

/** Moves an area to a stage, which begins at `atUtc`. */
export function withCareStage(care: CareMode, area: CareArea, stage: CareStage, atUtc: string): CareMode {
  return {
    ...care,
    stages: { ...care.stages, [area]: stage },
    stageStartedAtUtc: { ...care.stageStartedAtUtc, [area]: atUtc },
  };
}

/** Areas that are no longer looked after stand where the last stage begins. */
export const withCareEnded = (care: CareMode, areas: readonly CareArea[], atUtc: string): CareMode =>
  areas.reduce(
    (soFar, area) => (careStage(soFar, area) === 3 ? soFar : withCareStage(soFar, area, 3, atUtc)),
    care,
  );

/** Care mode as the user leaves it: what it looked after has hard sets again only some weeks later. */
export const careSwitchedOff = (care: CareMode, now: string): CareMode => ({
  ...care,
  enabled: false,
  switchedOffAtUtc: now,
});

/** Care mode as a first set-up makes it, with the safety questions answered `now`. */
export function newCareMode({
  areas,
  plan,
  sessionsPerWeek,
  sessionMinutes,
  herniaClearance,
  now,
}: CareChoices): CareMode {
  return {
    enabled: true,
    areas,
    stages: forAll(areas, 1),
    stageStartedAtUtc: forAll(areas, now),
    plan,
    sessionsPerWeek,
    sessionMinutes,
    acknowledgedAtUtc: now,
    screenedAtUtc: now,
    ...(areas.includes('hernia') && herniaClearance !== undefined && { herniaClearance }),
    startedAtUtc: now,
  };
}

/**
 * A later set-up, `renewed`, with the progress made so far: the areas that stay keep their stages, and those that leave are
 * remembered, since they have hard sets again only some weeks later. While a warning sign pauses care, only a set-up that
 * asked the general safety questions counts as a new screening.
 */
export function continuedCareMode({
  existing,
  renewed,
  checkIns,
  askedGeneralSigns,
}: {
  readonly existing: CareMode;
  readonly renewed: CareMode;
  readonly checkIns?: readonly CareCheckIn[] | undefined;
  readonly askedGeneralSigns: boolean;
}): CareMode {
  const isLeft = (area: CareArea) => !renewed.areas.includes(area);
  const { switchedOffAtUtc = renewed.startedAtUtc } = existing;
  const before = withCareEnded(existing, existing.areas.filter(isLeft), switchedOffAtUtc);
  const known = CARE_AREAS.filter(
    (area) => existing.areas.includes(area) || (isLeft(area) && existing.stages[area] !== undefined),
  );
  const staysPaused = !askedGeneralSigns && careRedFlagActive(existing, checkIns);
  const care = {
    ...renewed,
    startedAtUtc: existing.startedAtUtc,
    screenedAtUtc: staysPaused ? existing.screenedAtUtc : renewed.screenedAtUtc,
  };
  return known.reduce(
    (soFar, area) =>
      withCareStage(
        soFar,
        area,
        careStage(before, area),
        before.stageStartedAtUtc[area] ?? before.startedAtUtc,
      ),
    care,
  );
}

const forAll = <Value>(areas: readonly CareArea[], value: Value): Partial<Record<CareArea, Value>> =>
  Object.fromEntries(areas.map((area) => [area, value]));

import type { CareArea, CareCheckIn, CareMode, TrainingProfile } from '@velmo/contracts';
import { CARE_RED_FLAGS, type CareRedFlag } from './red-flags';

/** What the marked signs add up to, the gravest first. */
export type CareScreeningLevel = CareRedFlag['level'] | 'clear';

const NEVER_SCREENED = { screenedAtUtc: '' };
const LEVELS = ['emergency', 'doctor', 'caution'] as const;

/** The signs to ask for, the general ones among them. */
export function careRedFlagsFor(areas: readonly CareArea[]): CareRedFlag[] {
  const isChosen = (area: CareRedFlag['area']) => area === 'general' || areas.includes(area);
  return CARE_RED_FLAGS.filter(
    ({ area, also = [], except = [] }) => [area, ...also].some(isChosen) && !except.some(isChosen),
  );
}

export function careScreeningResult(markedIds: readonly string[]): CareScreeningLevel {
  const marked = CARE_RED_FLAGS.filter(({ id }) => markedIds.includes(id));
  return LEVELS.find((level) => marked.some((flag) => flag.level === level)) ?? 'clear';
}

/**
 * Whether nobody may train, whatever was planned: after a warning sign, until the safety questions are answered
 * anew. Switching care mode off, or removing it, doesn't answer them. Everything that gives or starts a workout
 * asks this.
 */
export const isTrainingStopped = ({
  profile,
  careCheckIns,
}: {
  readonly profile: Pick<TrainingProfile, 'careMode'>;
  readonly careCheckIns?: readonly CareCheckIn[] | undefined;
}): boolean => careRedFlagActive(profile.careMode ?? NEVER_SCREENED, careCheckIns);

/** Whether a warning sign reported since the last screening keeps care paused. */
export const careRedFlagActive = (
  { screenedAtUtc }: Pick<CareMode, 'screenedAtUtc'>,
  checkIns: readonly Pick<CareCheckIn, 'atUtc' | 'redFlag'>[] = [],
): boolean => checkIns.some((checkIn) => isSignAfter(screenedAtUtc, checkIn));

/**
 * What can't be read never hides a warning sign: a time that isn't one counts as later, an answer that is missing as
 * a yes.
 */
export const isSignAfter = (
  screenedAtUtc: string,
  { atUtc, redFlag }: Pick<CareCheckIn, 'atUtc' | 'redFlag'>,
): boolean => redFlag !== false && !(Date.parse(atUtc) <= Date.parse(screenedAtUtc));

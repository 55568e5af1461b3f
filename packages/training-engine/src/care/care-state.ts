import {
  type AdaptiveLimits,
  adaptiveLimitsSchema,
  type CareArea,
  type CareCheckIn,
  type CareMode,
  careModeSchema,
  localeOrder,
  type TrainingProfile,
} from '@velmo/contracts';
import { clamp } from '../basics/numbers';
import { activeCareMode } from './active-care-mode';
import { type CareStage, withCareStage } from './care-mode';

type ProfileState = { readonly profile: TrainingProfile; readonly nextWorkoutPreview?: unknown };
type ScreenedState = ProfileState & Pick<CheckInState, 'careCheckIns'>;
type CheckInState = {
  readonly careCheckIns?: readonly CareCheckIn[];
  readonly nextWorkoutPreview?: unknown;
};

const MAX_CHECK_INS = 90;
const MAX_PAIN = 10;

export const careMode = ({ profile }: Pick<ProfileState, 'profile'>): CareMode | null =>
  activeCareMode(profile);

export const careCheckInFor = (
  { careCheckIns = [] }: Pick<CheckInState, 'careCheckIns'>,
  sessionId: string,
): CareCheckIn | undefined => careCheckIns.find((checkIn) => checkIn.sessionId === sessionId);

/** Stores the care mode; without one, removes it. Throws for a record that breaks the limits. */
export function withCareMode<State extends ScreenedState>(state: State, care?: CareMode): State {
  const changed = withProfileField(state, 'careMode', care && validCareMode(care));
  const before = state.profile.careMode?.screenedAtUtc;
  const isScreened = care && (!before || Date.parse(care.screenedAtUtc) > Date.parse(before));
  return isScreened ? withAnsweredSigns(changed, care.screenedAtUtc) : changed;
}

/** Moves an area to a stage, which begins at `atUtc`. */
export function withStage<State extends ProfileState>(
  state: State,
  area: CareArea,
  stage: CareStage,
  atUtc: string,
): State {
  const care = state.profile.careMode;
  return care ? withCareMode(state, withCareStage(care, area, stage, atUtc)) : state;
}

/**
 * Stores the session's check-in in place of its earlier one. A warning sign stays for the whole session: no
 * harmless answer takes its place.
 */
export function withCareCheckIn<State extends CheckInState>(state: State, checkIn: CareCheckIn): State {
  if (!checkIn.redFlag && careCheckInFor(state, checkIn.sessionId)?.redFlag) return state;
  const others = (state.careCheckIns ?? []).filter(({ sessionId }) => sessionId !== checkIn.sessionId);
  const rated = {
    ...checkIn,
    painBefore: wholePain(checkIn.painBefore),
    painAfter: checkIn.painAfter === null ? null : wholePain(checkIn.painAfter),
  };
  const careCheckIns = [...others, rated].sort(byTime).slice(-MAX_CHECK_INS);
  return withoutPreview({ ...state, careCheckIns });
}

/** Stores what the user's body rules out; limits that rule nothing out are removed. */
export function withAdaptiveLimits<State extends ProfileState>(state: State, limits?: AdaptiveLimits): State {
  return withProfileField(
    state,
    'adaptiveLimits',
    limits && limitsAnything(limits) ? validLimits(limits) : undefined,
  );
}

function withProfileField<State extends ProfileState, Field extends 'careMode' | 'adaptiveLimits'>(
  state: State,
  field: Field,
  value: TrainingProfile[Field] | undefined,
): State {
  const profile = { ...state.profile, preferenceVersion: state.profile.preferenceVersion + 1 };
  delete profile[field];
  if (value) profile[field] = value;
  return withoutPreview({ ...state, profile });
}

/**
 * A warning sign of a phone whose clock was ahead lies in the future; unless it is set back, no answers would ever
 * end its stop.
 */
function withAnsweredSigns<State extends ScreenedState>(state: State, answeredAtUtc: string): State {
  const isAhead = ({ redFlag, atUtc }: CareCheckIn) =>
    redFlag && Date.parse(atUtc) > Date.parse(answeredAtUtc);
  if (!state.careCheckIns?.some(isAhead)) return state;
  const careCheckIns = state.careCheckIns
    .map((checkIn) => (isAhead(checkIn) ? { ...checkIn, atUtc: answeredAtUtc } : checkIn))
    .sort(byTime);
  return { ...state, careCheckIns };
}

const byTime = (a: CareCheckIn, b: CareCheckIn): number => localeOrder(a.atUtc, b.atUtc);

/** The next workout was planned for what has changed now. */
function withoutPreview<State extends { readonly nextWorkoutPreview?: unknown }>(state: State): State {
  const { nextWorkoutPreview: _outdated, ...rest } = state;
  return rest as State;
}

function validCareMode(care: CareMode): CareMode {
  if (!careModeSchema.safeParse(care).success) throw new Error('Invalid care mode');
  return care;
}

function validLimits(limits: AdaptiveLimits): AdaptiveLimits {
  if (!adaptiveLimitsSchema.safeParse(limits).success) throw new Error('Invalid adaptive limits');
  return limits;
}

const limitsAnything = ({ seatedOnly, noLegWork, arm, leg, noFloor, noImpact }: AdaptiveLimits): boolean =>
  [seatedOnly, noLegWork, arm, leg, noFloor, noImpact].some(Boolean);

/** On the scale from 0 to 10; an unreadable rating counts as the highest. */
const wholePain = (pain: number): number =>
  Number.isNaN(pain) ? MAX_PAIN : clamp(Math.round(pain), 0, MAX_PAIN);

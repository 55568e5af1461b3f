import {
  type AdaptiveLimits,
  adaptiveLimitsSchema,
  type CareArea,
  type CareCheckIn,
  type CareMode,
  careModeSchema,
  dayOrUtcDay,
  localeOrder,
  MAX_REST_DAYS,
  shiftDate,
  type TrainingProfile,
} from '@velmo/contracts';
import { clamp } from '../basics/numbers';
import { activeCareMode } from './active-care-mode';
import { type CareStage, withCareStage } from './care-mode';
import { isSignAfter } from './screening';

type ProfileState = { readonly profile: TrainingProfile; readonly nextWorkoutPreview?: unknown };
type ScreenedState = ProfileState & Pick<CheckInState, 'careCheckIns'>;
type CheckInState = {
  readonly profile?: Pick<TrainingProfile, 'careMode'>;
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

/**
 * Stores the care mode; without one, removes it. Another time of screening means that the safety questions were
 * answered anew, also when a clock that was set back makes it the earlier one. Throws for a record that breaks the
 * limits.
 */
export function withCareMode<State extends ScreenedState>(state: State, care?: CareMode): State {
  const changed = withProfileField(state, 'careMode', care && validCareMode(care));
  const before = state.profile.careMode?.screenedAtUtc;
  const isScreened = care && (!before || Date.parse(care.screenedAtUtc) !== Date.parse(before));
  if (!isScreened) return changed;
  const signs = (state.careCheckIns ?? []).filter((checkIn) => isSignAfter(before ?? '', checkIn));
  return withAnsweredSigns(withRestSince(changed, signs, care.screenedAtUtc), care.screenedAtUtc);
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
  const earlier = careCheckInFor(state, checkIn.sessionId);
  if (!checkIn.redFlag && earlier?.redFlag) return state;
  const isNewSign = checkIn.redFlag && !(earlier?.redFlag && earlier.atUtc === checkIn.atUtc);
  const others = (state.careCheckIns ?? []).filter(({ sessionId }) => sessionId !== checkIn.sessionId);
  const rated = {
    ...(isNewSign ? afterLastAnswers(checkIn, state.profile?.careMode) : checkIn),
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
 * A new warning sign comes after the last answers, whatever the clock says: answers dated ahead by a wrong clock would
 * else hide it.
 */
function afterLastAnswers(sign: CareCheckIn, care: CareMode | undefined): CareCheckIn {
  if (!care || isSignAfter(care.screenedAtUtc, sign)) return sign;
  return { ...sign, atUtc: new Date(Date.parse(care.screenedAtUtc) + 1).toISOString() };
}

/** Whom the app told to stop has missed no workout until now, and no run of weeks ends by it. */
function withRestSince<State extends ScreenedState>(
  state: State,
  signs: readonly CareCheckIn[],
  answeredAtUtc: string,
): State {
  const { timezone, restDays = [] } = state.profile;
  const [first] = signs
    .filter(({ atUtc }) => Number.isFinite(Date.parse(atUtc)))
    .map(({ atUtc }) => dayOrUtcDay(atUtc, timezone))
    .sort();
  const today = dayOrUtcDay(answeredAtUtc, timezone);
  const stopped = Array.from({ length: MAX_REST_DAYS }, (_, ago) => shiftDate(today, -ago - 1)).filter(
    (day) => first !== undefined && day >= first,
  );
  if (stopped.length === 0) return state;
  const days = [...new Set([...restDays, ...stopped])].sort().slice(-MAX_REST_DAYS);
  return { ...state, profile: { ...state.profile, restDays: days } };
}

/** New answers come after every warning sign so far; one that is dated ahead of them would else never end its stop. */
function withAnsweredSigns<State extends ScreenedState>(state: State, answeredAtUtc: string): State {
  const isAhead = (checkIn: CareCheckIn) => isSignAfter(answeredAtUtc, checkIn);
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

/** Whoever can move to a machine says nothing else by it. */
const limitsAnything = ({ canTransfer: _isNone, ...limits }: AdaptiveLimits): boolean =>
  Object.values(limits).some(Boolean);

/** On the scale from 0 to 10; an unreadable rating counts as the highest. */
const wholePain = (pain: number): number =>
  Number.isNaN(pain) ? MAX_PAIN : clamp(Math.round(pain), 0, MAX_PAIN);

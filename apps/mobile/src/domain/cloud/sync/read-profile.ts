import { cutText, isTimeZone, type Profile } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { BodyFacts } from '../../../state/records/body-facts';
import { withTableOfSex } from '../../person/body/sex';
import { cloudRecordOf, NO_RECORDS } from '../cloud-records';
import { profileEntity } from '../entities';
import type { Contents, ProfileSnapshot } from '../snapshots';
import { accountCopyOf } from './account-copy';
import { joinProfiles } from './join-profiles';
import { type Joining, joinValues } from './join-versions';
import type { Merging } from './open-state';

const LONGEST_NAME = 30;
const HEIGHT_CM = { min: 120, max: 230 };

export function readProfile(entityId: string, theirs: Contents['profile']): Merging {
  const { snapshot } = theirs;
  return ({ change, wasSent, joining }) => {
    change((state) => {
      // Reading the copy takes as long as checking a record.
      const copy = wasSent && hasSameFacts(state, snapshot) ? undefined : accountCopyOf(state, 'profile');
      const before = wasSent ? (profileEntity(state).payload as Profile) : copy?.payload;
      const next = withProfile(state, entityId, before, theirs, joining);
      const corrected = correctedFacts(state, copy?.snapshot, snapshot);
      const facts = corrected ? { ...next, bodyFacts: { ...next.bodyFacts, ...corrected } } : next;
      return withEarlierLogs(withTableOfSex(facts, state), snapshot.supplementLogs);
    });
    return true;
  };
}

function withProfile(
  state: AppState,
  id: string,
  before: Profile | undefined,
  theirs: Contents['profile'],
  joining: Joining,
): AppState {
  const { payload, snapshot } = theirs;
  const old = (before?.sourceSnapshot ?? {}) as ProfileSnapshot;
  const joined = joinProfiles(old, state, theirs, joining);
  const join = <Value>(known: Value | undefined, own: Value, theirs: Value) =>
    joinValues(known, own, theirs, joining);
  return {
    ...withoutRegionalUnits(state, joined),
    ...joined,
    id,
    // Every phone speaks its own language and lives where it is.
    locale: state.languagePreference ? state.locale : payload.locale,
    timezone:
      state.timezonePreference === 'auto' || !isTimeZone(payload.timezone)
        ? state.timezone
        : join(before?.timezone, state.timezone, payload.timezone),
    ...joinedRegion(state, old, snapshot, joining),
    profile: {
      ...state.profile,
      adult: join(before?.adultConfirmed, state.profile.adult, payload.adultConfirmed),
    },
    ...restoredIdentity(state, payload.displayName, payload.heightCm, snapshot.bodyFacts),
  };
}

/** Those that a phone with an earlier version sends with the profile, but for what was deleted here. */
function withEarlierLogs(state: AppState, sent: AppState['supplementLogs'] = []): AppState {
  const { supplementLogs = [], cloudRecords = NO_RECORDS } = state;
  const held = new Set(supplementLogs.map(({ id }) => id));
  const missing = sent.filter(({ id }) => !held.has(id) && !cloudRecordOf(cloudRecords, id));
  return missing.length === 0 ? state : { ...state, supplementLogs: [...supplementLogs, ...missing] };
}

type Facts = Pick<ProfileSnapshot, 'bodyFacts'>;

const hasSameFacts = ({ bodyFacts: own }: Facts, { bodyFacts: theirs }: Facts): boolean =>
  own?.heightCm === theirs?.heightCm && own?.sex === theirs?.sex;

/** A phone knows its user's body best, but for what it has from the account and was corrected there. */
function correctedFacts(
  { bodyFacts: own }: Facts,
  { bodyFacts: known }: Facts = {},
  { bodyFacts: theirs }: Facts,
): BodyFacts | undefined {
  if (!own || !known || !theirs) return undefined;
  const { heightCm, sex } = theirs;
  return {
    ...(heightCm !== undefined && own.heightCm === known.heightCm && { heightCm }),
    ...(sex !== undefined && own.sex === known.sex && { sex }),
  };
}

function joinedRegion(
  { region: own, countryPreference }: AppState,
  { region: old }: ProfileSnapshot,
  { region: theirs }: ProfileSnapshot,
  joining: Joining,
): Pick<AppState, 'region'> {
  if (!own || !theirs) return theirs ? { region: theirs } : {};
  if (countryPreference !== 'auto') return { region: joinValues(old, own, theirs, joining) };
  const { country } = own;
  return { region: joinValues(old && { ...old, country }, own, { ...theirs, country }, joining) };
}

/** Units that follow the phone's region give way to the user's own, and must not come back with the next look at it. */
function withoutRegionalUnits(state: AppState, { unit, lengthUnit }: ProfileSnapshot): AppState {
  if (state.unitPreference !== 'auto' || (unit === state.unit && lengthUnit === state.lengthUnit))
    return state;
  const { lengthUnit: _regional, ...others } = state;
  return { ...others, unitPreference: 'manual' };
}

/** Who the user is: what this phone knows stays, and the account fills in the rest. */
export function restoredIdentity(
  { identity, bodyFacts }: Pick<AppState, 'identity' | 'bodyFacts'>,
  displayName: string,
  heightCm: number | null,
  cloudFacts: BodyFacts = {},
): Pick<AppState, 'identity' | 'bodyFacts'> {
  const firstName = cutText(displayName.trim(), LONGEST_NAME);
  const isHeight = heightCm !== null && heightCm >= HEIGHT_CM.min && heightCm <= HEIGHT_CM.max;
  const facts = { ...(isHeight && { heightCm }), ...cloudFacts };
  return {
    ...(firstName && !identity?.firstName && { identity: { ...identity, firstName } }),
    ...(Object.keys(facts).length > 0 && { bodyFacts: { ...facts, ...bodyFacts } }),
  };
}

import { cutText, entityPayloadSchemas, type Profile } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { BodyFacts } from '../../../state/records/body-facts';
import { type ProfileSnapshot, snapshotFor } from '../snapshots';
import { withKeptItems } from './kept-items';
import type { Merging } from './open-state';

const LONGEST_NAME = 30;
const HEIGHT_CM = { min: 120, max: 230 };

export function readProfile(entityId: string, value: unknown): Merging {
  const payload = entityPayloadSchemas.profile.parse(value);
  const snapshot = snapshotFor('profile', payload);
  return (state) => {
    state.change((before) => withProfile(before, entityId, payload, snapshot, state.wasSent));
    return true;
  };
}

function withProfile(
  state: AppState,
  id: string,
  payload: Profile,
  snapshot: ProfileSnapshot,
  wasSent: boolean,
): AppState {
  const { region = state.region } = snapshot;
  const country = state.countryPreference === 'auto' ? state.region?.country : undefined;
  return {
    ...withoutRegionalUnits(state, snapshot),
    ...snapshot,
    ...withKeptItems(state, snapshot, wasSent),
    id,
    // Every phone speaks its own language and lives where it is.
    locale: state.languagePreference ? state.locale : payload.locale,
    timezone: state.timezonePreference === 'auto' ? state.timezone : payload.timezone,
    ...(region && { region: country ? { ...region, country } : region }),
    profile: { ...state.profile, adult: payload.adultConfirmed },
    allergies: [...new Set([...state.allergies, ...(snapshot.allergies ?? [])])],
    ...restoredIdentity(state, payload.displayName, payload.heightCm, snapshot.bodyFacts),
  };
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

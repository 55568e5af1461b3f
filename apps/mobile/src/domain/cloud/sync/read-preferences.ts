import {
  canonicalJson,
  type EquipmentStatus,
  entityPayloadSchemas,
  type TrainingPreference,
  type TrainingProfile,
} from '@velmo/contracts';
import { EQUIPMENT } from '@velmo/exercise-catalog';
import { scheduleWeekdays, withScoresOf } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { GymProfile } from '../../../state/records/gym-profile';
import { gymsForState, MAX_GYMS } from '../../places/gyms';
import { type PreferencesSnapshot, snapshotFor } from '../snapshots';
import type { Merging } from './open-state';

const equipmentIds: ReadonlySet<string> = new Set(EQUIPMENT.map(({ id }) => id));
/** A longer list of equipment is cut. */
const MAX_FILTER = 100;

export function readPreferences(entityId: string, value: unknown): Merging {
  const payload = entityPayloadSchemas.preferences.parse(value);
  const snapshot = snapshotFor('preferences', payload);
  if (!payload.equipmentFilter.every((id) => equipmentIds.has(id))) {
    throw new Error('Cloud equipment catalog is unsupported');
  }
  return (state) => {
    state.change((before) => {
      const next = withPreferences(before, entityId, payload, snapshot);
      const isWhole = state.wasSent || !next.gymProfiles;
      const whole = isWhole ? next : { ...next, gymProfiles: withPlacesOf(gymsForState(next), before) };
      return withNewVersion(before.profile, whole);
    });
    return true;
  };
}

function withPreferences(
  state: AppState,
  preferencesId: string,
  payload: TrainingPreference,
  { profile, equipment, gymProfiles }: PreferencesSnapshot,
): AppState {
  const { daysPerWeek, calisthenics, hybridCalisthenics, powerlifting } = payload;
  const crossfit = withScoresOf(payload.crossfit ?? profile.crossfit, state.profile.crossfit);
  const {
    trainingTuning: _tuning,
    trainingTuningStartedAtUtc: _tuningStart,
    trainingFormula: _formula,
    trainingFormulaStartedAtUtc: _formulaStart,
    programAdjustments: _adjustments,
    style: _style,
    ...others
  } = profile;
  return {
    ...state,
    preferencesId,
    ...(gymProfiles && { gymProfiles }),
    profile: {
      ...others,
      id: state.id,
      adult: state.profile.adult,
      approvedSpecialPopulation: false,
      // Every phone lives in the zone that it is in.
      timezone: state.timezone,
      durationMinutes: payload.sessionDurationMinutes,
      daysPerWeek,
      scheduledWeekdays:
        profile.daysPerWeek === daysPerWeek ? profile.scheduledWeekdays : scheduleWeekdays(daysPerWeek),
      goal: payload.goal,
      split: payload.split,
      ...pickPresent(payload, [
        'trainingTuning',
        'trainingTuningStartedAtUtc',
        'trainingFormula',
        'trainingFormulaStartedAtUtc',
        'programAdjustments',
        'style',
      ]),
      ...(calisthenics && {
        calisthenics: {
          ...calisthenics,
          levels: { ...calisthenics.levels, ...profile.calisthenics?.levels },
        },
      }),
      ...(hybridCalisthenics && { hybridCalisthenics }),
      ...(crossfit && { crossfit }),
      ...(powerlifting && { powerlifting }),
      preferenceVersion: profile.preferenceVersion + (isEditedInCloud(payload, profile) ? 1 : 0),
    },
    equipment: { ...equipment, availability: confirmed(equipment.availability, payload.equipmentFilter) },
  };
}

/** The places of one phone, and after them those that only the other knows: nobody tells a place's equipment twice. */
export function withPlacesOf(
  places: readonly GymProfile[],
  other: Pick<AppState, 'gymProfiles' | 'equipment'>,
): readonly GymProfile[] {
  // Who never told of a place has only the one that every phone begins with.
  if (!other.gymProfiles) return places;
  const known = new Set(places.map(({ id }) => id));
  return [...places, ...gymsForState(other).filter(({ id }) => !known.has(id))].slice(0, MAX_GYMS);
}

/** Each phone counts its own changes, and plans tell by the count which settings they were made for. */
function withNewVersion(before: TrainingProfile, state: AppState): AppState {
  const { profile } = state;
  const isTold =
    profile.preferenceVersion !== before.preferenceVersion ||
    JSON.stringify(profile) === JSON.stringify(before);
  return isTold
    ? state
    : { ...state, profile: { ...profile, preferenceVersion: before.preferenceVersion + 1 } };
}

/** The coach on the server changes the record, and not the phone's own version inside it. */
function isEditedInCloud(payload: TrainingPreference, profile: PreferencesSnapshot['profile']): boolean {
  const settings = (from: TrainingPreference | PreferencesSnapshot['profile']) => [
    from.daysPerWeek,
    from.goal,
    from.split,
    from.trainingTuning,
    from.trainingTuningStartedAtUtc,
    from.trainingFormula ?? {},
    from.trainingFormulaStartedAtUtc,
    from.programAdjustments ?? [],
    payload.calisthenics && (from.calisthenics ?? null),
    from.style ?? null,
  ];
  return (
    payload.sessionDurationMinutes !== profile.durationMinutes ||
    canonicalJson(settings(payload)) !== canonicalJson(settings(profile))
  );
}

/** What the account no longer counts as there has to be confirmed anew. */
function confirmed(
  availability: Readonly<Record<string, EquipmentStatus>>,
  filter: readonly string[],
): Record<string, EquipmentStatus> {
  if (filter.length === MAX_FILTER) return availability;
  const isThere = new Set(filter);
  return Object.fromEntries(
    Object.entries(availability).map(([id, status]) => [
      id,
      status === 'present' && !isThere.has(id) ? 'unknown' : status,
    ]),
  );
}

function pickPresent<Value extends object, Key extends keyof Value>(
  value: Value,
  keys: readonly Key[],
): Pick<Value, Key> {
  return Object.fromEntries(
    keys.flatMap((key) => (value[key] === undefined ? [] : [[key, value[key]]])),
  ) as Pick<Value, Key>;
}

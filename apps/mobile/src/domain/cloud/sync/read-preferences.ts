import {
  canonicalJson,
  type EquipmentStatus,
  MAX_MAKE_UP_DAYS,
  MAX_PAINFUL_EXERCISES,
  MAX_REST_DAYS,
  type TrainingPreference,
  type TrainingProfile,
  trainingProfileSnapshotSchema,
} from '@velmo/contracts';
import { isOverruled, pruneProgramAdjustments, scheduleWeekdays, withScoresOf } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { GymProfile } from '../../../state/records/gym-profile';
import { gymsForState, MAX_GYMS } from '../../person/places/gyms';
import type { Contents, PreferencesSnapshot } from '../snapshots';
import { accountCopyOf } from './account-copy';
import {
  isSame,
  type Joining,
  joinItems,
  joinRecords,
  joinValues,
  joinWeekStarts,
  withinLimits,
} from './join-versions';
import type { Merging } from './open-state';

/** A longer list of equipment is cut. */
const MAX_FILTER = 100;

export function readPreferences(entityId: string, { payload, snapshot }: Contents['preferences']): Merging {
  const theirs = settingsOf(payload, snapshot);
  return ({ change, wasSent, joining }) => {
    change((state) => {
      const next = { ...state, preferencesId: entityId };
      return withNewVersion(
        state.profile,
        wasSent ? withSettings(next, theirs) : withJoinedSettings(next, theirs, joining),
      );
    });
    return true;
  };
}

type Settings = Pick<AppState, 'profile' | 'equipment' | 'gymProfiles'>;

/** What a record of the account says, where the coach on the server may have changed it. */
function settingsOf(
  payload: TrainingPreference,
  { profile, equipment, gymProfiles }: PreferencesSnapshot,
): Settings {
  const { daysPerWeek, calisthenics, hybridCalisthenics, powerlifting } = payload;
  const crossfit = payload.crossfit ?? profile.crossfit;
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
    ...(gymProfiles && { gymProfiles }),
    profile: {
      ...others,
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

/** The state with settings of the account, and with what each phone keeps for itself. */
function withSettings(state: AppState, { profile: theirs, ...places }: Settings): AppState {
  const { weekStarts: known, ...profile } = theirs;
  const crossfit = withScoresOf(profile.crossfit, state.profile.crossfit);
  const weekStarts = joinWeekStarts(state.profile.weekStarts, known);
  return {
    ...state,
    ...places,
    profile: {
      ...profile,
      id: state.id,
      adult: state.profile.adult,
      approvedSpecialPopulation: false,
      // Every phone lives in the zone that it is in.
      timezone: state.timezone,
      ...(weekStarts.length > 0 && { weekStarts }),
      ...(crossfit && { crossfit }),
    },
  };
}

function withJoinedSettings(state: AppState, theirs: Settings, joining: Joining): AppState {
  const copy = accountCopyOf(state, 'preferences');
  const before = copy && settingsOf(copy.payload, copy.snapshot);
  const places = joinPlaces(before, state, theirs, joining);
  const profile = joinTraining(before?.profile, state.profile, theirs.profile, joining);
  return withSettings(state, {
    ...places,
    profile: { ...profile, equipmentProfileId: places.equipment.id },
  });
}

/** What a phone has of its own, counts by itself, or tells with its places. */
const APART = [
  'id',
  'adult',
  'approvedSpecialPopulation',
  'timezone',
  'weekStarts',
  'preferenceVersion',
  'equipmentProfileId',
] as const;

function joinTraining(
  before: TrainingProfile | undefined,
  own: TrainingProfile,
  theirs: TrainingProfile,
  joining: Joining,
): TrainingProfile {
  const apart = Object.fromEntries(APART.map((key) => [key, theirs[key]]));
  const programAdjustments = joinAdjustments(before, own, theirs, joining);
  const shared = ({
    daysPerWeek,
    scheduledWeekdays,
    crossfit,
    programAdjustments: _adjustments,
    painfulExercises,
    ...profile
  }: TrainingProfile) => {
    const { scores: _joinedApart, ...settings } = crossfit ?? {};
    return {
      ...profile,
      ...apart,
      crossfit: settings,
      // As texts, which are joined one by one.
      pains: painfulExercises?.map(canonicalJson),
      // The weekdays must suit their number.
      week: { daysPerWeek, scheduledWeekdays },
    };
  };
  type Shared = ReturnType<typeof shared>;
  const versions = [shared(own), shared(theirs)] as const;
  // Without the version that both come from, nobody can tell which settings go together.
  const { crossfit, week, pains, restDays, makeUpDays, movedDays, ...profile } = before
    ? (joinRecords(shared(before), ...versions, joining) as Shared)
    : joinValues<Shared>(undefined, ...versions, joining);
  const [first, second] = joining.prefers === 'phone' ? [own, theirs] : [theirs, own];
  const settings = Object.keys(crossfit).length > 0 ? crossfit : undefined;
  const results = withScoresOf(withScoresOf(settings, first.crossfit), second.crossfit);
  return withinLimits(trainingProfileSnapshotSchema, {
    ...profile,
    ...week,
    ...(programAdjustments && { programAdjustments }),
    ...(pains && { painfulExercises: readPains(pains) }),
    ...(restDays && { restDays: latestOf(restDays, MAX_REST_DAYS) }),
    ...(makeUpDays && { makeUpDays: latestOf(makeUpDays, MAX_MAKE_UP_DAYS) }),
    ...(movedDays && { movedDays: latestOf(movedDays, MAX_MAKE_UP_DAYS) }),
    ...(results && { crossfit: results }),
  });
}

/** Both phones may have been told of the same exercise. */
function readPains(pains: readonly string[]): NonNullable<TrainingProfile['painfulExercises']> {
  const all: NonNullable<TrainingProfile['painfulExercises']> = pains.map((pain) => JSON.parse(pain));
  return [...new Map(all.map((pain) => [pain.exerciseId, pain])).values()].slice(-MAX_PAINFUL_EXERCISES);
}

/**
 * What hurts or is to be trained more for some weeks, as told to either phone: choosing one version would forget an injury.
 * Of the same wish the last word counts, as when a trainer's suggestion was taken on both.
 */
function joinAdjustments(
  before: TrainingProfile | undefined,
  { programAdjustments: own }: TrainingProfile,
  { programAdjustments: theirs }: TrainingProfile,
  { prefers }: Joining,
): TrainingProfile['programAdjustments'] {
  const known = before?.programAdjustments;
  if (isSame(own, theirs) || (before && isSame(theirs, known))) return own;
  if (before && isSame(own, known)) return theirs;
  const joined = joinItems(known ?? [], own ?? [], theirs ?? [], false, (...versions) =>
    joinValues(...versions, { prefers }),
  );
  const kept = pruneProgramAdjustments(joined, new Date().toISOString());
  return kept.filter((each, place) => !kept.slice(place + 1).some((later) => isOverruled(each, later)));
}

/** The days of both may be more than the account takes. */
const latestOf = (days: readonly string[], most: number): string[] =>
  days.length <= most ? [...days] : [...days].sort().slice(-most);

/** The places of both, but for those that one has deleted. */
function joinPlaces(
  before: Settings | undefined,
  own: Settings,
  theirs: Settings,
  joining: Joining,
): Omit<Settings, 'profile'> {
  // Who never told of a place has only the one that every phone begins with.
  const mine = before || own.gymProfiles ? placesOf(own) : [];
  const places = joinItems(before ? placesOf(before) : [], mine, placesOf(theirs), false, (...versions) =>
    joinValues(...versions, joining, PLACE_DEPTH),
  )
    .slice(0, MAX_GYMS)
    .map((place) => withBusyItems(place, [...gymsForState(theirs), ...gymsForState(own)]));
  // Moving back takes a tap, so it is no question worth asking.
  const { prefers } = joining;
  const currentId = joinValues(before?.equipment.id, own.equipment.id, theirs.equipment.id, { prefers });
  const current =
    places.find(({ id }) => id === currentId) ?? places.find(({ id }) => id === theirs.equipment.id);
  return {
    equipment: (current ?? places[0] ?? theirs).equipment,
    ...((own.gymProfiles || theirs.gymProfiles) && { gymProfiles: places }),
  };
}

/** As far as the status of each item. */
const PLACE_DEPTH = 3;

/** What others use just now tells of no change to a place. */
const placesOf = (settings: Settings): readonly GymProfile[] =>
  gymsForState(settings).map(({ equipment: { busyOverrides: _busy, ...equipment }, ...place }) => ({
    ...place,
    equipment,
  }));

function withBusyItems(place: GymProfile, versions: readonly GymProfile[]): GymProfile {
  const { busyOverrides } = versions.find(({ id }) => id === place.id)?.equipment ?? {};
  return busyOverrides ? { ...place, equipment: { ...place.equipment, busyOverrides } } : place;
}

/** Each phone counts its own changes, and plans tell by the count which settings they were made for. */
function withNewVersion(before: TrainingProfile, state: AppState): AppState {
  const { profile } = state;
  // The same value again, or the store would take the other order of its keys for a change.
  if (canonicalJson(profile) === canonicalJson(before)) return { ...state, profile: before };
  return profile.preferenceVersion === before.preferenceVersion
    ? { ...state, profile: { ...profile, preferenceVersion: before.preferenceVersion + 1 } }
    : state;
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

/*
 * Checks an untyped change of settings against a profile and returns either a finished edit or the
 * full list of issue codes. Every part is checked even after another has failed, and all of them
 * add to one shared `issues` array. That array alone decides the outcome, because a part that
 * returns null may be either refused or simply not asked for. `writeSettings` runs only when the
 * array is empty, so a change is applied whole or not at all.
 */
import {
  type CrossfitSettings,
  crossfitSettingsSchema,
  isRecord,
  type PowerliftingSettings,
  powerliftingSettingsSchema,
  TRAINING_STYLES,
  type TrainingMix,
  type TrainingProfile,
  trainingMixSchema,
} from '@velmo/contracts';
import { changedTrainingMix, validateHybridCoachChange } from '@velmo/training-engine';
import { validateCalisthenics } from './calisthenics-change';
import type { ProfileEdit } from './profile-edit';
import { type CheckedSettings, writeSettings } from './write-settings';

export type CoachSettingsCheck =
  ({ readonly ok: true } & ProfileEdit) | { readonly ok: false; readonly issues: readonly string[] };

type Fields = Readonly<Record<string, unknown>>;
/**
 * `issues` is the one mutable member: the checks push into the caller's array, so it must be
 * passed on and not copied.
 */
type Context = { readonly profile: TrainingProfile; readonly now: string; readonly issues: string[] };

const FIELDS = [
  'varietyPreference',
  'tempoPreference',
  'trainingMix',
  'calisthenics',
  'style',
  'hybridCalisthenics',
  'crossfit',
  'powerlifting',
];
const VARIETIES = ['consistent', 'balanced', 'varied'] as const;
const TEMPOS = ['off', 'standard', 'slow'] as const;
/**
 * Taken from the schema, so a field added there is accepted here without another list to update.
 */
const MIX_FIELDS = Object.keys(trainingMixSchema.shape);
const CLEARABLE: readonly unknown[] = ['meet', 'testRequestedAtUtc', 'testKind'];

/** The profile after a change of settings from the coach, or all that is wrong with it; never a part of a change. */
export function validateCoachSettingsChange({
  change,
  profile,
  now = new Date().toISOString(),
}: {
  /** A `CoachSettingsChange`, once it has passed. */
  readonly change: unknown;
  readonly profile: TrainingProfile;
  readonly now?: string | undefined;
}): CoachSettingsCheck {
  if (!isRecord(change)) return { ok: false, issues: ['INVALID_SETTINGS'] };
  const issues: string[] = [];
  const settings = checkedSettings(change, { profile, now, issues });
  // `issues` can be read only now, after `checkedSettings` has filled it.
  return issues.length > 0 ? { ok: false, issues } : { ok: true, ...writeSettings(profile, settings, now) };
}

/** The problems are told in the order of the fields here. */
function checkedSettings(change: Fields, context: Context): CheckedSettings {
  const { profile, now, issues } = context;
  if (hasOtherKeys(change, FIELDS)) issues.push('UNEXPOSED_FIELD');
  // An empty preference is none.
  const { varietyPreference, tempoPreference, hybridCalisthenics: hybrid } = change;
  // Worked out before the rest because `style` alone can bring calisthenics into play, even when
  // the change has no `calisthenics` field.
  const bodyweight = calisthenicsPart(change, profile);
  const settings = {
    style: oneOf(TRAINING_STYLES, change.style, 'UNKNOWN_STYLE', issues),
    varietyPreference: oneOf(VARIETIES, varietyPreference || undefined, 'UNKNOWN_VARIETY', issues),
    tempoPreference: oneOf(TEMPOS, tempoPreference || undefined, 'UNKNOWN_TEMPO', issues),
    trainingMix: changedMix(change.trainingMix, context),
    calisthenics: bodyweight === undefined ? null : validateCalisthenics(bodyweight, profile, now, issues),
    calisthenicsMode: isRecord(bodyweight) ? bodyweight.mode : undefined,
    hybridCalisthenics: hybrid === undefined ? null : validateHybridCoachChange(hybrid, profile, now, issues),
    crossfit: changedCrossfit(change.crossfit, context),
    powerlifting: changedPowerlifting(change.powerlifting, context),
  };
  // A preference counts when it is truthy, any other field when it is not undefined. A null style
  // is therefore given, and refused as unknown. A change with only a foreign field gets both
  // `UNEXPOSED_FIELD` and `EMPTY_SETTINGS`.
  const isGiven = (field: string) =>
    field.endsWith('Preference') ? Boolean(change[field]) : change[field] !== undefined;
  if (!FIELDS.some(isGiven)) issues.push('EMPTY_SETTINGS');
  return settings;
}

function oneOf<T extends string>(
  values: readonly T[],
  value: unknown,
  issue: string,
  issues: string[],
): T | undefined {
  const known = values.find((each) => each === value);
  // Undefined means not asked and passes without an issue.
  if (value !== undefined && known === undefined) issues.push(issue);
  return known;
}

function changedMix(change: unknown, { profile, now, issues }: Context): TrainingMix | null {
  if (change === undefined) return null;
  if (!isRecord(change)) return refuse(issues, 'INVALID_TRAINING_MIX');
  if (hasOtherKeys(change, MIX_FIELDS)) return refuse(issues, 'UNEXPOSED_FIELD');
  // The change is merged with the profile's mix before parsing, so the schema judges the complete
  // mix and not the few fields sent.
  const mix = trainingMixSchema.safeParse(changedTrainingMix(profile, change, now));
  return mix.success ? mix.data : refuse(issues, 'TRAINING_MIX_RANGE');
}

/** What a change means for calisthenics: a change of the style switches it on or off as well. */
function calisthenicsPart({ style, calisthenics }: Fields, { goal }: TrainingProfile): unknown {
  // A malformed value goes on as it is for `validateCalisthenics` to refuse. Spreading an empty
  // array below would turn it into a valid-looking record.
  if (calisthenics !== undefined && !isRecord(calisthenics)) return calisthenics;
  // `mode` comes last, so this style switches calisthenics on even if the change says otherwise.
  if (style === 'calisthenics') return { ...calisthenics, mode: true };
  // With the goal on calisthenics, a change to `crossfit` yields `mode: false`, unless the change
  // names a mode itself.
  const isLeft = style !== undefined && goal === 'calisthenics' && calisthenics?.mode === undefined;
  return isLeft ? { ...calisthenics, mode: false } : calisthenics;
}

function changedCrossfit(change: unknown, { profile, issues }: Context): CrossfitSettings | null {
  if (change === undefined) return null;
  // Merged one level deep: a nested value in the change replaces the stored one entirely. Anything
  // but a record goes to the schema unmerged.
  const changed = isRecord(change) ? { ...profile.crossfit, ...change } : change;
  const settings = crossfitSettingsSchema.safeParse(changed);
  return settings.success ? settings.data : refuse(issues, 'CROSSFIT_SETTINGS');
}

function changedPowerlifting(
  change: unknown,
  { profile: { powerlifting }, now, issues }: Context,
): PowerliftingSettings | null {
  if (change === undefined) return null;
  if (!isRecord(change) || hasOtherKeys(change, ['set', 'clear']))
    return refuse(issues, 'POWERLIFTING_SETTINGS');
  const { set = {}, clear } = change;
  const cleared: readonly unknown[] = Array.isArray(clear) ? clear : [];
  const isClearable = cleared.every((key) => CLEARABLE.includes(key));
  // The first start time is kept, or set to `now` if there is none, though `set` can override it.
  // Clearing comes last, so a key both set and cleared ends up absent.
  const changed = isRecord(set)
    ? without({ ...powerlifting, startedAtUtc: powerlifting?.startedAtUtc ?? now, ...set }, cleared)
    : set;
  const settings = powerliftingSettingsSchema.safeParse(changed);
  // A key that may not be cleared refuses the whole part, with the same code as a schema failure.
  return isClearable && settings.success ? settings.data : refuse(issues, 'POWERLIFTING_SETTINGS');
}

/**
 * Returns null so that a check can record its issue and leave in one expression.
 */
function refuse(issues: string[], issue: string): null {
  issues.push(issue);
  return null;
}

const hasOtherKeys = (value: Fields, known: readonly string[]): boolean =>
  Object.keys(value).some((key) => !known.includes(key));

const without = (value: Fields, keys: readonly unknown[]): Fields =>
  Object.fromEntries(Object.entries(value).filter(([key]) => !keys.includes(key)));

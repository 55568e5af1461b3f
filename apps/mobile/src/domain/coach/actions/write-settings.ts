/*
 * Writes checked coach settings into a profile through a fixed chain of steps. Each step takes the
 * edit of the one before, so the profile and the list of written keys grow together. A step whose
 * setting is absent hands the edit on unchanged. Several steps can change the training style, so
 * their order decides which one holds.
 */
import {
  resolveTrainingStyle,
  type TrainingProfile,
  type TrainingStyle,
  withTrainingStyle,
} from '@velmo/contracts';
import { changedPowerlifting } from '@velmo/training-engine';
import { settingsTakenUp } from '../../training/style/calisthenics-mode';
import { type ProfileEdit, startEdit, withKeys, write } from './profile-edit';

type Setting =
  | 'varietyPreference'
  | 'tempoPreference'
  | 'trainingMix'
  | 'calisthenics'
  | 'hybridCalisthenics'
  | 'crossfit'
  | 'powerlifting';

/** The settings that a change of the coach gives, each checked. What is absent or null stays as it is. */
export type CheckedSettings = {
  readonly [Key in Setting]?: NonNullable<TrainingProfile[Key]> | null | undefined;
} & {
  readonly style?: TrainingStyle | undefined;
  /** True takes up calisthenics, false leaves it. */
  readonly calisthenicsMode?: unknown;
};

type Step = (edit: ProfileEdit, settings: CheckedSettings, now: string) => ProfileEdit;

/** The splits that calisthenics can be trained in. */
const CALISTHENICS_SPLITS: readonly TrainingProfile['split'][] = ['full_body', 'upper_lower', 'custom'];

export const writeSettings = (
  profile: TrainingProfile,
  settings: CheckedSettings,
  now: string,
): ProfileEdit => STEPS.reduce((edit, step) => step(edit, settings, now), startEdit(profile));

const writeVariety: Step = (edit, { varietyPreference }) => {
  if (!varietyPreference) return edit;
  // The formula is rewritten only if it had a variety of its own; otherwise its key would be
  // listed as changed for nothing.
  const { variety, ...trainingFormula } = edit.profile.trainingFormula ?? {};
  // The formula's own value would win over the preference.
  return write(edit, { varietyPreference, ...(variety !== undefined && { trainingFormula }) });
};

/**
 * The settings are written before the mode is taken up, so that `settingsTakenUp` sees the new
 * ones. False matters only while the goal is calisthenics; then the style becomes 'weightlifting'.
 */
const writeCalisthenics: Step = (edit, { calisthenics, calisthenicsMode }, now) => {
  const changed = calisthenics ? write(edit, { calisthenics }) : edit;
  if (calisthenicsMode === true) return trainCalisthenics(changed, now);
  const isLeft = calisthenicsMode === false && edit.profile.goal === 'calisthenics';
  return isLeft ? restyled(changed, 'weightlifting') : changed;
};

function trainCalisthenics(before: ProfileEdit, now: string): ProfileEdit {
  const { profile, keys } = write(before, { calisthenics: settingsTakenUp(before.profile, now) });
  const edit = {
    profile: withTrainingStyle(profile, 'calisthenics'),
    keys: withKeys(keys, profile.style ? ['goal', 'style'] : ['goal']),
  };
  // A split that calisthenics can't use, such as 'ppl' or 'bro', becomes 'full_body';
  // 'upper_lower' stays.
  return CALISTHENICS_SPLITS.includes(profile.split) ? edit : write(edit, { split: 'full_body' });
}

/**
 * The style 'calisthenics' is passed over here, because taking it up depends on `calisthenicsMode`
 * in the step before.
 */
const writeStyle: Step = (edit, { style }) =>
  style && style !== 'calisthenics' ? restyled(edit, style) : edit;

const writeHybrid: Step = (edit, { hybridCalisthenics, style }) => {
  if (!hybridCalisthenics) return edit;
  const changed = write(edit, { hybridCalisthenics });
  // A style named in the same change wins; without one, hybrid settings bring their own style with
  // them.
  return style ? changed : restyled(changed, 'hybrid_calisthenics');
};

function restyled({ profile, keys }: ProfileEdit, style: TrainingStyle): ProfileEdit {
  // If the profile already resolves to this style, no key is added, so nothing counts as changed.
  if (resolveTrainingStyle(profile) === style) return { profile, keys };
  const changed = withTrainingStyle(profile, style);
  return {
    profile: changed,
    keys: withKeys(keys, changed.goal === profile.goal ? ['style'] : ['goal', 'style']),
  };
}

/**
 * A style given together with `calisthenicsMode: false` must come after it, or 'weightlifting'
 * would replace it. Powerlifting comes last and reads the profile that the other steps leave.
 */
const STEPS: readonly Step[] = [
  writeVariety,
  (edit, { tempoPreference }) => (tempoPreference ? write(edit, { tempoPreference }) : edit),
  (edit, { trainingMix }) => (trainingMix ? write(edit, { trainingMix }) : edit),
  writeCalisthenics,
  writeStyle,
  writeHybrid,
  (edit, { crossfit }) => (crossfit ? write(edit, { crossfit }) : edit),
  (edit, { powerlifting }, now) =>
    powerlifting ? write(edit, changedPowerlifting(edit.profile, powerlifting, now)) : edit,
];

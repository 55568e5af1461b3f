/*
 * Changes the user's training rules and mix by returning a new state and leaving the given one
 * untouched. Single rules are stored only where they differ from the usual, so an absent key means
 * that the usual rule applies. A preset replaces the extras and also clears the two rules that
 * belong to them.
 */
import type { TrainingFormula, TrainingFormulaKey } from '@velmo/contracts';
import { OFF_TRAINING_MIX, recommendedTrainingMix, resolveTrainingMix } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withTrainingMix } from '../week/training-week';
import { withoutStretchRecommendation } from './stretch-recommendation';

export type MixPreset = 'lifting' | 'extras';

/** Sets one of the user's own training rules; without a value the usual rule applies again. */
export function withFormulaValue<Key extends TrainingFormulaKey>(
  state: AppState,
  key: Key,
  value?: TrainingFormula[Key],
): AppState {
  const { profile } = state;
  const { [key]: _before, ...others } = profile.trainingFormula ?? {};
  // Zero counts as usual for the finisher alone. Zero warm-up sets is a choice of its own and has
  // to stay stored.
  const isUsual = value === undefined || (key === 'cardioFinisherMinutes' && value === 0);
  return {
    ...state,
    profile: { ...profile, trainingFormula: isUsual ? others : { ...others, [key]: value } },
  };
}

/** Nothing beside the lifting, or the extras that suit most people. The weekly targets and the nudges stay. */
export function withMixPreset(state: AppState, preset: MixPreset, now: string): AppState {
  const { profile } = state;
  const { cardioFinisherMinutes: _finisher, warmupSets: _sets, ...formula } = profile.trainingFormula ?? {};
  const { weeklyCardioMinutes, weeklyMobilitySessions, nudges } = resolveTrainingMix(profile, now);
  const onlyLifting = preset === 'lifting';
  // The targets and nudges resolved from the old profile are spread last, so they win over the
  // preset's values.
  const changed = withTrainingMix(
    state,
    {
      ...(onlyLifting ? OFF_TRAINING_MIX : recommendedTrainingMix(profile, now)),
      weeklyCardioMinutes,
      weeklyMobilitySessions,
      nudges,
    },
    now,
  );
  // The zero is written out, since leaving the key away would bring the usual warm-up sets back.
  const trainingFormula = onlyLifting ? { ...formula, warmupSets: 0 } : formula;
  const result = { ...changed, profile: { ...changed.profile, trainingFormula } };
  return onlyLifting ? withoutStretchRecommendation(result) : result;
}

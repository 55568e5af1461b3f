/*
 * Turns a working set that the user tells of into a stored lift, and keeps the list of such lifts
 * in the profile. An entry and its facts go through buildStartingLift first; withStartingLift then
 * puts the result into the state, where a slot holds one lift. Adding and removing both filter the
 * slot out and write the list back through withLifts.
 */
import { round2, type StartingLift } from '@velmo/contracts';
import { startingLiftConfidence } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withWeightUnit } from '../../person/body/body-units';
import { LB_PER_KG } from '../../person/body/measures';
import { withProfile } from '../../training/profile-patch';

/** An ordinary working set, as the user tells of it. */
export type StartingLiftEntry = StartingLift['entered'] &
  Pick<StartingLift, 'slot' | 'exerciseId' | 'reps' | 'rir' | 'recency'>;

export type StartingLiftFacts = Pick<StartingLift, 'id' | 'equipmentProfileId' | 'source'> & {
  readonly nowUtc: string;
  /** The user said that an unlikely number is right. */
  readonly unusualConfirmed?: boolean | undefined;
};

/**
 * Pounds are converted and kilograms pass through, both rounded to two decimals: 100 lb gives
 * 45.36 kg.
 */
export const draftLoadKg = ({ value, unit }: StartingLift['entered']): number =>
  round2(unit === 'lb' ? value / LB_PER_KG : value);

export function buildStartingLift(
  { slot, exerciseId, value, unit, reps, rir, recency }: StartingLiftEntry,
  { id, equipmentProfileId, source, nowUtc, unusualConfirmed }: StartingLiftFacts,
): StartingLift {
  // The number and unit stay as entered beside loadKg, because converting the rounded kilograms
  // back could give a slightly different number.
  const lift = {
    id,
    slot,
    exerciseId,
    loadKg: draftLoadKg({ value, unit }),
    entered: { value, unit },
    reps: Math.round(reps),
    rir,
    recency,
    equipmentProfileId,
    source,
    recordedAtUtc: nowUtc,
    ...(unusualConfirmed && { unusualConfirmedAtUtc: nowUtc }),
  };
  // The confidence is worked out from the assembled lift, so the fields above have to be set
  // before it.
  return { ...lift, confidence: startingLiftConfidence(lift) };
}

/** A movement has one lift: the new one takes its place. */
export const withStartingLift = (state: AppState, lift: StartingLift): AppState =>
  withLifts(withUnitOf(state, lift), [...otherLifts(state, lift.slot), lift]);

/** Whoever has logged nothing yet, and tells of their lifts in pounds, trains in pounds. */
const withUnitOf = (state: AppState, { entered: { unit } }: StartingLift): AppState =>
  state.sets.length > 0 ? state : withWeightUnit(state, unit);

export const withoutStartingLift = (state: AppState, slot: StartingLift['slot']): AppState =>
  withLifts(state, otherLifts(state, slot));

const otherLifts = ({ profile }: AppState, slot: StartingLift['slot']): StartingLift[] =>
  (profile.startingLifts ?? []).filter((lift) => lift.slot !== slot);

function withLifts(state: AppState, lifts: StartingLift[]): AppState {
  // The old list is taken out first. Spreading false adds nothing, so otherwise removing the last
  // lift would pass the old list on.
  const { startingLifts: _before, ...profile } = state.profile;
  return withProfile(state, { ...profile, ...(lifts.length > 0 && { startingLifts: lifts }) });
}

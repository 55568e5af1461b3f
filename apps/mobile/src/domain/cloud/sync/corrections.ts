import type { AppState } from '../../../state/app-state';
import type { SetCorrection } from '../../../state/records/set-correction';

type Corrections = readonly SetCorrection[];

/** The corrections as those of a user, with the sets in them. */
export function rebindCorrectionOwners(corrections: Corrections, ownerId: string): Corrections {
  const isOwn = ({ ownerId: owner, before, after }: SetCorrection) =>
    owner === ownerId && before.userId === ownerId && after.userId === ownerId;
  if (corrections.every(isOwn)) return corrections;
  return corrections.map((correction) => ({
    ...correction,
    ownerId,
    before: { ...correction.before, userId: ownerId },
    after: { ...correction.after, userId: ownerId },
  }));
}

/** The corrections with those that came along with sets, each in the place of the same one. */
export function withCorrections(
  known: Corrections = [],
  incoming: Corrections,
  ownerId: string,
): Corrections {
  const added = new Map(rebindCorrectionOwners(incoming, ownerId).map((each) => [each.id, each]));
  const kept = rebindCorrectionOwners(known, ownerId).filter(({ id }) => !added.has(id));
  return [...kept, ...added.values()];
}

/** The state with everything in it bound to its own user. What is already stays the same value. */
export function withOwnRecords(state: AppState): AppState {
  const { id, profile, sets, meals, setCorrections } = state;
  return {
    ...state,
    profile: profile.id === id ? profile : { ...profile, id },
    sets: sets.every(({ userId }) => userId === id)
      ? sets
      : sets.map((set) => (set.userId === id ? set : { ...set, userId: id })),
    meals: meals.every(({ ownerId }) => ownerId === id)
      ? meals
      : meals.map((meal) => (meal.ownerId === id ? meal : { ...meal, ownerId: id })),
    ...(setCorrections && { setCorrections: rebindCorrectionOwners(setCorrections, id) }),
  };
}

import { useMemo } from 'react';
import { rateStateLift } from '../../domain/progress/strength/strength-tiers';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { StrengthRank } from './StrengthRank';

/** How strong the user is at a lift, and what the next division takes. Nothing for a lift that isn't rated. */
export function StrengthRankCard({ exerciseId }: { readonly exerciseId: string }) {
  const { update } = useAppActions();
  const state = useAppState(ratedBy);
  const rating = useMemo(
    () => rateStateLift(state, exerciseId, new Date().toISOString()),
    [state, exerciseId],
  );
  return (
    <StrengthRank
      rating={rating}
      table={state.strengthTable}
      onTable={(strengthTable) => update((known) => ({ ...known, strengthTable }))}
    />
  );
}

const ratedBy = ({ sets, id, bodyweights, strengthTable }: AppState) => ({
  sets,
  id,
  bodyweights,
  ...(strengthTable && { strengthTable }),
});

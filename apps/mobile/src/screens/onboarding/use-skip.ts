import { withoutFirstName } from '../../domain/guide/onboarding/identity';
import { useAppActions } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import type { Setup } from './use-setup';

/** Passes over a question. What its answer was before is forgotten, unless the account holds it already. */
export function useSkip({ step, hold, skip }: Setup): () => void {
  const { current, update } = useAppActions();
  return () => {
    if (step === 'name') {
      isSaved(update(withoutFirstName));
      hold({ firstName: '' });
    }
    if (step === 'lifts') track('starting_lifts_skipped', { level: current().profile.experience });
    skip();
  };
}

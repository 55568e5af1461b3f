import { useDisplay } from '../../display/display-context';
import { useAppActions } from '../../store/app-context';
import { fetchPlanBundle, restoreAccount } from '../../store/cloud';

/** Gives what brings the account's data to this phone, and then tells so. */
export function useRestore(): () => Promise<string> {
  const { text } = useDisplay();
  const { current, update } = useAppActions();
  return async () => {
    await restoreAccount(current(), update);
    // An earlier sync may have failed for want of this.
    await update(({ lastCloudSyncError: _settled, ...state }) => state);
    // Only now this phone knows what the plan is for.
    fetchPlanBundle(current());
    return text(
      'بياناتك رجعت من النسخة السحابية. راجع برنامجك وابدأ المزامنة. الوجبات المحفوظة وملاحظات التمارين بتفضل على الموبايل اللي اتحفظت عليه.',
      'Your backup is restored. Check your program, then sync. Saved meals and exercise notes stay on the phone where you saved them.',
    );
  };
}

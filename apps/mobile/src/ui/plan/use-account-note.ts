import { useDisplay } from '../../display/display-context';
import { useAccountId } from '../../store/use-account-id';

/** Stands beside what leads to a page that is of no use without an account, for who has none. */
export function useAccountNote(): string | undefined {
  const { text } = useDisplay();
  const isSignedOut = useAccountId() === null;
  return isSignedOut ? text('محتاج حساب', 'Needs an account') : undefined;
}

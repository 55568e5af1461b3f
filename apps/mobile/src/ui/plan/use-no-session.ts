/*
 * Tells the user in an alert why no session can be started. Unless the caller passes a reason, it
 * is worked out from the state and the time at the moment of the call, so it fits what holds then
 * and not what was last drawn.
 */
import { useCallback } from 'react';
import { showAlert } from '../../device/alert';
import { useDisplay } from '../../display/display-context';
import { accountNeeded } from '../../domain/training/plans/plan-needed';
import { noSessionText, SESSIONS_NEED_CONNECTION } from '../../domain/training/week/light-sessions';
import { useAppActions } from '../../store/app-context';
import { useAccountId } from '../../store/use-account-id';
import { openPath } from '../open-path';

/** Tells why there is no ready session. Who only lacks an account is led to one. */
export function useNoSession(): (why?: ReturnType<typeof noSessionText>) => void {
  const { current } = useAppActions();
  const { name, text } = useDisplay();
  const isSignedIn = useAccountId() !== null;
  return useCallback(
    (why = noSessionText(current(), new Date().toISOString())) => {
      // Compared by identity: a copy with the same words would get the plain alert, without the
      // button that leads to the account.
      const isOffline = why === SESSIONS_NEED_CONNECTION;
      if (isSignedIn || !isOffline) return showAlert(name(why.title), name(why.body));
      const { title, body, button } = accountNeeded(current());
      showAlert(name(title), name(body), {
        title: name(button),
        cancel: text('مش دلوقتي', 'Not now'),
        onPress: () => openPath('/account', { new: 1 }),
      });
    },
    [current, isSignedIn, name, text],
  );
}

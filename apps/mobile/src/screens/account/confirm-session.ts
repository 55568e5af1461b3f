import type { AccountSession } from '../../domain/cloud/account/account-session';
import { account } from '../../store/cloud';
import type { AccountPage } from './use-account-page';

/** Confirms the password before data leaves the server. What was typed is used up by that. */
export async function confirmSession({ typed, type }: AccountPage): Promise<AccountSession> {
  const confirmed = await account.reauthenticate(typed.currentPassword);
  type({ currentPassword: '' });
  return confirmed;
}

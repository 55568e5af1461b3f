/*
 * Shows the message of the last action in the tone it carries, and renders nothing while there is
 * no message.
 */
import { useDisplay } from '../../display/display-context';
import { Notice } from '../../ui/controls/Notice';
import type { FriendsScreen } from './use-friends';

/** What became of the user's last action. */
export function Outcome({ friends: { message } }: { readonly friends: Pick<FriendsScreen, 'message'> }) {
  const { name } = useDisplay();
  return message && <Notice tone={message.tone} text={name(message.text)} />;
}

import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import type { FriendsData } from '../friends-data';

export type GroupTogetherButtonProps = Pick<FriendsData, 'busy' | 'act'> & { readonly groupId: string };

/** Starts a live workout with a whole group. */
export function GroupTogetherButton({ groupId, busy, act }: GroupTogetherButtonProps) {
  const { text } = useDisplay();
  return (
    <Button
      compact
      secondary
      icon="people"
      title={text('نتمرن سوا دلوقتي', 'Train together now')}
      busy={busy}
      onPress={() => act({ action: 'together', groupId, shareProgress: false })}
    />
  );
}

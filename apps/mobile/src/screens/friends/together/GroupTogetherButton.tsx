import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import type { Friendly } from '../friends-data';

export type GroupTogetherButtonProps = Pick<Friendly, 'busy' | 'perform'> & {
  readonly groupId: string;
  readonly onStarted: () => void;
};

/** Starts a live workout with a whole group. */
export function GroupTogetherButton({ groupId, busy, perform, onStarted }: GroupTogetherButtonProps) {
  const { text } = useDisplay();
  const start = async () => {
    if (await perform({ action: 'together', groupId, shareProgress: false })) onStarted();
  };
  return (
    <Button
      compact
      secondary
      icon="people"
      title={text('نتمرن سوا دلوقتي', 'Train together now')}
      busy={busy}
      onPress={start}
    />
  );
}

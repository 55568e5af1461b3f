import { useEffect, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { IconButton } from '../../ui/controls/IconButton';
import { endAfter } from '../../ui/for-a-while';

/** Looks again. What it finds is mostly the same, so a check mark tells that it has looked. */
export function RefreshButton({ onPress }: { readonly onPress: () => void }) {
  const { text } = useDisplay();
  const [isDone, setIsDone] = useState(false);
  useEffect(() => {
    if (isDone) return endAfter(SHOWN_MS, () => setIsDone(false));
  }, [isDone]);
  const refresh = () => {
    onPress();
    setIsDone(true);
  };
  return (
    <IconButton
      name={isDone ? 'checkmark' : 'refresh'}
      label={isDone ? text('آخر تحديث: دلوقتي', 'Up to date') : text('حدّث', 'Refresh')}
      onPress={refresh}
    />
  );
}

const SHOWN_MS = 2000;

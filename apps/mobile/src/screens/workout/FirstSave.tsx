import { useEffect, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { endAfter } from '../../ui/for-a-while';
import { useSeenTips } from '../../ui/guide/use-seen-tips';
import { isSaved } from '../../ui/plan/is-saved';
import { MessageLine, PASSING_MS, PassingBox } from './Notices';

const FIRST_SAVE = 'workout.firstSave';

/** Tells once, after the very first set, that it is safe. It lies over the page, where it moves no row under the thumb. */
export function FirstSave({ isAnyDone }: { readonly isAnyDone: boolean }) {
  const { text } = useDisplay();
  const { isSeen, markSeen } = useSeenTips();
  const [message, setMessage] = useState('');
  const isDue = isAnyDone && !isSeen(FIRST_SAVE);
  useEffect(() => {
    if (!isDue) return;
    setMessage(text('المجموعة اتحفظت على موبايلك.', 'Set saved on your phone.'));
    isSaved(markSeen(FIRST_SAVE));
  }, [isDue, text, markSeen]);
  useEffect(() => (message === '' ? undefined : endAfter(PASSING_MS, () => setMessage(''))), [message]);
  if (message === '') return null;
  return (
    <PassingBox>
      <MessageLine message={message} onPress={() => setMessage('')} />
    </PassingBox>
  );
}

import type { RefObject } from 'react';
import { useDisplay } from '../../../display/display-context';
import { Chip } from '../../../ui/controls/Chip';
import { Strip } from '../../../ui/list/Strip';
import { openPath } from '../../../ui/open-path';
import { useAccountNote } from '../../../ui/plan/use-account-note';
import type { LogTarget } from '../use-log-target';

export type MethodChipsProps = Pick<LogTarget, 'onward'> & {
  readonly typed: RefObject<string>;
  readonly onScan: () => void;
};

/** The ways to log that need no search. */
export function MethodChips({ onward, typed, onScan }: MethodChipsProps) {
  const { text } = useDisplay();
  const describe = () => {
    const words = typed.current.trim();
    openPath('/quick-log', { ...onward, ...(words && { text: words }) });
  };
  const accountNote = useAccountNote();
  const photo = (
    <Chip
      icon="camera"
      title={[text('صوّر', 'Photo'), accountNote].filter(Boolean).join(' · ')}
      onPress={() => openPath('/photo', onward)}
    />
  );
  return (
    <Strip bleed={20}>
      {!accountNote && photo}
      <Chip icon="barcode-outline" title={text('باركود', 'Barcode')} onPress={onScan} />
      <Chip icon="chatbubble-ellipses" title={text('اوصف', 'Describe')} onPress={describe} />
      <Chip icon="flash" title={text('سعرات', 'Calories')} onPress={() => openPath('/quick-add', onward)} />
      {accountNote && photo}
    </Strip>
  );
}

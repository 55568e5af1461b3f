import type { RefObject } from 'react';
import { useDisplay } from '../../../display/display-context';
import { Chip } from '../../../ui/controls/Chip';
import { Strip } from '../../../ui/list/Strip';
import { openPath } from '../../../ui/open-path';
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
  return (
    <Strip bleed={20}>
      <Chip icon="camera" title={text('صوّر', 'Photo')} onPress={() => openPath('/photo', onward)} />
      <Chip icon="barcode-outline" title={text('باركود', 'Barcode')} onPress={onScan} />
      <Chip icon="chatbubble-ellipses" title={text('اوصف', 'Describe')} onPress={describe} />
      <Chip icon="flash" title={text('سعرات', 'Calories')} onPress={() => openPath('/quick-add', onward)} />
    </Strip>
  );
}

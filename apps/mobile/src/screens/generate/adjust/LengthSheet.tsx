import { countMessage } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { withHeld } from '../../../domain/basics/with-held';
import { DURATION_PRESETS } from '../../../domain/training/plans/planner-input';
import { withTodaysLength, withUsualLength } from '../../../domain/training/plans/session-length';
import { useAppActions } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { OptionRow } from '../../../ui/page/OptionRow';
import { Sheet } from '../../../ui/page/Sheet';
import { isSaved } from '../../../ui/plan/is-saved';

export type LengthSheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly minutes: number;
};

/** How long this workout may be, or every one from now on. */
export function LengthSheet({ visible, onClose, minutes }: LengthSheetProps) {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  const [picked, setPicked] = useState<number>();
  const chosen = picked ?? minutes;
  const title = text('المدة', 'Duration');
  const lengthText = (length: number) => {
    const [hours, rest] = [Math.floor(length / 60), length % 60];
    // Setup and the tile tell it in minutes as well, and "س" is no word.
    const minutesText = countMessage('minutes', length, locale);
    const clock = [hours > 0 && `${hours} h`, rest > 0 && `${rest} min`].filter(Boolean).join(' ');
    return text(minutesText, clock);
  };
  const close = () => {
    setPicked(undefined);
    onClose();
  };
  const save = (withLength: typeof withTodaysLength) => {
    close();
    // The store tells of a failure.
    isSaved(update((state) => withLength(state, chosen, new Date().toISOString())));
  };
  return (
    <Sheet
      visible={visible}
      title={title}
      onClose={close}
      footer={
        <>
          <Button
            title={text('للتمرين ده بس', 'For this workout only')}
            onPress={() => save(withTodaysLength)}
          />
          <Button
            secondary
            title={text('خلّيه الافتراضي', 'Save as default')}
            onPress={() => save(withUsualLength)}
          />
        </>
      }
    >
      <RadioGroup label={title} style={{ gap: 2 }}>
        {withHeld(DURATION_PRESETS, minutes).map((preset) => (
          <OptionRow
            key={preset}
            title={lengthText(preset)}
            selected={preset === chosen}
            onPress={() => setPicked(preset)}
          />
        ))}
      </RadioGroup>
    </Sheet>
  );
}

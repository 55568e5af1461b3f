import { useDisplay } from '../../../display/display-context';
import { resolveTrainingStyle, STYLE_CARDS } from '../../../domain/training/style/style-cards';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { openPath } from '../../../ui/open-path';
import { OptionRow } from '../../../ui/page/OptionRow';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
import type { ChoiceSheetProps } from './PlaceSheet';

/** Another style for this once. */
export function StyleSheet({ visible, onClose, choices, choose }: ChoiceSheetProps) {
  const { text } = useDisplay();
  const programStyle = useAppState(({ profile }) => resolveTrainingStyle(profile));
  const title = text('أسلوب التمرين ده', "This workout's style");
  return (
    <Sheet visible={visible} title={title} onClose={onClose}>
      <Label subtle size={13}>
        {text(
          'للتمرين ده بس؛ أسلوب برنامجك زي ما هو.',
          "This workout only; your program's style stays the same.",
        )}
      </Label>
      <RadioGroup label={title}>
        {STYLE_CARDS.map(({ id, ar, en, summaryAr, summaryEn }) => (
          <OptionRow
            key={id}
            title={text(ar, en)}
            subtitle={
              id === programStyle ? text('أسلوب برنامجك', "Your program's style") : text(summaryAr, summaryEn)
            }
            selected={id === (choices.style ?? programStyle)}
            onPress={() => {
              onClose();
              choose({ style: id === programStyle ? undefined : id });
            }}
          />
        ))}
      </RadioGroup>
      <Button
        secondary
        title={text('خلّيه الافتراضي', 'Save as default')}
        onPress={() => {
          onClose();
          openPath('/training-style');
        }}
      />
    </Sheet>
  );
}

/*
 * Asks for confirmation before a training style becomes the user's own, and lists what it would
 * change for the current profile. Confirming and closing are left to the parent. A second button
 * offers the style for a single workout instead and opens the generator with it.
 */
import type { TrainingStyle } from '@velmo/contracts';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { styleCard } from '../../../domain/training/style/style-cards';
import { styleChangeLines } from '../../../domain/training/style/style-change-lines';
import { useAppActions } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { openPath } from '../../../ui/open-path';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { STYLE_DETAILS } from './style-details';

export type StyleConfirmSheetProps = {
  readonly style: TrainingStyle;
  readonly visible: boolean;
  /**
   * Called by the main button alone. The sheet doesn't close itself then, so the parent has to
   * hide it.
   */
  readonly onConfirm: () => void;
  readonly onClose: () => void;
};

/** Tells what a style changes before it does. */
export function StyleConfirmSheet({ style, visible, onConfirm, onClose }: StyleConfirmSheetProps) {
  const { name, text } = useDisplay();
  const { success } = useTheme();
  const { current } = useAppActions();
  const card = styleCard(style);
  const title = text(card.ar, card.en);
  // The lines are worked out only while the sheet is visible, from the profile and time at that
  // render. `current()` doesn't subscribe, so a change of profile alone won't refresh them. Their
  // English text is the key and must differ from line to line.
  return (
    <Sheet
      visible={visible}
      title={text(`نخلّي «${title}» أسلوبك؟`, `Make ${title} your style?`)}
      onClose={onClose}
    >
      <Row>
        <ExerciseMedia dimmed variant="thumb" exerciseId={STYLE_DETAILS[style].exerciseId} />
        <View style={{ flex: 1 }}>
          <Label bold size={17}>
            {title}
          </Label>
          <Label subtle size={14}>
            {text('من التمرين الجاي', 'From your next workout')}
          </Label>
        </View>
      </Row>
      {visible &&
        styleChangeLines(current().profile, style, new Date().toISOString()).map((line) => (
          <Row key={line.en} style={{ alignItems: 'flex-start', gap: 8 }}>
            <Icon name="checkmark-circle" size={20} color={success} />
            <Label size={15} style={{ flex: 1 }}>
              {name(line)}
            </Label>
          </Row>
        ))}
      <Button title={text('خلّيه أسلوبي', 'Make it my style')} onPress={onConfirm} />
      <Button
        secondary
        title={text('لتمرين النهارده بس', "Today's workout only")}
        onPress={() => {
          // Closes the sheet before opening the generator, so it isn't left open on the screen
          // behind. `onConfirm` isn't called on this path; the style travels only as a parameter.
          onClose();
          openPath('/generate', { style });
        }}
      />
      <Label subtle center size={12}>
        {text(
          'تمارينك القديمة بتفضل محسوبة، وتقدر تتراجع بعد الحفظ.',
          'Your history still counts, and you can undo this after you save.',
        )}
      </Label>
    </Sheet>
  );
}

/*
 * Draws a confirmation with one button that takes the change back. It keeps no state: the caller
 * decides when the card appears, what the message says and what undoing means, and has to take the
 * card away itself once onUndo has run.
 */
import { useDisplay } from '../../../../display/display-context';
import { Button } from '../../../../ui/controls/Button';
import { Section } from '../../../../ui/controls/Section';
import { Icon } from '../../../../ui/icon/Icon';
import { Row } from '../../../../ui/layout/Row';
import { Label } from '../../../../ui/text/Label';
import { useTheme } from '../../../../ui/theme/use-theme';

export type DoneCardProps = {
  readonly message: string;
  readonly onUndo: () => void;
  /**
   * Leaving it out and passing undefined come to the same: the parameter default turns both into
   * 'raised'.
   */
  readonly tone?: 'surface' | 'raised' | undefined;
};

/** Stands in the place of a suggestion that was taken up, with the way back. */
export function DoneCard({ message, onUndo, tone = 'raised' }: DoneCardProps) {
  const { text } = useDisplay();
  const { success } = useTheme();
  return (
    <Section tone={tone} style={{ gap: 4, padding: 14 }}>
      <Row style={{ gap: 8 }}>
        <Icon name="checkmark-circle" size={20} color={success} />
        <Label size={15} role="status" aria-live="polite" style={{ flex: 1 }}>
          {message}
        </Label>
      </Row>
      <Row>
        <Button compact variant="ghost" icon="arrow-undo" title={text('تراجع', 'Undo')} onPress={onUndo} />
      </Row>
    </Section>
  );
}

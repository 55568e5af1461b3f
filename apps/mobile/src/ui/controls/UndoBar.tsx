import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { Button } from './Button';

export type UndoBarProps = {
  /** What was done: "Set skipped". */
  readonly message: string;
  /** By default "Undo". */
  readonly action?: string | undefined;
  readonly onUndo: () => void;
  readonly busy?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** The way back from what was just done. It stays until it is used or its owner shows another one. */
export function UndoBar({ message, action, onUndo, busy = false, testID }: UndoBarProps) {
  const { text } = useDisplay();
  const { surface2 } = useTheme();
  return (
    <Row
      testID={testID}
      style={{
        gap: 4,
        minHeight: 48,
        paddingHorizontal: 16,
        borderRadius: radius.md,
        backgroundColor: surface2,
      }}
    >
      <View role="status" aria-live="polite" style={{ flex: 1, paddingVertical: 6 }}>
        <Label size={15}>{message}</Label>
      </View>
      <Button
        compact
        variant="ghost"
        title={action ?? text('تراجع', 'Undo')}
        busy={busy}
        onPress={onUndo}
        style={{ minHeight: 48, paddingHorizontal: 8 }}
      />
    </Row>
  );
}

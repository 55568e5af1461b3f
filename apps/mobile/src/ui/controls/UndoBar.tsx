import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { controlEdge } from '../theme/edges';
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
  /** It floats over a page, from which it has to stand out. */
  readonly floats?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** The way back from what was just done. It stays until it is used or its owner shows another one. */
export function UndoBar({ message, action, onUndo, busy = false, floats = false, testID }: UndoBarProps) {
  const { text } = useDisplay();
  const theme = useTheme();
  return (
    <Row
      testID={testID}
      style={{
        gap: 4,
        minHeight: 48,
        paddingHorizontal: 16,
        borderRadius: radius.md,
        backgroundColor: theme.surface2,
        ...(floats && { borderWidth: 1, borderColor: controlEdge(theme) }),
      }}
    >
      {floats && <Icon name="checkmark-circle" size={20} color={theme.success} />}
      <View
        role="status"
        aria-live="polite"
        style={{ flex: 1, paddingVertical: 6, paddingHorizontal: floats ? 4 : 0 }}
      >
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

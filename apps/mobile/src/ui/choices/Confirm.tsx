import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { Section } from '../controls/Section';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';

export type ConfirmProps = {
  /** "Remove this set from the log?" */
  readonly question: string;
  /** What follows from it. */
  readonly detail?: string | undefined;
  /** What is done: "Remove", never "OK". */
  readonly confirm: string;
  readonly onConfirm: () => void;
  /** By default "Keep it". */
  readonly cancel?: string | undefined;
  readonly onCancel: () => void;
  readonly busy?: boolean | undefined;
  readonly testID?: string | undefined;
  /** Of the button that does it. */
  readonly confirmTestID?: string | undefined;
};

/** Asks once more, in the place where something is about to go. */
export function Confirm({
  question,
  detail,
  confirm,
  onConfirm,
  cancel,
  onCancel,
  busy = false,
  testID,
  confirmTestID,
}: ConfirmProps) {
  const { text } = useDisplay();
  const { error } = useTheme();
  return (
    <Section
      role="alert"
      aria-live="polite"
      testID={testID}
      style={{ padding: 16, borderWidth: 1, borderColor: error }}
    >
      <View style={{ gap: 4 }}>
        <Label weight="semibold" size={17}>
          {question}
        </Label>
        {detail && (
          <Label subtle size={14}>
            {detail}
          </Label>
        )}
      </View>
      <Row wrap>
        <Button
          secondary
          title={cancel ?? text('رجوع', 'Keep it')}
          disabled={busy}
          onPress={onCancel}
          style={SHARE}
        />
        <Button
          variant="danger"
          title={confirm}
          busy={busy}
          testID={confirmTestID}
          onPress={onConfirm}
          style={SHARE}
        />
      </Row>
    </Section>
  );
}

const SHARE = { flexGrow: 1 };

import { LONGEST_USERNAME } from '@velmo/contracts';
import { ActivityIndicator, Platform, StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  typedUsername,
  type UsernameCheck,
  usernameInText,
} from '../../domain/person/username/username-check';
import { Chip } from '../controls/Chip';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Field } from '../page/Field';
import { Label } from '../text/Label';
import { LEFT_TO_RIGHT } from '../text/left-to-right';
import { useTheme } from '../theme/use-theme';
import { UsernamePreview } from './UsernamePreview';
import { usernameStatus } from './username-status';

export type UsernameFieldProps = {
  /** Without "@". */
  readonly value: string;
  readonly onChange: (username: string) => void;
  /** What `useUsernameCheck` says of the value. */
  readonly check: UsernameCheck;
  /** Stands above the username where friends see it. */
  readonly displayName: string;
  /** One more line, while the name is free. */
  readonly note?: string | undefined;
};

/** Edits the name by which friends find the user, and tells at once whether it can be had. */
export function UsernameField({ value, onChange, check, displayName, note }: UsernameFieldProps) {
  const { text } = useDisplay();
  return (
    <View style={{ gap: GAP }}>
      <NameInput value={value} onChange={onChange} check={check} />
      <StatusLine check={check} note={note} />
      <Suggestions names={suggestionsOf(check)} onPick={onChange} />
      <Label subtle size={13}>
        {text(
          'حروف إنجليزي صغيرة وأرقام وعلامة _ بس • من ٣ لـ٢٤ حرف',
          'Lowercase letters, numbers and _ only • 3 to 24 characters',
        )}
      </Label>
      <UsernamePreview username={value} displayName={displayName} />
    </View>
  );
}

const GAP = 10;

/** A username runs from left to right in every language, and so does all that stands around it. */
function NameInput({ value, onChange, check }: Pick<UsernameFieldProps, 'value' | 'onChange' | 'check'>) {
  const { largeMode, text } = useDisplay();
  const { muted, ...theme } = useTheme();
  const { icon, tone } = usernameStatus(check, text) ?? {};
  const color = tone && tone !== 'muted' ? theme[tone] : undefined;
  return (
    <View>
      <Label subtle size={13} style={{ marginBottom: 6 }}>
        {text('اسم المستخدم', 'Username')}
      </Label>
      <View>
        <Field
          aria-label={text('اسم المستخدم', 'Username')}
          value={value}
          onChangeText={(typed) => onChange(typedUsername(typed))}
          maxLength={LONGEST_USERNAME}
          autoCapitalize="none"
          autoCorrect={false}
          spellCheck={false}
          autoComplete="off"
          keyboardType={PLAIN_KEYBOARD}
          containerStyle={{ flex: 0 }}
          style={[INSET, color && { borderColor: color }]}
        />
        <View aria-hidden style={[styles.over, { left: 14 }]}>
          <Label literal color={color ?? muted} weight="semibold">
            {AT_SIGN}
          </Label>
        </View>
        <View aria-hidden style={[styles.over, { right: 14 }]}>
          {check.kind === 'checking' ? (
            <ActivityIndicator size="small" color={muted} />
          ) : (
            icon && <Icon name={icon} size={largeMode ? 26 : 22} color={color ?? muted} />
          )}
        </View>
      </View>
    </View>
  );
}

const AT_SIGN = '@';

/** An Android keyboard that finishes words for the user would write them twice when the field changes them. */
const PLAIN_KEYBOARD = Platform.OS === 'android' ? 'visible-password' : 'ascii-capable';

function StatusLine({ check, note }: Pick<UsernameFieldProps, 'check' | 'note'>) {
  const { text } = useDisplay();
  const { [usernameStatus(check, text)?.tone ?? 'muted']: color } = useTheme();
  const status = usernameStatus(check, text);
  return (
    <View aria-live="polite" style={{ gap: 2, marginTop: status ? 0 : -GAP }}>
      {status && (
        <Label size={14} weight="medium" color={color}>
          {status.title}
        </Label>
      )}
      {check.kind === 'available' && note && (
        <Label subtle size={14}>
          {note}
        </Label>
      )}
      {check.kind === 'rate_limited' && (
        <Label subtle size={14}>
          {text('استنى كام ثانية وجرّب تاني.', 'Wait a few seconds and try again.')}
        </Label>
      )}
    </View>
  );
}

function Suggestions({
  names,
  onPick,
}: {
  readonly names: readonly string[];
  readonly onPick: (name: string) => void;
}) {
  if (names.length === 0) return null;
  return (
    <Row wrap>
      {names.map((name) => (
        <Chip key={name} title={usernameInText(name)} onPress={() => onPick(name)} />
      ))}
    </Row>
  );
}

function suggestionsOf(check: UsernameCheck): readonly string[] {
  if (check.kind === 'invalid') return check.fix ? [check.fix] : [];
  return 'suggestions' in check ? check.suggestions : [];
}

const INSET = { paddingLeft: 36, paddingRight: 46, ...LEFT_TO_RIGHT } as const;

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
});

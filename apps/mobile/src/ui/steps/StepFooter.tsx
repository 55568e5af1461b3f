import { View } from 'react-native';
import { Button } from '../controls/Button';
import { TextLink } from '../controls/TextLink';
import type { IconName } from '../icon/mirrored-icon';
import { Label } from '../text/Label';

type Action = { readonly title: string; readonly onPress: () => void };

export type StepFooterProps = Action & {
  /** Nothing but the link leads on yet. */
  readonly disabled?: boolean | undefined;
  /** What the step still waits for, while it is disabled. */
  readonly reason?: string | undefined;
  /** What the way on leads to, where the title doesn't say it. */
  readonly note?: string | undefined;
  readonly busy?: boolean | undefined;
  /** The page has a button of its own that matters more. */
  readonly quiet?: boolean | undefined;
  /** Before the title; without it an arrow onwards follows. */
  readonly icon?: IconName | undefined;
  readonly secondary?: Action | undefined;
  readonly link?: Action | undefined;
};

/** The way on from a step. It says what is missing instead of only being pale. */
export function StepFooter({
  title,
  onPress,
  disabled = false,
  reason,
  note,
  busy = false,
  quiet = false,
  icon,
  secondary,
  link,
}: StepFooterProps) {
  const hint = (disabled && reason) || note;
  return (
    <View style={{ alignSelf: 'center', gap: 8, width: '100%', maxWidth: 640 }}>
      <View aria-live="polite">
        <Button
          title={title}
          secondary={quiet}
          disabled={disabled}
          busy={busy}
          icon={icon ?? 'arrow-forward'}
          iconAfter={!icon}
          mirrorIcon
          onPress={onPress}
        />
        {hint && (
          <Label center subtle size={13} style={{ marginTop: 8 }}>
            {hint}
          </Label>
        )}
      </View>
      {secondary && (
        <Button secondary disabled={disabled} title={secondary.title} onPress={secondary.onPress} />
      )}
      {link && <TextLink {...link} />}
    </View>
  );
}

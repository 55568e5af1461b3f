import { IconButton, type IconButtonProps } from '../controls/IconButton';
import { TextLink, type TextLinkProps } from '../controls/TextLink';
import { trackControl } from '../telemetry';

export type IconActionProps = Pick<IconButtonProps, 'label' | 'onPress' | 'color' | 'disabled' | 'testID'> & {
  readonly icon: IconButtonProps['name'];
};

/** A square button with a glyph alone, beside what it changes. */
export const IconAction = ({ icon, onPress, ...rest }: IconActionProps) => (
  <IconButton
    {...rest}
    filled
    square
    name={icon}
    size={20}
    onPress={() => {
      trackControl('icon_action');
      return onPress();
    }}
  />
);

export type TextActionProps = Pick<TextLinkProps, 'title' | 'onPress' | 'icon' | 'color' | 'disabled'>;

/** Words that change or remove something; in the colour of what is removed if no other is given. */
export const TextAction = ({ onPress, ...rest }: TextActionProps) => (
  <TextLink
    {...rest}
    role="button"
    tone="error"
    onPress={() => {
      trackControl('text_action');
      return onPress();
    }}
  />
);

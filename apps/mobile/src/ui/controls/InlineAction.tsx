import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type InlineActionProps = {
  readonly title: string;
  /** What it does, where the title is a fact. */
  readonly label?: string | undefined;
  readonly onPress: () => void;
  readonly icon?: IconName | undefined;
};

/** A line of text that leads somewhere. */
export function InlineAction({ title, label = title, onPress, icon = 'chevron-forward' }: InlineActionProps) {
  const { largeMode } = useDisplay();
  const { primary } = useTheme();
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(label)}
      onPress={onPress}
      style={({ pressed }) => ({
        justifyContent: 'center',
        minHeight: largeMode ? 56 : 48,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Row style={{ justifyContent: 'space-between' }}>
        <Label weight="semibold" color={primary} style={{ flex: 1 }}>
          {title}
        </Label>
        <Icon name={icon} mirror={icon === 'chevron-forward'} />
      </Row>
    </Pressable>
  );
}

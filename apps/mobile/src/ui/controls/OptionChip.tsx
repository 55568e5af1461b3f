import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { controlEdge } from '../theme/edges';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { Pressable } from './Pressable';

export type OptionChipProps = {
  readonly title: string;
  readonly selected: boolean;
  readonly onPress: () => void;
  /** It shares the row's width with its neighbours. */
  readonly flex?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** One answer to a question that has a few short ones. */
export function OptionChip({ title, selected, onPress, flex = false, testID }: OptionChipProps) {
  const { largeMode } = useDisplay();
  const theme = useTheme();
  const { ink, primary, soft } = theme;
  return (
    <Pressable
      role="radio"
      aria-label={spokenLabel(title)}
      aria-checked={selected}
      aria-selected={selected}
      testID={testID}
      onPress={onPress}
      {...pressedBySpaceBar}
      style={({ pressed }) => [
        {
          justifyContent: 'center',
          minWidth: 56,
          maxWidth: '100%',
          minHeight: largeMode ? 58 : 48,
          paddingHorizontal: 16,
          paddingVertical: 8,
          borderWidth: 1.5,
          borderColor: selected ? primary : controlEdge(theme),
          borderRadius: radius.pill,
          backgroundColor: selected ? soft : 'transparent',
          opacity: pressed ? 0.75 : 1,
        },
        flex && { flex: 1 },
      ]}
    >
      <Row style={{ justifyContent: 'center', gap: 6 }}>
        {selected && <Icon name="checkmark" size={18} color={primary} />}
        <Label
          center
          size={15}
          weight={selected ? 'bold' : 'medium'}
          color={selected ? primary : ink}
          style={{ flexShrink: 1 }}
        >
          {title}
        </Label>
      </Row>
    </Pressable>
  );
}

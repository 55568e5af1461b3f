import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Segmented, type SegmentedProps } from '../../../ui/controls/Segmented';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { useTheme } from '../../../ui/theme/use-theme';
import type { SettingProps } from '../setting';

type SegmentedSettingProps<Id extends string> = Pick<SettingProps, 'entry'> &
  Pick<SegmentedProps<Id>, 'options' | 'value' | 'onChange'> & {
    readonly icon: IconName;
    readonly subtitle?: string | undefined;
    /** The choices are short enough to stand at the row's end. */
    readonly inLine?: boolean;
  };

/** A setting whose few choices stand in its row. */
export function SegmentedSetting<Id extends string>({
  entry,
  icon,
  subtitle,
  inLine = false,
  ...choices
}: SegmentedSettingProps<Id>) {
  const { largeMode, name } = useDisplay();
  const { muted } = useTheme();
  const row = { icon, color: muted, title: name(entry.title), subtitle: subtitle ?? name(entry.subtitle) };
  const segmented = <Segmented onCard {...choices} />;
  if (inLine && !largeMode) return <MenuRow {...row} trailing={<View style={IN_LINE}>{segmented}</View>} />;
  return (
    <View style={{ paddingBottom: 10 }}>
      <MenuRow {...row} />
      {segmented}
    </View>
  );
}

const IN_LINE = { width: 120 };

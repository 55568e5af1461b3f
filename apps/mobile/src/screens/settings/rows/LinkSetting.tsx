import { useDisplay } from '../../../display/display-context';
import { SETTING_PAGES } from '../../../domain/settings/shown-settings';
import { MenuRow, type MenuRowProps } from '../../../ui/menu/MenuRow';
import { linkTo } from '../../../ui/open-path';
import { useTheme } from '../../../ui/theme/use-theme';
import type { SettingProps } from '../setting';

export type LinkSettingProps = Pick<SettingProps, 'entry'> &
  Pick<MenuRowProps, 'icon' | 'subtitle' | 'value' | 'danger' | 'onPress'>;

/** A setting that leads somewhere: to its own page, unless it is told where. */
export function LinkSetting({ entry, subtitle, onPress, ...row }: LinkSettingProps) {
  const { name } = useDisplay();
  const { muted } = useTheme();
  return (
    <MenuRow
      {...row}
      color={muted}
      title={name(entry.title)}
      subtitle={subtitle ?? name(entry.subtitle)}
      onPress={onPress ?? linkTo(SETTING_PAGES[entry.id] ?? '')}
    />
  );
}

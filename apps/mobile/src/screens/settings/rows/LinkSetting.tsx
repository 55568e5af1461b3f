/*
 * Draws a setting as a menu row that opens something when pressed. Title and subtitle come from
 * the entry, and the page is looked up by the entry's id in a table. A caller can replace the
 * subtitle or the press, and passes the rest of the row's look through.
 */
import { useDisplay } from '../../../display/display-context';
import type { AppLink } from '../../../domain/basics/navigation/paths';
import { MenuRow, type MenuRowProps } from '../../../ui/menu/MenuRow';
import { linkTo } from '../../../ui/open-path';
import { useTheme } from '../../../ui/theme/use-theme';
import type { SettingProps } from '../setting';

/**
 * Title and color aren't among the props, as the component sets them itself.
 */
export type LinkSettingProps = Pick<SettingProps, 'entry'> &
  Pick<MenuRowProps, 'icon' | 'subtitle' | 'value' | 'danger' | 'onPress'>;

/** A setting that leads somewhere: to its own page, unless it is told where. */
export function LinkSetting({ entry, subtitle, onPress, ...row }: LinkSettingProps) {
  const { name } = useDisplay();
  const { muted } = useTheme();
  // Undefined for an id that isn't in the table. The row then has no press handler unless the
  // caller passes `onPress`, so a new setting needs one or the other.
  const page = SETTING_PAGES[entry.id];
  // The caller's `onPress` wins over the table, and its subtitle over the entry's.
  return (
    <MenuRow
      {...row}
      color={muted}
      title={name(entry.title)}
      subtitle={subtitle ?? name(entry.subtitle)}
      onPress={onPress ?? (page && linkTo(page))}
    />
  );
}

/** The settings that are pages of their own. */
const SETTING_PAGES: Readonly<Record<string, AppLink>> = Object.freeze({
  program: '/program',
  equipment: '/equipment',
  ramadan: '/training-modes?mode=schedule',
  redoSetup: '/onboarding',
  import: '/import-history',
  fitnessCheck: '/fitness-check',
  targets: '/nutrition-targets',
  health: '/health-connect',
  notifications: '/notifications',
  account: '/account',
  aiSharing: '/account',
  credits: '/credits',
  deleteAccount: '/account?delete=1',
});

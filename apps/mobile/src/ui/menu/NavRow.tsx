import { useTheme } from '../theme/use-theme';
import { MenuRow, type MenuRowProps } from './MenuRow';

export { MenuCard as RowGroup } from './MenuCard';

export type NavRowProps = Pick<
  MenuRowProps,
  'icon' | 'color' | 'title' | 'subtitle' | 'badge' | 'leading' | 'onPress' | 'testID'
>;

/** A quiet way to another screen. It stands in a `RowGroup`. */
export function NavRow(props: NavRowProps) {
  const { muted } = useTheme();
  return <MenuRow color={muted} {...props} />;
}

import type { ReactNode } from 'react';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { GroupHeading, type GroupHeadingProps } from '../../../ui/menu/GroupHeading';
import { MenuCard } from '../../../ui/menu/MenuCard';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { linkTo } from '../../../ui/open-path';

export type LinkGroupProps = Pick<GroupHeadingProps, 'title' | 'action' | 'onAction'> & {
  readonly rows: readonly {
    readonly href: string;
    readonly title: string;
    readonly subtitle: string;
    readonly icon?: IconName;
    readonly leading?: ReactNode;
    readonly value?: string | undefined;
  }[];
};

/** A card of ways to other screens, without those that this version lacks. */
export function LinkGroup({ rows, ...heading }: LinkGroupProps) {
  const shown = rows.flatMap(({ href, ...row }) => {
    const open = linkTo(href);
    return open ? [<MenuRow key={href} {...row} onPress={open} />] : [];
  });
  if (shown.length === 0) return null;
  return (
    <>
      <GroupHeading {...heading} />
      <MenuCard>{shown}</MenuCard>
    </>
  );
}

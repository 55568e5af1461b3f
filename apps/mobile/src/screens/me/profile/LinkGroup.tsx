import type { ReactNode } from 'react';
import type { AppLink } from '../../../domain/basics/navigation/paths';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { GroupHeading, type GroupHeadingProps } from '../../../ui/menu/GroupHeading';
import { MenuCard } from '../../../ui/menu/MenuCard';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { linkTo } from '../../../ui/open-path';

export type LinkGroupProps = Pick<GroupHeadingProps, 'title' | 'action' | 'onAction'> & {
  readonly rows: readonly {
    readonly href: AppLink;
    readonly title: string;
    readonly subtitle: string;
    readonly icon?: IconName;
    readonly leading?: ReactNode;
    readonly value?: string | undefined;
  }[];
};

/** A card of ways to other screens. */
export function LinkGroup({ rows, ...heading }: LinkGroupProps) {
  return (
    <>
      <GroupHeading {...heading} />
      <MenuCard>
        {rows.map(({ href, ...row }) => (
          <MenuRow key={href} {...row} onPress={linkTo(href)} />
        ))}
      </MenuCard>
    </>
  );
}

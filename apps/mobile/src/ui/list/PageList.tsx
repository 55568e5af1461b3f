import { Page, type PageProps } from '../page/Page';
import { RowList, type RowListProps } from './RowList';

export type PageListProps<Item> = Omit<PageProps, 'scroller' | 'children'> & RowListProps<Item>;

/** A page of rows without end. What stands above them scrolls with them. */
export function PageList<Item>({
  title,
  subtitle,
  action,
  header,
  edges,
  gap,
  ...list
}: PageListProps<Item>) {
  return (
    <Page
      {...{ title, subtitle, action, header, edges, gap }}
      scroller={(parts) => <RowList {...list} {...parts} />}
    />
  );
}

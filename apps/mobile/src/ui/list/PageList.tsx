import { CLOSED_BY_DRAG } from '../page/keyboard-inset';
import { Page, type PageProps } from '../page/Page';
import { Sheet, type SheetProps } from '../page/Sheet';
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

export type SheetListProps<Item> = Omit<SheetProps, 'scroller' | 'children'> & RowListProps<Item>;

/** A sheet of rows without end. */
export function SheetList<Item>({ visible, title, action, onClose, footer, ...list }: SheetListProps<Item>) {
  return (
    <Sheet
      {...{ visible, title, action, onClose, footer }}
      scroller={({ column, edges }) => (
        <RowList {...list} {...edges} column={column} gap={12} keyboardDismissMode={CLOSED_BY_DRAG} />
      )}
    />
  );
}

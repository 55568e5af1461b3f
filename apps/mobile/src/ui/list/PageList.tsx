import { FlashList } from '@shopify/flash-list';
import type { ReactElement } from 'react';

export type RowListProps<Item> = {
  /** The same list until something in it changes. */
  readonly items: readonly Item[];
  readonly keyOf: (item: Item) => string;
  /** Kept from draw to draw, else all rows in sight are drawn anew. */
  readonly renderRow: (item: Item, place: number) => ReactElement;
};

export function RowList<Item>({ items, keyOf, renderRow }: RowListProps<Item>) {
  return (
    <FlashList
      data={items}
      overrideProps={{ initialDrawBatchSize: 12 }}
      drawDistance={0}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => renderRow(item, index)}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingHorizontal: 20, paddingBottom: 48 }}
    />
  );
}

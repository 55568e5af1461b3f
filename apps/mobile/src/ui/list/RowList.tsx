import { FlashList, type FlashListRef } from '@shopify/flash-list';
import {
  type ReactElement,
  startTransition,
  useCallback,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { type LayoutChangeEvent, Platform, View, type ViewStyle } from 'react-native';

export type RowListProps<Item> = {
  /** The very same list until something in it changes. */
  readonly items: readonly Item[];
  readonly keyOf: (item: Item) => string;
  /** A function that stays the same: with a new one all rows in sight are drawn anew. */
  readonly renderRow: (item: Item, place: number) => ReactElement;
  /** Tells headings from rows, when a list has several shapes. */
  readonly kindOf?: ((item: Item) => string) | undefined;
  /** What the list is about, such as the text that was searched: with another subject it starts at its top again. */
  readonly subject?: string | undefined;
  /** Between two rows. */
  readonly rowGap?: number | undefined;
  /** Scrolls above the rows: a search field, filters. */
  readonly top?: ReactElement | undefined;
  /** Stands in place of the rows when there are none. */
  readonly empty?: ReactElement | undefined;
};

type Frame = {
  readonly column: ViewStyle;
  readonly head?: ReactElement | undefined;
  readonly gap: number;
};

/** Thousands of rows, of which only those in sight are drawn. `PageList` gives it its frame. */
export function RowList<Item>({
  items,
  keyOf,
  renderRow,
  kindOf,
  subject,
  rowGap = 0,
  top,
  empty,
  column,
  head,
  gap,
}: RowListProps<Item> & Frame) {
  const seen = useSeen(items);
  const isOpening = seen === undefined;
  const isNew = isOpening || startOf(items, keyOf) !== startOf(seen, keyOf);
  // The list asks which rows to draw when it gets another list, so new items come as a copy of themselves first.
  const data = useMemo(
    () => (isNew ? items.slice(0, isOpening ? FIRST_ROWS : undefined) : items),
    [isNew, isOpening, items],
  );
  const list = useRef<FlashListRef<Item>>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only another subject brings the list back to its top
  useLayoutEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [subject]);
  // With a new function the list would draw all its rows anew, each time that it is drawn itself.
  const renderItem = useCallback(
    ({ item, index }: { readonly item: Item; readonly index: number }) => {
      const row = renderRow(item, index);
      return rowGap > 0 ? <View style={{ paddingBottom: rowGap }}>{row}</View> : row;
    },
    [renderRow, rowGap],
  );
  // While a shorter list takes the place of a longer one, it asks for rows that are gone.
  const getItemType = (item: Item | undefined) => (item === undefined ? undefined : kindOf?.(item));
  const [round, onLayout] = useRounds();
  return (
    <FlashList
      key={round}
      onLayout={onLayout}
      ref={list}
      data={data}
      keyExtractor={keyOf}
      renderItem={renderItem}
      {...(kindOf && { getItemType })}
      ListHeaderComponent={
        head || top ? (
          <View style={{ gap, paddingBottom: gap }}>
            {head}
            {top}
          </View>
        ) : undefined
      }
      ListEmptyComponent={empty}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={column}
      overrideProps={FIRST_DRAW}
      drawDistance={isNew ? 0 : AHEAD}
      maxItemsInRecyclePool={0}
    />
  );
}

/**
 * A browser leaves a page that is covered no room. The list then takes its rows for ones without height, and shows none of
 * them when the page comes back, so it begins anew.
 */
function useRounds(): readonly [number, (event: LayoutChangeEvent) => void] {
  const [round, setRound] = useState(0);
  const wasCovered = useRef(false);
  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent) => {
    const isCovered = nativeEvent.layout.height === 0;
    if (wasCovered.current && !isCovered) setRound((last) => last + 1);
    wasCovered.current = isCovered;
  }, []);
  return [round, onLayout];
}

/**
 * The items that have been there for a moment. New ones are drawn only where they are in sight, so that a search shows
 * what it found at once; the rest follows unnoticed. A list that opens has none, and knows a few screens of rows.
 */
function useSeen<Item>(items: readonly Item[]): readonly Item[] | undefined {
  const [seen, setSeen] = useState<readonly Item[]>();
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setSeen(items)), MOMENT_MS);
    return () => clearTimeout(timer);
  }, [items]);
  return seen;
}

const MOMENT_MS = 300;

/** Names the rows that most screens show. With the same ones, such as when late ones join at the end, nothing is new. */
const startOf = <Item,>(items: readonly Item[], keyOf: (item: Item) => string): string =>
  items.slice(0, 12).map(keyOf).join('\n');

/** More than a finger scrolls in that time. */
const FIRST_ROWS = 40;

/** As many rows as a phone shows are drawn in one go: the list would begin with two, and measure after each pair. */
const FIRST_DRAW = { initialDrawBatchSize: 12 };

/** How far beyond the screen rows are drawn ahead, in layout pixels. A browser scrolls before it asks. */
const AHEAD = Platform.OS === 'web' ? 500 : 250;

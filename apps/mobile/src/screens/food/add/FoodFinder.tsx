import { canonicalBarcode, type FoodRecord, type PackagedProduct } from '@velmo/nutrition';
import { useLocalSearchParams } from 'expo-router';
import { memo, useCallback, useDeferredValue, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { FoodRow } from '../../../ui/food/FoodRow';
import { PageList } from '../../../ui/list/PageList';
import { SearchField } from '../../../ui/list/SearchField';
import { openPath } from '../../../ui/open-path';
import { track } from '../../../ui/telemetry';
import { useTheme } from '../../../ui/theme/use-theme';
import type { LogTarget } from '../use-log-target';
import { type FinderRow, keyOfRow, shapeOfRow } from './finder-row';
import { NotFound } from './NotFound';
import { type FinderTab, OtherWays } from './OtherWays';
import { ProductRow } from './ProductRow';
import { useBrowseRows } from './use-browse-rows';
import { useFoodSearch } from './use-food-search';
import { useOwnRows } from './use-own-rows';
import { useFoundRows, useOfferedRows } from './use-search-rows';

export type FoodFinderProps = {
  readonly target: LogTarget;
  readonly query: string;
  readonly onSearch: (query: string) => void;
  /** What was wrong with a food that the user typed in. */
  readonly message: string;
  /** The user types a food in. A function that stays the same. */
  readonly onCreate: (name: string) => void;
};

/** The search field, and below it all that follows it a moment later: the letter that is typed never waits. */
export function FoodFinder({ query, onSearch, ...rest }: FoodFinderProps) {
  const { text } = useDisplay();
  const { bg } = useTheme();
  const { mode } = useLocalSearchParams<{ mode?: string }>();
  const [tab, setTab] = useState<FinderTab>('search');
  const search = (typed: string) => {
    onSearch(typed);
    if (typed !== '') setTab('search');
  };
  return (
    <View style={{ flex: 1, backgroundColor: bg }}>
      <View style={FIELD}>
        <SearchField
          label={text('دوّر على أكلة', 'Search foods')}
          placeholder={text('كشري، فول، سوشي…', 'Eggs, rice, sushi…')}
          testID="food-search"
          autoFocus={mode === undefined}
          value={query}
          onChange={search}
        />
      </View>
      <Finds
        {...rest}
        query={useDeferredValue(query)}
        scansAtOnce={mode === 'barcode'}
        tab={tab}
        onTab={setTab}
      />
    </View>
  );
}

type FindsProps = Omit<FoodFinderProps, 'onSearch'> & {
  readonly scansAtOnce: boolean;
  readonly tab: FinderTab;
  readonly onTab: (tab: FinderTab) => void;
};

/** The other ways beside the search, and the foods. */
const Finds = memo(function Finds({ target, query, message, onCreate, scansAtOnce, tab, onTab }: FindsProps) {
  const { onward } = target;
  const create = () => onCreate(query);
  const describe = () => openPath('/quick-log', { ...onward, text: query });
  const found = useFoodSearch(query);
  const barcode = canonicalBarcode(query) === null ? undefined : query;
  const nothing = barcode === undefined ? <NotFound onDescribe={describe} onCreate={create} /> : undefined;
  const foundRows = useFoundRows(found, nothing);
  const offeredRows = useOfferedRows(target);
  const [browseRows, shelf, leaveShelf] = useBrowseRows();
  const ownRows = useOwnRows({
    onCreate: create,
    onRecipes: () => openPath('/recipes'),
    onLabel: () => openPath('/label-scan', { ...onward, mode: 'label' }),
  });
  const searchRows = query.trim() === '' ? offeredRows : foundRows;
  const rows = { search: searchRows, browse: browseRows, mine: ownRows }[tab];

  const typed = useRef(query);
  useLayoutEffect(() => {
    typed.current = query;
  });
  return (
    <PageList
      edges={['bottom', 'left', 'right']}
      gap={10}
      top={
        <OtherWays
          target={target}
          typed={typed}
          barcode={barcode}
          message={message}
          scansAtOnce={scansAtOnce}
          tab={tab}
          onTab={useCallback(
            (next: FinderTab) => {
              onTab(next);
              leaveShelf();
            },
            [onTab, leaveShelf],
          )}
        />
      }
      items={rows}
      subject={`${tab} ${tab === 'browse' ? shelf : query}`}
      keyOf={keyOfRow}
      kindOf={shapeOfRow}
      renderRow={useDrawnRow(onward)}
    />
  );
});

/** The same function while the meal stays the same, so that a key press draws no row anew. */
function useDrawnRow(onward: LogTarget['onward']): (row: FinderRow) => React.ReactElement {
  const openFood = useCallback(({ id }: FoodRecord) => openPath('/food-detail', { id, ...onward }), [onward]);
  const openProduct = useCallback(
    ({ barcode }: PackagedProduct) => {
      track('food_product_search_opened', { source: 'food_add' });
      openPath('/label-scan', { barcode, ...onward });
    },
    [onward],
  );
  return useCallback(
    (row) => {
      if ('food' in row) return <FoodRow food={row.food} onPick={openFood} />;
      if ('product' in row) return <ProductRow product={row.product} onPick={openProduct} />;
      return row.view;
    },
    [openFood, openProduct],
  );
}

const FIELD = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: 760,
  paddingHorizontal: 20,
  paddingTop: 4,
} as const;

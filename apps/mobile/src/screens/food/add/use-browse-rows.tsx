import { groupFoods, shelfFoods } from '@velmo/nutrition';
import { useCallback, useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { appFoods } from '../../../domain/nutrition/foods/app-foods';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { useAppState } from '../../../store/app-context';
import { track } from '../../../ui/telemetry';
import { BackUp, type BrowsePlace, Regions, Shelves } from './Browse';
import { type FinderRow, foodRows } from './finder-row';

const MOST_ROWS = 120;
const TOP: BrowsePlace = {};

/** The page of the food shelves that the user has come to, its name, and the way back to the first. */
export function useBrowseRows(): readonly [rows: readonly FinderRow[], name: string, leave: () => void] {
  const { text } = useDisplay();
  const foods = useAppState(appFoods);
  const country = useAppState((state) => nutritionPrefs(state, new Date().toISOString()).country);
  const [place, setPlace] = useState(TOP);
  const rows = useMemo(() => {
    const { region, shelf } = place;
    const open = (next: BrowsePlace) => {
      if (next.shelf) {
        track('food_browse_opened', { region: next.region ?? 'ingredients', shelf: next.shelf });
      }
      setPlace(next);
    };
    if (shelf) {
      const found = region ? shelfFoods(foods, region, shelf) : groupFoods(foods, shelf, country);
      const up = () => setPlace(region ? { region } : TOP);
      return [
        { key: 'up', view: <BackUp title={text('رجوع', 'Back')} onPress={up} /> },
        ...foodRows('shelf', found.slice(0, MOST_ROWS)),
      ];
    }
    if (!region) return [{ key: 'regions', view: <Regions {...{ foods, country }} onOpen={open} /> }];
    const up = () => setPlace(TOP);
    return [
      { key: 'up', view: <BackUp title={text('كل المناطق', 'All regions')} onPress={up} /> },
      { key: 'shelves', view: <Shelves {...{ foods, region }} onOpen={open} /> },
    ];
  }, [place, foods, country, text]);
  return [rows, `${place.region} ${place.shelf}`, useCallback(() => setPlace(TOP), [])];
}

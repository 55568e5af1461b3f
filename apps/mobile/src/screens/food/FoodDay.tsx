import { databaseFoods } from '@velmo/nutrition';
import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Page } from '../../ui/page/Page';
import { TabHeader } from '../../ui/tab-header/TabHeader';
import { TAB_TITLES } from '../../ui/tab-header/tab-titles';
import { useKivoDot } from '../../ui/tab-header/use-kivo-dot';
import { useLater } from '../../ui/use-later';
import { DayMeals } from './day/DayMeals';
import { FoodTools } from './day/FoodTools';
import { HealthTiles } from './day/HealthTiles';
import { MacroTip } from './day/MacroTip';
import { Overview } from './day/Overview';
import { PlanOfDay } from './day/PlanOfDay';
import { SupplementsDue } from './day/SupplementsDue';
import { FoodActionsContext, useFoodActionsFor } from './food-actions';
import { MessageBar } from './MessageBar';
import type { OpenSheet } from './open-sheet';
import { FoodSheets } from './sheets/FoodSheets';
import { ShownDayContext, useDayChoice } from './shown-day';
import { useLoggedElsewhere } from './use-logged-elsewhere';
import { useTold } from './use-told';

/** One day of food: what is left of it, what was eaten, and every way to log more. */
export function FoodDay() {
  const [shown, showDay] = useDayChoice();
  const [sheet, open] = useState<OpenSheet>();
  const { told, tell, clear } = useTold();
  const { day, today, nameOf, clockSlot } = shown;
  const actions = useFoodActionsFor({ day, today, nameOf, open, tell, showDay });
  useLoggedElsewhere(tell);
  useLogLink(() => {
    showDay(0);
    open({ kind: 'log', slot: clockSlot, view: 'methods' });
  });
  // The page is a value that stays the same, so that a sheet over it doesn't draw it anew.
  const [page] = useState(<DayPage onDay={showDay} />);
  return (
    <ShownDayContext value={shown}>
      <FoodActionsContext value={actions}>
        <View style={{ flex: 1 }}>
          {page}
          <MessageBar told={told} onUsed={clear} />
        </View>
        <FoodSheets sheet={sheet} />
      </FoodActionsContext>
    </ShownDayContext>
  );
}

/** "/food?log=1" opens the ways to log, each time that it is followed. */
function useLogLink(onLog: () => void): void {
  const { log } = useLocalSearchParams<{ log?: string }>();
  const follow = useEffectEvent(() => {
    router.setParams({ log: undefined });
    onLog();
  });
  useEffect(() => {
    if (log === '1') follow();
  }, [log]);
}

/**
 * Reading the food database takes a phone a good part of a second, and the first meal's picture needs it. On a morning
 * without any it is read in a quiet moment, so that the first log is answered at once.
 */
const QUIET_MS = 400;

/** The first draw is what people come for. */
function DayPage({ onDay }: { readonly onDay: (offset: number) => void }) {
  const isLater = useLater();
  useEffect(() => {
    const timer = setTimeout(databaseFoods, QUIET_MS);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Page gap={28} edges={['top', 'left', 'right']} header={<Header />}>
      <Overview onDay={onDay} />
      <MacroTip />
      {isLater && (
        <>
          <DayMeals />
          <PlanOfDay />
          <SupplementsDue />
          <HealthTiles />
          <FoodTools />
        </>
      )}
    </Page>
  );
}

function Header() {
  const { name } = useDisplay();
  return <TabHeader title={name(TAB_TITLES.food)} suggestion={useKivoDot()} />;
}

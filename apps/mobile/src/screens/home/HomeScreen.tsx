import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { activeWorkout } from '../../domain/basics/log/active-workout';
import { isFirstDay } from '../../domain/guide/first-steps';
import { useAppState } from '../../store/app-context';
import { useTour } from '../../ui/guided-tour/tour-context';
import { Page } from '../../ui/page/Page';
import { TabHeader } from '../../ui/tab-header/TabHeader';
import { useKivoDot } from '../../ui/tab-header/use-kivo-dot';
import { useLater } from '../../ui/use-later';
import { QuieterCards } from './QuieterCards';
import { Today } from './Today';

/** What today is about; everything else is quieter than that. Each part has its own clock, so none redraws another. */
export function HomeScreen() {
  const { start, busy } = useTour();
  const firstDay = useAppState(isFirstDay);
  const isLater = useLater();
  const scroller = useRef<ScrollView>(null);
  useTourLink(start);
  const workoutId = useAppState((state) => activeWorkout(state)?.id);
  // What the tour points at stands at the top, and so does what whoever comes back from a workout wants to see.
  useEffect(() => {
    if (busy || workoutId !== undefined) scroller.current?.scrollTo({ y: 0, animated: false });
  }, [busy, workoutId]);
  return (
    <Page scrollerRef={scroller} gap={24} edges={['top', 'left', 'right']} header={<Header />}>
      <Today firstDay={firstDay} isTouring={busy} isLater={isLater} />
      {isLater && <QuieterCards firstDay={firstDay} onTour={start} />}
    </Page>
  );
}

const Header = () => <TabHeader suggestion={useKivoDot()} />;

/** "/?tour=1" starts the tour, each time that it is opened. */
function useTourLink(start: () => void): void {
  const { tour } = useLocalSearchParams<{ tour?: string }>();
  const begin = useEffectEvent(() => {
    router.setParams({ tour: undefined });
    start();
  });
  useEffect(() => {
    if (tour === '1') begin();
  }, [tour]);
}

import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import type { PhysiqueCheckWork } from './use-physique-check';

/** The steps shrink once the photos are dealt with: what came of them would lie anywhere on the page. */
export function useAnswerInSight({ retake, selectedId }: Pick<PhysiqueCheckWork, 'retake' | 'selectedId'>) {
  const scroller = useRef<ScrollView>(null);
  const top = useRef(0);
  useEffect(() => {
    if (!retake && selectedId === undefined) return;
    // By then the page has its new length, and the sheet of past check-ins is gone.
    const timer = setTimeout(
      () => scroller.current?.scrollTo({ y: top.current - MARGIN, animated: true }),
      DELAY_MS,
    );
    return () => clearTimeout(timer);
  }, [retake, selectedId]);
  return {
    scroller,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      top.current = nativeEvent.layout.y;
    },
  };
}

const MARGIN = 16;
const DELAY_MS = 400;

import { useEffect, useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useReducedMotion } from '../../ui/use-reduced-motion';
import type { Turn } from './turn';

const MARGIN = 8;
const NOWHERE = { top: Number.POSITIVE_INFINITY, end: 0 };

/**
 * Brings the last answer into sight, with the message if both fit. A long one is read from its first line. An earlier
 * talk opens at its end, without a flight over all that was said.
 */
export function useScrollToAnswer({ id: turnId, message: said }: Turn, isTalking: boolean) {
  const reducedMotion = useReducedMotion();
  const scroller = useRef<ScrollView>(null);
  const seen = useRef({ turnId, view: 0, content: 0, message: NOWHERE, answer: NOWHERE });
  if (seen.current.turnId !== turnId) {
    seen.current = { ...seen.current, turnId, message: NOWHERE, answer: NOWHERE };
  }
  useEffect(() => {
    // The first time, and after the talk was cleared, the page is read from its top.
    if (!isTalking) scroller.current?.scrollTo({ y: 0, animated: false });
  }, [isTalking]);
  const measured = (change: Partial<typeof seen.current>) => {
    seen.current = { ...seen.current, ...change };
    if (!isTalking) return;
    const { view, content, message, answer } = seen.current;
    const top = answer.end - message.top <= view - MARGIN ? message.top : answer.top;
    // What is offered below the answer is shown whole, where that hides none of it.
    const isAllInSight = content - answer.top <= view - MARGIN;
    const y = Math.max(0, isAllInSight ? content - view : Math.min(content - view, top - MARGIN));
    scroller.current?.scrollTo({ y, animated: said !== '' && !reducedMotion });
  };
  const placeOf = ({ nativeEvent: { layout } }: LayoutChangeEvent) => ({
    top: layout.y,
    end: layout.y + layout.height,
  });
  return {
    scroller,
    view: ({ nativeEvent }: LayoutChangeEvent) => measured({ view: nativeEvent.layout.height }),
    content: (_width: number, content: number) => measured({ content }),
    message: (event: LayoutChangeEvent) => measured({ message: placeOf(event) }),
    answer: (event: LayoutChangeEvent) => measured({ answer: placeOf(event) }),
  };
}

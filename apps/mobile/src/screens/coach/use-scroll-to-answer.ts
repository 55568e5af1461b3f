import { useRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { useReducedMotion } from '../../ui/use-reduced-motion';

const MARGIN = 8;
const NOWHERE = { top: Number.POSITIVE_INFINITY, end: 0 };

/** Brings the last answer into sight, with the message if both fit. A long one is read from its first line. */
export function useScrollToAnswer(turnId: string, isTalking: boolean) {
  const reducedMotion = useReducedMotion();
  const scroller = useRef<ScrollView>(null);
  const seen = useRef({ turnId, view: 0, content: 0, message: NOWHERE, answer: NOWHERE });
  if (seen.current.turnId !== turnId) {
    seen.current = { ...seen.current, turnId, message: NOWHERE, answer: NOWHERE };
  }
  const measured = (change: Partial<typeof seen.current>) => {
    seen.current = { ...seen.current, ...change };
    // The first time the page is read from its top.
    if (!isTalking) return;
    const { view, content, message, answer } = seen.current;
    const top = answer.end - message.top <= view - MARGIN ? message.top : answer.top;
    const y = Math.max(0, Math.min(content - view, top - MARGIN));
    scroller.current?.scrollTo({ y, animated: !reducedMotion });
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

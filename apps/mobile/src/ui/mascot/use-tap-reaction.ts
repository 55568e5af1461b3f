import { useEffect, useRef, useState } from 'react';
import { lightTouchFeedback } from '../../device/haptics';
import { type MascotMood, tapReaction } from '../../domain/basics/mascot-moods';

/** The mood that he shows, and what a tap on him does: it changes that mood for a moment. */
export function useTapReaction(mood: MascotMood): readonly [shown: MascotMood, react: () => void] {
  const [reaction, setReaction] = useState<{ readonly from: MascotMood; readonly mood: MascotMood }>();
  const taps = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const react = () => {
    taps.current += 1;
    setReaction({ from: mood, mood: tapReaction(mood, taps.current) });
    lightTouchFeedback();
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setReaction(undefined), REACTION_MS);
  };
  // A new mood says more than the answer to a tap.
  const isCurrent = reaction?.from === mood && canReact(mood);
  return [isCurrent ? reaction.mood : mood, react];
}

/** While he thinks or worries, nobody plays with him. */
export const canReact = (mood: MascotMood): boolean => mood !== 'think' && mood !== 'concern';

const REACTION_MS = 2200;

import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

/** The parts of the Workout tab, in the order in which they are shown. */
export const TRAIN_SEGMENTS = Object.freeze(['plan', 'routines', 'library'] as const);
export type TrainSegment = (typeof TRAIN_SEGMENTS)[number];

/** A segment that a link names; nothing for any other text. */
export const trainSegment = (value: unknown): TrainSegment | undefined =>
  TRAIN_SEGMENTS.find((segment) => segment === value);

/** Where the user was last, for as long as the app runs. */
let remembered: TrainSegment = 'plan';

/** The segment in view. "/training?tab=library" opens another one, each time that it is followed. */
export function useTrainSegment() {
  const { tab } = useLocalSearchParams<{ tab?: string }>();
  const [segment, show] = useState(() => trainSegment(tab) ?? remembered);
  const setSegment = (next: TrainSegment) => {
    remembered = next;
    show(next);
  };
  const follow = useEffectEvent(() => {
    const asked = trainSegment(tab);
    router.setParams({ tab: undefined });
    if (asked) setSegment(asked);
  });
  useEffect(() => {
    if (tab !== undefined) follow();
  }, [tab]);
  return { segment, setSegment };
}

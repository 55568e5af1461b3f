import type { SessionPlan } from '@velmo/training-engine';
import { useEffect, useRef } from 'react';
import { regularPlanningKey } from '../../domain/training/plans/planning-key';
import { useAppActions } from '../../store/app-context';

type Shown = {
  readonly plan: SessionPlan;
  /** Of all that the user has set and done by then. */
  readonly madeFrom: string;
  readonly sinceMs: number;
  /** What had been read before a newer plan took its place. */
  readonly before?: SessionPlan | undefined;
};

/** Nobody reads a workout and taps on it in less. */
const READING_MS = 1000;

/**
 * Gives the workout that a tap is meant for. A newer plan may change the card while the finger is on its way; what the user
 * has changed themselves counts at once.
 */
export function useReadPlan(plan: SessionPlan): () => SessionPlan {
  const { current } = useAppActions();
  const shown = useRef<Shown>(undefined);
  useEffect(() => {
    const last = shown.current;
    const sinceMs = Date.now();
    const madeFrom = regularPlanningKey(current(), new Date(sinceMs).toISOString());
    const read = last && (isRead(last, sinceMs) ? last.plan : last.before);
    shown.current = { plan, madeFrom, sinceMs, before: last?.madeFrom === madeFrom ? read : undefined };
  }, [plan, current]);
  return () => {
    const { before } = shown.current ?? {};
    return before && shown.current && !isRead(shown.current, Date.now()) ? before : plan;
  };
}

const isRead = ({ sinceMs }: Shown, nowMs: number): boolean => nowMs - sinceMs >= READING_MS;

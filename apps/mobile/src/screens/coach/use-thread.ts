import { useEffect, useState } from 'react';
import {
  type CoachThreadEntry,
  loadCoachThread,
  saveCoachThread,
  upsertCoachEntry,
  whenCoachThreadCleared,
} from '../../domain/coach/chat/thread';
import type { Turn } from './turn';

/** The earlier turns of the talk. They and the current one are kept on the phone. */
export function useThread(turn: Turn, isBusy: boolean) {
  const [thread, setThread] = useState<readonly CoachThreadEntry[]>([]);
  const [isLoaded, setIsLoaded] = useState(false);

  useEffect(() => {
    let isOpen = true;
    loadCoachThread().then((stored) => {
      if (!isOpen) return;
      // The user may have begun to talk meanwhile.
      setThread((begun) => [...stored, ...begun]);
      setIsLoaded(true);
    });
    return () => {
      isOpen = false;
    };
  }, []);

  useEffect(() => whenCoachThreadCleared(() => setThread([])), []);

  useEffect(() => {
    // An answer that is on its way isn't kept, nor is anything before it is known what was.
    if (isLoaded && !isBusy) saveCoachThread(withTurn(thread, turn));
  }, [isLoaded, isBusy, thread, turn]);

  return {
    thread,
    isLoaded,
    keep: (past: Turn) => setThread((known) => withTurn(known, past)),
  };
}

function withTurn(thread: readonly CoachThreadEntry[], { id, message, reply, source }: Turn) {
  if (!message || !reply) return thread;
  return upsertCoachEntry(thread, { id, atUtc: new Date().toISOString(), user: message, reply, source });
}

import { useState } from 'react';
import { useAppState } from '../../../store/app-context';
import { type InviteMoment, plannedInviteAt } from '../../../ui/zoned-times';

export type InviteTime = ReturnType<typeof useInviteTime>;

/** When the next invitation is for. */
export function useInviteTime() {
  const timezone = useAppState((state) => state.timezone);
  const [moment, setMoment] = useState<InviteMoment>('now');
  const [clock, setClock] = useState('19:00');
  return {
    moment,
    setMoment,
    clock,
    setClock,
    /** The instant of a clock time on the chosen day; nothing when it has passed, or when the invitation is for now. */
    at: (nowMs: number, time = clock) => plannedInviteAt(moment, time, timezone, nowMs),
  };
}

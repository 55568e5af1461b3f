import { normalizeUsernameInput } from '@velmo/contracts';
import { useEffect, useState } from 'react';
import { localUsernameCheck, toCheck, type UsernameCheck } from '../../domain/person/username/username-check';
import { fetchUsernameAvailability } from '../../store/cloud';

/** So long nothing must be typed before the server is asked. */
export const USERNAME_DEBOUNCE_MS = 400;

export type UsernameCheckOptions = {
  /** Without it nothing is checked. */
  readonly enabled?: boolean | undefined;
};

/** What is known of the username in a text field, while it is typed. */
export function useUsernameCheck(
  value: string,
  { enabled = true }: UsernameCheckOptions = {},
): UsernameCheck {
  const [answered, setAnswered] = useState<{ readonly value: string; readonly check: UsernameCheck }>();
  const local = enabled ? localUsernameCheck(value) : IDLE;
  const isAsked = local === null;

  useEffect(() => {
    if (!isAsked) return;
    const request = new AbortController();
    const timer = setTimeout(async () => {
      const answer = await fetchUsernameAvailability(normalizeUsernameInput(value), request.signal);
      if (request.signal.aborted) return;
      setAnswered({ value, check: toCheck(answer) });
    }, USERNAME_DEBOUNCE_MS);
    return () => {
      clearTimeout(timer);
      request.abort();
    };
  }, [value, isAsked]);

  return local ?? (answered?.value === value ? answered.check : CHECKING);
}

const IDLE: UsernameCheck = { kind: 'idle' };
const CHECKING: UsernameCheck = { kind: 'checking' };

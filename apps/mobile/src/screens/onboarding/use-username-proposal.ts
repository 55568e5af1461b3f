import { usernameCandidates } from '@velmo/contracts';
import { interpolateMessage } from '@velmo/localisation';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { withGivenName, withUsernameDraft } from '../../domain/guide/onboarding/identity';
import { usernameBase } from '../../domain/person/username/name-script';
import type { UsernameCheck } from '../../domain/person/username/username-check';
import { useAppActions } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { useUsernameCheck } from '../../ui/username/use-username-check';

export type UsernameProposal = {
  readonly draft: string;
  readonly check: UsernameCheck;
  /** Why another name stands there than the one proposed first. */
  readonly note: string;
  /** Nobody can have this name. */
  readonly isBlocked: boolean;
  readonly change: (draft: string) => void;
  /** Proposes the next name. */
  readonly another: () => void;
  /** Keeps the name as it stands, whatever is known of it. */
  readonly keep: () => void;
};

/** A username made from the first name, which the user may change. What stands there is kept once it is checked. */
export function useUsernameProposal(displayName: string, isWanted: boolean): UsernameProposal {
  const { locale, text } = useDisplay();
  const { current, update } = useAppActions();
  // A name that was just corrected may not be saved yet.
  const [stored] = useState(() => withGivenName(current(), displayName).identity?.usernameDraft);
  const [{ candidates, source }] = useState(() => {
    const { base, source } = usernameBase(displayName);
    return { candidates: usernameCandidates(base), source };
  });
  const [place, setPlace] = useState(0);
  const [{ draft, note }, setShown] = useState({ draft: stored ?? candidates[0] ?? '', note: '' });
  const [mayReplace, setMayReplace] = useState(stored === undefined);
  const check = useUsernameCheck(draft, { enabled: isWanted, analytics: true });
  const isBlocked = draft === '' || ['taken', 'reserved', 'invalid'].includes(check.kind);

  const keep = () => {
    const now = new Date().toISOString();
    isSaved(update((state) => withUsernameDraft(state, draft, check.kind, now)));
  };
  const settle = useEffectEvent(() => {
    const [free] = check.kind === 'taken' ? check.suggestions : [];
    if (free && mayReplace && draft === candidates[0]) {
      setMayReplace(false);
      const why = text(
        'الاسم \u2066{draft}\u2069 اتاخد، فاخترنالك ده.',
        '{draft} is taken, so we picked this one.',
      );
      return setShown({ draft: free, note: interpolateMessage(why, { draft }, locale) });
    }
    if (isWanted && !isBlocked && check.kind !== 'checking') keep();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each name is kept once, with what is known of it
  useEffect(() => settle(), [draft, check.kind]);
  useEffect(() => {
    if (isWanted && stored === undefined) track('username_suggested', { source });
  }, [isWanted, stored, source]);

  return {
    draft,
    check,
    note,
    isBlocked,
    keep,
    change: (typed) => setShown({ draft: typed, note: '' }),
    another: () => {
      const next = (place + 1) % Math.max(1, candidates.length);
      setPlace(next);
      setShown({ draft: candidates[next] ?? draft, note: '' });
    },
  };
}

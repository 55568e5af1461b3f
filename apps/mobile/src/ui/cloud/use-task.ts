import { useCallback, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { failureText } from '../../domain/cloud/failure-texts';
import { isTransientSyncClash } from '../../domain/cloud/sync/sync-error';
import type { NoticeTone } from '../controls/Notice';

/** What came of a task. */
export type Told = {
  readonly tone: NoticeTone;
  readonly text: string;
  /** The part of the screen that asked for it. */
  readonly place: string;
};

export type Task = {
  readonly busy: boolean;
  readonly told: Told | undefined;
  readonly tell: (told: Told | undefined) => void;
  /** Does something with the account, and tells how it went: what it gives back, or why it failed. */
  readonly run: (action: () => Promise<string | undefined>, place?: string) => Promise<void>;
};

/** The screen's own place, at its top. */
export const TOP = 'top';

/** One thing at a time that a screen does with the account. */
export function useTask(): Task {
  const { text } = useDisplay();
  const [busy, setBusy] = useState(false);
  const [told, tell] = useState<Told>();
  const run = useCallback<Task['run']>(
    async (action, place = TOP) => {
      setBusy(true);
      tell(undefined);
      try {
        const done = await action();
        if (done) tell({ tone: 'success', text: done, place });
      } catch (error) {
        const { ar, en } = failureText(error);
        // What the user asked for is being done already.
        tell({ tone: isTransientSyncClash(error) ? 'info' : 'error', text: text(ar, en), place });
      } finally {
        setBusy(false);
      }
    },
    [text],
  );
  return { busy, told, tell, run };
}

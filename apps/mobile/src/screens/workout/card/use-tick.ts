import type { SetEvent } from '@velmo/contracts';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { isDone } from '../../../domain/basics/log/workout-sets';
import { useOnce } from '../../../ui/use-once';
import { useWorkoutActions } from '../live-workout';

/**
 * The tick of a row: it logs the set, or takes a logged one back. While that is being saved another press on the row
 * does nothing; other rows go on. What goes wrong stands under the row.
 */
export function useTick(event: SetEvent, log: () => Promise<void>) {
  const { text } = useDisplay();
  const { takeBack } = useWorkoutActions();
  const [fault, setFault] = useOfSet<string>(event);
  const [toggle, busy] = useOnce(async () => {
    try {
      await (isDone(event) ? takeBack(event) : log());
    } catch {
      setFault(
        text(
          'المجموعة ما اتحفظتش. جرّب تاني؛ أرقامك لسه موجودة.',
          "Couldn't save the set. Try again; your numbers are still here.",
        ),
      );
    }
  });
  return { busy, fault, setFault, clearFault: () => setFault(undefined), toggle };
}

/** What is said of a set as it stands: once it is changed or logged, be it elsewhere, that is over. */
export function useOfSet<Said>({ revision }: SetEvent) {
  const [said, setSaid] = useState<{ readonly of: number; readonly what: Said | undefined }>();
  const say = (what: Said | undefined) => setSaid({ of: revision, what });
  return [said?.of === revision ? said.what : undefined, say] as const;
}

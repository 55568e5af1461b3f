import { useState } from 'react';
import type { AppState } from '../../../state/app-state';
import { useAppActions } from '../../../store/app-context';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/** Saves what is chosen in a sheet, which itself has to tell when that fails: it covers the page's banner. */
export function useSavedChoice() {
  const { update } = useAppActions();
  const [hasFailed, setHasFailed] = useState(false);
  const save = async (change: (state: AppState) => AppState) => {
    setHasFailed(false);
    setHasFailed(!(await isSaved(update(change))));
  };
  return { save, hasFailed };
}

export function SaveFailure({ text }: { readonly text: string }) {
  const { error } = useTheme();
  return (
    <Label size={14} color={error} role="alert">
      {text}
    </Label>
  );
}

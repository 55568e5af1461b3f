import type { LocalizedText } from '@velmo/contracts';
import { useState } from 'react';
import { routineValid } from '../../../../domain/training/routines/routine';
import { withSavedRoutine } from '../../../../domain/training/routines/routine-editing';
import type { Routine } from '../../../../state/records/routine';
import { useAppActions } from '../../../../store/app-context';
import { isSaved } from '../../../../ui/plan/is-saved';

type Message = { readonly tone: 'success' | 'error'; readonly text: LocalizedText };

/** A routine while it is edited. Saving leaves alone what is typed meanwhile. */
export function useRoutineDraft(opened: Routine) {
  const { update } = useAppActions();
  const [draft, setDraft] = useState(opened);
  const [saved, setSaved] = useState(opened);
  const [message, setMessage] = useState<Message>();
  const save = async () => {
    if (!routineValid(draft)) return setMessage({ tone: 'error', text: faultOf(draft) });
    const routine = { ...draft, name: draft.name.trim(), updatedAtUtc: new Date().toISOString() };
    const isStored = await isSaved(update((state) => withSavedRoutine(state, routine)));
    if (isStored) setSaved(draft);
    setMessage(isStored ? SAVED : FAILED);
  };
  return {
    draft,
    change: (change: (routine: Routine) => Routine) => {
      setDraft(change);
      // It was said of what stood there before.
      setMessage(undefined);
    },
    isChanged: draft !== saved,
    save,
    message,
  };
}

function faultOf({ name, blocks }: Routine): LocalizedText {
  if (!name.trim()) return { ar: 'اكتب اسم للروتين.', en: 'Give your routine a name.' };
  if (blocks.length === 0) return { ar: 'ضيف تمرين واحد على الأقل.', en: 'Add at least one exercise.' };
  return {
    ar: 'راجع الاسم والمجموعات والعدّات والراحة.',
    en: 'Check the name, sets, reps and rest.',
  };
}

const SAVED: Message = { tone: 'success', text: { ar: 'الروتين اتحفظ.', en: 'Routine saved.' } };

const FAILED: Message = {
  tone: 'error',
  text: {
    ar: 'الروتين ما اتحفظش. الحد الأقصى ٢٠ روتين.',
    en: "Couldn't save. You can keep up to 20 routines.",
  },
};

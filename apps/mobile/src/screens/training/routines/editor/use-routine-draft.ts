import type { LocalizedText } from '@velmo/contracts';
import { useState } from 'react';
import { routineValid } from '../../../../domain/training/routines/routine';
import { withSavedRoutine } from '../../../../domain/training/routines/routine-editing';
import type { Routine } from '../../../../state/records/routine';
import { useAppActions } from '../../../../store/app-context';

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
    const outcome = await update((state) => withSavedRoutine(state, routine)).then(
      () => SAVED,
      (error: Error) => (error.message === 'ROUTINE_LIMIT' ? FULL : FAILED),
    );
    if (outcome === SAVED) setSaved(draft);
    setMessage(outcome);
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
  text: { ar: 'الروتين ما اتحفظش. جرّب تاني.', en: "Couldn't save. Try again." },
};

/** Others came from another phone meanwhile. */
const FULL: Message = {
  tone: 'error',
  text: {
    ar: 'الروتين ما اتحفظش: عندك ٢٠ روتين، وده أقصى عدد.',
    en: "Couldn't save: you already have 20 routines, the most you can keep.",
  },
};

/*
 * Keeps the draft of a routine, the version last saved and the message about the latest save.
 * `save` checks the draft, stores a tidied copy and reports the outcome; `change` edits the draft
 * and clears a fault. Whether there are unsaved changes follows from comparing draft and saved
 * version by identity.
 */
import type { LocalizedText } from '@velmo/contracts';
import { useEffect, useState } from 'react';
import { routineValid } from '../../../../domain/training/routines/routine';
import { unsavedRoutineText, withSavedRoutine } from '../../../../domain/training/routines/routine-editing';
import type { Routine } from '../../../../state/records/routine';
import { useAppActions } from '../../../../store/app-context';
import { endAfter } from '../../../../ui/for-a-while';

type Message = { readonly tone: 'success' | 'error'; readonly text: LocalizedText };

/** A routine while it is edited. Saving leaves alone what is typed meanwhile. */
export function useRoutineDraft(opened: Routine) {
  const { update } = useAppActions();
  const [draft, setDraft] = useState(opened);
  const [saved, setSaved] = useState(opened);
  const [message, setMessage] = useState<Message>();
  // Only the success message goes away by itself. A fault stays until the next edit or save.
  useEffect(() => {
    if (message === SAVED) return endAfter(SAVED_MS, () => setMessage(undefined));
  }, [message]);
  const save = async () => {
    if (!routineValid(draft)) return setMessage({ tone: 'error', text: faultOf(draft) });
    const routine = { ...draft, name: draft.name.trim(), updatedAtUtc: new Date().toISOString() };
    const outcome = await update((state) => withSavedRoutine(state, routine)).then(
      () => SAVED,
      (error: Error): Message => ({ tone: 'error', text: unsavedRoutineText(error) }),
    );
    // `draft` is the one from the moment of the press. If the user typed meanwhile, the current
    // draft is another object and still counts as changed.
    if (outcome === SAVED) setSaved(draft);
    setMessage(outcome);
  };
  return {
    draft,
    change: (change: (routine: Routine) => Routine) => {
      setDraft(change);
      // A fault was one of what stood there before.
      setMessage((latest) => (latest === SAVED ? latest : undefined));
    },
    isChanged: draft !== saved,
    save,
    message,
  };
}

/**
 * Expects a draft that failed `routineValid` and names the first fault found; the last text covers
 * whatever is left.
 */
function faultOf({ name, blocks }: Routine): LocalizedText {
  if (!name.trim()) return { ar: 'اكتب اسم للروتين.', en: 'Give your routine a name.' };
  if (blocks.length === 0) return { ar: 'ضيف تمرين واحد على الأقل.', en: 'Add at least one exercise.' };
  return {
    ar: 'راجع الاسم والمجموعات والعدّات والراحة.',
    en: 'Check the name, sets, reps and rest.',
  };
}

const SAVED_MS = 4000;
/**
 * Compared by identity above, so a copy with the same text wouldn't count as success.
 */
const SAVED: Message = { tone: 'success', text: { ar: 'الروتين اتحفظ.', en: 'Routine saved.' } };

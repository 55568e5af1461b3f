import type { MealSlot } from '@velmo/contracts';
import { useMemo } from 'react';
import { useDisplay } from '../../display/display-context';
import { useFilledText } from '../text/use-filled-text';
import { SLOT_LABELS } from './meal-slots';

/** The slots' names, as they stand alone and in sentences. */
export function useSlotNames() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  return useMemo(() => {
    const isEnglish = locale === 'en';
    const name = (slot: MealSlot) => text(SLOT_LABELS[slot].ar, SLOT_LABELS[slot].en);
    /** «الفطار», «الوجبة الخفيفة»; «فطار رمضان» is told apart already, and some names have their article. */
    const definite = (slot: MealSlot) =>
      slot === 'iftar' ? name(slot) : name(slot).replace(/(?<=^| )(?!ال)/g, 'ال');
    return {
      name,
      /** What a picker offers. */
      choices: (slots: readonly MealSlot[]) =>
        slots.map((id) => ({ id, title: name(id), icon: SLOT_LABELS[id].icon })),
      /** "breakfast", or «فطار» without its article. */
      small: (slot: MealSlot) => (isEnglish ? name(slot).toLowerCase() : name(slot)),
      /** "breakfast", or «الفطار». */
      inSentence: (slot: MealSlot) => (isEnglish ? name(slot).toLowerCase() : definite(slot)),
      /** "Breakfast · Today", or «في الفطار • النهارده»: where a screen logs to. */
      withDay: (slot: MealSlot, day: string) =>
        filled('{slot} • {day}', '{slot} · {day}', {
          slot: isEnglish ? name(slot) : definite(slot),
          day,
        }),
    };
  }, [locale, text, filled]);
}

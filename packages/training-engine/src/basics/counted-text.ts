import type { LocalizedText } from '@velmo/contracts';
import { pluralMessage } from '@velmo/localisation';

type Forms = Parameters<typeof pluralMessage>[1];

/** A noun in the form that each count asks for; "{count}" stands for the number. */
export type CountedNoun = { readonly ar: Forms; readonly en: Forms };

/** A count with its noun. */
export const countedText = (count: number, { ar, en }: CountedNoun): LocalizedText => ({
  ar: pluralMessage(count, ar, 'ar-EG'),
  en: pluralMessage(count, en, 'en'),
});

/** Workouts, and the exercises done in them, are one word in Arabic. */
const TRAININGS = { one: 'تمرين واحد', two: 'تمرينين', few: '{count} تمارين', other: '{count} تمرين' };

export const WORKOUTS: CountedNoun = {
  ar: TRAININGS,
  en: { one: '{count} workout', other: '{count} workouts' },
};

export const LIFTS: CountedNoun = {
  ar: TRAININGS,
  en: { one: '{count} lift', other: '{count} lifts' },
};

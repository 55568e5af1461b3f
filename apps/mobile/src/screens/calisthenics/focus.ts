import type { LocalizedText } from '@velmo/contracts';
import type { CalisthenicsFocus } from '@velmo/training-engine';

/** What the ladders can be trained for, and what that changes. */
export const FOCUSES: Readonly<
  Record<CalisthenicsFocus, { readonly label: LocalizedText; readonly hint: LocalizedText }>
> = Object.freeze({
  strength: {
    label: { ar: 'قوة', en: 'Strength' },
    hint: {
      ar: 'عدّات قليلة على مستوى أصعب: أسرع طريق للمهارات.',
      en: 'Fewer reps at a harder level: the fastest way to new skills.',
    },
  },
  muscle: {
    label: { ar: 'عضل', en: 'Muscle' },
    hint: {
      ar: '٨–١٢ عدّة أو ثبات ١٥–٣٠ ثانية قبل ما تطلع مستوى.',
      en: '8–12 reps or 15–30 s holds before moving up.',
    },
  },
  endurance: {
    label: { ar: 'تحمّل', en: 'Endurance' },
    hint: {
      ar: '١٢–٢٠ عدّة أو ثبات ٣٠–٦٠ ثانية قبل ما تطلع مستوى.',
      en: '12–20 reps or 30–60 s holds before moving up.',
    },
  },
});

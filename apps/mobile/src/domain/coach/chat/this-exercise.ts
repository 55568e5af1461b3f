import type { LocalizedText } from '@velmo/contracts';
import { anyOf } from './phrases';

/** It points at an exercise without naming it. */
export const THIS_EXERCISE = anyOf(
  /this (?:exercise|one|move|movement)|that (?:exercise|one)/,
  /(?:التمرين|الحركه) (?:ده|دي|دا|هذا|هذي)|(?:هذا|هاد) التمرين|هذه الحركه|هال(?:تمرين|حركه)(?!\p{L})|(?:بدل|مكان) (?:ده|دي|هذا|هذه)(?= *$)/u,
);

type Question = 'why' | 'trouble';

export const ASKS_WHICH: Readonly<Record<Question, LocalizedText>> = {
  why: {
    ar: 'أنهي تمرين؟ اكتب اسمه، أو دوس على «ليه التمرين ده؟» وانت بتتمرن.',
    en: 'Which exercise? Name it, or tap “Why this exercise?” inside the workout.',
  },
  trouble: {
    ar: 'أنهي تمرين؟ اكتب اسمه، أو دوس «بدّل» تحت التمرين نفسه وهتلاقي بدايل.',
    en: 'Which exercise? Name it, or tap “Swap” on the exercise itself to see alternatives.',
  },
};

import { mentionsCareTopic } from '@velmo/training-engine';
import { tellsOfInjury } from './body-words';
import { tellsOfIllness } from './danger/illness';
import { foldMessage } from './fold-message';
import { painIn } from './pain-words';
import { anyOf } from './phrases';

/** Wider shoulders are no complaint about one's shoulders, and whoever is back has none about the back. */
export function mayNeedCare(message: string): boolean {
  if (!mentionsCareTopic(message)) return false;
  const folded = foldMessage(message);
  return (
    painIn(folded) !== null || tellsOfInjury(folded) || tellsOfIllness(folded) || STIFF_OR_BENT.test(folded)
  );
}

const STIFF_OR_BENT = anyOf(
  /posture|hunch|slouch|rounded|forward head|stiff|(?:is|are|feels?|gets?) (?:so |too |very |really )?tight/,
  /انحناء|محني|منحني|تقوس|القوام|متيبس|متخشب|مشدود|ناشف/,
);

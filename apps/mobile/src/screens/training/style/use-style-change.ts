import type { TrainingStyle } from '@velmo/contracts';
import { styleCard } from '../../../domain/training/style/style-cards';
import { useStyleSwitch } from '../../../ui/plan/use-style-switch';
import { type Outcome, useToldChanges } from '../../../ui/plan/use-told-changes';

/** Changes the user's style, and can take the last change back while the screen is open. */
export function useStyleChange() {
  const { told, save } = useToldChanges();
  const { lastChange, switchTo, revert } = useStyleSwitch(save);
  return {
    lastChange,
    told,
    choose: (to: TrainingStyle) => switchTo(to, changedTo(to)),
    revert: () => lastChange && revert(backTo(lastChange.from)),
  };
}

function changedTo(style: TrainingStyle): Outcome {
  const { ar, en } = styleCard(style);
  return {
    text: {
      ar: `أسلوب تمرينك بقى ${ar}. التمرين الجاي هيمشي عليه.`,
      en: `Your training style is now ${en}. Your next workout follows it.`,
    },
  };
}

function backTo(style: TrainingStyle): Outcome {
  const { ar, en } = styleCard(style);
  return { text: { ar: `رجعنا لأسلوب ${ar}.`, en: `Back to ${en}.` } };
}

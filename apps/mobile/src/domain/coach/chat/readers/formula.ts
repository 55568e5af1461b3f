import type { LocalizedText, TrainingFormulaChange } from '@velmo/contracts';
import type { ResolvedTrainingFormula } from '@velmo/training-engine';
import { describeFormulaChange } from '../../lines/formula-lines';
import { feltAs } from '../formula/formula-changes';
import { COMMAS, type Finding, joinTexts } from '../reading';

/** Reps, sets, rests and how hard it gets, for the whole program. Beside the formula that holds now, it is told by how it feels. */
export function formulaBecomes(
  change: Partial<TrainingFormulaChange>,
  formula?: ResolvedTrainingFormula,
): Finding {
  const feeling = formula && feltAs(change, formula);
  const { ar, en } = joinTexts(describeFormulaChange(change), COMMAS);
  const figures = {
    ar: `إعدادات التمرين هتتغيّر بعد موافقتك: ${ar}.`,
    en: `After you confirm, your workout settings change: ${en}.`,
  };
  return { patch: { trainingFormula: change }, lines: [feeling ? FEELS[feeling] : figures] };
}

const FEELS: Readonly<Record<'easier' | 'harder', LocalizedText>> = {
  easier: {
    ar: 'أول ما توافق، البرنامج كله هيبقى أسهل، وكل مجموعة هتخلص بدري شوية.',
    en: 'Once you confirm, the whole program gets easier, and you stop each set earlier.',
  },
  harder: {
    ar: 'بعد موافقتك البرنامج كله هيبقى أصعب، وكل مجموعة هتقرّب من آخر عدّة تقدر عليها.',
    en: 'Once you confirm, the whole program gets harder, and you take each set closer to your limit.',
  },
};

/** On a button. */
export const PROGRAMS: typeof FEELS = {
  easier: { ar: 'برنامج أسهل', en: 'an easier program' },
  harder: { ar: 'برنامج أصعب', en: 'a harder program' },
};

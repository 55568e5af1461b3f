import type { TrainingFormulaChange } from '@velmo/contracts';
import { describeFormulaChange } from '../../lines/formula-lines';
import { COMMAS, type Finding, joinTexts } from '../reading';

/** Reps, sets, rests and how hard it gets, for the whole program. */
export function formulaBecomes(change: Partial<TrainingFormulaChange>): Finding {
  const { ar, en } = joinTexts(describeFormulaChange(change), COMMAS);
  return {
    patch: { trainingFormula: change },
    lines: [
      {
        ar: `إعدادات التمرين هتتغيّر بعد موافقتك: ${ar}.`,
        en: `Your workout settings change after you confirm: ${en}.`,
      },
    ],
  };
}

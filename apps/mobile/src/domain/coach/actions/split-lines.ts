import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { SPLIT_WORDS } from '../../training/style/training-labels';

type Divided = Pick<TrainingProfile, 'split'>;

/** The line of a change of the split; a style can change it too. */
export const splitLines = (before: Divided, { split }: Divided): LocalizedText[] =>
  split === before.split
    ? []
    : [{ ar: `التقسيمة: ${SPLIT_WORDS[split].ar}`, en: `Split: ${SPLIT_WORDS[split].en}` }];

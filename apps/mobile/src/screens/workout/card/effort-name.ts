import type { ChooseText } from '@velmo/contracts';
import type { EffortScale } from '../../../domain/workout/entry/effort-entry';

export const effortName = (scale: EffortScale, text: ChooseText): string =>
  scale === 'rpe' ? text('مجهود RPE', 'RPE') : text('احتياطي RIR', 'RIR');

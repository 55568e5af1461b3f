import type { LocalizedText } from '@velmo/contracts';
import { type PelvicFloorDrillId, pelvicDrill } from '@velmo/training-engine';

/** The ground of the drawings, in both themes: where they end nothing is seen. */
export const DRILL_BACKDROP = '#FFFFFF';

export const drillName = (drill: PelvicFloorDrillId): LocalizedText =>
  pelvicDrill(drill)?.name ?? { ar: '', en: '' };

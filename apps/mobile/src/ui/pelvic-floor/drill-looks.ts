import type { LocalizedText } from '@velmo/contracts';
import { type PelvicFloorDrillId, pelvicDrill } from '@velmo/training-engine';

/** What the drawings of drills lie on, in both themes. */
export const DRILL_BACKDROP = '#F2F4F7';

export const drillName = (drill: PelvicFloorDrillId): LocalizedText =>
  pelvicDrill(drill)?.name ?? { ar: '', en: '' };

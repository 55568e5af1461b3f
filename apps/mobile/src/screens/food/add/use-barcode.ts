import { cleanBarcode, lookupBarcode } from '@velmo/nutrition';
import { useRef, useState } from 'react';
import { openCamera, type ReadCode } from '../../../device/barcode-camera';
import { appFoods } from '../../../domain/nutrition/foods/app-foods';
import { useAppActions } from '../../../store/app-context';
import { openPath } from '../../../ui/open-path';
import { track } from '../../../ui/telemetry';
import type { LogTarget } from '../use-log-target';

/** From a barcode to its food; one that no food of the app has is looked up among packaged products. */
export function useBarcode({ onward }: Pick<LogTarget, 'onward'>) {
  const { current } = useAppActions();
  const [camera, setCamera] = useState<'off' | 'on' | 'refused'>('off');
  // The camera reads the same code many times before it is gone.
  const hasRead = useRef(false);

  const lookUp = (code: string, type?: string) => {
    const food = lookupBarcode(code, appFoods(current()), type);
    if (food) openPath('/food-detail', { id: food.id, ...onward });
    else openPath('/label-scan', { barcode: cleanBarcode(code), ...(type && { type }), ...onward });
  };
  return {
    camera,
    lookUp,
    /** A second tap closes the camera. */
    scan: async () => {
      hasRead.current = false;
      if (camera === 'on') return setCamera('off');
      setCamera((await openCamera()) ? 'on' : 'refused');
    },
    read: ({ data, type }: ReadCode) => {
      if (hasRead.current) return;
      hasRead.current = true;
      setCamera('off');
      track('food_barcode_scanned', { source: 'camera' });
      lookUp(data, type);
    },
  };
}

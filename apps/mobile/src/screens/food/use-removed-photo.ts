import { useEffect } from 'react';
import { removePhoto } from '../../device/photo-files';

/** A photo that is replaced, or whose screen closes, leaves the phone's storage. */
export function useRemovedPhoto(uri: string | undefined): void {
  useEffect(() => {
    if (uri === undefined) return;
    return () => {
      // Android clears its cache by itself when it must.
      removePhoto(uri).catch(() => undefined);
    };
  }, [uri]);
}

import { useEffect } from 'react';
import { clearSharedFiles } from '../../device/share-file';
import { attempt } from '../attempt';

/** Whoever got a file from an earlier run of the app has read it by now. */
export function useSharedFiles(): void {
  useEffect(() => {
    attempt('shared_files', clearSharedFiles);
  }, []);
}

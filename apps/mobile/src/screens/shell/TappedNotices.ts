import { useEffect } from 'react';
import { isBuilt } from '../../domain/navigation/paths';
import { observeTrainingAlerts } from '../../domain/notices/opened-notices';
import { openPath } from '../../ui/open-path';

/** A tapped notice opens its screen. */
export function TappedNotices() {
  useEffect(() => observeTrainingAlerts((path) => openPath(isBuilt(path) ? path : '/')), []);
  return null;
}

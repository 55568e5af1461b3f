import { useEffect } from 'react';
import { observeTrainingAlerts } from '../../domain/coach/notices/opened-notices';
import { openPath } from '../../ui/open-path';

/** A tapped notice opens its screen. */
export function TappedNotices() {
  useEffect(() => observeTrainingAlerts(openPath), []);
  return null;
}

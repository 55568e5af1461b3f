import { cancelNotifications } from '../../domain/coach/notices/scheduled-notices';

export type NoticesService = {
  /** Takes back every notice that is scheduled or shown. */
  readonly cancelNotifications: () => Promise<void>;
};

export const notices: NoticesService = { cancelNotifications };

export type NoticesService = {
  /** Takes back every notice that is scheduled or shown. */
  readonly cancelNotifications: () => Promise<void>;
};

/** This build schedules no notices, so none are left. */
export const notices: NoticesService = { cancelNotifications: () => Promise.resolve() };

import type { AlertAction } from './alert';

/** What was told, the latest last. */
export const alerts: { readonly title: string; readonly body: string; readonly action?: AlertAction }[] = [];

export const showAlert = (title: string, body: string, action?: AlertAction): void => {
  alerts.push({ title, body, ...(action && { action }) });
};

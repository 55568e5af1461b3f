/** What was told, the latest last. */
export const alerts: { readonly title: string; readonly body: string }[] = [];

export const showAlert = (title: string, body: string): void => {
  alerts.push({ title, body });
};

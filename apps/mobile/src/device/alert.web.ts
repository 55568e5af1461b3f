import type { AlertAction } from './alert';

export function showAlert(title: string, body: string, action?: AlertAction): void {
  const text = `${title}\n\n${body}`;
  if (!action) window.alert(text);
  else if (window.confirm(text)) action.onPress();
}

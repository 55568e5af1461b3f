export const showAlert = (title: string, body: string): void => window.alert(`${title}\n\n${body}`);

/** A browser saves the file among the user's downloads. */
export async function shareJsonFile(name: string, json: string, _title: string): Promise<boolean> {
  saveFile(name, new Blob([json], { type: 'application/json' }));
  return true;
}

export async function shareCsvFile(name: string, csv: string, _title: string): Promise<boolean> {
  saveFile(name, new Blob([csv], { type: 'text/csv' }));
  return true;
}

export function saveFile(name: string, content: Blob): void {
  const address = URL.createObjectURL(content);
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  // The browser reads the file after the click.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
}

/** What was saved is the user's own. */
export function clearSharedFiles(): void {}

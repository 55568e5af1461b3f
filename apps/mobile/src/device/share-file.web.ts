/** A browser saves the file among the user's downloads. */
export async function shareJsonFile(name: string, json: string, _title: string): Promise<boolean> {
  const address = URL.createObjectURL(new Blob([json], { type: 'application/json' }));
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
  // The browser reads the file after the click.
  setTimeout(() => URL.revokeObjectURL(address), 60_000);
  return true;
}

/** What was saved is the user's own. */
export function clearSharedFiles(): void {}

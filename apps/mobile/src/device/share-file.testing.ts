/** What was shared since the last clearing, by its name. */
export const sharedFiles = new Map<string, string>();

export async function shareJsonFile(name: string, json: string, _title: string): Promise<boolean> {
  clearSharedFiles();
  sharedFiles.set(name, json);
  return true;
}

export { shareJsonFile as shareCsvFile };

export function clearSharedFiles(): void {
  sharedFiles.clear();
}

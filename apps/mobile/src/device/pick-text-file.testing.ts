/** What the user of a test picks next; an error for a file that can't be read. */
export const testFile: { text: string | Error | undefined } = { text: undefined };

export async function pickTextFile(): Promise<string | undefined> {
  if (testFile.text instanceof Error) throw testFile.text;
  return testFile.text;
}

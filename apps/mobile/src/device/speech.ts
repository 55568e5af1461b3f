import { maxSpeechInputLength, speak, stop } from 'expo-speech';

let latest = 0;

/** Says a text instead of whatever is being said. False when another text came in between. */
export async function say(text: string, languageTag: string, rate: number): Promise<boolean> {
  latest += 1;
  const turn = latest;
  // What can't be stopped may end by itself.
  await stop().catch(() => undefined);
  if (turn !== latest) return false;
  // Android's voices are found by the language alone; with a country, the phone's own language would read the text.
  const [language] = languageTag.split('-', 1);
  speak(text.slice(0, maxSpeechInputLength), { ...(language && { language }), rate });
  return true;
}

/** Ends whatever is being said, or is about to be. */
export function hush(): void {
  latest += 1;
  stop().catch(() => undefined);
}

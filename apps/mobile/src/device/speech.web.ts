/** False in a browser without a voice. */
export async function say(text: string, languageTag: string, rate: number): Promise<boolean> {
  if (!('speechSynthesis' in globalThis)) return false;
  speechSynthesis.cancel();
  const utterance = new SpeechSynthesisUtterance(text);
  utterance.lang = languageTag;
  utterance.rate = rate;
  speechSynthesis.speak(utterance);
  return true;
}

export function hush(): void {
  if ('speechSynthesis' in globalThis) speechSynthesis.cancel();
}

import { foldMessage } from './fold-message';

const ARABIC = /[\u0600-\u06ff]/;
const ENGLISH =
  /(?<![a-z])(?:i|i'?m|my|me|you|your|the|an?|is|are|was|do|can|to|of|for|in|on|and|with|it|this|what|how|want|need|have)(?![a-z])/;

/** The language that a message is answered in; null when it holds no letters of either. */
export function replyLanguage(typed: string): 'ar' | 'en' | null {
  const text = foldMessage(typed);
  const arabic = text.match(/[\u0600-\u06ff]/g)?.length ?? 0;
  const latin = text.match(/[a-z]/gi)?.length ?? 0;
  if (arabic + latin === 0) return ARABIC.test(typed) ? 'ar' : null;
  // Few words of Arabic in Latin letters are known, but nobody writes them into an English sentence.
  if (arabic > 0 && !ARABIC.test(typed) && !ENGLISH.test(text)) return 'ar';
  return arabic >= latin ? 'ar' : 'en';
}

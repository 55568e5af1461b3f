import { foldMessage } from './fold-message';

/** The language that a message is answered in; null when it holds no letters of either. */
export function replyLanguage(typed: string): 'ar' | 'en' | null {
  const text = foldMessage(typed);
  const arabic = text.match(/[\u0600-\u06ff]/g)?.length ?? 0;
  const latin = text.match(/[a-z]/gi)?.length ?? 0;
  if (arabic + latin === 0) return null;
  return arabic >= latin ? 'ar' : 'en';
}

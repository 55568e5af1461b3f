import { asWritten, listedTexts } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';

/** Names as a sentence lists them, in the language that they are in. */
export function useListed(): (names: readonly string[]) => string {
  const { locale } = useDisplay();
  return (names) => listedTexts(names.filter(Boolean).map(asWritten))[locale === 'en' ? 'en' : 'ar'];
}

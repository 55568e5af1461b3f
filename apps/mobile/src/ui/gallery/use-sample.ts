import { useDisplay } from '../../display/display-context';

/** Picks a text of the gallery by the shown language. The English comes first: language packs skip such pairs. */
export function useSample(): (en: string, ar: string) => string {
  const { locale } = useDisplay();
  return (en, ar) => (locale === 'en' ? en : ar);
}

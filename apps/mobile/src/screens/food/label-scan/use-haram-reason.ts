import { HARAM_LABEL, type HaramReason } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';

/** Says within a sentence why a food isn't halal. */
export function useHaramReason(): (reason: HaramReason) => string {
  const { locale, name } = useDisplay();
  return (reason) => (locale === 'en' ? HARAM_LABEL[reason].en.toLowerCase() : name(HARAM_LABEL[reason]));
}

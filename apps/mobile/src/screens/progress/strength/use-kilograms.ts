import { number } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';

/** Writes a load such as "82.5 kg". */
export function useKilograms(): (kg: number) => string {
  const { locale, text } = useDisplay();
  return (kg) => `${number(kg, locale, 1)} ${text('كجم', 'kg')}`;
}

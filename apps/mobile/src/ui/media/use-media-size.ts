/*
 * Turns bytes into a localised size in decimal units, where 1 MB is a million bytes.
 */
import { interpolateMessage, number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';

/** Gives a function that writes a count of bytes in MB or GB. */
export function useMediaSize(): (bytes: number) => string {
  const { locale, text } = useDisplay();
  const write = (template: string, value: number) =>
    interpolateMessage(template, { n: number(value, locale, 1) }, locale);
  return (bytes) => {
    const megabytes = bytes / 1_000_000;
    // The unit is chosen before rounding, so 999.6 MB reads "1,000 MB" and not "1 GB". For GB,
    // 1230 MB gives 12.3, rounds to 12 and reads 1.2.
    if (megabytes >= 1000) return write(text('{n} جيجا', '{n} GB'), Math.round(megabytes / 100) / 10);
    // Even 0 bytes read as 0.1 MB.
    const shown = megabytes < 10 ? Math.max(0.1, Math.round(megabytes * 10) / 10) : Math.round(megabytes);
    return write(text('{n} ميجا', '{n} MB'), shown);
  };
}

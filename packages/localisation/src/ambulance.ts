import { arabicDigits } from './arabic-digits';

/** Of the ambulance, by country. */
const AMBULANCE: Readonly<Record<string, string>> = { EG: '123', SA: '997', AE: '998', US: '911' };
/** Any mobile phone reaches help by it, nearly everywhere. */
const ANYWHERE = '112';

export const ambulanceNumber = (country = 'EG'): string => AMBULANCE[country] ?? ANYWHERE;

/** Texts name Egypt's number. Where the country is known, its own stands there instead. */
export const withAmbulanceOf = (country: string | undefined, text: string): string =>
  country === undefined || (!text.includes('123') && !text.includes('١٢٣'))
    ? text
    : text.replace(EGYPTIAN_NUMBER, (_, digits: string) => {
        const number = ambulanceNumber(country);
        return `(${digits === '١٢٣' ? arabicDigits(number) : number})`;
      });
const EGYPTIAN_NUMBER = /\((123|١٢٣) (?:in Egypt|في مصر)\)/g;

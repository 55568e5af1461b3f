import { arabicDigits } from './arabic-digits';
import { toWesternDigits } from './digits';

/** Of the ambulance, by country. */
const AMBULANCE: Readonly<Record<string, string>> = { EG: '123', SA: '997', AE: '998', MA: '15', US: '911' };
const POLICE: Readonly<Record<string, string>> = { EG: '122', SA: '999', AE: '999', MA: '19', US: '911' };
const CHILD_HELPLINE: Readonly<Record<string, string>> = { EG: '16000', SA: '116111', AE: '116111' };
/** Any mobile phone reaches help by it, nearly everywhere. */
const ANYWHERE = '112';

export const ambulanceNumber = (country = 'EG'): string => AMBULANCE[country] ?? ANYWHERE;

const LOCAL: Readonly<Record<string, (country: string) => string | undefined>> = {
  123: ambulanceNumber,
  122: (country) => POLICE[country] ?? ANYWHERE,
  16000: (country) => CHILD_HELPLINE[country],
};

/**
 * Texts name Egypt's numbers of help. Where the country is known, its own stand there instead; else the ambulance is beside the
 * number that helps anywhere.
 */
export const withHelpOf = (country: string | undefined, text: string): string =>
  !/in Egypt|في مصر/.test(text)
    ? text
    : text.replace(EGYPTIAN_NUMBER, (whole, digits: string) => {
        if (country === undefined) return ELSEWHERE[digits] ?? whole;
        const ofCountry = LOCAL[toWesternDigits(digits)];
        if (!ofCountry) return whole;
        const number = ofCountry(country);
        // Egypt's helps nobody elsewhere.
        return number === undefined ? '' : ` (${/\d/.test(digits) ? number : arabicDigits(number)})`;
      });
const ELSEWHERE: Readonly<Record<string, string>> = {
  123: ` (123 in Egypt, ${ANYWHERE} elsewhere)`,
  '١٢٣': ` (١٢٣ في مصر، ${arabicDigits(ANYWHERE)} في غيرها)`,
};
const EGYPTIAN_NUMBER = / \(([\d٠-٩]+) (?:in Egypt|في مصر)\)/g;

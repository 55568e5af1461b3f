import { MSA_CATALOG } from './formal-texts';
import { ARABIC_GYM_PACKS } from './gym-words';

/** A text that names a button, as in «…» or on the way to a page, calls it what it is called in the user's country. */
export function withGymNames(standard: string, english: string, country: string | undefined): string {
  if (!country || !/[«←]/.test(standard) || !Object.hasOwn(ARABIC_GYM_PACKS, country)) return standard;
  return Object.entries(ARABIC_GYM_PACKS[country] ?? {}).reduce((text, [name, own]) => {
    const written = english.includes(name) ? MSA_CATALOG[name] : undefined;
    return written ? text.replace(`«${written}»`, `«${own}»`).replace(`← ${written}`, `← ${own}`) : text;
  }, standard);
}

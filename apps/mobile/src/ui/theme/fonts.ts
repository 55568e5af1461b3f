import { arabicFallbackTag, catalogTag, LANGUAGE_CATALOGS, languageParts } from '@velmo/localisation';

export type FontWeight = 'regular' | 'medium' | 'semibold' | 'bold';

/** The faces of the Latin family. */
export const fonts = Object.freeze({
  regular: 'Rubik_400Regular',
  medium: 'Rubik_500Medium',
  semibold: 'Rubik_600SemiBold',
  bold: 'Rubik_700Bold',
});

export const arabicFonts = Object.freeze({
  regular: 'Cairo_400Regular',
  medium: 'Cairo_500Medium',
  semibold: 'Cairo_600SemiBold',
  bold: 'Cairo_700Bold',
});

/** The style that gives a text of a language its typeface and weight. */
export function fontFor(languageTag: string, weight: FontWeight) {
  switch (fontFamilyFor(languageTag)) {
    // A face has its own weight. Asked for a bold one besides, Android looks for another file and takes its own font.
    case 'arabic':
      return { fontFamily: arabicFonts[weight] };
    case 'latin':
      return { fontFamily: fonts[weight] };
    default:
      return { fontWeight: WEIGHTS[weight] };
  }
}

/** The family that has the letters of a language; the phone's own font writes the rest. */
export function fontFamilyFor(languageTag: string): 'arabic' | 'latin' | 'system' {
  const known = families.get(languageTag);
  if (known) return known;
  const family = findFamily(languageTag);
  families.set(languageTag, family);
  return family;
}

const WEIGHTS = { regular: '400', medium: '500', semibold: '600', bold: '700' } as const;

/** By language tag: every text of the app asks. */
const families = new Map<string, ReturnType<typeof findFamily>>();

function findFamily(languageTag: string) {
  if (arabicFallbackTag(languageTag) !== undefined) return 'arabic';
  const { language } = languageParts(languageTag);
  const script = LANGUAGE_CATALOGS[catalogTag(languageTag) ?? '']?.script;
  // The family lacks the stacked accents of Vietnamese.
  const isLatin = language === 'en' || (script === 'Latn' && language !== 'vi');
  return isLatin ? 'latin' : 'system';
}

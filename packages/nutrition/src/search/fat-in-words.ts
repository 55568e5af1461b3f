/** Up to 10 %; butchers sell the usual mince with 20. */
const LITTLE_FAT = String.raw`(?<![\d٠-٩.٫])(?:[1-9١-٩]|10|١٠) ?[%٪](?: ?(?:fat|دهن|دهون|دسم)(?![a-zء-ي]))?`;

const SAID: readonly (readonly [RegExp, string])[] = [
  [new RegExp(String.raw`(?<=مفروم[^,،\n]{0,20})${LITTLE_FAT}`, 'g'), ' قليل الدهن '],
  [new RegExp(String.raw`(?<=\b(?:minced?|ground) [^,،\n]{0,20})${LITTLE_FAT}`, 'gi'), ' lean '],
  [new RegExp(String.raw`${LITTLE_FAT}(?= (?:\w+ )?(?:mince|ground)\b)`, 'gi'), ' lean '],
  [/(?<![\d٠-٩.٫])[0٠] ?[%٪](?: fat| دسم)?/gi, ' fat free '],
  [/(?<![\d.])[12] ?%(?= (?:fat )?milk)/gi, ' semi skimmed '],
  [/(?<=(?:حليب|لبن)(?: \S+)? )[12١٢] ?[%٪](?: دسم)?/g, ' نص دسم '],
  [/\b(low|full)fat\b/gi, '$1 fat'],
  [/\bnon[- ]?fat\b/gi, 'fat free'],
];

/** How much fat is in something, in the words of its name: "2% milk" is semi skimmed, and no two of a milk. */
export const fatInWords = (text: string): string =>
  SAID.reduce((said, [form, name]) => said.replace(form, name), text);

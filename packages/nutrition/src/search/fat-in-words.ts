const SAID: readonly (readonly [RegExp, string])[] = [
  [/(?<![\d٠-٩.٫])[0٠] ?[%٪](?: fat| دسم)?/gi, ' fat free '],
  [/(?<![\d.])[12] ?%(?= (?:fat )?milk)/gi, ' semi skimmed '],
  [/(?<=(?:حليب|لبن)(?: \S+)? )[12١٢] ?[%٪](?: دسم)?/g, ' نص دسم '],
  [/\b(low|full)fat\b/gi, '$1 fat'],
  [/\bnon[- ]?fat\b/gi, 'fat free'],
];

/** How much fat is in something, in the words of its name: "2% milk" is semi skimmed, and no two of a milk. */
export const fatInWords = (text: string): string =>
  SAID.reduce((said, [form, name]) => said.replace(form, name), text);

/**
 * Arabic words for more, less and none of something, with the forms in which people ask for it: "زود", "نزود",
 * "زودلي", "زيادة". They are parts of patterns, for texts that are folded.
 */
const FOR_ME = '(?:لي|لنا|ي|وا)?';

export const MORE_OF = `(?<!\\p{L})(?:[انتي]?(?:زود|ضيف|كتر)${FOR_ME}|ا?ضف|زياده|اضافه|رفع)`;
export const LESS_OF = `(?<!\\p{L})(?:[انتي]?(?:قلل|خفف|نقص)${FOR_ME}|تقليل|تخفيف|خفض|انقاص)`;
export const SHORTER = `(?<!\\p{L})(?:[انتي]?(?:قصر|ختصر)${FOR_ME}|تقصير|اختصار)`;

/** "زود عدد المجموعات", where the thing may have its article. */
export const ofThese = (verbs: string, things: string): RegExp =>
  new RegExp(`${verbs} (?:عدد |وقت |مده |من |في )?(?:ال)?(?:${things})`, 'u');

import { PixelRatio } from 'react-native';

/** About how wide a bold text is on one line, in layout pixels, before it is drawn: a phone tells it too late. */
export function lineWidth(text: string, fontSize: number): number {
  const ems = Array.from(text).reduce((sum, sign) => sum + widthOf(sign), 0);
  return Math.ceil((ems + WIDE_END) * fontSize * PixelRatio.getFontScale());
}

/** The room that a text needs so that no word is broken. */
export function widestWord(text: string, fontSize: number): number {
  return Math.max(...text.split(/\s+/).map((word) => lineWidth(word, fontSize)));
}

function widthOf(sign: string): number {
  const digit = '٠١٢٣٤٥٦٧٨٩'.indexOf(sign);
  return ARABIC_DIGITS[digit] ?? (/[\s.,:٫٬'·•]/.test(sign) ? NARROW : LETTER);
}

/** In shares of the font size, as the Arabic bold face has them. */
const ARABIC_DIGITS = [0.3, 0.35, 0.55, 0.75, 0.46, 0.71, 0.52, 0.65, 0.65, 0.56];
const NARROW = 0.28;
const LETTER = 0.64;
/** The last letter of an Arabic word stretches. */
const WIDE_END = 0.3;

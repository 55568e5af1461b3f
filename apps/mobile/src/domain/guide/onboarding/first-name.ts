import { cutText } from '@velmo/contracts';

export const LONGEST_FIRST_NAME = 30;

/** Letters of any language, with the marks, apostrophes, spaces and hyphens that stand in names. */
const NAME = /^[\p{L}\p{M}'’ -]+$/u;
const LETTER = /\p{L}/u;

export function validFirstName(text: string): boolean {
  const name = text.trim();
  return name.length <= LONGEST_FIRST_NAME && NAME.test(name) && LETTER.test(name);
}

/** The name as it is kept. */
export const cleanFirstName = (text: string): string =>
  cutText(text.trim().replace(/\s+/g, ' '), LONGEST_FIRST_NAME);

import { withoutArabicMarks } from '@velmo/localisation';

/** The two words by which a user confirms that the account may go. */
export const DELETE_PHRASES = Object.freeze(['DELETE', 'احذف'] as const);

const [ENGLISH, ARABIC] = DELETE_PHRASES;

/** Forgives blanks, small letters, vowel marks and the forms of the alef. */
export function isDeletePhrase(typed: string): boolean {
  const phrase = typed.trim().replace(/\s+/g, ' ');
  if (phrase.toUpperCase() === ENGLISH) return true;
  return withoutArabicMarks(phrase) === ARABIC;
}

export type DeletionConfirmation = {
  readonly phrase: string;
  readonly password: string;
  readonly busy: boolean;
};

export const canConfirmDeletion = ({ phrase, password, busy }: DeletionConfirmation): boolean =>
  !busy && password !== '' && isDeletePhrase(phrase);

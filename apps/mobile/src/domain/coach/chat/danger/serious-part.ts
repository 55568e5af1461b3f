import { withoutHarmless } from '../harmless-phrases';
import { isSurelyHarmless } from './likeliest-danger';

/** What is left of a folded message for the tables of danger: nothing of one that is surely harmless. */
export const seriousPartOf = (text: string): string => (isSurelyHarmless(text) ? '' : withoutHarmless(text));

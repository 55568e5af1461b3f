import { words } from './terms';

/** Sweets and desserts that are set with gelatin, and the thing itself. */
export const GELATIN_TERMS = [
  words(
    'gelatine?',
    'jello',
    'jell-o',
    'jelly (?:sweets|beans|candies)',
    'gummy',
    'gummies',
    'marshmallows?',
    'panna cotta',
  ),
  'جيلاتين(?![يه])',
  'مارشميلو',
  'مارشملو',
] as const;

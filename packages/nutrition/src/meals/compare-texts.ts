/** For sorting times in UTC, whose texts sort as they do whatever the phone's language is. */
export const compareTexts = (first: string, second: string): number =>
  first < second ? -1 : Number(first > second);

/** The text up to a length, which never ends in half of an emoji: some databases refuse that. */
export const cutText = (text: string, length: number): string =>
  text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');

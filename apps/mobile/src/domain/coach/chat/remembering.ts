export const MOST_REMEMBERED = 500;

/** What a search found is remembered: a long message is read clause by clause, and says the same again and again. */
export function remembering<Found>(search: (text: string) => Found): (text: string) => Found {
  const found = new Map<string, Found>();
  return (text) => {
    const known = found.get(text);
    if (known !== undefined || found.has(text)) return known as Found;
    if (found.size >= MOST_REMEMBERED) found.clear();
    const fresh = search(text);
    found.set(text, fresh);
    return fresh;
  };
}

/** Private characters are pictures of the icon font; the others only steer the direction of a text. */
const UNSPOKEN = /[\p{Co}\u200e\u200f\u202a-\u202e\u2066-\u2069]/gu;

const spoken = (text: string): string => text.replace(UNSPOKEN, '').replace(/\s+/g, ' ').trim();

/** What a person reads on a screen, line by line from top to bottom; what can be pressed stands in brackets. */
export function shownLines(element: Element): string[] {
  if (element.getAttribute('aria-hidden') === 'true') return [];
  if (element.getAttribute('dir') === 'auto' || element.children.length === 0) {
    const text = spoken(element.textContent ?? '');
    const label = spoken(element.getAttribute('aria-label') ?? '');
    return [text || (label && `(${label})`)].filter(Boolean);
  }
  const inside = [...element.children].flatMap(shownLines);
  const isPressed = ['button', 'link', 'switch', 'tab', 'radio', 'checkbox'].includes(
    element.getAttribute('role') ?? element.tagName.toLowerCase(),
  );
  if (!isPressed) return inside;
  const label = spoken(element.getAttribute('aria-label') ?? '');
  return [`[${inside.join(' · ') || label}]`];
}

import type { Page } from 'playwright-core';

/** What a page shows wrongly: texts that are cut, words that are broken, and what reaches over the edge of its card. */
export function layoutFaults(page: Page): Promise<string[]> {
  return page.evaluate(() => {
    const texts = [...document.querySelectorAll<HTMLElement>('[dir="auto"]')].filter(
      (text) => text.textContent && text.checkVisibility({ opacityProperty: true }),
    );
    // A sheet that turns, as the coach's limbs do, reaches over with its empty corners alone.
    const drawings = [...document.querySelectorAll('svg')].filter((svg) => !svg.closest('[style*=rotate]'));

    const isCut = (text: HTMLElement) => {
      const { overflow, lineHeight } = getComputedStyle(text);
      const hiddenHeight = text.scrollHeight - text.clientHeight;
      const hasHiddenLine = hiddenHeight > Number.parseFloat(lineHeight) / 2;
      return overflow !== 'visible' && (text.scrollWidth > text.clientWidth + 1 || hasHiddenLine);
    };

    /** A word that stands on two lines. Hyphens and slashes may end a line. */
    const brokenWord = (text: HTMLElement) => {
      const walker = document.createTreeWalker(text, NodeFilter.SHOW_TEXT);
      while (walker.nextNode()) {
        const node = walker.currentNode;
        for (const { 0: word, index } of (node.textContent ?? '').matchAll(/[^\s\-–—/]+/g)) {
          const range = document.createRange();
          range.setStart(node, index);
          range.setEnd(node, index + word.length);
          const lines = new Set([...range.getClientRects()].map(({ top }) => Math.round(top)));
          if (lines.size > 1) return word;
        }
      }
      return undefined;
    };

    const isCard = (element: Element) => {
      const { backgroundColor, borderTopWidth } = getComputedStyle(element);
      return backgroundColor !== 'rgba(0, 0, 0, 0)' || borderTopWidth !== '0px';
    };
    const scrollsSideways = (element: Element) => /auto|scroll/.test(getComputedStyle(element).overflowX);

    /** Whether it reaches sideways out of its card: into the inset, or over the edge if it was placed by hand. */
    const isOutside = (element: Element) => {
      const { left, right } = element.getBoundingClientRect();
      let isPlaced = false;
      for (let around = element.parentElement; around; around = around.parentElement) {
        if (around.scrollWidth > around.clientWidth && scrollsSideways(around)) return false;
        if (isCard(around)) {
          const card = around.getBoundingClientRect();
          const { paddingLeft, paddingRight } = getComputedStyle(around);
          const [start, end] = isPlaced ? [0, 0] : [paddingLeft, paddingRight].map(Number.parseFloat);
          return left < card.left + (start ?? 0) - 1 || right > card.right - (end ?? 0) + 1;
        }
        isPlaced ||= getComputedStyle(around).position === 'absolute';
      }
      return false;
    };

    const nameOf = (element: Element) =>
      element.textContent || element.closest('[aria-label]')?.getAttribute('aria-label') || 'a drawing';
    return [
      ...texts.filter(isCut).map((text) => `cut: ${text.textContent}`),
      ...texts.flatMap((text) => brokenWord(text) ?? []).map((word) => `broken: ${word}`),
      ...[...texts, ...drawings].filter(isOutside).map((element) => `outside: ${nameOf(element)}`),
    ];
  });
}

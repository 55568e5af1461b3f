import { configure, getConfig } from '@testing-library/react';
import { PATIENCE_MS } from './patience';

/**
 * What jsdom lacks. Animations see a user who wants none, and end at once. Fonts are there at once: else their
 * loader goes on looking for them after a test's page is gone, and fails.
 */

// Node's own bytes are of another class than the page's, and so unknown to what runs in it.
globalThis.Uint8Array = Object.getPrototypeOf(Buffer);

const { asyncWrapper } = getConfig();
const { setImmediate } = globalThis;
configure({
  asyncUtilTimeout: PATIENCE_MS,
  // There React is slower with effects than with elements: a button that was found might still count as disabled.
  asyncWrapper: (search) =>
    asyncWrapper(async () => {
      const found = await search();
      for (let turn = 0; turn < 3; turn++) await new Promise((resolve) => setImmediate(resolve));
      return found;
    }),
});
window.matchMedia = (media) =>
  Object.assign(new EventTarget(), {
    media,
    matches: media.includes('prefers-reduced-motion: reduce'),
    onchange: null,
    addListener: () => {},
    removeListener: () => {},
  });
Element.prototype.animate = () => ({ cancel: () => {} }) as Animation;
// Of what React Native's style sheet says, tests ask only whether a part is shown. To work out all of it for each role
// that they look for would take a quarter of their time.
const { insertRule } = CSSStyleSheet.prototype;
CSSStyleSheet.prototype.insertRule = function (rule, place) {
  return insertRule.call(this, rule.replace(/(?<=[{;])(?!display|visibility)[\w-]+:[^;}]*;?/g, ''), place);
};
Object.defineProperty(document, 'fonts', { value: { load: async (font: string) => [font] } });
// The loader doesn't trust old Safaris, for one of which it takes jsdom.
Object.defineProperty(navigator, 'vendor', { value: '' });

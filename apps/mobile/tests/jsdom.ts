/**
 * What jsdom lacks. Animations see a user who wants none, and end at once. Fonts are there at once: else their
 * loader goes on looking for them after a test's page is gone, and fails.
 */
if (typeof window !== 'undefined') {
  // A test waits for what is to appear; on a busy computer that takes its time.
  const { configure } = await import('@testing-library/dom');
  configure({ asyncUtilTimeout: 8000 });
  window.matchMedia = (media) =>
    Object.assign(new EventTarget(), {
      media,
      matches: media.includes('prefers-reduced-motion: reduce'),
      onchange: null,
      addListener: () => {},
      removeListener: () => {},
    });
  Object.defineProperty(document, 'fonts', { value: { load: async (font: string) => [font] } });
  // The loader doesn't trust old Safaris, for one of which it takes jsdom.
  Object.defineProperty(navigator, 'vendor', { value: '' });
}

export {};

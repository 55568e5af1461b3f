/** What jsdom lacks. Animations see a user who wants none, and end at once. */
if (typeof window !== 'undefined') {
  window.matchMedia = (media) =>
    Object.assign(new EventTarget(), {
      media,
      matches: media.includes('prefers-reduced-motion: reduce'),
      onchange: null,
      addListener: () => {},
      removeListener: () => {},
    });
}

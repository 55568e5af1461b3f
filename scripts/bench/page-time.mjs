/**
 * What the page's own threads work on something, as a browser's trace tells it: their time alone, whatever else the
 * machine does meanwhile.
 */
const CATEGORIES = ['devtools.timeline', 'disabled-by-default-devtools.timeline', 'blink.user_timing'];
const THREADS = /^(CrRendererMain|DedicatedWorker thread)$/;

/** Marks the moment at which an element is there for a selector, in this page and in those opened later. */
export async function watch(page, selector) {
  await page.evaluate(watchFor, selector);
}

export function watchFor(selector) {
  performance.clearMarks();
  const look = () => {
    if (!document.querySelector(selector)) return;
    performance.mark('shown');
    observer.disconnect();
  };
  const observer = new MutationObserver(look);
  observer.observe(document, { subtree: true, childList: true, attributes: true });
}

/** Milliseconds of work between two moments of a trace, each found by a test of its events. */
export async function record(page, act) {
  const browser = page.context().browser();
  await browser.startTracing(page, { categories: CATEGORIES });
  await act();
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString());
  return traceEvents.sort((one, other) => one.ts - other.ts);
}

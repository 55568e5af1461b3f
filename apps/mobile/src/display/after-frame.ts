/** A screen that isn't in view shows no frame. */
const LONGEST_WAIT_MS = 100;

/** Calls back once what has been drawn is in sight. Returns what calls it off. */
export function afterFrame(callback: () => void): () => void {
  let timer = setTimeout(act, LONGEST_WAIT_MS);
  const frame = requestAnimationFrame(() => {
    clearTimeout(timer);
    timer = setTimeout(callback);
  });
  function act() {
    cancelAnimationFrame(frame);
    callback();
  }
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}

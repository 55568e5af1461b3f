/** Ends, by its time, what is on screen only for a while, such as a way back. Returns what calls that off. */
export function endAfter(ms: number, end: () => void): () => void {
  const timer = setTimeout(end, ms);
  return () => clearTimeout(timer);
}

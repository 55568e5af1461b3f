/**
 * Words as patterns. `\b` would do for neither script: it knows no Arabic letter, and an é ends no word for it.
 */

/** Any of the patterns, where no Latin letter or digit touches it. */
export function words(...patterns: readonly string[]): string {
  return `(?<![A-Za-z0-9_])(?:${patterns.join('|')})(?![A-Za-z0-9_])`;
}

/** Any of the patterns as an Arabic word of its own, with or without its article: "بيتزا كبيرة" holds no "بيرة". */
export function arabicWords(...patterns: readonly string[]): string {
  return `(?<![ء-ي])(?:ال|بال|وال)?(?:${patterns.join('|')})(?![ء-ي])`;
}

/** Whether a text holds one of the patterns. */
export function holds(...patterns: readonly string[]): (text: string) => boolean {
  const pattern = compiledOnUse(patterns, 'i');
  return (text) => pattern().test(text);
}

/** Takes what only looks like a term out of a text, with a space in its place. */
export function without(...patterns: readonly string[]): (text: string) => string {
  const pattern = compiledOnUse(patterns, 'gi');
  return (text) => text.replace(pattern(), ' ');
}

/** The lists are long, and the app starts without them. */
function compiledOnUse(patterns: readonly string[], flags: string): () => RegExp {
  let compiled: RegExp | undefined;
  return () => {
    compiled ??= new RegExp(patterns.join('|'), flags);
    return compiled;
  };
}

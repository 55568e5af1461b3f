import type { LocalizedText } from '@velmo/contracts';
import type { PairedLines } from './specialists';

export const pairedLines = (lines: readonly LocalizedText[]): PairedLines => ({
  ar: lines.map(({ ar }) => ar),
  en: lines.map(({ en }) => en),
});

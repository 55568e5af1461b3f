import type { Muscle } from '@velmo/exercise-catalog';

/** What the user says to the coach to give a muscle two weeks of focus. */
export const focusPrompt = ({ name }: Muscle) => ({
  ar: `ركز على ${name.ar} أسبوعين`,
  en: `Focus on ${name.en.toLowerCase()} for 2 weeks`,
});

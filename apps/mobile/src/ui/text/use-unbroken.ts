import { useDisplay } from '../../display/display-context';

const NO_BREAK_SPACE = '\u00A0';

/**
 * Gives what keeps a short phrase on one line, so that none of its words stands alone on the next. Where there are
 * several, it may go on below after a dot or a comma, and in large text also after a plus.
 */
export function useUnbroken(): (phrase: string) => string {
  const gaps = useDisplay().largeMode ? /(?<![·،+]) /g : /(?<![·،]) /g;
  return (phrase) => phrase.replace(gaps, NO_BREAK_SPACE);
}

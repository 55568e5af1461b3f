import { useDisplay } from '../../display/display-context';

/** Tells a screen reader which of several equal buttons it is: "Accept, omar_99". */
export function useLabelFor(): (title: string, whom: string) => string {
  const { text } = useDisplay();
  return (title, whom) => `${title}${text('، ', ', ')}${whom}`;
}

import { useDisplay } from '../../../display/display-context';
import { FIRST_GYM_NAME } from '../../../domain/places/gyms';

/** Shows the name of a place. The first one has it in the user's language. */
export function usePlaceName(): (stored: string) => string {
  const { text } = useDisplay();
  return (stored) => (stored === FIRST_GYM_NAME ? text('الجيم بتاعي', 'My gym') : stored);
}

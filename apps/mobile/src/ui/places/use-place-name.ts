import { useDisplay } from '../../display/display-context';
import { FIRST_GYM_NAME } from '../../domain/places/gyms';

/** A place as the user knows it: the first one has a name of the app's. */
export function usePlaceName(): (stored: string) => string {
  const { text } = useDisplay();
  return (stored) => (stored === FIRST_GYM_NAME ? text('الجيم بتاعي', 'My gym') : stored);
}

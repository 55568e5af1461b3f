import { useDisplay } from '../../display/display-context';
import { FIRST_GYM_NAME } from '../../domain/person/places/gyms';
import { isHome } from '../../domain/person/places/place-icons';
import type { GymProfile } from '../../state/records/gym-profile';

/** A place as the user knows it: the first one has a name of the app's, which tells a home from a gym. */
export function usePlaceName(): (place: Pick<GymProfile, 'name' | 'equipment'>) => string {
  const { text } = useDisplay();
  return ({ name, equipment }) => {
    if (name !== FIRST_GYM_NAME) return name;
    return isHome(equipment) ? text('البيت', 'Home') : text('الجيم بتاعي', 'My gym');
  };
}

import { countMessage, interpolateMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { isKitUntold, presentCount } from '../../domain/person/places/kit-view';
import type { GymProfile } from '../../state/records/gym-profile';

/** What stands under a place to choose: how much kit it has, and whether the user trains there. */
export function usePlaceLine(): (gym: GymProfile, isCurrent: boolean) => string {
  const { locale, text } = useDisplay();
  return ({ equipment }, isCurrent) => {
    const count = presentCount(equipment.availability);
    const kit = isKitUntold(equipment)
      ? text('لسه ما اخترتش الأجهزة', 'Equipment not chosen yet')
      : countMessage(locale === 'en' ? 'items' : 'kit', count, locale);
    const line = isCurrent
      ? text('بتتمرن هنا • {kit}', 'Training here • {kit}')
      : text('{kit} • دوس عشان تتمرن هنا', '{kit} • tap to train here');
    return interpolateMessage(line, { kit }, locale);
  };
}

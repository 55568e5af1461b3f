/*
 * Draws the sheet that offers the tour: a greeting, what the tour holds, and a button each for yes
 * and later. It reads the first name and the persona setting from the store, but neither records
 * the answer nor closes itself. The parent does both through the two callbacks, and hides the
 * sheet by turning visible off.
 */
import { View } from 'react-native';
import { tourMascotMood } from '../../domain/basics/mascot-moods';
import { userFirstName } from '../../domain/guide/onboarding/person-facts';
import { offerBody, offerGreeting, TOUR_COPY } from '../../domain/guide/tour-texts';
import { useAppState } from '../../store/app-context';
import { LitMascot } from '../coach/LitMascot';
import { Button } from '../controls/Button';
import { useKivoOn } from '../guide/persona';
import { useLocaleText } from '../guide/use-locale-text';
import { Sheet } from '../page/Sheet';
import { Label } from '../text/Label';

export type OfferSheetProps = {
  readonly visible: boolean;
  /**
   * Goes to offerBody for the text under the greeting; nothing is counted here.
   */
  readonly total: number;
  /**
   * Has to start the tour and take the sheet away, since a press changes nothing in here.
   */
  readonly onYes: () => void;
  /** The user said so, or closed the sheet in any other way. */
  readonly onLater: () => void;
};

/** The coach introduces himself, and offers to show the app. */
export function OfferSheet({ visible, total, onYes, onLater }: OfferSheetProps) {
  const shown = useLocaleText();
  // Without the persona just the mascot goes; the greeting, the text and both buttons stay.
  const isKivoOn = useKivoOn();
  const firstName = useAppState(userFirstName);
  return (
    <Sheet visible={visible} title={shown(TOUR_COPY.name)} onClose={onLater}>
      <View testID="tour.offer" style={{ alignItems: 'center', gap: 10 }}>
        {isKivoOn && <LitMascot mood={tourMascotMood('offer')} size={150} interactive={false} />}
        <Label bold center size={24} role="heading">
          {shown(offerGreeting(firstName))}
        </Label>
        <Label center subtle>
          {shown(offerBody(total))}
        </Label>
        <Button
          title={shown(TOUR_COPY.offerYes)}
          icon="compass"
          testID="tour.offer.yes"
          style={{ alignSelf: 'stretch' }}
          onPress={onYes}
        />
        <Button
          secondary
          title={shown(TOUR_COPY.offerLater)}
          testID="tour.offer.later"
          style={{ alignSelf: 'stretch' }}
          onPress={onLater}
        />
        <Label center subtle size={13}>
          {shown(TOUR_COPY.offerFootnote)}
        </Label>
      </View>
    </Sheet>
  );
}

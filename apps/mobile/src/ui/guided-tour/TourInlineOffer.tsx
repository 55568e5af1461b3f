/*
 * Draws the card on Home that asks about resuming the tour or seeing what is new. The tour context
 * says which question is due and takes the answer, while the saved progress supplies the step to
 * name. With no question due it draws nothing.
 */
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { resumePrompt, TOUR_COPY } from '../../domain/guide/tour-texts';
import { Button } from '../controls/Button';
import { useLocaleText } from '../guide/use-locale-text';
import { useTourProgress } from '../guide/use-tour-progress';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useLime } from '../tour/bubble-theme';
import { useTour } from './tour-context';

/** Asks on Home whether to go on with the tour, or to see what is new. */
export function TourInlineOffer() {
  const { locale } = useDisplay();
  const shown = useLocaleText();
  const { surface } = useTheme();
  const lime = useLime();
  const { progress } = useTourProgress();
  const { inlineOffer, total, acceptInline, declineInline } = useTour();
  // Stands below the hooks, which must run in the same order on each render, card or no card.
  if (!inlineOffer) return null;

  const resumes = inlineOffer === 'resume';
  // Taken from the saved record, since the live step is 0 while no stop is shown. The limits keep
  // the text sensible when the record and the present stops differ: with a total of 6, a saved 0
  // reads as 1 and a saved 8 as 6.
  const step = Math.min(total, Math.max(1, progress.step));
  const question = resumes ? resumePrompt(number(step, locale), number(total, locale)) : TOUR_COPY.whatsNew;
  return (
    <View
      testID="tour.inline-offer"
      style={{
        gap: 10,
        padding: 14,
        borderWidth: 1,
        borderRadius: 20,
        borderColor: lime,
        backgroundColor: surface,
      }}
    >
      <Row style={{ gap: 8 }}>
        <Icon name="compass" size={20} color={lime} />
        <Label size={15} style={{ flex: 1 }}>
          {shown(question)}
        </Label>
      </Row>
      <Row style={{ gap: 8 }}>
        <Button
          compact
          secondary
          title={shown(resumes ? TOUR_COPY.resumeYes : TOUR_COPY.offerYes)}
          testID="tour.inline-offer.yes"
          style={{ flex: 1 }}
          onPress={acceptInline}
        />
        <Button
          compact
          variant="ghost"
          title={shown(resumes ? TOUR_COPY.resumeNo : TOUR_COPY.offerLater)}
          testID="tour.inline-offer.no"
          style={{ flex: 1 }}
          onPress={declineInline}
        />
      </Row>
    </View>
  );
}

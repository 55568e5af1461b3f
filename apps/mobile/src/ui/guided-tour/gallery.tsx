/*
 * Lays out the tour's small parts as specimens, with actions that do nothing. The inline offer
 * reads its question from the tour context, so each specimen gets a provider of its own with a
 * made-up tour. The chip and the stop card take all they need as props.
 */
import { TOUR_STOPS } from '../../domain/guide/tour-stops';
import { TOUR_COPY } from '../../domain/guide/tour-texts';
import { PhoneFrame } from '../gallery/PhoneFrame';
import { Specimens } from '../gallery/Specimens';
import { useLocaleText } from '../guide/use-locale-text';
import { InlineTourCard } from '../tour/InlineTourCard';
import { ResumeChip } from './ResumeChip';
import { TourInlineOffer } from './TourInlineOffer';
import { type Tour, TourContext } from './tour-context';

const nothing = () => {};

/**
 * The step named on the resume card still comes from the saved progress, held between 1 and 6 by
 * the card itself.
 */
export function TourGallery() {
  const shown = useLocaleText();
  return (
    <>
      <Specimens name="Asked on Home">
        {(['resume', 'whatsNew'] as const).map((inlineOffer) => (
          <TourContext key={inlineOffer} value={{ ...IDLE, inlineOffer }}>
            <TourInlineOffer />
          </TourContext>
        ))}
      </Specimens>
      <Specimens name="The way back to the tour">
        <PhoneFrame height={160}>
          <ResumeChip step={2} total={6} raised={false} onPress={nothing} />
        </PhoneFrame>
      </Specimens>
      <Specimens name="A stop in large text">
        {TOUR_STOPS.slice(-1).map(({ body, mood }) => (
          <InlineTourCard
            key={mood}
            stop={{
              anchorId: 'gallery',
              step: 6,
              total: 6,
              body: shown(body),
              mood,
              nextLabel: shown(TOUR_COPY.done),
              onNext: nothing,
              onSkip: nothing,
            }}
          />
        ))}
      </Specimens>
    </>
  );
}

/**
 * The base for both offer cards, each of which replaces inlineOffer. With null left in place the
 * card would draw nothing.
 */
const IDLE: Tour = {
  busy: false,
  step: 0,
  total: 6,
  inlineOffer: null,
  start: nothing,
  acceptInline: nothing,
  declineInline: nothing,
};

/*
 * Draws the three cards of the hero that stand where no planned workout is shown: done, nothing
 * fits, and paused. Each wraps its card in a tour anchor; the done card shares the anchor of the
 * rest day, the other two use the one for today's workout. Texts handed over by the domain go
 * through name, while those written here go through text. The buttons declared here only open
 * other screens and change no state.
 */
import type { PlanDecision } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { doneText } from '../../../domain/guide/done-today';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import { isCareStop, pauseText } from '../../../domain/training/plans/pause-texts';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { HeroCard } from '../../../ui/controls/HeroCard';
import { Pill } from '../../../ui/controls/Pill';
import { linkTo } from '../../../ui/open-path';
import { GoOnWithWorkout } from '../../../ui/plan/GoOnWithWorkout';
import { TourAnchor } from '../../../ui/tour/TourAnchor';
import { HERO_BUTTON, HeroLine, HeroLinks, HeroTitle } from './HeroParts';

/** The day's workout is done. */
export function DoneFace() {
  const { name, text } = useDisplay();
  // The praise is drawn in any case. The reason can be missing, and then its line is left out
  // rather than drawn empty.
  const { praise, reason } = useAppState(doneText);
  const done = text('تمرين النهارده خلص', 'Done for today');
  return (
    <TourAnchor testID={TOUR_ANCHORS.homeRestDay} label={done}>
      <HeroCard colors={['#0F5E4A', '#14957A']}>
        <Pill tone="success" icon="checkmark" title={text('تمرين النهارده خلص', 'DONE FOR TODAY')} />
        <HeroTitle size={22}>{name(praise)}</HeroTitle>
        {reason && <HeroLine size={14}>{name(reason)}</HeroLine>}
        <GoOnWithWorkout style={HERO_BUTTON} />
      </HeroCard>
    </TourAnchor>
  );
}

/** No workout fits. */
export function InputFace() {
  const { text } = useDisplay();
  // There are two ways out: the button opens /generate, where place or time is changed, and the
  // link below it opens /equipment.
  return (
    <TourAnchor testID={TOUR_ANCHORS.homeToday} label={text('تمرين النهارده', "Today's workout")}>
      <HeroCard>
        <Pill tone="muted" icon="information-circle" title={text('محتاج تعديل', 'NEEDS A CHANGE')} />
        <HeroTitle size={24}>{text('عدّل الوقت أو الأجهزة', 'Adjust time or equipment')}</HeroTitle>
        <HeroLine>
          {text(
            'مفيش تمرين يناسب الوقت ده مع الأجهزة دي. غيّر الوقت أو الأجهزة ونطلّعلك تمرين.',
            "No workout fits the time and equipment you chose. Change one or the other, and we'll make you a workout.",
          )}
        </HeroLine>
        <Button
          secondary
          style={HERO_BUTTON}
          icon="options"
          title={text('غيّر المكان أو الوقت', 'Change place or time')}
          onPress={linkTo('/generate')}
        />
        <HeroLinks
          links={[
            {
              icon: 'location',
              title: text('الأماكن والأجهزة', 'Places & equipment'),
              onPress: linkTo('/equipment'),
            },
          ]}
        />
      </HeroCard>
    </TourAnchor>
  );
}

/** A warning sign was reported: training waits for a doctor. */
export function StopFace({ decision }: { readonly decision: PlanDecision }) {
  const { name, text } = useDisplay();
  // Title and body follow from the decision, so one card serves different pauses. The button to
  // Care mode appears only when isCareStop accepts the decision. Otherwise the card has no action,
  // and it never offers to train anyway as the rest card can.
  const { title, body } = pauseText(decision);
  return (
    <TourAnchor testID={TOUR_ANCHORS.homeToday} label={text('تمرين النهارده', "Today's workout")}>
      <HeroCard>
        <Pill tone="muted" icon="information-circle" title={text('متوقف مؤقتاً', 'PAUSED')} />
        <HeroTitle size={24}>{name(title)}</HeroTitle>
        <HeroLine>{name(body)}</HeroLine>
        {isCareStop(decision) && (
          <Button
            secondary
            style={HERO_BUTTON}
            icon="medkit"
            title={text('افتح وضع العناية', 'Open Care mode')}
            onPress={linkTo('/care')}
          />
        )}
      </HeroCard>
    </TourAnchor>
  );
}

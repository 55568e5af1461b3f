/*
 * Draws the first step of the form check: choosing the camera angle, reading the tips, and getting
 * stills from the camera, a gallery clip or photos. Chips and buttons call functions of the shared
 * `check` object, and its `filmed` comes back as the strip of stills. Without access to the AI
 * review, the capture buttons give way to advice to film with the phone and compare by eye. The
 * only state kept here is whether the sheet of tips is open.
 */
import type { FormCheckView } from '@velmo/contracts';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Button } from '../../ui/controls/Button';
import { Chip } from '../../ui/controls/Chip';
import { Notice } from '../../ui/controls/Notice';
import { TextLink } from '../../ui/controls/TextLink';
import { Row } from '../../ui/layout/Row';
import { Sheet } from '../../ui/page/Sheet';
import { Bullet } from '../../ui/text/Bullet';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { FrameStrip } from './FrameStrip';
import { StepHeading } from './StepHeading';
import type { FormCheckState } from './use-form-check';

/**
 * Steps that take this must get the same object: AiReview unlocks its button by the `filmed` that
 * is shown here.
 */
export type CheckPartProps = { readonly check: FormCheckState };

/** From where to film, and the ways to stills of it. */
export function FilmStep({ check }: CheckPartProps) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  // While access is 'checking', Capture is already drawn but disabled, so 'ready' merely enables
  // its buttons.
  const { access, message, plan } = check;
  // Only the first tip stands on the page; the sheet lists them all, this one included. With no
  // tips `tip` is undefined and its line is left out.
  const [tip] = plan.filming;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={{ gap: 12 }}>
      <StepHeading n={1} title={text('صوّر نفسك', 'Film yourself')} />
      <Views check={check} />
      {tip && <Label>{text(tip.ar, tip.en)}</Label>}
      <TextLink
        atStart
        role="button"
        title={text('كل نصايح التصوير', 'All filming tips')}
        onPress={() => setIsOpen(true)}
      />
      {access.status === 'ready' || access.status === 'checking' ? (
        <Capture check={check} />
      ) : (
        <Label>
          {text(
            'صوّر بكاميرا موبايلك وقارن الفيديو بالشرح اللي تحت.',
            'Film yourself with your phone, then compare your video with the demo below.',
          )}
        </Label>
      )}
      {message?.step === 'film' && <Notice text={message.text} />}
      <Sheet
        visible={isOpen}
        title={text('إزاي تصوّر نفسك', 'How to film yourself')}
        onClose={() => setIsOpen(false)}
      >
        {plan.filming.map(({ ar, en }) => (
          <Bullet key={en} color={muted}>
            {text(ar, en)}
          </Bullet>
        ))}
      </Sheet>
    </View>
  );
}

/**
 * The star marks the plan's angle, the selection the user's. With 'side' in the plan and 'front'
 * chosen, Side has the star and Front is selected.
 */
function Views({ check: { plan, view, setView } }: CheckPartProps) {
  const { text } = useDisplay();
  const views: readonly (readonly [FormCheckView, string])[] = [
    ['side', text('من الجنب', 'Side')],
    ['front', text('من قدام', 'Front')],
    ['angle', text('بين الاتنين', 'Between the two')],
  ];
  return (
    <View style={{ gap: 8 }}>
      <Label weight="medium">{text('الكاميرا هتصوّر منين؟', 'Camera angle')}</Label>
      <Row wrap>
        {views.map(([id, title]) => (
          <Chip
            key={id}
            title={title}
            icon={id === plan.view ? 'star' : undefined}
            selected={id === view}
            onPress={() => setView(id)}
          />
        ))}
      </Row>
    </View>
  );
}

function Capture({ check }: CheckPartProps) {
  const { text } = useDisplay();
  const { access, film, filmed, isPreparing, isReviewing, removeFrame } = check;
  // Blocks all three ways to film at once. Removing a still is blocked only during a review, so
  // that the numbers don't shift under the notes being written.
  const disabled = access.status !== 'ready' || isPreparing || isReviewing;
  return (
    <>
      <Button
        icon="videocam"
        secondary={filmed !== undefined}
        title={text('صوّر فيديو', 'Record a clip')}
        busy={isPreparing}
        disabled={disabled}
        onPress={() => film('camera')}
      />
      <Row style={{ alignItems: 'stretch', gap: 8 }}>
        <Button
          secondary
          icon="film"
          title={text('من المعرض', 'From gallery')}
          disabled={disabled}
          onPress={() => film('clips')}
          style={HALF}
        />
        <Button
          secondary
          icon="images"
          title={text('صور بدل الفيديو', 'Photos instead')}
          disabled={disabled}
          onPress={() => film('pictures')}
          style={HALF}
        />
      </Row>
      {filmed && <FrameStrip filmed={filmed} onRemove={isReviewing ? undefined : removeFrame} />}
    </>
  );
}

/**
 * Gives both gallery buttons an equal share of the row. It may stand below its use, as it is read
 * only when Capture renders.
 */
const HALF = { flex: 1 };

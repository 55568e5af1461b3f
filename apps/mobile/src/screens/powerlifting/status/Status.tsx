/*
 * Heads the powerlifting screen with the present training block: its name, how far it has come, a
 * week bar, warnings about a meet that is left out, and the readiness of the back. It also holds
 * the choice between powerlifting and powerbuilding. Block and readiness come from
 * lifter.overview, while the training style is read from the profile, because the screen can be
 * open under another style. In that case it adds a note and a button that calls onSwitchOn; the
 * switch itself is left to the caller.
 */
import { PHASE_TEXT } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { resolveTrainingStyle, trainingStylePatch } from '../../../domain/training/style/style-cards';
import { goalChange } from '../../../domain/training/style/style-change-lines';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Pill } from '../../../ui/controls/Pill';
import { Section } from '../../../ui/controls/Section';
import { Segmented } from '../../../ui/controls/Segmented';
import { ExplainLink } from '../../../ui/guide/ExplainLink';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { PHASE_MEANINGS } from '../lift-texts';
import type { Powerlifter } from '../use-powerlifting';
import { SpineLine } from './SpineLine';
import { useBlockLine } from './use-block-line';
import { WeekBar } from './WeekBar';

/**
 * onSwitchOn is called only from the button that shows while another style is active.
 */
export type StatusProps = { readonly lifter: Powerlifter; readonly onSwitchOn: () => void };

/** Where the user stands in the training of the three lifts. */
export function Status({ lifter, onSwitchOn }: StatusProps) {
  const { name, text } = useDisplay();
  const { error } = useTheme();
  // The whole profile is needed here, since both the active style and the goal line below are
  // worked out from it.
  const profile = useAppState((state) => state.profile);
  // Decides which pill shows at the top and whether the part with the switch button appears at the
  // bottom.
  const isOn = resolveTrainingStyle(profile) === 'powerlifting';
  // Tries out the patch for powerlifting without saving it, to tell the user beforehand what the
  // switch would do to their goal. It uses lifter.now, the same moment as the overview. The result
  // is worked out on each render but shown only while another style is active, and left out when
  // there is nothing to tell.
  const otherGoal = goalChange(profile, trainingStylePatch(profile, 'powerlifting', lifter.now));
  // setPl works whatever the active style is, so the emphasis chosen below is saved even before
  // the user switches to powerlifting.
  const { overview, settings, setPl } = lifter;
  // block.meetIgnored says why a stored meet does not steer the plan. Two values get a message
  // here: needs_confirmation sends the user to the meet row, and care says the preparation is
  // paused. With other values no warning shows.
  const { block } = overview;
  // Without a stored emphasis the control and the sentence under it fall back to powerlifting; the
  // default is not written.
  const { emphasis = 'powerlifting' } = settings;
  // Used twice, in the explanation and under the heading, so the two cannot differ. WeekBar hides
  // itself from screen readers because this line already says the same.
  const blockLine = useBlockLine(lifter);
  return (
    <Section>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        {isOn ? (
          <Pill icon="trophy" title={text('أسلوبك دلوقتي', 'Your style now')} />
        ) : (
          <Pill
            tone="muted"
            icon="ellipse-outline"
            title={text('مش أسلوب تمرينك دلوقتي', 'Not your current training style')}
          />
        )}
        <ExplainLink
          label={text('المرحلة دي إيه؟', "What's this block?")}
          title={name(PHASE_TEXT[block.phase])}
          okLabel={text('تمام', 'OK')}
          lines={[
            name(PHASE_MEANINGS[block.phase]),
            blockLine,
            settings.meet
              ? text(
                  'لو عندك بطولة: أساس ← قوة ← ذروة ← تخفيف ← البطولة.',
                  'With a meet: base → strength → peak → taper → meet.',
                )
              : text(
                  'لو مفيش بطولة، البرنامج بيتكرّر: أساس ← قوة ← ذروة، وبينهم أسابيع تخفيف.',
                  'Without a meet, your plan repeats base → strength → peak, with lighter weeks in between.',
                ),
            text(
              'جاهزية الضهر والجسم كله: بنحسبها من الرفعات التقيلة في آخر ٧ أيام. من ٧٥٪ وطالع تقدر ترفع تقيل. وتحت ٥٠٪، الأحسن يوم أخف.',
              'Back and whole body: how ready you are after the heavy lifts of the last 7 days. At 75% or more, you can lift heavy; under 50%, a lighter day is better.',
            ),
          ]}
        />
      </Row>
      <Label bold size={24} role="heading">
        {name(PHASE_TEXT[block.phase])}
      </Label>
      <Label size={15}>{blockLine}</Label>
      <WeekBar weeks={block.weeks} week={block.week} />
      {block.meetIgnored === 'needs_confirmation' && (
        <Label size={14} color={error}>
          {text(
            'أكّد البطولة من صف «البطولة» تحت، عشان الخطة تجهّزك ليها.',
            'Confirm your meet in the “Meet” row below, and the plan will get you ready for it.',
          )}
        </Label>
      )}
      {block.meetIgnored === 'care' && (
        <Label size={14} color={error}>
          {text(
            'التحضير للبطولة واقف لحد ما وضع العناية يسمح بالرفعات دي.',
            "We've paused the preparation for your meet until Care mode allows the competition lifts.",
          )}
        </Label>
      )}
      <SpineLine axial={overview.axial} />
      <Segmented
        onCard
        options={[
          { id: 'powerlifting', title: text('باور ليفتنج', 'Powerlifting') },
          { id: 'powerbuilding', title: text('باور بيلدنج', 'Powerbuilding') },
        ]}
        value={emphasis}
        onChange={(id) => setPl({ emphasis: id })}
      />
      <Label subtle size={13}>
        {emphasis === 'powerbuilding'
          ? text(
              'رفعة تقيلة واحدة في كل تمرين، وبعدها تمارين تضخيم.',
              'One heavy lift in each workout, then exercises to build muscle.',
            )
          : text(
              'الأول الرفعات التلاتة، وبعدهم كام تمرين مساعد.',
              'The three lifts first, then a few support exercises.',
            )}
      </Label>
      {!isOn && (
        <>
          <Label size={15}>
            {text(
              'أسلوب تمرينك دلوقتي مش باور ليفتنج. الإعدادات دي بتشتغل لما تختاره.',
              "Your training style isn't powerlifting right now. These settings apply once you pick it.",
            )}
          </Label>
          {otherGoal && <Label size={15}>{name(otherGoal)}</Label>}
          <Button
            icon="checkmark"
            title={text('اختار الباور ليفتنج', 'Switch to powerlifting')}
            onPress={onSwitchOn}
          />
        </>
      )}
    </Section>
  );
}

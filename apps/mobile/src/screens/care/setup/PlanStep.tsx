import { weekdaysInOrder } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { textList } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { withPlace } from '../../../domain/guide/onboarding/place';
import { isHome } from '../../../domain/person/places/place-icons';
import { areaSigns, forbidsTraining, isAnswered } from '../../../domain/training/care/care-setup';
import { accountNeeded } from '../../../domain/training/plans/plan-needed';
import { weekdayName } from '../../../domain/training/week/adherence';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { ChoiceCard } from '../../../ui/controls/ChoiceCard';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { Row } from '../../../ui/layout/Row';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { AreaQuestions } from './AreaQuestions';
import type { SetupStepProps } from './SignsStep';
import { StepHead } from './StepHead';

type PlanStepProps = SetupStepProps & {
  /** There is no other training that care would have to go with. */
  readonly isAlone: boolean;
  /** Care mode is being turned on. */
  readonly isFirst: boolean;
  /** The user may have come only to answer for a warning sign. */
  readonly canLeaveOff: boolean;
};

/** How care goes with the user's training, and the signs that matter for what was chosen. */
export function PlanStep({ setup, scroller, isAlone, isFirst, canLeaveOff }: PlanStepProps) {
  const { name, text } = useDisplay();
  const account = useAppState(accountNeeded);
  const { choices, isRescreen, leaveOff, needsAccount, result, save, signs } = setup;
  const isStopped = forbidsTraining(result) || (choices.areas.includes('hernia') && !choices.herniaClearance);
  const starts = isFirst && choices.plan === 'careFirst';
  const saveTitle = !starts
    ? text('احفظ', 'Save')
    : needsAccount
      ? text('احفظ وكمّل', 'Save & continue')
      : text('احفظ وابدأ', 'Save & start');
  const isTold = isAnswered(signs, 'ofAreas') || areaSigns(choices.areas, []).length === 0;
  return (
    <>
      {!isRescreen && (
        <>
          {isAlone ? <StepHead title={text('جلساتك', 'Your sessions')} /> : <Fit setup={setup} />}
          <Sessions setup={setup} asksPlace={isAlone} />
        </>
      )}
      <AreaQuestions setup={setup} scroller={scroller} />
      <Button
        icon="checkmark"
        title={saveTitle}
        disabled={isStopped || !isTold}
        onPress={() => save(starts)}
      />
      {!isTold && (
        <Label center subtle size={13}>
          {text(
            'علّم على اللي عندك، أو على «ولا حاجة من دول».',
            'Tick what applies to you, or “None of these”.',
          )}
        </Label>
      )}
      {needsAccount && (
        <Label center subtle size={13}>
          {name(account.title)}
        </Label>
      )}
      {canLeaveOff && isTold && !isStopped && (
        <TextLink
          role="button"
          tone="muted"
          title={text('رجّعني لتمريني من غير وضع العناية', 'Back to my training without Care mode')}
          onPress={leaveOff}
        />
      )}
    </>
  );
}

/** What becomes of the other training meanwhile. */
function Fit({ setup: { choices, choose } }: Pick<SetupStepProps, 'setup'>) {
  const { text } = useDisplay();
  const title = text('وضع العناية يمشي إزاي مع تمرينك؟', 'How should Care mode fit with your training?');
  return (
    <>
      <StepHead title={title} />
      <RadioGroup label={title}>
        <ChoiceCard
          icon="medkit"
          title={text('العناية الأول', 'Care first')}
          subtitle={text(
            'بتعمل جلسات عناية في أيام تمرينك بدل التمرين العادي، لحد ما تقدر ترجعله. ده الأنسب لو الألم لسه جديد أو بيزيد مع الحركة.',
            "You do care sessions on your training days instead of your workout, until you're ready to train again. Best when the pain is new or gets worse with movement.",
          )}
          selected={choices.plan === 'careFirst'}
          onPress={() => choose({ plan: 'careFirst' })}
        />
        <ChoiceCard
          icon="barbell"
          title={text('مع تمريني العادي', 'Alongside my training')}
          subtitle={text(
            'بتكمّل تمرينك، وبنشيل منه الحركات اللي بتحمّل على المناطق اللي اخترتها، وبنضيف حركتين للعناية في أوله، وجلسات عناية في أيام الراحة.',
            'You keep training. We leave out movements that load the areas you chose, add two care exercises before each workout, and put care sessions on rest days.',
          )}
          selected={choices.plan === 'alongside'}
          onPress={() => choose({ plan: 'alongside' })}
        />
      </RadioGroup>
    </>
  );
}

/** Who begins with care passes over the questions about their training, and this one with them. */
function Place() {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const isAtHome = useAppState(({ equipment }) => isHome(equipment));
  const places = [
    { place: 'bodyweight', title: text('في البيت', 'At home'), selected: isAtHome },
    { place: 'gym', title: text('في الجيم', 'At the gym'), selected: !isAtHome },
  ] as const;
  return (
    <>
      <Label weight="semibold">{text('بتتمرن فين؟', 'Where do you train?')}</Label>
      <Row wrap>
        {places.map(({ place, title, selected }) => (
          <Chip
            key={place}
            title={title}
            selected={selected}
            onPress={() => !selected && isSaved(update((state) => withPlace(state, place)))}
          />
        ))}
      </Row>
    </>
  );
}

const MINUTES = [10, 15, 20, 30];
const SESSIONS_PER_WEEK = [1, 2, 3, 4];

type SessionsProps = Pick<SetupStepProps, 'setup'> & { readonly asksPlace: boolean };

function Sessions({ setup: { choices, choose }, asksPlace }: SessionsProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const profile = useAppState((state) => state.profile);
  const weekdays = weekdaysInOrder(profile, profile.scheduledWeekdays);
  return (
    <Section>
      {asksPlace && <Place />}
      <Label weight="semibold">{text('مدة الجلسة', 'Session length')}</Label>
      <Row wrap>
        {MINUTES.map((sessionMinutes) => (
          <Chip
            key={sessionMinutes}
            title={text(`${number(sessionMinutes, locale)} د`, `${sessionMinutes} min`)}
            selected={choices.sessionMinutes === sessionMinutes}
            onPress={() => choose({ sessionMinutes })}
          />
        ))}
      </Row>
      {choices.plan === 'careFirst' ? (
        <Label subtle size={14}>
          {filled(
            'أيام الجلسات: {days}. تقدر تغيّرها بعدين من «التمرين ← البرنامج والأيام».',
            'Session days: {days}. You can change them later under “Workout”, in “Program & schedule”.',
            {
              days: name(textList(weekdays.map(weekdayName))),
            },
          )}
        </Label>
      ) : (
        <>
          <Label weight="semibold">{text('جلسات عناية في أيام الراحة', 'Care sessions on rest days')}</Label>
          <Row wrap>
            {SESSIONS_PER_WEEK.map((sessionsPerWeek) => (
              <Chip
                key={sessionsPerWeek}
                title={text(`${number(sessionsPerWeek, locale)} في الأسبوع`, `${sessionsPerWeek}/week`)}
                selected={choices.sessionsPerWeek === sessionsPerWeek}
                onPress={() => choose({ sessionsPerWeek })}
              />
            ))}
          </Row>
        </>
      )}
    </Section>
  );
}

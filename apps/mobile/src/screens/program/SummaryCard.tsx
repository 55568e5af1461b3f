/*
 * Sums up the standing program in one card: the aim and the days a week, the length of a session,
 * the coming week and a link that explains the split. All of it is derived from the profile and
 * the training mix, so the card follows each change made in the sections below it. Care sessions
 * take another path through the card: they have their own length and no split, so the explanation
 * and the split line are left out.
 */
import type { LocalizedText } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { activeCareMode, isCareFirst } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { goalLabel, splitLabel } from '../../domain/training/program/program-choices';
import { useAppState } from '../../store/app-context';
import { Section } from '../../ui/controls/Section';
import { ExplainLink } from '../../ui/guide/ExplainLink';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { accentInk } from '../../ui/theme/edges';
import { useTheme } from '../../ui/theme/use-theme';
import { ProgramWeek } from './ProgramWeek';
import { useTrainingMixSummary } from './use-training-mix-summary';

/** The whole program at a glance. */
export function SummaryCard() {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const profile = useAppState((state) => state.profile);
  const days = useDayCount(profile.daysPerWeek);
  // Its sessions stand in the place of the workouts.
  const care = isCareFirst(profile) ? activeCareMode(profile) : null;
  const aim = care ? text('جلسات عناية', 'Care sessions') : name(goalLabel(profile));
  // With a count of 3 days this reads "Care sessions · 3 days a week" for care, and otherwise
  // starts with the goal.
  const headline = `${aim} · ${filled('{days} في الأسبوع', '{days} a week', { days })}`;
  return (
    <Section>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Label subtle size={13}>
          {text('برنامجك دلوقتي', 'Your program now')}
        </Label>
        {!care && (
          <WhyThisSplit split={splitLabel(profile)} isAutomatic={profile.split === 'auto'} days={days} />
        )}
      </Row>
      <Label bold size={22} role="heading">
        {headline}
      </Label>
      {care ? (
        <Label size={15}>
          {filled('{minutes} د في المرة', '{minutes} min each', { minutes: care.sessionMinutes })}
        </Label>
      ) : (
        <Minutes split={name(splitLabel(profile))} />
      )}
      <ProgramWeek />
      <Label subtle size={13}>
        {text(
          'التغييرات للتمارين الجاية بس. سجلك القديم زي ما هو.',
          'Changes apply to upcoming workouts only. Your history stays as it is.',
        )}
      </Label>
    </Section>
  );
}

/**
 * Words the number of days in the current language, noun included, so the texts that use it leave
 * the noun out. BasicsSection uses it too, which keeps both counts worded alike.
 */
export function useDayCount(days: number): string {
  const { locale } = useDisplay();
  return countMessage('days', days, locale);
}

type WhyThisSplitProps = {
  readonly split: LocalizedText;
  /**
   * Decides the first line of the explanation: the rule that matches a split to the number of
   * days, or a reminder that the user chose the split and can hand the choice back.
   */
  readonly isAutomatic: boolean;
  readonly days: string;
};

function WhyThisSplit({ split, isAutomatic, days }: WhyThisSplitProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const splitName = name(split);
  // The name lands in the middle of an English sentence, hence the lower case: "We picked
  // upper/lower for your 4 days". Arabic has no capitals, so its name goes in as it is.
  const names = { split: locale === 'en' ? splitName.toLowerCase() : splitName, days };
  return (
    <ExplainLink
      label={text('ليه كده؟', 'Why?')}
      title={text('ليه التقسيمة دي؟', 'Why this split?')}
      okLabel={text('تمام', 'OK')}
      lines={[
        isAutomatic
          ? filled(
              'اخترنالك تقسيمة «{split}» عشان بتتمرن {days}: ٣ أيام أو أقل = الجسم كله، ٤ = علوي / سفلي، ٥ = دفع وسحب ورجل + علوي / سفلي، ٦ = دفع وسحب ورجل.',
              'We picked {split} for your {days}: 3 or fewer = full body, 4 = upper/lower, 5 = push/pull/legs + upper/lower, 6 = push/pull/legs.',
              names,
            )
          : filled(
              'انت اخترت «{split}». لو تحب نختار حسب أيامك، دوس «اختارلي».',
              'You chose {split}. Pick “Choose for me” to match it to your days.',
              names,
            ),
        text(
          'التقسيمة بتوزّع العضلات على أيامك، عشان كل عضلة تلحق ترتاح قبل ما تشتغل تاني.',
          'The split spreads the work for your muscles over the week, so each one recovers before you train it again.',
        ),
        text(
          'تمارينك بتيجي بالترتيب كل ما تخلّص واحد، مش حسب أيام الأسبوع.',
          'Each workout comes up after you finish the one before, not on a fixed weekday.',
        ),
        text(
          'عندك سؤال تاني؟ اكتب لكيفو من آخر الصفحة.',
          'More questions? Message Kivo at the end of this page.',
        ),
      ]}
    />
  );
}

/**
 * Words the length of a workout in one of three ways, depending on whether there are extras and
 * whether they fit inside the lifting time.
 */
function Minutes({ split }: { readonly split: string }) {
  const filled = useFilledText();
  const theme = useTheme();
  const { liftingMinutes: lifting, extraMinutes: extra, inside } = useTrainingMixSummary();
  // With 60 lifting and 15 extra minutes inside them, this says "60 min in all, about 15 of them
  // for extras". If the 15 come on top, or there are none, it says "60 min training".
  const minutes =
    extra > 0 && inside
      ? filled(
          'المدة كلها {lifting} د، منها حوالي {extra} د إضافات',
          '{lifting} min in all, about {extra} of them for extras',
          { lifting, extra },
        )
      : filled('{lifting} د تمرين', '{lifting} min training', { lifting });
  const line = `${split} · ${minutes}`;
  // Extras on top of the 60 minutes go on to the label below, which adds "+ 15 min of optional
  // extras" in the accent colour. It is nested in the first label so that both wrap as one text.
  if (extra === 0 || inside) return <Label size={15}>{line}</Label>;
  const more = `${line} + `;
  return (
    <Label size={15}>
      {more}
      <Label bold size={15} color={accentInk(theme)}>
        {filled('{extra} د إضافات اختيارية', '{extra} min of optional extras', { extra })}
      </Label>
    </Label>
  );
}

import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Section } from '../../ui/controls/Section';
import { TintBox } from '../../ui/controls/TintBox';
import { useEngagement } from '../../ui/guide/use-engagement';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { EngagementWhyLink } from '../../ui/tab-header/EngagementWhyLink';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';

const FLAME = '#FF7A1A';

/** How steadily the user trains, in weeks and in days. */
export function StreakCard() {
  const { locale, text } = useDisplay();
  const { muted, success } = useTheme();
  const filled = useFilledText();
  const { streakWeeks, consistency } = useEngagement();
  const { weeklyDays, askedThisWeek, month, flexibleStreak } = consistency;
  return (
    <Section>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Row style={{ gap: 8 }}>
          <Icon name="flame" size={24} color={FLAME} />
          <Label bold size={19} role="heading">
            {filled('أسابيع التزام: {n}', 'Week streak: {n}', { n: streakWeeks })}
          </Label>
        </Row>
        <EngagementWhyLink id="streak" here="/goals" label={text('بتتحسب إزاي؟', 'How is it counted?')} />
      </Row>
      <Label size={15}>
        {filled('أيام التزامك بالخطة: {n} • ', 'Days on plan: {n} • ', { n: flexibleStreak.days })}
        <Label size={15} color={flexibleStreak.freezeAvailable ? success : muted}>
          {flexibleStreak.hasRestarted
            ? text(
                'فاتك أكتر من يوم الشهر ده، فالعدّ بدأ من جديد',
                'You missed more than one day this month, so your count started again',
              )
            : flexibleStreak.freezeAvailable
              ? text(
                  'لو فاتك يوم واحد الشهر ده، العدّ هيكمّل',
                  'If you miss one day this month, your count carries on',
                )
              : text(
                  'فاتك يوم واحد الشهر ده، وعدّاد التزامك مكمّل',
                  'You missed one day this month, but your count carried on',
                )}
        </Label>
      </Label>
      <Label subtle size={14}>
        {filled(
          'تمارين الأسبوع ده: {weeklyDays} من {weeklyGoal} • أيام التمرين الشهر ده: {days}، والأسابيع اللي حققت فيها هدفك: {weeksMet} من {weeks}',
          'Workouts this week: {weeklyDays} of {weeklyGoal} • This month: {trainingDays}, weeks on target: {weeksMet} of {weeks}',
          {
            weeklyDays,
            weeklyGoal: askedThisWeek,
            ...month,
            trainingDays: countMessage('trainingDays', month.days, locale),
          },
        )}
      </Label>
      <TintBox style={{ padding: 14, borderRadius: 18 }}>
        <Row style={{ alignItems: 'flex-start', gap: 10 }}>
          <Icon name="bulb" size={20} color={success} />
          <Label size={14} style={{ flex: 1 }}>
            {text(
              '«أسابيع التزام»: أسابيع ورا بعض خلّصت فيها كل تمارينك، وأول أسبوع بيتحسب من يوم ما بدأت. «أيام التزامك بالخطة»: أيام اتمرنت أو ارتحت فيها زي ما الخطة بتقول؛ ولو فاتك يوم واحد في الشهر، العدّ بيكمّل.',
              '“Week streak”: weeks in a row in which you did all your workouts, the first from the day you began. “Days on plan”: days when you trained or rested as planned. If you miss one day in a month, your count carries on.',
            )}
          </Label>
        </Row>
      </TintBox>
    </Section>
  );
}

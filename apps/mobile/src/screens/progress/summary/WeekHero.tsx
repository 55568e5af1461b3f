import { weekStartOf } from '@velmo/contracts';
import { countMessage, number, spokenLabel } from '@velmo/localisation';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { dayBegun } from '../../../domain/basics/log/day-begun';
import { sessionSummaries } from '../../../domain/progress/history/session-summaries';
import { toNextLevel } from '../../../domain/progress/rewards/engagement-rules';
import { useAppState } from '../../../store/app-context';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import { Section } from '../../../ui/controls/Section';
import { useEngagement } from '../../../ui/guide/use-engagement';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { EngagementWhyLink } from '../../../ui/tab-header/EngagementWhyLink';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLocalDay } from '../../../ui/use-local-day';
import { BigFigure } from './BigFigure';

const FLAME = '#FF7A1A';

/** The week against its goal, and the level that all weeks have made. */
export function WeekHero() {
  const { locale, text } = useDisplay();
  const { muted, success } = useTheme();
  const filled = useFilledText();
  const { consistency, gems, level, levelProgress, streakWeeks } = useEngagement();
  const { weeklyDays, askedThisWeek: weeklyGoal, completedSessions } = consistency;
  const sets = useSetsOfTheWeek();
  const values = { weeklyDays, weeklyGoal, streakWeeks, sets };
  const shown = (value: number) => number(value, locale);
  const missing = toNextLevel(gems, level);
  return (
    <Section>
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Row style={{ gap: 6 }}>
          <Icon name="calendar" size={18} color={muted} />
          <Label weight="medium">{text('الأسبوع ده', 'This week')}</Label>
        </Row>
        <EngagementWhyLink id="streak" label={text('بتتحسب إزاي؟', 'How is it counted?')} />
      </Row>
      <Row
        accessible
        aria-label={spokenLabel(
          filled(
            'تمارين الأسبوع: {weeklyDays} من {weeklyGoal}، أسابيع الالتزام: {streakWeeks}',
            'Workouts this week: {weeklyDays} of {weeklyGoal}, {streakWeeks}-week streak',
            values,
          ),
          filled('المجموعات الأساسية: {sets}', 'Working sets: {sets}', values),
        )}
        style={{ alignItems: 'flex-start', gap: 8 }}
      >
        <BigFigure
          value={
            weeklyDays > weeklyGoal
              ? shown(weeklyDays)
              : filled('{weeklyDays} من {weeklyGoal}', '{weeklyDays}/{weeklyGoal}', values)
          }
          caption={text('تمارين', 'Workouts')}
        />
        <BigFigure
          value={shown(streakWeeks)}
          caption={text('التزام بالأسابيع', 'Week streak')}
          icon={{ name: 'flame', color: FLAME }}
        />
        <BigFigure value={shown(sets)} caption={text('المجموعات الأساسية', 'Working sets')} />
      </Row>
      <View style={{ gap: 6 }}>
        <Row wrap style={{ justifyContent: 'space-between' }}>
          <Label bold size={15} color={success}>
            {filled('المستوى {level}', 'Level {level}', { level })}
          </Label>
          <Label subtle size={13}>
            {text(missing.ar, missing.en)}
          </Label>
        </Row>
        <ProgressBar value={levelProgress} color={success} />
        <Label subtle size={13}>
          {completedSessions === 0
            ? text('لسه ما خلّصتش أي تمرين', 'No completed workouts yet')
            : filled(
                '{workouts} في المجموع، بالكارديو والمرونة.',
                '{workouts} in all, with cardio and mobility.',
                {
                  workouts: countMessage('workouts', completedSessions, locale),
                },
              )}
        </Label>
      </View>
    </Section>
  );
}

/** As many as each workout said when it was over: who trains gently did no fewer. */
function useSetsOfTheWeek(): number {
  const today = useLocalDay();
  const { id, sets, sessions, bodyweights, timezone, profile } = useAppState((state) => ({
    id: state.id,
    sets: state.sets,
    sessions: state.sessions,
    bodyweights: state.bodyweights,
    timezone: state.timezone,
    profile: state.profile,
  }));
  return useMemo(() => {
    const weekStart = weekStartOf(today, profile);
    return sessionSummaries({ id, sets, sessions, bodyweights }, new Date().toISOString())
      .filter(({ session }) => dayBegun(session, timezone) >= weekStart)
      .reduce((sum, workout) => sum + workout.sets, 0);
  }, [id, sets, sessions, bodyweights, timezone, profile, today]);
}

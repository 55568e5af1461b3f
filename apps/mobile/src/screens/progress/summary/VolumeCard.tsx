import { countMessage, number } from '@velmo/localisation';
import { eventsOfUser, recordsInSessions } from '@velmo/training-engine';
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { ProgressMetrics } from '../../../domain/progress/progress-metrics';
import { useAppState } from '../../../store/app-context';
import { MiniBars } from '../../../ui/charts/MiniBars';
import { Divider } from '../../../ui/controls/Divider';
import { Section } from '../../../ui/controls/Section';
import { useEngagement } from '../../../ui/guide/use-engagement';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { InfoSheet } from '../../../ui/page/InfoSheet';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useWeight } from '../../../ui/use-weight';
import { BigFigure } from './BigFigure';

/** How much was lifted in the last workouts, and where that is heading. */
export function VolumeCard() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const [isOpen, setIsOpen] = useState(false);
  const { rows, totalVolumeKgReps } = useEngagement();
  const records = useRecords(rows);
  const hasLifted = totalVolumeKgReps > 0;
  const values = rows.map(({ volumeKgReps }) => volumeKgReps);
  // As each workout's own page rounds them.
  const timed = rows.flatMap((row) => (row.minutes ? [Math.round(row.minutes)] : []));
  const minutes = timed.reduce((sum, each) => sum + each, 0);
  const burned = rows.flatMap(({ calories }) => (calories ? [calories] : []));
  const kcal = Math.round(burned.reduce((total, each) => total + each, 0));
  const weight = useWeight();
  const shown = (value: number) => number(value, locale);
  return (
    <Section>
      <Row style={{ justifyContent: 'space-between', gap: 8 }}>
        <Label bold size={18} role="heading" style={{ flexShrink: 1 }}>
          {hasLifted
            ? text('مجموع اللي رفعته', 'Total weight lifted')
            : text('وقتك في التمرين', 'Time spent training')}
        </Label>
        {hasLifted && <WhyLink label={text('ليه؟', 'Why?')} onPress={() => setIsOpen(true)} />}
      </Row>
      {hasLifted && (
        <>
          <Label bold size={28}>
            {weight(totalVolumeKgReps, 0)}
          </Label>
          <Label subtle size={13}>
            {rows.length === 1
              ? text(
                  'مجموع (الوزن × العدّات) في آخر تمرين، ومعاه وزن جسمك في الضغط واللي زيه.',
                  'The sum of weight × reps in your last workout, with your bodyweight in push-ups and the like.',
                )
              : filled(
                  'مجموع (الوزن × العدّات) في آخر {workouts}، ومعاه وزن جسمك في الضغط واللي زيه.',
                  'The sum of weight × reps in your last {workouts}, counting your bodyweight in push-ups and the like.',
                  { workouts: countMessage('workouts', rows.length, locale) },
                )}
          </Label>
          <View
            accessible
            role="img"
            aria-label={text('مجموع اللي رفعته في كل تمرين', 'Weight lifted per workout')}
          >
            <MiniBars highlightLast values={values} width={300} height={64} />
          </View>
        </>
      )}
      {hasLifted && <Divider />}
      <Row style={{ alignItems: 'flex-start', gap: 8 }}>
        {(timed.length > 0 || !hasLifted) && (
          <BigFigure
            size={20}
            value={
              minutes < 120
                ? filled('{minutes} د', '{minutes} min', { minutes: shown(minutes) })
                : filled('{hours} س', '{hours} h', { hours: number(minutes / 60, locale, 1) })
            }
            caption={
              // Of a workout that was ticked off at once nobody knows it, and the calories beside it can be those of fewer, too.
              timed.length > 0 && (timed.length < rows.length || (kcal > 0 && burned.length < rows.length))
                ? filled('مدة {workouts}', 'Duration of {workouts}', {
                    workouts: countMessage('workouts', timed.length, locale),
                  })
                : text('المدة', 'Duration')
            }
          />
        )}
        {hasLifted && (
          <BigFigure size={20} value={shown(records)} caption={text('أرقام شخصية جديدة', 'New records')} />
        )}
        {kcal > 0 && (
          <BigFigure
            size={20}
            value={`~${shown(kcal)}`}
            caption={
              // A session of stretches has none, and the hours beside them would make no sense.
              burned.length < rows.length
                ? filled('سعرات محروقة في {workouts} (تقدير)', 'Calories burned in {workouts} (estimate)', {
                    workouts: countMessage('workouts', burned.length, locale),
                  })
                : text('سعرات محروقة (تقدير)', 'Calories burned (estimate)')
            }
          />
        )}
      </Row>
      <InfoSheet
        visible={isOpen}
        onClose={() => setIsOpen(false)}
        title={text('الأرقام دي اتحسبت إزاي؟', 'How are these calculated?')}
        lines={[
          text(
            'بنضرب كل وزن سجّلته في عدّاته ونجمع الكل، من غير مجموعات الإحماء. لو في كل إيد دمبل بنحسب الاتنين، ولو سجّلت طارات ناحية واحدة بنحسبها مرتين. الأستيك ومساعدة الجهاز مش محسوبين.',
            "We multiply each weight you logged by its reps and add it all up. Warm-up sets don't count. If you hold a dumbbell in each hand, we count both, and plates logged for one side count twice. Bands, and the help a machine gives you, don't count.",
          ),
          text(
            'في حركات زي الضغط والعقلة بنحسب كمان اللي بترفعه من وزن جسمك، لو باقي التمرين فيه أوزان.',
            'If a workout has exercises with weights, we also count the part of your bodyweight that you lift in exercises like push-ups and pull-ups.',
          ),
          text(
            'السعرات المحروقة تقدير، محسوب من وزنك وقتها ونوع التمرين. المدة فيها الراحة، وجلسات المرونة مش محسوبة. وهدف أكلك حاسب السعرات دي أصلاً.',
            "The calories burned are a rough estimate from your bodyweight at that time and the kind of workout. The duration includes rest. Mobility sessions aren't counted. Your food target already includes these calories.",
          ),
          text(
            'الرقم الجديد بيتحسب لما أقصى وزن متوقع ليك يعدّي كل اللي قبله في نفس التمرين. وفوق ١٢ عدّة، زيادة العدّات بنفس الوزن بتتحسب كمان.',
            'A record is a set whose estimated max beats all your earlier sets of that exercise. Above 12 reps, doing more reps with the same weight counts too.',
          ),
          text(
            'بنقيس تقدّمك من اللي سجّلته، مش من توقعات عن نمو العضل.',
            'We measure your progress by what you logged, not by guesses about muscle growth.',
          ),
        ]}
      />
    </Section>
  );
}

function useRecords(rows: ProgressMetrics['rows']): number {
  const { id, sets } = useAppState((state) => ({ id: state.id, sets: state.sets }));
  return useMemo(
    () =>
      recordsInSessions(
        eventsOfUser(sets, id),
        new Set(rows.map(({ session }) => session.id)),
        new Date().toISOString(),
      ).length,
    [id, sets, rows],
  );
}

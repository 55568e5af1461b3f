import { type StrengthTrend, tellsOfMax } from '@velmo/training-engine';
import { Fragment } from 'react';
import { useDisplay } from '../../../../display/display-context';
import { Divider } from '../../../../ui/controls/Divider';
import type { PillProps } from '../../../../ui/controls/Pill';
import { Section } from '../../../../ui/controls/Section';
import { SectionTitle } from '../../../../ui/controls/SectionTitle';
import { useFigures } from '../../../../ui/exercise/use-figures';
import { Label } from '../../../../ui/text/Label';
import { useFilledText } from '../../../../ui/text/use-filled-text';
import { LiftRow } from './LiftRow';

/** Where the strength on the most trained lifts is heading. */
export function StrengthTrendEstimateCard({ trends }: { readonly trends: readonly StrengthTrend[] }) {
  const { text } = useDisplay();
  if (trends.length === 0) return null;
  return (
    <>
      <SectionTitle size={20} title={text('قوتك ماشية إزاي (تقدير)', 'Strength trend (estimate)')} />
      <Section style={{ gap: 0, padding: 8 }}>
        {trends.map((trend, place) => (
          <Fragment key={trend.exerciseId}>
            {place > 0 && <Divider />}
            <Estimate trend={trend} />
          </Fragment>
        ))}
      </Section>
      <Label subtle size={13}>
        {text(
          'بنحسبه من أحسن مجموعة ليك كل أسبوع (آخر ١٦ أسبوع)، عشان كده يوم واحد حلو أو وحش مش بيفرق كتير. الزيادة بتهدى مع الوقت، فتقدير الـ١٢ أسبوع أقل شوية للاحتياط.',
          'We use your best set from each of the last 16 weeks, so one great or bad day hardly matters. Strength grows more slowly over time, so the 12-week estimate is a cautious one.',
        )}
      </Label>
    </>
  );
}

function Estimate({ trend }: { readonly trend: StrengthTrend }) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const { load } = useFigures();
  const { exerciseId, status, currentKg, in4Weeks, in12Weeks, message } = trend;
  const pill = useDirectionPill(trend);
  const range = ([low, high]: readonly [number, number]) =>
    text(`بين ${load(low)} و${load(high)}`, `${load(low)}–${load(high)}`);
  return (
    <LiftRow
      exerciseId={exerciseId}
      subtitle={
        currentKg === null || !tellsOfMax(currentKg)
          ? undefined
          : // Not that of the best set, which the records tell.
            filled(
              'متوسط أقصى وزن متوقع في آخر كام أسبوع: حوالي {load}',
              'Average estimated max of recent weeks: about {load}',
              { load: load(currentKg) },
            )
      }
      pill={pill}
      detail={
        status === 'rising' && in4Weeks && in12Weeks
          ? filled(
              'لو كمّلت كده: {soon} بعد ٤ أسابيع، و{later} بعد ١٢ أسبوع. تقدير، مش وعد.',
              'At this pace: {soon} in 4 weeks, {later} in 12 weeks. An estimate, not a promise.',
              { soon: range(in4Weeks), later: range(in12Weeks) },
            )
          : name(message)
      }
    />
  );
}

function useDirectionPill({ status }: StrengthTrend): PillProps {
  const { text } = useDisplay();
  switch (status) {
    case 'rising':
      return { tone: 'success', icon: 'trending-up', title: text('طالع', 'Rising') };
    case 'falling':
      return { tone: 'error', icon: 'trending-down', title: text('نازل', 'Falling') };
    default:
      return { tone: 'muted', icon: 'remove', title: text('ثابت', 'Steady') };
  }
}

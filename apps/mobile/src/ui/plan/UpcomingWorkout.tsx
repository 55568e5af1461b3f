/*
 * Draws a preview of the forecast workout: title and day, up to three lifting exercises, a count
 * of the rest and a closing note. The plan first passes through usePlanAsAsked, and the exercises,
 * their summaries and their reasons are taken from that result. Reasons that repeat among the
 * shown exercises are said once below them, and each row keeps only its own. The check for null
 * sits in an outer component, so that the inner one can call its hooks without a condition.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { WorkoutForecast } from '../../domain/training/plans/next-workout';
import { blockSummary, blockTitle } from '../../domain/training/session-plan/block-summary';
import { liftingBlocks } from '../../domain/training/session-plan/plan-parts';
import type { AskedBlock } from '../../domain/workout/asked-dose';
import { useAppState } from '../../store/app-context';
import { Section } from '../controls/Section';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { ExerciseMedia } from '../media/ExerciseMedia';
import { MEDIA_THUMB } from '../media/media-tile';
import { Label } from '../text/Label';
import { reasonLines } from '../text/reason-lines';
import { useTheme } from '../theme/use-theme';
import { MoreExercises } from './MoreExercises';
import { useForecastDay } from './use-forecast-day';
import { usePlanAsAsked } from './use-plan-as-asked';

/**
 * Serves both the list and the remainder. Of 5 lifting blocks 3 are drawn and MoreExercises gets
 * 2; of 2 blocks both are drawn and it gets -1, so the count isn't limited to zero and above.
 */
const SHOWN = 3;

/** A look at the next workout, on a day without one. */
export function UpcomingWorkout({ forecast }: { readonly forecast: WorkoutForecast | null }) {
  if (!forecast) return null;
  return <Forecast forecast={forecast} />;
}

function Forecast({ forecast }: { readonly forecast: WorkoutForecast }) {
  const { plan, isOfBefore } = forecast;
  const { text, name } = useDisplay();
  const { muted, primary } = useTheme();
  const asked = usePlanAsAsked(plan);
  // Every workout warms up alike, so that tells nothing of this one.
  const blocks = liftingBlocks(asked);
  // Reasons are compared among these blocks only. One that a shown exercise has in common with a
  // hidden one stays in its row.
  const shown = blocks.slice(0, SHOWN);
  // Used for the comparison as well as for the rows, so that both get the same strings and a
  // shared line can be found again by its text.
  const whyOf = ({ ofLess }: AskedBlock) => reasonLines(ofLess, text);
  // What holds for several of them is said once, below.
  const why = shown.flatMap(whyOf);
  // Keeps a line that stands anywhere but at its first place. In [a, b, a] the last a has place 2
  // but index 0, so the set is {a}; b stays with its exercise. Being a set, it names a line once
  // even if all three have it.
  const shared = new Set(why.filter((line, place) => why.indexOf(line) !== place));
  const date = useForecastDay(forecast);
  return (
    <Section testID="upcoming-workout">
      <Row style={{ justifyContent: 'space-between' }}>
        <Label size={13} weight="semibold" color={primary}>
          {text('تمرينك الجاي', 'NEXT WORKOUT')}
        </Label>
        <Row style={{ gap: 4 }}>
          <Icon name="calendar" size={14} color={muted} />
          <Label subtle size={13}>
            {date}
          </Label>
        </Row>
      </Row>
      <Label bold size={20}>
        {name(plan.title)}
      </Label>
      {shown.map((block) => (
        <PlannedExercise
          key={block.exerciseId}
          block={block}
          why={whyOf(block).filter((line) => !shared.has(line))}
        />
      ))}
      <MoreExercises count={blocks.length - SHOWN} />
      {shared.size > 0 && (
        <Label subtle size={13}>
          {[...shared].join(' ')}
        </Label>
      )}
      <Label subtle size={12}>
        {isOfBefore
          ? text(
              'ده اتحدد قبل آخر تمرين ليك. لما النت يرجع، ممكن تمارينه تتغير.',
              "This was picked before your last workout. Once you're online, its exercises may change.",
            )
          : text(
              'معاينة بس. يوم التمرين هنراجع استشفاءك والأجهزة من جديد.',
              "This is a preview. We'll check your recovery and equipment again on the day.",
            )}
      </Label>
    </Section>
  );
}

/**
 * Expects the shared reasons to be filtered out already. What is left is joined into one line, and
 * with nothing left the label is omitted, so that no empty line adds height.
 */
function PlannedExercise({ block, why }: { readonly block: AskedBlock; readonly why: readonly string[] }) {
  const { locale, text, name } = useDisplay();
  const unit = useAppState((state) => state.unit);
  return (
    <Row>
      <ExerciseMedia dimmed variant="thumb" exerciseId={block.exerciseId} size={MEDIA_THUMB.row} />
      <View style={{ flex: 1 }}>
        <Label size={15} weight="medium">
          {blockTitle(block, name, locale)}
        </Label>
        <Label subtle size={13}>
          {blockSummary(block, text, locale, unit)}
        </Label>
        {why.length > 0 && (
          <Label subtle size={12}>
            {why.join(' ')}
          </Label>
        )}
      </View>
    </Row>
  );
}

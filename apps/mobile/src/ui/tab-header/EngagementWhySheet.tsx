import { number } from '@velmo/localisation';
import { countedText } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { ENGAGEMENT_WHY, type WhyId } from '../../domain/guide/why-catalog';
import type { EngagementNumbers } from '../../domain/progress/rewards/engagement';
import { ENGAGEMENT_RULES, gemsForLevel } from '../../domain/progress/rewards/engagement-rules';
import { useAppState } from '../../store/app-context';
import { ProgressBar } from '../controls/ProgressBar';
import { formatWithYear } from '../dates';
import { useEngagement } from '../guide/use-engagement';
import type { WhyNumber } from '../guide/WhyNumbers';
import { WhySheet } from '../guide/WhySheet';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import type { EngagementWhy } from './StatChips';

export type EngagementWhySheetProps = {
  readonly open: EngagementWhy | null;
  readonly onClose: () => void;
  /** The screen that it stands on. */
  readonly here?: string | undefined;
};

/** Tells where the streak, the gems and the level come from, with the user's own figures. */
export function EngagementWhySheet({ open, ...sheet }: EngagementWhySheetProps) {
  const [wasOpened, setWasOpened] = useState(false);
  if (open !== null && !wasOpened) setWasOpened(true);
  // The figures come from years of training, which nobody waits for before asking.
  return wasOpened && <Explained open={open} {...sheet} />;
}

function Explained({ open, ...sheet }: EngagementWhySheetProps) {
  return <WhySheet {...useEngagementWhy()} {...sheet} visible={open !== null} id={open ?? 'gems'} />;
}

/** What the sheet shows beside the explanations. */
export function useEngagementWhy() {
  const engagement = useEngagement();
  const numbersOf = useNumbersOf(engagement);
  return {
    tabs: ENGAGEMENT_WHY,
    testID: 'why-sheet.engagement',
    numbers: (id: WhyId) => numbersOf[id as EngagementWhy](),
    extra: (id: WhyId) =>
      id === 'level' ? (
        <ProgressBar value={engagement.levelProgress} height={10} />
      ) : (
        id === 'streak' && engagement.streakWeeks === 0 && <BroughtLogEnded {...engagement} />
      ),
  };
}

/** Whoever has brought months of training along wonders why none of it is left. */
function BroughtLogEnded({ consistency: { latestSession } }: EngagementNumbers) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  if (latestSession?.plan.focus !== 'imported') return null;
  return (
    <Label size={15}>
      {filled(
        'السجل اللي استوردته آخره {date}، والعدّ محتاج أسابيع ورا بعض، فهيبدأ من جديد هنا.',
        'The log you imported ends on {date}. Only weeks in a row count, so the count starts again here.',
        { date: formatWithYear(latestSession.startedAt, locale, timezone) },
      )}
    </Label>
  );
}

function useNumbersOf({
  gems,
  level,
  streakWeeks,
  consistency,
}: EngagementNumbers): Readonly<Record<EngagementWhy, () => readonly WhyNumber[]>> {
  const { locale, text } = useDisplay();
  const { completedSessions, achievements, askedThisWeek, weeklyDays } = consistency;
  const { gemsPerWorkout, gemsPerBadge } = ENGAGEMENT_RULES;
  const figure = (value: number) => number(value, locale);
  const workouts = (count: number) => {
    const { ar, en } = countedText(count, 'workouts');
    return text(ar, en);
  };
  const product = (what: string, count: number, each: number): WhyNumber => ({
    label: `${what}: ${figure(count)} × ${figure(each)}`,
    value: figure(count * each),
  });
  return {
    gems: () => [
      product(text('تمارين خلّصتها', 'Completed workouts'), completedSessions, gemsPerWorkout),
      product(text('أوسمة', 'Badges'), achievements.length, gemsPerBadge),
      { label: text('المجموع 💎', 'Total 💎'), value: figure(gems), total: true },
    ],
    streak: () => [
      {
        label: text('أسابيع التزام ورا بعض 🔥', 'Full weeks in a row 🔥'),
        value: figure(streakWeeks),
      },
      { label: text('هدفك الأسبوع ده', 'Your goal this week'), value: workouts(askedThisWeek) },
      { label: text('الأسبوع ده لحد دلوقتي', 'This week so far'), value: workouts(weeklyDays) },
    ],
    level: () => [
      { label: text('مستواك', 'Your level'), value: figure(level) },
      {
        label: text(`فاضل على المستوى ${figure(level + 1)}`, `To level ${figure(level + 1)}`),
        value: `${figure(Math.max(0, gemsForLevel(level + 1) - gems))} 💎`,
      },
    ],
  };
}

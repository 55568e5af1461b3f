/*
 * Lists what a workout brought: records, new ranks, badges, the finished workout itself and a new
 * level, in that order. A hook turns the parts of the result into rows of one shape, with the
 * texts already in the user's language, and the component only draws them. It works out no rewards
 * of its own: the gems shown are fixed amounts from the rules, and the levels come with the
 * result.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { ENGAGEMENT_RULES, toNextLevel } from '../../domain/progress/rewards/engagement-rules';
import { tierLabel } from '../../domain/progress/strength/strength-position';
import type { WorkoutResult } from '../../domain/workout/result/workout-result';
import { IconTile } from '../../ui/controls/IconTile';
import { Section } from '../../ui/controls/Section';
import { TierBadge } from '../../ui/strength/TierBadge';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { useWeight } from '../../ui/use-weight';
import { AchievementRow, type AchievementRowProps } from './AchievementRow';
import { TROPHY_GOLD } from './gem-color';

/** What the workout has brought, and what it was good for without a record. */
export function TodaysWins({ result }: { readonly result: WorkoutResult }) {
  const { text } = useDisplay();
  const wins = useWins(result);
  // The heading stands even when the list is empty. The closing line needs both no record and some
  // weight moved, so a workout of distance alone doesn't get it.
  return (
    <>
      <Label bold size={19} role="heading">
        {text('إنجازات النهارده', "Today's wins")}
      </Label>
      {wins.length > 0 && (
        <Section style={{ gap: 0, paddingVertical: 6 }}>
          {wins.map((win, place) => (
            <AchievementRow {...win} key={`${win.title} ${win.subtitle}`} first={place === 0} />
          ))}
        </Section>
      )}
      {result.records.length === 0 && result.volumeKgReps > 0 && (
        <Label subtle size={14}>
          {text('كل مجموعة بتفرق، حتى من غير رقم جديد.', 'Every set counts, even without a new record.')}
        </Label>
      )}
    </>
  );
}

/**
 * Whether a row is the first depends on the finished list, so it is left out here and set while
 * drawing.
 */
type Win = Omit<AchievementRowProps, 'first'>;

function useWins({ records, tiers, gemSources, level, previousLevel }: WorkoutResult): readonly Win[] {
  const { locale, text, name } = useDisplay();
  const { accent, onAccent, primary, soft, success, surface2 } = useTheme();
  const weight = useWeight();
  const { badges, counted, gemsAfter } = gemSources;
  // An exercise the catalog doesn't know is shown by its id, given for both languages because name
  // expects a text with both.
  const exerciseName = (id: string) => name(exerciseById(id)?.name ?? { ar: id, en: id });

  // The order of the blocks from here on is the order on screen.
  const wins: Win[] = records.map(({ exerciseId, kg, reps, beforeReps }) => {
    // Without weight the reps are told alone: 0 kg and 12 reps reads as 12 reps, 60 kg and 8 reps
    // as the weight × 8. The 0 for a missing beforeReps just fills the pair; the subtitle doesn't
    // use it in that case.
    const [lifted, liftedBefore] = [reps, beforeReps ?? 0].map((count) =>
      kg > 0 ? `${weight(kg)} × ${number(count, locale)}` : countMessage('reps', count, locale),
    );
    return {
      leading: <IconTile icon="trophy" size={TILE} color={TROPHY_GOLD} tone={soft} />,
      title: `${text('رقم شخصي', 'Personal record')} • ${exerciseName(exerciseId)}`,
      subtitle:
        beforeReps === undefined
          ? // What it lets expect of a single rep, a beginner with reps to spare would take for their limit.
            lifted
          : text(`${lifted} (كان ${liftedBefore})`, `${lifted} (was ${liftedBefore})`),
    };
  });
  for (const { exerciseId, before, after } of tiers) {
    // Empty when there was no rank before, and the subtitle then speaks of the first one.
    const old = before && tierLabel(before, name);
    wins.push({
      leading: <TierBadge position={after} size={TILE} />,
      title: `${exerciseName(exerciseId)} • ${tierLabel(after, name)}`,
      subtitle: old
        ? text(`طلعت من ${old}`, `Up from ${old}`)
        : text('أول رانك ليك في الحركة دي', 'Your first rank on this lift'),
    });
  }
  // One row per badge, each with the full amount of gems, so two badges show the amount twice.
  for (const { title } of badges) {
    wins.push({
      leading: <IconTile icon="medal" size={TILE} color={primary} tone={soft} />,
      title: `${text('وسام', 'Badge')}: ${name(title)}`,
      subtitle: text('وسام جديد اتضاف لأوسمتك', 'A new badge for your collection'),
      gems: ENGAGEMENT_RULES.gemsPerBadge,
    });
  }
  // A workout that wasn't counted gets no row here, as the row promises gems.
  if (counted) {
    wins.push({
      leading: <IconTile icon="checkmark-done" size={TILE} color={success} tone={surface2} />,
      title: text('خلّصت تمرين', 'Workout complete'),
      subtitle: text('كل تمرين بتخلّصه بيديك جواهر', 'Every workout you finish earns gems'),
      gems: ENGAGEMENT_RULES.gemsPerWorkout,
    });
  }
  // Compares the levels before and after, so a jump from 3 to 5 gives one row, for level 5.
  if (level > previousLevel) {
    const current = number(level, locale);
    // Worked out from the gems after this workout. It comes back in both languages, and text picks
    // one below.
    const missing = toNextLevel(gemsAfter, level);
    wins.push({
      leading: <IconTile icon="arrow-up-circle" size={TILE} color={onAccent} tone={accent} />,
      title: text(`وصلت للمستوى ${current}`, `You reached level ${current}`),
      subtitle: text(missing.ar, missing.en),
    });
  }
  return wins;
}

/**
 * Shared by the icons and the rank badges, so that the rows line up.
 */
const TILE = 44;

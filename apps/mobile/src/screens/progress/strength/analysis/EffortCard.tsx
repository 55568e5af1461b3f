/*
 * Shows the last week's hard sets, how near the sets came to failure and the average reps left,
 * then a bar for each reported week and the muscles those sets trained. EffortCard takes finished
 * figures from the report and only rounds, formats and chooses words. Stimulus gets the same last
 * week and joins its two per-muscle records into one sorted list. The only state is whether that
 * list is open.
 */
import { MUSCLES } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import type { EffortWeek, WeeklyEffortReport } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../../display/display-context';
import { MiniBars } from '../../../../ui/charts/MiniBars';
import { ExpandLink } from '../../../../ui/controls/ExpandLink';
import { MiniStat } from '../../../../ui/controls/MiniStat';
import { Row } from '../../../../ui/layout/Row';
import { Label } from '../../../../ui/text/Label';
import { useFilledText } from '../../../../ui/text/use-filled-text';
import { accentInk } from '../../../../ui/theme/edges';
import { useTheme } from '../../../../ui/theme/use-theme';

/** How hard the user trains. Nothing while there were no hard sets. */
export function EffortCard({ report }: { readonly report: WeeklyEffortReport }) {
  const { locale, name, text } = useDisplay();
  const theme = useTheme();
  // A loggedShare of 0 leaves nothing to judge effort by, so the tile shows a dash instead of a
  // misleading 0%. A null averageRir gets the same dash.
  const { weeks, loggedShare, stimulatingShare, failureShare, trend, message } = report;
  // The weeks have to come oldest first: the last one feeds the tiles and is also the bar that
  // gets highlighted. An empty list gives undefined here and leaves the card out.
  const week = weeks.at(-1);
  // Every week is tested, not just the last, so after a week off the card stays, with 0 sets in
  // the tile and the earlier bars beside it.
  if (!week || weeks.every(({ hardSets }) => hardSets === 0)) return null;
  // The shares are fractions and are added before rounding, so only one rounding takes place:
  // 0.304 and 0.304 give 61, while rounding each first would give 60.
  const nearFailure = number(Math.round((stimulatingShare + failureShare) * 100), locale);
  return (
    <>
      <Label bold size={17} role="heading">
        {text('المجموعات والمجهود', 'Working sets and effort')}
      </Label>
      <Row wrap style={{ alignItems: 'flex-start' }}>
        <MiniStat
          icon="layers"
          color={theme.primary}
          value={number(week.hardSets, locale)}
          label={text('المجموعات في ٧ أيام', 'Working sets · 7 days')}
        />
        <MiniStat
          icon="flame"
          color="#FF7A1A"
          value={loggedShare === 0 ? '–' : text(`${nearFailure}٪`, `${nearFailure}%`)}
          label={text('قريبة من آخر عدّة تقدر عليها', 'Close to your last rep')}
        />
        <MiniStat
          icon="speedometer"
          color={accentInk(theme)}
          value={week.averageRir === null ? '–' : number(week.averageRir, locale, 1)}
          label={text('عدّات كنت تقدر تزوّدها (متوسط)', 'Reps you could still have done (average)')}
        />
      </Row>
      <Row style={{ flexWrap: 'wrap', columnGap: 12, rowGap: 4 }}>
        <MiniBars highlightLast width={170} height={56} values={weeks.map(({ hardSets }) => hardSets)} />
        <Label size={14} weight="semibold" style={{ flexShrink: 1 }}>
          {
            {
              up: text('أكتر من المعتاد', 'More than usual'),
              steady: text('زي المعتاد', 'About as usual'),
              down: text('أقل من المعتاد', 'Less than usual'),
              new: text('أول كام أسبوع', 'First weeks'),
            }[trend]
          }
        </Label>
      </Row>
      <Label size={14}>{name(message)}</Label>
      <Stimulus week={week} />
      <Label subtle size={13}>
        {text(
          'بنحسب المجموعات الأساسية بس. «قريبة من آخر عدّة تقدر عليها» يعني كنت تقدر تعمل لحد ٣ عدّات كمان. المجموعة الأسهل بتتحسب أقل: تلات أرباع مجموعة لو كنت تقدر على ٤ أو ٥ كمان، ونص مجموعة لو ٦ أو أكتر. ده تقدير، مش قياس لنمو العضل.',
          'Only working sets count. “Close to your last rep” means that you could have done up to 3 more. Easier sets count for less: three quarters of a set if you could have done 4 or 5 more, half a set if 6 or more. An estimate, not measured growth.',
        )}
      </Label>
    </>
  );
}

/**
 * Applied after the zeros are dropped and the rest is sorted, so it keeps the muscles with the
 * most sets.
 */
const MOST = 6;

/** The week's most trained muscles, on demand. */
function Stimulus({ week: { muscleSets, muscleStimulus } }: { readonly week: EffortWeek }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const [isOpen, setIsOpen] = useState(false);
  // MUSCLES supplies the names and the starting order, and a muscle missing from a record counts
  // as 0. Sorting goes by plain sets, not by what they count as: 8 sets counted as 5 stand above 7
  // counted as 7. Equal sets keep the order of MUSCLES, because the sort is stable.
  const muscles = MUSCLES.map(({ id, name: pair }) => ({
    id,
    title: name(pair),
    sets: muscleSets[id] ?? 0,
    stimulus: muscleStimulus[id] ?? 0,
  }))
    .filter(({ sets }) => sets > 0)
    .sort((a, b) => b.sets - a.sets)
    .slice(0, MOST);
  // Without a trained muscle there is nothing to unfold, so the link is left out too. This has to
  // stay below the hooks, which must run on each render.
  if (muscles.length === 0) return null;
  return (
    <>
      <ExpandLink
        atStart
        size={14}
        isOpen={isOpen}
        title={
          isOpen
            ? text('اخفي العضلات', 'Hide muscles')
            : text('المجموعات المحسوبة لكل عضلة', 'Sets that count for each muscle')
        }
        onToggle={setIsOpen}
      />
      {isOpen &&
        muscles.map(({ id, title, sets, stimulus }) => (
          <Row
            key={id}
            style={{ flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 8, rowGap: 0 }}
          >
            <Label size={15} style={{ flexShrink: 1 }}>
              {title}
            </Label>
            <Label subtle size={13}>
              {filled('مجموعات: {sets} • المحسوب منها: {stimulus}', 'Sets: {sets} · counted as {stimulus}', {
                sets: number(sets, locale, 1),
                stimulus: number(stimulus, locale, 1),
              })}
            </Label>
          </Row>
        ))}
    </>
  );
}

/*
 * Presents the overall strength rank, or what still stands in its way, together with how it is
 * worked out and which table it uses. The figures arrive ready in `summary`; the component only
 * chooses the wording and remembers whether the table choice is open. A newly picked table is
 * handed up through `onTable`, and the card changes once the parent passes down a new table and
 * summary.
 */
import { countMessage } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../../display/display-context';
import { tierLabel } from '../../../../domain/progress/strength/strength-position';
import type { StrengthTable } from '../../../../domain/progress/strength/strength-tier-table';
import { MAX_RANKED_REPS, type StrengthSummary } from '../../../../domain/progress/strength/strength-tiers';
import { Section } from '../../../../ui/controls/Section';
import { TextLink } from '../../../../ui/controls/TextLink';
import { WhyLink } from '../../../../ui/guide/WhyLink';
import { Icon } from '../../../../ui/icon/Icon';
import { Row } from '../../../../ui/layout/Row';
import { TableChoice } from '../../../../ui/strength/TableChoice';
import { TierBadge } from '../../../../ui/strength/TierBadge';
import { Label } from '../../../../ui/text/Label';
import { useFilledText } from '../../../../ui/text/use-filled-text';
import { useTheme } from '../../../../ui/theme/use-theme';

export type OverallRankProps = {
  readonly summary: StrengthSummary;
  readonly table: StrengthTable;
  /**
   * Receives the table that was picked. No copy is kept here, so the link goes on naming the old
   * table until the parent passes the new one.
   */
  readonly onTable: (table: StrengthTable) => void;
};

/** The mean of all rated lifts, and what it rests on. */
export function OverallRank({ summary, table, onTable }: OverallRankProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { muted } = useTheme();
  const [isChoosing, setIsChoosing] = useState(false);
  // These decide the subtitle in a fixed order. An `overall` rank wins; without one, a single lift
  // that waits for a bodyweight is enough to ask for that; only then does `missing` say how many
  // barbell lifts are left. Asking for the weight first matters because logging more lifts would
  // not give those lifts a rating.
  const { lifts, overall, missing, rated } = summary;
  // Lifts that are logged already count as soon as it is there.
  const needsWeight = lifts.some(({ rating }) => rating.status === 'needsBodyweight');
  // Closes the choice before reporting, so the picker folds away even if the same table is picked
  // again and nothing else changes.
  const choose = (next: StrengthTable) => {
    setIsChoosing(false);
    onTable(next);
  };
  // The counted texts receive both `moves` and `count` because the languages use different ones:
  // Arabic takes the whole counted phrase from `countMessage`, English only the number. English
  // has a separate sentence for `missing === 1`; the other one puts the number last, so "Barbell
  // lifts to log before you get your rank: 2" needs no change with the count. The tip takes its
  // repetition limit from `MAX_RANKED_REPS`, so the explanation follows the rule if that constant
  // changes.
  return (
    <Section>
      <Row style={{ gap: 14 }}>
        {overall ? (
          <TierBadge position={overall} size={84} />
        ) : (
          <View style={{ alignItems: 'center', width: 64 }}>
            <Icon name="lock-closed" size={44} color={muted} />
          </View>
        )}
        <View style={{ flex: 1 }}>
          <Label subtle size={13}>
            {text('رانك القوة العام', 'Overall strength rank')}
          </Label>
          <Label bold size={26} role="heading">
            {overall ? tierLabel(overall, name) : text('لسه ما اتفتحش', 'Not unlocked yet')}
          </Label>
          <Label subtle size={14}>
            {overall
              ? filled('متوسط {moves}، مقرّب للأقل', 'Average of your ranked lifts ({count}), rounded down', {
                  moves: countMessage('moves', rated.length, locale),
                  count: rated.length,
                })
              : needsWeight
                ? text('محتاجين نعرف وزنك', 'We need your bodyweight first')
                : filled(
                    'فاضل {moves} بالبار عشان الرانك يظهر',
                    missing === 1
                      ? 'Log {count} more barbell lift to unlock your rank'
                      : 'Barbell lifts to log before you get your rank: {count}',
                    { moves: countMessage('moves', missing, locale), count: missing },
                  )}
          </Label>
        </View>
      </Row>
      <Row style={{ alignItems: 'flex-start', gap: 8 }}>
        <Icon name="bulb-outline" size={18} color={muted} />
        <Label subtle size={14} style={{ flex: 1 }}>
          {text(
            'بنقسم أقصى وزن متوقع ليك على وزن جسمك، ونقارن الناتج بجداول قوة منشورة، مش بمستخدمي فيلمو. جوه كل رانك بتبدأ من ٣ وتطلع لحد ١.',
            'We divide your estimated max by your bodyweight and compare the result with published strength tables, not with other users. Within each rank you start at III and work up to I.',
          )}
        </Label>
      </Row>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12, rowGap: 0 }}>
        <WhyLink
          id="strengthRank"
          label={text('الرانك بيتحسب إزاي؟', 'How is the rank calculated?')}
          sheet={{
            tip: filled(
              'بنحسب الرانك من أحسن مجموعة أساسية ليك ({reps} بالكتير ومن غير ألم) في آخر ٣٦٥ يوم.',
              'Your rank comes from your best pain-free working set of up to {reps} in the last 365 days.',
              { reps: countMessage('reps', MAX_RANKED_REPS, locale) },
            ),
          }}
        />
        <TextLink
          role="button"
          size={14}
          expanded={isChoosing}
          title={
            table === 'men'
              ? text('جدول الرجالة • غيّر', "Men's table • Change")
              : text('جدول الستات • غيّر', "Women's table • Change")
          }
          onPress={() => setIsChoosing(!isChoosing)}
        />
      </Row>
      {isChoosing && <TableChoice table={table} onTable={choose} />}
    </Section>
  );
}

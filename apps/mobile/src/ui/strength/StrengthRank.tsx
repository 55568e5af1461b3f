/*
 * Shows a strength rating, or what is still needed before there can be one. StrengthRank chooses
 * by `rating.status`: nothing for an unsupported lift, Rank for a rated one, and Missing for the
 * rest. The rating arrives worked out, in kilograms; the share of the progress bar is the one
 * figure derived here, and weights get their unit as they are written. A choice of table goes up
 * through `onTable`, and the owner answers with a new rating.
 */
import { countMessage, number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { tierLabel } from '../../domain/progress/strength/strength-position';
import { TIERS } from '../../domain/progress/strength/strength-tier-table';
import {
  MAX_RANKED_REPS,
  type RatedLift,
  type StrengthRating,
} from '../../domain/progress/strength/strength-tiers';
import { useWeightFigures } from '../body/use-body-figures';
import { Button } from '../controls/Button';
import { ProgressBar } from '../controls/ProgressBar';
import { Section } from '../controls/Section';
import { Row } from '../layout/Row';
import { openPath } from '../open-path';
import { Label } from '../text/Label';
import { TableChoice, type TableChoiceProps, TablesExplained } from './TableChoice';
import { TierBadge } from './TierBadge';

/**
 * The owner must keep `table` and `rating` in step: the chips show the one, the rank the other,
 * and nothing here compares them.
 */
export type StrengthRankProps = TableChoiceProps & { readonly rating: StrengthRating };

/** A rating with all that explains it, or what it still needs. */
export function StrengthRank({ rating, table, onTable }: StrengthRankProps) {
  const { text, name } = useDisplay();
  const title = text('رانك القوة', 'Strength rank');
  const tables = <TableChoice table={table} onTable={onTable} />;
  // The rated case names its group with title and tier together, so that a screen reader hears
  // "Strength rank: Gold I" on entering it. TierBadge is hidden from screen readers and relies on
  // such text.
  switch (rating.status) {
    case 'unsupported':
      return null;
    case 'rated':
      return (
        <Section role="group" aria-label={`${title}: ${tierLabel(rating.position, name)}`}>
          <Rank rating={rating} title={title} />
          <Source />
          {tables}
        </Section>
      );
    // Three statuses are left here. The table chips show for `needsTable` alone, since for the
    // other two a different table wouldn't supply what is missing.
    default:
      return (
        <Section>
          <Label bold size={17} role="heading">
            {title}
          </Label>
          <Missing status={rating.status} />
          {rating.status === 'needsTable' && tables}
          <Source />
        </Section>
      );
  }
}

function Rank({ rating, title }: { readonly rating: RatedLift; readonly title: string }) {
  const { locale, text, name } = useDisplay();
  // All weights are in kilograms. `nextE1rmKg` is null at the top of the table, where the bar and
  // its target give way to a sentence. Otherwise the bar shows the way through the current
  // division: from 106.7 to 120 with 110 reached, it is 3.3 / 13.3, about 0.25. The divisor is
  // kept at 0.1 or more, so that a division without width can't divide by zero.
  const { position, ratio, best, bodyweightKg, e1rmKg, nextE1rmKg, divisionStartE1rmKg } = rating;
  const { withUnit: load } = useWeightFigures();
  const times = number(ratio, locale, 2, 2);
  const reps = number(best.reps, locale);
  return (
    <>
      <Row style={{ gap: 14 }}>
        <TierBadge position={position} />
        <View style={{ flex: 1 }}>
          <Label subtle size={13}>
            {title}
          </Label>
          <Label bold size={24}>
            {tierLabel(position, name)}
          </Label>
          <Label subtle size={14}>
            {text(`وزنك × ${times}`, `${times}× bodyweight`)}
          </Label>
        </View>
      </Row>
      {nextE1rmKg === null ? (
        <Label size={14}>
          {text('وصلت لأعلى رانك في الجدول.', "You've reached the top rank in the table.")}
        </Label>
      ) : (
        <>
          <ProgressBar
            value={(e1rmKg - divisionStartE1rmKg) / Math.max(0.1, nextE1rmKg - divisionStartE1rmKg)}
            color={TIERS[position.tier]?.color}
          />
          <Label size={14}>
            {text(
              `هتوصل للرانك الجاي عند أقصى وزن متوقع ${load(nextE1rmKg)} (دلوقتي ${load(e1rmKg)})`,
              `You reach the next rank at an estimated max of ${load(nextE1rmKg)} (now ${load(e1rmKg)})`,
            )}
          </Label>
        </>
      )}
      <Label subtle size={14}>
        {text(
          `أحسن مجموعة: ${load(best.kg)} × ${reps} • وزنك ${load(bodyweightKg)}`,
          `Best set: ${load(best.kg)} × ${reps} · bodyweight ${load(bodyweightKg)}`,
        )}
      </Label>
    </>
  );
}

function Missing({
  status,
}: {
  /**
   * Leaves out the two statuses that StrengthRank deals with itself. The switch below then covers
   * all that remain, and a new status without a case of its own would show up in type checking.
   */
  readonly status: Exclude<StrengthRating['status'], 'rated' | 'unsupported'>;
}) {
  const { locale, text } = useDisplay();
  // Worded from the same constant as in Source, so that the limit reads alike in both places when
  // it changes.
  const reps = countMessage('reps', MAX_RANKED_REPS, locale);
  switch (status) {
    case 'needsTable':
      return <TablesExplained size={14} />;
    case 'needsBodyweight':
      return (
        <>
          <Label size={14}>
            {text(
              'الأول محتاجين وزنك عشان نقارن قوتك بالجداول.',
              'We need your bodyweight to compare your strength with the tables.',
            )}
          </Label>
          <Row>
            <Button
              compact
              secondary
              icon="scale-outline"
              title={text('سجّل وزنك', 'Log bodyweight')}
              onPress={() => openPath('/weight')}
            />
          </Row>
        </>
      );
    // The status carries no cause, so the text names the condition to meet: a working set within
    // the limit of repetitions.
    case 'noEligibleSets':
      return (
        <Label size={14}>
          {text(
            `سجّل مجموعة أساسية من ${reps} أو أقل عشان الرانك يظهر.`,
            `Log a working set of ${reps} or fewer to see your rank.`,
          )}
        </Label>
      );
  }
}

function Source() {
  const { locale, text } = useDisplay();
  const reps = countMessage('reps', MAX_RANKED_REPS, locale);
  return (
    <Label subtle size={12}>
      {text(
        `بنقسم أقصى وزن متوقع على وزنك ونقارنه بجداول قوة منشورة، مش بمستخدمي فيلمو. بناخد أحسن مجموعة أساسية ليك في آخر سنة: من غير ألم، ولحد ${reps}.`,
        `We divide your estimated max by your bodyweight and compare it with published strength tables, not with other Velmo users. We take your best pain-free working set of up to ${reps} from the last year.`,
      )}
    </Label>
  );
}

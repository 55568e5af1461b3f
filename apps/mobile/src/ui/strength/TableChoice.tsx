/*
 * Lets the user pick the strength table to be compared with, and explains why there is a choice.
 * Both components are stateless: TableChoice marks the chip that matches `table` and reports a
 * press through `onTable`, so a new selection shows once the owner passes it back.
 */
import { useDisplay } from '../../display/display-context';
import type { StrengthTable } from '../../domain/progress/strength/strength-tier-table';
import { Chip } from '../controls/Chip';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';

export type TableChoiceProps = {
  /** The one that lifts are compared with. */
  readonly table?: StrengthTable | undefined;
  /**
   * Also called when the selected chip is pressed again, so the owner must bear the same value
   * twice.
   */
  readonly onTable: (table: StrengthTable) => void;
};

/** The published tables, one for each sex. */
export function TableChoice({ table, onTable }: TableChoiceProps) {
  // While `table` is undefined neither chip is selected: no table is assumed before the user has
  // chosen.
  const { text } = useDisplay();
  return (
    <Row wrap>
      <Chip
        title={text('جدول الرجالة', "Men's table")}
        selected={table === 'men'}
        onPress={() => onTable('men')}
      />
      <Chip
        title={text('جدول الستات', "Women's table")}
        selected={table === 'women'}
        onPress={() => onTable('women')}
      />
    </Row>
  );
}

/** What the choice is for. */
export function TablesExplained({ size }: { readonly size: number }) {
  const { text } = useDisplay();
  return (
    <Label size={size}>
      {text(
        'جداول القوة المنشورة مقسومة رجالة وستات. اختار الجدول اللي نقارنك بيه.',
        'Published strength tables are split by sex. Choose the table to compare your lifts with.',
      )}
    </Label>
  );
}

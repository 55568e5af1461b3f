/*
 * Turns what the user types from a supplement label into a stored custom product. The fields edit
 * one label object, kept as typed text, and labelledSupplement builds the product from it on save.
 * The sheet adds the product to customSupplements, waits for the save, clears the form and passes
 * the id to onSaved; scheduling is left to the caller. Amount problems show in two places: a too
 * large amount at its own field, and a label with no amounts in the footer.
 */
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import {
  canAddSupplement,
  LABEL_NUTRIENTS,
  type LabelNutrient,
  LONGEST_NAME,
  labelAmount,
  labelledSupplement,
  type SupplementLabel,
} from '../../../domain/nutrition/supplements/supplements';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Notice } from '../../../ui/controls/Notice';
import { NUTRIENT_INFO, type NutrientKey, unitLabel } from '../../../ui/food/nutrients';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Sheet } from '../../../ui/page/Sheet';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';

export type LabelSheetProps = {
  readonly visible: boolean;
  /**
   * Not called after a save: the caller hides the sheet from onSaved.
   */
  readonly onClose: () => void;
  /** The product is there, to be taken. */
  readonly onSaved: (id: string) => void;
};

/**
 * Leaves out isInIu on purpose of its type: spreading EMPTY over a label clears the name and
 * amounts but keeps the chosen unit for the next product.
 */
const EMPTY: Pick<SupplementLabel, 'name' | 'amounts'> = { name: '', amounts: {} };

/** A product that the user copies from its label. */
export function LabelSheet({ visible, onClose, onSaved }: LabelSheetProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  // The limit on products, which is checked apart from the limit on schedules in AddSupplement.
  const isFull = useAppState((state) => !canAddSupplement(state).product);
  const [label, setLabel] = useState<SupplementLabel>({ ...EMPTY, isInIu: false });
  // Set by a failed save, not while typing, so an untouched form doesn't open with an error.
  const [isWithoutAmount, setIsWithoutAmount] = useState(false);
  // Every edit of the form goes through here, so the notice about missing amounts goes away with
  // the next change. Switching the unit keeps the typed digits: "1000" stays "1000" and is not
  // converted.
  const change = (next: SupplementLabel) => {
    setIsWithoutAmount(false);
    setLabel(next);
  };
  const save = async () => {
    // Gives no product when the label can't be turned into one, and nothing is stored then.
    const product = labelledSupplement(label, uuid);
    // labelAmount has two empty results: undefined for no amount and null for one that is too
    // large. With one null among the fields, every() is false and the footer notice stays away,
    // since that field already shows its error. With undefined throughout, the notice appears.
    if (!product) {
      // An amount that is too large says so itself.
      return setIsWithoutAmount(
        LABEL_NUTRIENTS.every((nutrient) => labelAmount(label, nutrient) === undefined),
      );
    }
    // Appends to the list in the state handed to the updater, not to one read at render, so other
    // changes aren't overwritten. The list may not exist before the first product.
    const added = update((state) => ({
      ...state,
      customSupplements: [...(state.customSupplements ?? []), product],
    }));
    // A failed save keeps the typed text and doesn't report an id.
    if (!(await isSaved(added))) return;
    // The form is cleared once the product is stored, so opening the sheet again doesn't offer the
    // same product for a second save.
    setLabel({ ...label, ...EMPTY });
    onSaved(product.id);
  };
  // Save is disabled for a name of spaces alone, because the name is trimmed for the check.
  // Amounts are checked on pressing instead, where a message can explain what is needed.
  return (
    <Sheet
      visible={visible}
      title={text('مكمل من الملصق', 'Supplement from a label')}
      onClose={onClose}
      footer={
        <>
          {isWithoutAmount && (
            <Notice
              tone="error"
              text={text('اكتب كمية واحدة على الأقل من الملصق.', 'Enter at least one amount from the label.')}
            />
          )}
          <Button
            icon="checkmark"
            title={text('احفظ', 'Save')}
            disabled={label.name.trim() === '' || isFull}
            onPress={save}
          />
        </>
      }
    >
      <Field
        inColumn
        label={text('الاسم', 'Name')}
        maxLength={LONGEST_NAME}
        value={label.name}
        onChangeText={(name) => change({ ...label, name })}
      />
      <Row style={{ justifyContent: 'space-between' }}>
        <Label size={15} style={{ flex: 1 }}>
          {text('وحدة الفيتامينات (أ، د، هـ) على الملصق', 'Unit for vitamins A, D and E on the label')}
        </Label>
        <Chip
          title={label.isInIu ? 'IU' : text('ميكروجرام / مجم', 'µg / mg')}
          selected={label.isInIu}
          onPress={() => change({ ...label, isInIu: !label.isInIu })}
        />
      </Row>
      <Label subtle size={13}>
        {text(
          'مثال: فيتامين د ١٠٠٠ IU = ٢٥ ميكروجرام. حمض الفوليك اكتبه بالميكروجرام (١ مجم = ١٠٠٠ ميكروجرام).',
          'Example: vitamin D 1000 IU = 25 µg. Enter folic acid in µg (1 mg = 1000 µg).',
        )}
      </Label>
      {LABEL_NUTRIENTS.map((nutrient) => (
        <AmountField key={nutrient.key} nutrient={nutrient} label={label} onChange={change} />
      ))}
    </Sheet>
  );
}

/**
 * The whole label goes in and comes out, since reading an amount also depends on the unit choice.
 */
type AmountFieldProps = {
  readonly nutrient: LabelNutrient;
  readonly label: SupplementLabel;
  readonly onChange: (label: SupplementLabel) => void;
};

function AmountField({ nutrient, label, onChange }: AmountFieldProps) {
  const { locale, name, text } = useDisplay();
  // fromIu marks the nutrients that the IU switch applies to; the others keep their own unit
  // whatever the switch says.
  const { key, fromIu, unit } = nutrient;
  // The cast hides that a label nutrient may have no entry here. The title then falls back to
  // "Caffeine", so a new nutrient without an entry would get that name as well.
  const info = NUTRIENT_INFO[key as NutrientKey];
  const folicUnit = text('ميكروجرام فوليك', 'µg folic acid');
  // Order matters: folate is tested first and shows µg folic acid even with IU switched on.
  // Otherwise a nutrient with fromIu shows IU when the switch is on, and its normal unit when it
  // is off.
  const shownUnit = key === 'folateUg' ? folicUnit : label.isInIu && fromIu ? 'IU' : unitLabel(unit, locale);
  const title = `${info ? name(info) : text('كافيين', 'Caffeine')} (${shownUnit})`;
  // The text is stored as typed, so a half-written number isn't reformatted under the user's
  // fingers. Just null counts as an error; an amount that is undefined stays quiet until the save.
  return (
    <Field
      inColumn
      label={title}
      keyboardType="decimal-pad"
      value={label.amounts[key] ?? ''}
      error={
        labelAmount(label, nutrient) === null
          ? text('الكمية دي كبيرة أوي. راجع الملصق.', 'This amount is too large. Check the label.')
          : undefined
      }
      onChangeText={(typed) => onChange({ ...label, amounts: { ...label.amounts, [key]: typed } })}
    />
  );
}

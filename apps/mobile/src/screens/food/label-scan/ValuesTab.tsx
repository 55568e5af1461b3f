/*
 * Lets the user type the label's values or correct those already filled in. Every field and chip
 * sends a partial change through edit, which merges it into the shared draft and takes back the
 * review tick and the saved state. The chosen basis decides which extra field appears: density for
 * 100 ml, the serving's weight for a serving. The tick and the portion block come last, as they
 * concern the values above them.
 */
import { useDisplay } from '../../../display/display-context';
import type { LabelDraft } from '../../../domain/cloud/api/label-scan';
import { Chip } from '../../../ui/controls/Chip';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { PortionBlock } from './PortionBlock';
import { ReviewSwitch } from './ReviewSwitch';
import type { LabelScanState } from './use-label-scan';

export type ValuesTabProps = {
  readonly scan: LabelScanState;
  /** What the server wasn't sure of when it read the label. */
  readonly doubts: readonly string[] | undefined;
};

/** The label, typed. */
export function ValuesTab({ scan, doubts = [] }: ValuesTabProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { draft, edit } = scan;
  // A draft that doesn't say counts as sodium, so that chip is selected and the field asks for
  // milligrams. Switching to salt changes only what the number means: 400 typed as mg of sodium
  // stays 400 and would then be read as grams of salt, so it has to be typed again.
  const { sodiumAs = 'sodium' } = draft;
  const bases: readonly (readonly [basis: LabelDraft['basis'], title: string])[] = [
    ['per100g', text('لكل ١٠٠ جم', 'Per 100 g')],
    ['per100ml', text('لكل ١٠٠ مل', 'Per 100 ml')],
    ['perServing', text('للحصة', 'Per serving')],
    ['unknown', text('مش واضح', 'Unclear')],
  ];
  // The energy label repeats the basis beside the number it applies to. An unknown basis borrows
  // the 100 g wording here only; the draft itself stays unknown until a chip is pressed.
  const energyBasis = {
    per100ml: text('لكل ١٠٠ مل', 'per 100 ml'),
    perServing: text('للحصة', 'per serving'),
    per100g: text('لكل ١٠٠ جم', 'per 100 g'),
    unknown: text('لكل ١٠٠ جم', 'per 100 g'),
  }[draft.basis];
  // The computed key changes one field and leaves the others: 3.2 typed as protein becomes {
  // protein: '3.2' }. The text isn't parsed at this point, so a half-typed number such as "3."
  // survives, and an empty field stays distinct from 0.
  const amount = (key: NumberKey, label: string) => (
    <Field
      inColumn
      label={label}
      keyboardType="decimal-pad"
      value={draft[key]}
      onChangeText={(typed) => edit({ [key]: typed })}
    />
  );
  return (
    <>
      {doubts.length > 0 && <Notice text={doubts.join('\n')} />}
      <Field
        inColumn
        label={text('اسم المنتج', 'Product name')}
        maxLength={200}
        value={draft.name}
        onChangeText={(name) => edit({ name })}
      />
      <Label bold>{text('الأرقام على الملصق لأنهي كمية؟', "What amount are the label's numbers for?")}</Label>
      <Row wrap>
        {bases.map(([basis, title]) => (
          <Chip key={basis} title={title} selected={draft.basis === basis} onPress={() => edit({ basis })} />
        ))}
      </Row>
      {draft.basis === 'per100ml' &&
        amount(
          'densityGPerMl',
          text(
            'الكثافة (جم لكل مل): المية والمشروبات ≈ ١، اللبن ≈ ١٫٠٣، الزيت ≈ ٠٫٩٢',
            'Density (g per ml): water and drinks ≈ 1, milk ≈ 1.03, oil ≈ 0.92',
          ),
        )}
      {draft.basis === 'perServing' &&
        amount('servingGrams', text('وزن الحصة المكتوب (جم)', 'Serving weight on the pack (g)'))}
      <Row style={{ gap: 8 }}>
        {(['kcal', 'kJ'] as const).map((energyUnit) => (
          <Chip
            key={energyUnit}
            title={energyUnit === 'kcal' ? text('سعرة', 'kcal') : text('كيلوجول', 'kJ')}
            selected={draft.energyUnit === energyUnit}
            onPress={() => edit({ energyUnit })}
          />
        ))}
      </Row>
      <Section>
        {amount('energy', filled('الطاقة ({basis})', 'Energy ({basis})', { basis: energyBasis }))}
        {amount('protein', text('بروتين (جم)', 'Protein (g)'))}
        {amount('carbs', text('كارب (جم)', 'Carbohydrate (g)'))}
        {amount('fat', text('دهون (جم)', 'Fat (g)'))}
        {amount('fiber', text('ألياف (جم)', 'Fibre (g)'))}
        <Row style={{ gap: 8 }}>
          {(['sodium', 'salt'] as const).map((what) => (
            <Chip
              key={what}
              title={what === 'salt' ? text('ملح', 'Salt') : text('صوديوم', 'Sodium')}
              selected={sodiumAs === what}
              onPress={() => edit({ sodiumAs: what })}
            />
          ))}
        </Row>
        {amount(
          'sodium',
          sodiumAs === 'salt'
            ? text('ملح (جم)', 'Salt (g)')
            : text('صوديوم (مجم)، مش ملح', 'Sodium (mg), not salt'),
        )}
        <Label subtle size={13}>
          {text(
            'الرقم اللي مش عارفه سيبه فاضي؛ الفاضي مش معناه صفر.',
            "If you don't know a number, leave it empty; empty doesn't mean zero.",
          )}
        </Label>
      </Section>
      <ReviewSwitch scan={scan} />
      <PortionBlock scan={scan} />
    </>
  );
}

/**
 * These are the draft's fields that hold a typed number. The name has its own field, and the
 * basis, the energy unit and sodiumAs are chosen with chips. A new number needs its key here
 * before amount accepts it.
 */
type NumberKey =
  'densityGPerMl' | 'servingGrams' | 'energy' | 'protein' | 'carbs' | 'fat' | 'fiber' | 'sodium';

import type { AppLocale } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useFilledText } from '../text/use-filled-text';
import { Dot } from './MacroBar';
import { MACRO_COLORS, MACRO_NAMES, type Macro } from './macros';

export type MacroLineProps = {
  readonly kcal: number;
  /** Protein, carbohydrate and fat in grams. */
  readonly p: number;
  readonly c: number;
  readonly f: number;
  readonly locale: AppLocale;
  /** It stands between other things in a row, and has room for the protein alone. */
  readonly small?: boolean | undefined;
};

/** The energy and the macros of a food or a meal, in a line. */
export function MacroLine({ kcal, p, c, f, locale, small = false }: MacroLineProps) {
  const filled = useFilledText();
  const { name } = useDisplay();
  const grams = (macro: Macro, value: number) => (
    <Row style={{ gap: 5 }}>
      <Dot color={MACRO_COLORS[macro]} />
      <Label subtle size={small ? 13 : 14}>
        {[name(MACRO_NAMES[macro]), number(value, locale)].join(' ')}
      </Label>
    </Row>
  );
  const spacing = { flexWrap: 'wrap', columnGap: small ? 8 : 12, rowGap: 4 } as const;
  return (
    <Row style={spacing}>
      <Label size={small ? 13 : 15} weight="semibold">
        {filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(kcal, locale) })}
      </Label>
      {/* Where the line is too short for all, the macros go to the next one together. */}
      <Row style={[spacing, { maxWidth: '100%' }]}>
        {grams('proteinG', p)}
        {!small && grams('carbG', c)}
        {!small && grams('fatG', f)}
      </Row>
    </Row>
  );
}

import { interpolateMessage, number, parseNumeric } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { type LoadUnit, unitWord } from '../../domain/basics/units/load-units';
import { PLATES, platesPerSide } from '../../domain/workout/loads/plates';
import { useAppState } from '../../store/app-context';
import { Row } from '../layout/Row';
import { Field } from '../page/Field';
import { Label } from '../text/Label';
import { accentInk } from '../theme/edges';
import { useTheme } from '../theme/use-theme';

const HEAVIEST_LOAD = 2000;

export type PlateCalculatorProps = {
  /** In the user's unit, as all weights here; null when there is nothing to begin with. */
  readonly initialTotal: number | null;
  /** What the empty bar weighs; null while that isn't known. */
  readonly bar: number | null;
  /** The load is that of one side, and no bar counts. */
  readonly perSide?: boolean | undefined;
};

/** Tells which plates go on each side for a load. */
export function PlateCalculator({ initialTotal, bar, perSide = false }: PlateCalculatorProps) {
  const { locale, text } = useDisplay();
  const unit = useAppState((state) => state.unit);
  const [typed, setTyped] = useState(() => String(initialTotal ?? ''));
  const load = parseNumeric(typed, 0, HEAVIEST_LOAD);
  const word = unitWord(unit, text);
  return (
    <View style={{ gap: 14 }}>
      <Field
        label={`${perSide ? text('وزن ناحية واحدة', 'Weight on one side') : text('الوزن كله', 'Total weight')} (${word})`}
        value={typed}
        onChangeText={setTyped}
        inputMode="decimal"
        keyboardType="decimal-pad"
        inColumn
      />
      {!perSide && (
        <Label subtle size={14}>
          {bar === null
            ? text(
                'مش عارفين وزن البار. اكتبه الأول والحساب يطلع مظبوط.',
                "We don't know the bar's weight. Enter it first for an exact answer.",
              )
            : interpolateMessage(
                text('البار: {bar} {unit}', 'Bar: {bar} {unit}'),
                { bar: number(bar, locale, 2), unit: word },
                locale,
              )}
        </Label>
      )}
      {load !== null && <Plates load={load} bar={perSide ? 0 : (bar ?? 0)} perSide={perSide} unit={unit} />}
    </View>
  );
}

function Plates({
  load,
  bar,
  perSide,
  unit,
}: {
  readonly load: number;
  readonly bar: number;
  readonly perSide: boolean;
  readonly unit: LoadUnit;
}) {
  const { locale, text } = useDisplay();
  const accent = accentInk(useTheme());
  const { plates, remainder, belowBar } = platesPerSide(perSide ? load * 2 : load, bar, unit);
  if (belowBar) {
    return (
      <Label color={accent} weight="medium">
        {text('ده أخف من البار وهو فاضي.', "That's lighter than the empty bar.")}
      </Label>
    );
  }
  return (
    <View style={{ gap: 10 }}>
      <Label bold size={17} role="heading">
        {perSide ? text('حط في كل ناحية:', 'Put on each side:') : text('في كل ناحية:', 'Each side:')}
      </Label>
      {plates.length > 0 ? (
        <Row style={{ flexWrap: 'wrap', gap: 6 }}>
          {plates.map((plate, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: several plates weigh the same
            <Plate key={place} weight={plate} unit={unit} />
          ))}
        </Row>
      ) : (
        <Label>{text('البار فاضي من غير طارات.', 'Empty bar, no plates.')}</Label>
      )}
      {remainder > 0 && (
        <Label size={15} color={accent}>
          {interpolateMessage(
            text(
              'أقرب وزن بالطارات العادية أقل بـ{remainder} {unit}.',
              'The closest you can get with standard plates is {remainder} {unit} lighter.',
            ),
            { remainder: number(perSide ? remainder / 2 : remainder, locale, 2), unit: unitWord(unit, text) },
            locale,
          )}
        </Label>
      )}
      <Label subtle size={13}>
        {text('الطارات العادية: ', 'Standard plates: ')}
        {PLATES[unit].map((plate) => number(plate, locale, 2)).join(text('، ', ', '))}
      </Label>
    </View>
  );
}

/** Heavier plates are taller, so that a side looks as it does on the bar. */
function Plate({ weight, unit }: { readonly weight: number; readonly unit: LoadUnit }) {
  const { largeMode, locale } = useDisplay();
  const { muted, surface2 } = useTheme();
  const height = TALLEST - PLATES[unit].indexOf(weight) * 6;
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        minWidth: largeMode ? 56 : 48,
        height,
        paddingHorizontal: 6,
        borderWidth: 1.5,
        borderColor: muted,
        borderRadius: 12,
        backgroundColor: surface2,
      }}
    >
      <Label bold size={17}>
        {number(weight, locale, 2)}
      </Label>
    </View>
  );
}

const TALLEST = 84;

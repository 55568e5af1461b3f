/*
 * Lists the movements of a workout in large type, each with its amount, its load and what it
 * stands in for. The board works out from the workout's scheme and the current station how each
 * line looks, and the line draws it. The load text is made separately from the user's unit and
 * division in the store, so it follows a change of either.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import type { Wod, WodMovement } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { exerciseTitle } from '../../../domain/basics/exercise-names';
import { formatSuggestedLoad, prefillLoad, unitWord } from '../../../domain/basics/units/load-units';
import { useAppState } from '../../../store/app-context';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';

export type WodBoardProps = {
  readonly wod: Wod;
  /** The movement whose turn it is, from 1; undefined while none has one. */
  readonly station: number | undefined;
};

/** What is to be done, readable from a few steps away. */
export function WodBoard({ wod, station }: WodBoardProps) {
  // Places count from 0 and stations from 1. With station 2 of three, the first and third lines
  // are muted; without a station none is.
  return (
    <View style={{ gap: 10 }}>
      {wod.movements.map((movement, place) => (
        <MovementLine
          // biome-ignore lint/suspicious/noArrayIndexKey: a movement may come twice
          key={place}
          movement={movement}
          hasAmount={!wod.scheme}
          isWaiting={station !== undefined && station !== place + 1}
        />
      ))}
    </View>
  );
}

type MovementLineProps = {
  readonly movement: WodMovement;
  /**
   * False when the workout has a scheme; the line then leaves out the number and the space for it.
   */
  readonly hasAmount: boolean;
  readonly isWaiting: boolean;
};

function MovementLine({ movement, hasAmount, isWaiting }: MovementLineProps) {
  const { locale, name, text } = useDisplay();
  const { ink, muted } = useTheme();
  const filled = useFilledText();
  const load = useLoadText(movement);
  // Stays undefined without a load, so no bullet is left standing alone.
  const loadPart = load && ` • ${load}`;
  const { exerciseId, amount, unit, substitutedFrom } = movement;
  const color = isWaiting ? muted : ink;
  // Reps have no word: a bare number on the board means reps.
  const unitText = {
    reps: undefined,
    calories: text('سعرة', 'cal'),
    meters: text('متر', 'm'),
    seconds: text('ث', 's'),
  }[unit];
  return (
    <Row style={{ alignItems: 'flex-start', gap: 12 }}>
      {hasAmount && (
        <Row style={{ alignItems: 'baseline', gap: 3, minWidth: 48 }}>
          <Label bold size={32} color={color}>
            {number(amount, locale)}
          </Label>
          {unitText && (
            <Label size={14} color={muted}>
              {unitText}
            </Label>
          )}
        </Row>
      )}
      <View style={{ flex: 1, paddingTop: hasAmount ? 6 : 0 }}>
        <Label size={23} weight="semibold" color={color}>
          {exerciseTitle(exerciseId, name)}
          {loadPart && (
            <Label size={16} color={muted}>
              {loadPart}
            </Label>
          )}
        </Label>
        {substitutedFrom && (
          <Label subtle size={13}>
            {filled('بدل {name}', 'Instead of {name}', { name: exerciseTitle(substitutedFrom, name) })}
          </Label>
        )}
      </View>
    </Row>
  );
}

/** The load that suits the user, else the written one. */
function useLoadText({ exerciseId, loadKg, rx }: WodMovement): string | undefined {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { unit, division } = useAppState(({ unit, profile }) => ({
    unit,
    division: profile.crossfit?.division,
  }));
  // A missing load and a load of 0 both fall through to the written one.
  if (loadKg) {
    // An exercise that the catalog doesn't know, or that has no semantics, is treated as a total
    // on the bar.
    const semantics = exerciseById(exerciseId)?.loadSemantics ?? 'barTotal';
    return formatSuggestedLoad(loadKg, unit, semantics, text, (value) => number(value, locale, 2));
  }
  // Only weights in kilograms are shown as a written load; a movement without `rx`, or with
  // another unit, gets no load text.
  if (rx?.unit !== 'kg') return undefined;
  // Kilograms are shown as written. For another unit the value comes from `prefillLoad`, which can
  // differ from an exact conversion: 29 kg is about 63.9 lb but is shown as 65.
  const shown = (kg: number) =>
    number(unit === 'kg' ? kg : (prefillLoad(kg, unit, 'barTotal').value ?? kg), locale);
  // Without a division both loads are shown, as in "95/65". The women's division sees 65 alone,
  // and any other division 95.
  const [men, women] = [shown(rx.m), shown(rx.f)];
  const load = division ? (division === 'women' ? women : men) : `${men}/${women}`;
  return filled('Rx {load} {unit}', 'Rx {load} {unit}', { load, unit: unitWord(unit, text) });
}

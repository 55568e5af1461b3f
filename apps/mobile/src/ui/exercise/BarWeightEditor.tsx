import { EQUIPMENT } from '@velmo/exercise-catalog';
import { interpolateMessage, number, parseNumeric } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { unitWord } from '../../domain/basics/units/load-units';
import {
  HEAVIEST_BAR,
  startingBarWeight,
  usualBarWeights,
  withBarWeight,
} from '../../domain/person/places/bar-weights';
import { IMPLEMENTS } from '../../domain/person/places/implements';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Chip } from '../controls/Chip';
import { Row } from '../layout/Row';
import { Field } from '../page/Field';
import { track } from '../telemetry';
import { Label } from '../text/Label';
import { accentInk } from '../theme/edges';
import { useTheme } from '../theme/use-theme';

export type BarWeightEditorProps = {
  /** One of `IMPLEMENTS`. */
  readonly implementId: string;
  /** A weight has been chosen; it is being saved. */
  readonly onDone: () => void;
};

/** Asks what an empty bar weighs at the place where the user trains. */
export function BarWeightEditor({ implementId, onDone }: BarWeightEditorProps) {
  const { locale, name, text } = useDisplay();
  const theme = useTheme();
  const { update } = useAppActions();
  const unit = useAppState((state) => state.unit);
  const equipment = useAppState((state) => state.equipment);
  const implement = IMPLEMENTS.find(({ id }) => id === implementId);
  const [typed, setTyped] = useState(() =>
    String((implement && startingBarWeight(implement, equipment, unit)) ?? ''),
  );
  const [isWrong, setWrong] = useState(false);
  const item = EQUIPMENT.find(({ id }) => id === implementId);
  if (!implement || !item) return null;

  const word = unitWord(unit, text);
  const save = (weight: number) => {
    // The store tells of a failure.
    update((state) => ({
      ...state,
      equipment: withBarWeight(state.equipment, implementId, weight, unit),
    })).catch(() => undefined);
    track('bar_weight_set', { implement: implementId, unit });
    onDone();
  };
  const saveTyped = () => {
    const weight = parseNumeric(typed, 0, HEAVIEST_BAR[unit]);
    if (weight === null) setWrong(true);
    else save(weight);
  };
  return (
    <View style={{ gap: 14 }}>
      <View style={{ gap: 4 }}>
        <Label bold size={20} role="heading">
          {interpolateMessage(
            text('وزن {name} عندك', 'Weight of your {name}'),
            { name: name(item.name) },
            locale,
          )}
        </Label>
        <Label subtle size={15}>
          {text(implement.hint.ar, implement.hint.en)}
        </Label>
        <Label size={15} weight="medium" color={accentInk(theme)}>
          {text(
            'وزن البار محسوب في الوزن اللي بتسجّله، فلازم يبقى مظبوط.',
            'The weight you log includes the bar, so we need to know what the bar weighs.',
          )}
        </Label>
      </View>
      <Row wrap>
        {usualBarWeights(implement, unit).map((weight) => (
          <Chip
            key={weight}
            title={`${number(weight, locale, 2)} ${word}`}
            selected={typed === String(weight)}
            onPress={() => save(weight)}
          />
        ))}
      </Row>
      <Row style={{ alignItems: 'flex-end' }}>
        <Field
          label={`${text('رقم تاني', 'Other')} (${word})`}
          value={typed}
          onChangeText={setTyped}
          inputMode="decimal"
          keyboardType="decimal-pad"
          onSubmitEditing={saveTyped}
        />
        <Button compact title={text('احفظ', 'Save')} onPress={saveTyped} style={{ marginBottom: 5 }} />
      </Row>
      {isWrong && (
        <Label size={14} color={theme.error} role="alert" aria-live="polite">
          {text('راجع الرقم.', 'Check the number.')}
        </Label>
      )}
    </View>
  );
}

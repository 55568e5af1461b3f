/*
 * Lets the user mark which weights they own of each item that itemsToWeigh names. It comes in two
 * forms: list rows that open a sheet, and chips set directly in the page. Both draw on the same
 * chips, which toggle a weight in the stored equipment at once, so closing the sheet has nothing
 * left to save. Weights stay in kilograms throughout and turn into the user's unit when they are
 * written out.
 */
import type { LocalizedText } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { fromKg, unitWord } from '../../domain/basics/units/load-units';
import { withWeightUnit } from '../../domain/person/body/body-units';
import {
  itemsToWeigh,
  type OwnedItem,
  ownWeightsKg,
  weightsToChoose,
  withWeightToggled,
} from '../../domain/person/places/own-weights';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Chip } from '../controls/Chip';
import { ListRow } from '../controls/ListRow';
import { Section } from '../controls/Section';
import { Segmented } from '../controls/Segmented';
import { Row } from '../layout/Row';
import { Strip } from '../list/Strip';
import { Sheet } from '../page/Sheet';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';
import { useListed } from '../text/use-listed';
import { EquipmentIconTile } from './EquipmentIconTile';

/**
 * The title serves the row, the sheet and the inline form; the longer explanation appears in the
 * sheet alone.
 */
const TEXTS: Readonly<Record<OwnedItem, { readonly title: LocalizedText; readonly each: LocalizedText }>> = {
  dumbbells: {
    title: { ar: 'الدمبل اللي عندك', en: 'Your dumbbells' },
    each: {
      ar: 'اختار كل الأوزان اللي عندك، بوزن الدمبل الواحد.',
      en: 'Pick every weight you have. Go by what one dumbbell weighs, not the pair.',
    },
  },
  kettlebell: {
    title: { ar: 'الكيتل بل اللي عندك', en: 'Your kettlebells' },
    each: { ar: 'اختار كل الأوزان اللي عندك.', en: 'Pick every weight you have.' },
  },
};

/** Asks a home for the weights of its dumbbells and kettlebells: workouts ask for no others then. */
export function OwnWeights() {
  const { name, text } = useDisplay();
  const weights = useWeights();
  const equipment = useAppState((state) => state.equipment);
  // Both says whether the sheet is open and for which item; one sheet serves all rows.
  const [openId, setOpenId] = useState<OwnedItem>();
  const items = itemsToWeigh(equipment);
  // Has to stay below the hooks, since React needs the same hooks on each render, with or without
  // items.
  if (items.length === 0) return null;
  const close = () => setOpenId(undefined);
  return (
    <Section style={{ gap: 0, paddingVertical: 10 }}>
      {items.map((id) => (
        <ListRow
          key={id}
          chevron
          leading={<EquipmentIconTile id={id} size={48} />}
          title={name(TEXTS[id].title)}
          subtitle={
            weights(ownWeightsKg(equipment, id)) ||
            text(
              'عندك أنهي أوزان؟ تمارينك هتمشي عليها بس.',
              'Which weights do you have? Your workouts will use only these.',
            )
          }
          onPress={() => setOpenId(id)}
        />
      ))}
      <Sheet
        visible={openId !== undefined}
        title={openId ? name(TEXTS[openId].title) : ''}
        onClose={close}
        footer={<Button title={text('تمام', 'OK')} onPress={close} />}
      >
        {openId && <WeightChoice id={openId} />}
      </Sheet>
    </Section>
  );
}

/** The same question in one line for each, where one is on one's way to something else. */
export function OwnWeightsInLine() {
  const equipment = useAppState((state) => state.equipment);
  // With nothing to weigh the list is empty and nothing is drawn.
  return itemsToWeigh(equipment).map((id) => <WeightLine key={id} id={id} />);
}

/**
 * Has no unit switch, unlike WeightChoice, so its chips follow the unit already set.
 */
function WeightLine({ id }: { readonly id: OwnedItem }) {
  const { name, text } = useDisplay();
  const chips = useWeightChips(id);
  return (
    <View style={{ gap: 8 }}>
      <Label weight="semibold">{name(TEXTS[id].title)}</Label>
      <Strip bleed={20}>{chips}</Strip>
      <Label subtle size={13}>
        {text('اختار الأوزان اللي عندك، أو سيبها لبعدين.', 'Pick your weights, or leave this for later.')}
      </Label>
    </View>
  );
}

const UNITS = ['kg', 'lb'] as const;

/**
 * The unit picked here goes into the app's state rather than the sheet's own, so the chips and the
 * rows behind the sheet change with it.
 */
function WeightChoice({ id }: { readonly id: OwnedItem }) {
  const { name, text } = useDisplay();
  const { update } = useAppActions();
  const unit = useAppState((state) => state.unit);
  const chips = useWeightChips(id);
  return (
    <>
      <Label subtle size={15}>
        {name(TEXTS[id].each)}
      </Label>
      <Segmented
        onCard
        options={UNITS.map((one) => ({ id: one, title: unitWord(one, text) }))}
        value={unit}
        onChange={(chosen) => isSaved(update((state) => withWeightUnit(state, chosen)))}
      />
      <Row wrap>{chips}</Row>
    </>
  );
}

/**
 * Which weights are offered depends on the unit, but each chip keeps its kilograms as key, as
 * toggled value and for the comparison with the owned ones. That comparison is exact, so a weight
 * converted or rounded on the way would no longer show as selected.
 */
function useWeightChips(id: OwnedItem): ReactNode[] {
  const weights = useWeights();
  const { update } = useAppActions();
  const unit = useAppState((state) => state.unit);
  const equipment = useAppState((state) => state.equipment);
  const own = ownWeightsKg(equipment, id);
  return weightsToChoose(equipment, id, unit).map((kg) => (
    <Chip
      key={kg}
      everyTap
      title={weights([kg])}
      selected={own.includes(kg)}
      onPress={() => isSaved(update((state) => withWeightToggled(state, id, kg)))}
    />
  ));
}

/** "5 and 10 kg", in the user's unit and digits; empty for none. */
function useWeights(): (kgs: readonly number[]) => string {
  const { locale, text } = useDisplay();
  const listed = useListed();
  const unit = useAppState((state) => state.unit);
  // Pounds are rounded to hide what the conversion leaves: 4.54 kg is about 10.01 lb and reads as
  // 10. Kilograms are not rounded here, so that a 2.5 stays a 2.5.
  const written = (kg: number) => number(unit === 'lb' ? Math.round(fromKg(kg, unit)) : kg, locale, 2);
  // OwnWeights relies on the empty text to show its question instead.
  return (kgs) => (kgs.length > 0 ? `${listed(kgs.map(written))} ${unitWord(unit, text)}` : '');
}

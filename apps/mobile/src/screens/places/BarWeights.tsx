/*
 * Lists the bars of the current place with their empty weights, followed by the row for the load
 * step, and opens a sheet to edit one bar. The list is worked out from the place's kit and from
 * the weights already entered. Each row reads its own weight from the store and reports a tap by
 * its id. That id is the only state here: setting it opens the sheet with the editor, and clearing
 * it closes both.
 */
import { EQUIPMENT } from '@velmo/exercise-catalog';
import { number } from '@velmo/localisation';
import { isGym } from '@velmo/planner';
import { emptyImplementKg } from '@velmo/training-engine';
import { Fragment, memo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { barWeight, unitWord } from '../../domain/basics/units/load-units';
import { IMPLEMENTS, type Implement } from '../../domain/person/places/implements';
import { equipmentNow } from '../../domain/person/places/kit-changes';
import { isThere } from '../../domain/person/places/kit-view';
import { POUND_STEPS } from '../../domain/person/places/load-steps';
import { useAppState } from '../../store/app-context';
import { Divider } from '../../ui/controls/Divider';
import { ListRow } from '../../ui/controls/ListRow';
import { Section } from '../../ui/controls/Section';
import { BarWeightEditor } from '../../ui/exercise/BarWeightEditor';
import { LoadStepRow } from '../../ui/exercise/LoadStepRow';
import { ExplainLink } from '../../ui/guide/ExplainLink';
import { Row } from '../../ui/layout/Row';
import { Sheet } from '../../ui/page/Sheet';
import { EquipmentIconTile } from '../../ui/places/EquipmentIconTile';
import { Label } from '../../ui/text/Label';
import { accentInk } from '../../ui/theme/edges';
import { useTheme } from '../../ui/theme/use-theme';

/**
 * At a gym these are listed even when its availability doesn't have them as there.
 */
const IN_EVERY_GYM: readonly string[] = ['barbell', 'ez_bar'];

/** What the empty bars of the place weigh, and by how much loads go up there. Nothing where there are none. */
export function BarWeights() {
  const { text } = useDisplay();
  const placed = useAppState(({ equipment, sessions, timezone }) => ({ equipment, sessions, timezone }));
  // The bar being edited; undefined means that the sheet is closed.
  const [editedId, setEditedId] = useState<string>();
  const { equipment } = placed;
  const { availability } = equipmentNow(placed, new Date().toISOString());
  // One reason is enough to list a bar: the place is a gym and the bar is one of the two above, it
  // is there now, or a weight was entered for it. The last one keeps an entered weight in reach
  // after the bar is marked as missing. The test is against undefined, so a weight of 0 counts as
  // entered.
  const shown = IMPLEMENTS.filter(
    ({ id }) =>
      (isGym(equipment) && IN_EVERY_GYM.includes(id)) ||
      isThere(availability[id]) ||
      equipment.implementWeightsKg?.[id] !== undefined,
  );
  // The load step row goes as well, as it stands in the same section under the bars.
  if (shown.length === 0) return null;
  // Used both when the sheet is dismissed and when the editor is done. Clearing the id also
  // unmounts the editor, so the next bar starts with a new one.
  const close = () => setEditedId(undefined);
  return (
    <View style={{ gap: 8 }}>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
        <Label bold size={20} role="heading" style={{ flexShrink: 1 }}>
          {text('وزن البار وخطوة الزيادة', 'Bar weights & weight steps')}
        </Label>
        <WhyWeights />
      </Row>
      <Section style={{ gap: 0, padding: 14 }}>
        {shown.map((implement) => (
          <Fragment key={implement.id}>
            <BarRow implement={implement} onEdit={setEditedId} />
            <Divider />
          </Fragment>
        ))}
        <LoadStepRow equipment={equipment} leading={<EquipmentIconTile id="change_plates" size={48} />} />
      </Section>
      <Sheet visible={editedId !== undefined} title={text('وزن البار', 'Bar weight')} onClose={close}>
        {editedId !== undefined && <BarWeightEditor implementId={editedId} onDone={close} />}
      </Sheet>
    </View>
  );
}

/**
 * Memoised, so onEdit has to stay the same function; the state setter passed in does.
 */
const BarRow = memo(function BarRow({
  implement,
  onEdit,
}: {
  readonly implement: Implement;
  readonly onEdit: (implementId: string) => void;
}) {
  const { locale, name, text } = useDisplay();
  const theme = useTheme();
  const unit = useAppState((state) => state.unit);
  const { id, hint } = implement;
  // Only what was entered for this bar. The weight below can be known without it, and the row then
  // calls it the default.
  const ownKg = useAppState(({ equipment }) => equipment.implementWeightsKg?.[id]);
  const kg = useAppState(({ equipment }) => emptyImplementKg(equipment, id));
  const isOwn = ownKg !== undefined;
  // For an id that the catalogue doesn't have this is undefined, and the row shows the id itself
  // as its title.
  const item = EQUIPMENT.find((one) => one.id === id);
  // There are three cases: no known weight gives the hint of the bar, an entered one says that the
  // user set it, and any other is named as the default.
  const subtitle = () => {
    if (kg === undefined) return text(hint.ar, hint.en);
    return isOwn
      ? text('انت كتبته', 'Set by you')
      : text('المعتاد • البار محسوب في الوزن', 'Default • the weight you log includes the bar');
  };
  // The stored weight is in kilograms and is turned into the user's unit only here, for display.
  // barWeight is also told whether the weight was entered or is a default.
  const value =
    kg === undefined
      ? text('اكتب الوزن', 'Enter weight')
      : `${number(barWeight(kg, unit, isOwn), locale, 2)} ${unitWord(unit, text)}`;
  return (
    <ListRow
      chevron
      leading={<EquipmentIconTile id={id} size={48} />}
      title={item ? name(item.name) : id}
      subtitle={subtitle()}
      trailing={
        <Label
          size={15}
          weight="semibold"
          color={kg === undefined ? accentInk(theme) : isOwn ? theme.ink : theme.muted}
        >
          {value}
        </Label>
      }
      onPress={() => onEdit(id)}
    />
  );
});

function WhyWeights() {
  const { name, text } = useDisplay();
  // Only the last line of the explanation depends on the unit, because the steps it lists differ
  // between pounds and kilograms.
  const inPounds = useAppState(({ unit }) => unit) === 'lb';
  return (
    <ExplainLink
      label={text('ليه؟', 'Why?')}
      title={text('وزن البار وخطوة الزيادة', 'Bar weights & weight steps')}
      okLabel={text('تمام', 'OK')}
      lines={[
        text(
          'البار محسوب في الوزن اللي بتسجّله. مش عارف وزنه كام؟ دوّر على الرقم المكتوب عليه أو اوزنه.',
          'The bar is part of the weight you log. Not sure what it weighs? Look for the number on the bar, or weigh it.',
        ),
        text(
          '«المعتاد» هو وزن البار في أغلب الأماكن. بنحسب بيه لحد ما تكتب وزنه عندك.',
          "“Default” means you haven't entered what the bar weighs yet, so we use the usual weight.",
        ),
        inPounds
          ? name(POUND_STEPS)
          : text(
              'خطوة الزيادة: ٢٫٥ كجم للبار والطارات والدمبل، و٥ كجم للكيبل والأجهزة. بالطارات الفكّة، أقل زيادة للبار كيلو واحد.',
              'Weights go up in steps: 2.5 kg for bars, plates and dumbbells, and 5 kg for cables and machines. With small plates, bars go up by 1 kg.',
            ),
      ]}
    />
  );
}

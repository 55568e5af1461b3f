/*
 * Lets the user pick a supplement and how often it is taken, then stores it as a schedule. Two
 * sheets share one visible flag, and isTyping decides which of them shows: the product list or the
 * label form. Both paths end in schedule, which uses the frequency chosen on the first sheet and
 * closes everything once the save has succeeded. A product from a label is therefore stored first
 * and scheduled second, in two separate updates.
 */
import type { Supplement } from '@velmo/contracts';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import {
  canAddSupplement,
  type Frequency,
  productsFor,
  withSupplementScheduled,
} from '../../../domain/nutrition/supplements/supplements';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { ListRow } from '../../../ui/controls/ListRow';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { Row } from '../../../ui/layout/Row';
import { SearchField } from '../../../ui/list/SearchField';
import { Sheet } from '../../../ui/page/Sheet';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { LabelSheet } from './LabelSheet';
import { useFrequencyNames } from './use-frequency-names';

/**
 * The parent owns visible, and onClose is also called after a successful save, not just when the
 * user dismisses a sheet.
 */
export type AddSupplementProps = { readonly visible: boolean; readonly onClose: () => void };

/**
 * Also the order of the chips.
 */
const FREQUENCIES: readonly Frequency[] = ['daily', 'weekly', 'monthly'];

/** Chooses what is taken from now on, and how often; or copies it from a label. */
export function AddSupplement({ visible, onClose }: AddSupplementProps) {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  const names = useFrequencyNames();
  const own = useAppState((state) => state.customSupplements);
  // This is the limit on schedules. LabelSheet checks the separate product limit. When full, the
  // list is hidden and the label button disabled, so neither path can be started.
  const isFull = useAppState((state) => !canAddSupplement(state).schedule);
  // Held here and not inside the sheet, so the choice still applies after the label form has been
  // filled in. It also outlasts closing for as long as the parent keeps this component mounted.
  const [frequency, setFrequency] = useState<Frequency>('daily');
  const [query, setQuery] = useState('');
  const [isTyping, setIsTyping] = useState(false);
  const products = productsFor(query, own);
  // Takes an id and not a product, so a tapped row and a freshly saved label can use the same
  // path.
  const schedule = async (id: string) => {
    // The time and the id maker are passed in, which leaves withSupplementScheduled free of
    // reading the clock itself.
    const moment = { now: new Date().toISOString(), newId: uuid };
    const saved = await isSaved(update((state) => withSupplementScheduled(state, id, frequency, moment)));
    // After a failed save the sheet stays open with the choice intact, so the user can tap again.
    if (saved) onClose();
  };
  // Matches the start of the id only: one that begins with "vitd" or "multi" gets the vitamin
  // icon, and one with "multi" further in gets the pill.
  const iconOf = ({ id }: Supplement) => (/^(?:vitd|multi)/.test(id) ? 'vitamin' : 'pill');
  return (
    <>
      <Sheet visible={visible && !isTyping} title={text('ضيف مكمل', 'Add a supplement')} onClose={onClose}>
        <Row style={{ gap: 8 }}>
          {FREQUENCIES.map((each) => (
            <Chip
              key={each}
              title={names[each]}
              selected={each === frequency}
              onPress={() => setFrequency(each)}
            />
          ))}
        </Row>
        <SearchField
          label={text('دوّر على مكمل', 'Search supplements')}
          placeholder={text('فيتامين د، حديد…', 'Vitamin D, iron…')}
          value={query}
          onChange={setQuery}
        />
        {isFull && (
          <Label role="alert">
            {text(
              'وصلت للحد: ١٠٠ مكمل. شيل واحد الأول.',
              "You've reached the limit of 100 supplements. Remove one first.",
            )}
          </Label>
        )}
        <View>
          {!isFull &&
            products.map((product) => (
              <ListRow
                key={product.id}
                leading={<FoodBadge icon={iconOf(product)} size={38} />}
                title={foodName(product, locale)}
                chevron
                onPress={() => schedule(product.id)}
              />
            ))}
        </View>
        <Button
          secondary
          icon="create"
          title={text('مكمل من الملصق', 'From a label')}
          disabled={isFull}
          onPress={() => setIsTyping(true)}
        />
      </Sheet>
      <LabelSheet
        visible={visible && isTyping}
        onClose={() => {
          // Leaving the label form closes the whole flow. Resetting isTyping makes the next
          // opening start at the product list.
          setIsTyping(false);
          onClose();
        }}
        onSaved={(id) => {
          // The list comes back while the schedule is being saved. If that save fails, the list
          // stays open, and the product from the label is already stored.
          setIsTyping(false);
          return schedule(id);
        }}
      />
    </>
  );
}

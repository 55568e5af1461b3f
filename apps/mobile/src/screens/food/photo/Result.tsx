/*
 * Shows the estimate with its items and lets the user put them right before saving. The scan owns
 * the items: every change here builds a new array and passes it to edit, and the summary, the rows
 * and the saving follow from it. The only state kept here is which item the food sheet is open
 * for. Once the scan has an outcome the question, the add button and the extras disappear, and the
 * rows lose their controls.
 */
import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { addedItem, extraFood } from '../../../domain/nutrition/meals/meal-scan';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import type { ResolvedMealEstimate, ScannedItem } from '../../../state/records/scan-history';
import { uuid } from '../../../state/uuid';
import { useAppState } from '../../../store/app-context';
import { Bubble } from '../../../ui/coach/Bubble';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { foodName } from '../../../ui/food/food-name';
import { useKivoOn } from '../../../ui/guide/persona';
import { Row } from '../../../ui/layout/Row';
import { Mascot } from '../../../ui/mascot/Mascot';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import type { ScanPartProps } from './ConsentCard';
import { EstimateSummary } from './EstimateSummary';
import { FoodSheet } from './FoodSheet';
import { ItemRow } from './ItemRow';
import { SaveScan } from './SaveScan';

/**
 * The estimate is required here, though it may be undefined in the scan, so this is rendered only
 * when there is one.
 */
export type ResultProps = ScanPartProps & {
  readonly estimate: ResolvedMealEstimate;
  readonly onCorrect: () => void;
};

/** What was recognised, to be put right and saved. What is saved stays as it is. */
export function Result({ scan, estimate, target, onCorrect }: ResultProps) {
  const { text } = useDisplay();
  const { items, edit, outcome } = scan;
  // Undefined keeps the food sheet closed, an item opens it to replace that item's food, and 'new'
  // opens it to add one.
  const [changed, setChanged] = useState<ScannedItem | 'new'>();
  const isOpen = outcome === undefined;
  // An edited row comes back as a new item or as undefined. The flatMap turns undefined into an
  // empty array, which removes the item: of a, b and c, undefined for b leaves a and c, while a
  // new b takes the old one's place in the order.
  return (
    <>
      <EstimateSummary scan={scan} estimate={estimate} />
      {isOpen && estimate.question && <Question question={estimate.question} onAnswer={onCorrect} />}
      <SectionTitle size={19} title={text('الأصناف', 'Items')} />
      {items.map((item) => (
        <ItemRow
          key={item.key}
          item={item}
          isOpen={isOpen}
          onEdit={(next) => edit(items.flatMap((each) => (each.key === item.key ? (next ?? []) : each)))}
          onChange={() => setChanged(item)}
        />
      ))}
      {isOpen && (
        <>
          <Row>
            <Button
              compact
              variant="ghost"
              icon="add-circle-outline"
              title={text('ضيف أكلة', 'Add an item')}
              onPress={() => setChanged('new')}
            />
          </Row>
          <Extras extras={estimate.hiddenExtras} onAdd={(item) => edit([...items, item])} />
        </>
      )}
      <SaveScan scan={scan} target={target} onCorrect={onCorrect} />
      <FoodSheet
        changed={changed}
        onClose={() => setChanged(undefined)}
        onDone={(next) => {
          const isNew = changed === 'new';
          // A new item goes to the end. A changed one is matched by its key, not by its food,
          // since the food is just what has changed.
          edit(isNew ? [...items, next] : items.map((each) => (each.key === next.key ? next : each)));
          // The sheet has no closing of its own after a pick; clearing this is what shuts it.
          setChanged(undefined);
        }}
      />
    </>
  );
}

/**
 * The question is optional in an estimate. NonNullable takes that away here, as Result checks for
 * it first.
 */
type QuestionProps = {
  readonly question: NonNullable<ResolvedMealEstimate['question']>;
  readonly onAnswer: () => void;
};

/**
 * The answer isn't typed here: the button opens the same correction sheet as the one for mistakes.
 * The bubble points to the mascot only if the mascot is there; otherwise it has no corner.
 */
function Question({ question, onAnswer }: QuestionProps) {
  const { name, text } = useDisplay();
  const { success } = useTheme();
  const isKivoOn = useKivoOn();
  return (
    <Row style={{ alignItems: 'flex-end', gap: 10 }}>
      {isKivoOn && <Mascot mood="think" size={56} interactive={false} animated={false} />}
      <Bubble corner={isKivoOn ? 'bottom' : 'none'} style={{ flex: 1 }}>
        <Label bold size={13} color={success}>
          {text('كابتن كيفو', 'Coach Kivo')}
        </Label>
        <Label>{name(question)}</Label>
        <Row>
          <Button
            compact
            secondary
            icon="chatbubble-ellipses"
            title={text('جاوب بكلامك', 'Answer in your own words')}
            onPress={onAnswer}
          />
        </Row>
      </Bubble>
    </Row>
  );
}

/**
 * The extras are the names that the estimate gives; the foods for them are looked up below.
 */
type ExtrasProps = {
  readonly extras: readonly string[];
  readonly onAdd: (item: ScannedItem) => void;
};

/** What a photo can't show. An extra that no food fits isn't offered. */
function Extras({ extras, onAdd }: ExtrasProps) {
  const { locale, text } = useDisplay();
  const customFoods = useAppState((state) => state.customFoods);
  const country = useAppState((state) => nutritionPrefs(state, new Date().toISOString()).country);
  // Each extra is looked up as a food with its grams, with the country taken into account. The
  // result is kept until the extras, the user's own foods or the country change.
  const found = useMemo(
    () => extras.flatMap((extra) => extraFood({ customFoods }, extra, country) ?? []),
    [extras, customFoods, country],
  );
  // Without a single match the heading would stand above nothing, so the whole block is left out.
  if (found.length === 0) return null;
  return (
    <>
      <Label weight="semibold">{text('ناقص حاجة؟ ضيفها:', 'Anything missing? Add it:')}</Label>
      <Row wrap>
        {found.map(({ food, grams }) => (
          <Chip
            key={food.id}
            icon="add"
            title={foodName(food, locale)}
            onPress={() => onAdd(addedItem(food, uuid, grams))}
          />
        ))}
      </Row>
    </>
  );
}

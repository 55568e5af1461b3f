/*
 * Edits one recipe draft that the parent owns: each change, whether typed, picked or removed, goes
 * back through onChange as a whole new draft, and the parent passes it in again. The search adds
 * ingredients, the rows change or drop them, and the preview works out a serving from the same
 * draft. Both the preview and saving turn the draft into a recipe with recipeOf, so a draft that
 * gives no recipe shows no totals and can't be saved. The only state kept here is whether the last
 * save was refused and what is typed in the search.
 */
import { number, spokenLabel } from '@velmo/localisation';
import { calculateUserRecipe, type FoodRecord, searchFoodsV2 } from '@velmo/nutrition';
import { useDeferredValue, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { appFoods } from '../../../domain/nutrition/foods/app-foods';
import {
  type DraftIngredient,
  type RecipeDraft,
  recipeOf,
  withRecipe,
} from '../../../domain/nutrition/meals/recipes';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { InlineAction } from '../../../ui/controls/InlineAction';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { AllergenWarning } from '../../../ui/food/AllergenWarning';
import { foodName } from '../../../ui/food/food-name';
import { withFoodState } from '../../../ui/food/food-state';
import { useAllergenWarning } from '../../../ui/food/use-allergen-warning';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';

/**
 * The draft is controlled from outside, so nothing shows on screen until the parent passes the
 * changed draft back in. onSaved runs after a successful save, while onClose is the way out
 * without saving.
 */
export type RecipeEditorProps = {
  readonly draft: RecipeDraft;
  readonly onChange: (draft: RecipeDraft) => void;
  readonly onClose: () => void;
  readonly onSaved: () => void;
};

/**
 * Text and not a number, because grams stay as typed in the draft until recipeOf reads them.
 */
const FIRST_GRAMS = '100';
/**
 * Caps the rows shown, not the search itself, which asks for more so that there is something to
 * reorder.
 */
const MOST_FOUND = 6;

export function RecipeEditor({ draft, onChange, onClose, onSaved }: RecipeEditorProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  const { ingredients } = draft;
  // Set when a save fails and cleared by the next edit, so the error notice never outlives the
  // draft it was about.
  const [isRefused, setIsRefused] = useState(false);
  // Merges the change into the draft of this render. Two calls from one handler would both start
  // from that same draft and the second would undo the first, so changes that belong together must
  // go in one call.
  const set = (change: Partial<RecipeDraft>) => {
    setIsRefused(false);
    onChange({ ...draft, ...change });
  };
  // There are two ways to be refused: recipeOf gives nothing for the draft, in which case the
  // store isn't touched, or the update is made but isSaved doesn't confirm it. Both end in the
  // same notice, which is why its text covers wrong fields as well as a change on another device.
  // The draft stays as it was, so the user can correct it and press again.
  const save = async () => {
    const recipe = recipeOf(draft, { now: new Date().toISOString(), newId: uuid });
    if (recipe && (await isSaved(update((state) => withRecipe(state, recipe))))) return onSaved();
    setIsRefused(true);
  };
  return (
    <Section>
      <Label bold size={18} role="heading">
        {draft.id ? text('عدّل الوصفة', 'Edit recipe') : text('وصفة جديدة', 'New recipe')}
      </Label>
      <Field
        inColumn
        label={text('اسم الوصفة', 'Recipe name')}
        maxLength={200}
        value={draft.name}
        onChangeText={(name) => set({ name })}
      />
      <Label subtle size={14}>
        {text(
          'اختار المكوّن ني أو مطبوخ، زي ما وزنته. واكتب الزيت اللي بيفضل في الأكل بس، وما تضيفوش مرتين.',
          'For each ingredient, choose raw or cooked, as you weighed it. Enter only the oil that stays in the food, and count it once.',
        )}
      </Label>
      {ingredients.map((ingredient, place) => (
        <IngredientRow
          // biome-ignore lint/suspicious/noArrayIndexKey: a food may be there twice
          key={place}
          ingredient={ingredient}
          onGrams={(grams) =>
            set({
              ingredients: ingredients.map((each) => (each === ingredient ? { ...ingredient, grams } : each)),
            })
          }
          onRemove={() => set({ ingredients: ingredients.filter((other) => other !== ingredient) })}
        />
      ))}
      <IngredientSearch
        onPick={(food) => set({ ingredients: [...ingredients, { food, grams: FIRST_GRAMS }] })}
      />
      <Row style={{ alignItems: 'flex-end', gap: 10 }}>
        <Field
          label={text('الوزن بعد الطبخ (جم)', 'Weight after cooking (g)')}
          keyboardType="decimal-pad"
          value={draft.cookedYield}
          onChangeText={(cookedYield) => set({ cookedYield })}
        />
        <Field
          label={text('عدد الحصص', 'Number of servings')}
          keyboardType="decimal-pad"
          value={draft.servings}
          onChangeText={(servings) => set({ servings })}
        />
      </Row>
      <Field
        multiline
        label={text('ملاحظات الطبخ', 'Cooking notes')}
        maxLength={2000}
        value={draft.note}
        onChangeText={(note) => set({ note })}
      />
      <Preview draft={draft} />
      <Label subtle size={13}>
        {text(
          'لو قيمة ناقصة في مكوّن واحد، بتبقى ناقصة في الوصفة كلها. الأرقام دي تقدير، ومسببات الحساسية راجعها بنفسك.',
          "A value that's missing for one ingredient is missing for the whole recipe. These numbers are estimates. Check the ingredients for allergens yourself.",
        )}
      </Label>
      {isRefused && (
        <Notice
          tone="error"
          text={text(
            'راجع الاسم والمكونات ووزن كل مكوّن بالجرام والوزن النهائي وعدد الحصص. لو غيّرت الوصفة على جهاز تاني، افتحها من جديد.',
            'Check the name, the ingredients and their grams, the final weight and the servings. If you changed the recipe on another device, open it again.',
          )}
        />
      )}
      <Button title={text('احفظ الوصفة', 'Save recipe')} onPress={save} />
      <Button variant="ghost" title={text('إلغاء التعديل', 'Discard changes')} onPress={onClose} />
    </Section>
  );
}

type IngredientRowProps = {
  readonly ingredient: DraftIngredient;
  readonly onGrams: (grams: string) => void;
  readonly onRemove: () => void;
};

/**
 * Holds no state. The grams go up as raw text, and the parent finds the entry to change by object
 * identity and not by food id, so the same food listed twice remains two separate entries.
 */
function IngredientRow({ ingredient: { food, grams }, onGrams, onRemove }: IngredientRowProps) {
  const { locale, text } = useDisplay();
  // Also read out as part of the grams field's label, since several rows have a field that is
  // otherwise named the same.
  const title = withFoodState(foodName(food, locale), food, locale);
  const gramsText = text('جرام', 'Grams');
  return (
    <View style={{ gap: 6 }}>
      <Label bold size={15}>
        {title}
      </Label>
      <AllergenWarning foods={[food]} />
      <Row style={{ gap: 8 }}>
        <Field
          aria-label={spokenLabel(gramsText, title)}
          placeholder={gramsText}
          keyboardType="decimal-pad"
          value={grams}
          onChangeText={onGrams}
        />
        <Button compact variant="ghost" title={text('شيل', 'Remove')} onPress={onRemove} />
      </Row>
    </View>
  );
}

function IngredientSearch({ onPick }: { readonly onPick: (food: DraftIngredient['food']) => void }) {
  const { text } = useDisplay();
  const foods = useAppState(appFoods);
  const country = useAppState((state) => nutritionPrefs(state, new Date().toISOString()).country);
  const [typed, setTyped] = useState('');
  // The field follows every key at once, while the search may lag behind and run on a slightly
  // older text, which keeps typing smooth.
  const query = useDeferredValue(typed);
  // A blank query gives an empty list without searching. The foods and the country are
  // dependencies too, so the results follow a change in either of them.
  const found = useMemo(() => {
    if (query.trim() === '') return [];
    // Lentils are wanted here before lentil soup.
    const isDish = ({ meta }: FoodRecord) => Number(meta?.kind === 'dish');
    // Asks for far more than is shown, because a plain food ranked below several dishes would
    // otherwise be cut off before the sort could lift it. The sort is stable, so search order
    // holds within each group: dish A, food B, dish C, food D becomes B, D, A, C, and only then
    // are the first six taken.
    return searchFoodsV2(query, foods, { country, limit: 100 })
      .map(({ food }) => food)
      .sort((one, other) => isDish(one) - isDish(other))
      .slice(0, MOST_FOUND);
  }, [query, foods, country]);
  return (
    <View style={{ gap: 6 }}>
      <Field
        inColumn
        label={text('دوّر على مكوّن تضيفه', 'Search to add an ingredient')}
        value={typed}
        onChangeText={setTyped}
      />
      {found.map((food) => (
        <Found
          key={food.id}
          food={food}
          onPick={() => {
            // Clearing the text empties the results as well, so the next ingredient starts from a
            // blank search.
            onPick(food);
            setTyped('');
          }}
        />
      ))}
    </View>
  );
}

function Found({ food, onPick }: { readonly food: FoodRecord; readonly onPick: () => void }) {
  const { locale } = useDisplay();
  const title = withFoodState(foodName(food, locale), food, locale);
  const warning = useAllergenWarning([food]);
  // The filter drops an absent warning, so the title doesn't end in a lone separator.
  return <InlineAction icon="add" title={[title, warning].filter(Boolean).join(' · ')} onPress={onPick} />;
}

/** What a serving comes to, as soon as the recipe is whole. */
function Preview({ draft }: { readonly draft: RecipeDraft }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // Runs again for each new draft object, thus after every edit. The id is a fixed word because
  // this recipe is only calculated with and then thrown away. When recipeOf gives nothing, that
  // passes through and the preview renders nothing.
  const totals = useMemo(() => {
    const recipe = recipeOf(draft, { now: new Date().toISOString(), newId: () => 'draft' });
    return recipe && calculateUserRecipe(recipe);
  }, [draft]);
  if (!totals) return null;
  const { perServing, servingGrams } = totals;
  // A null amount is unknown and shows as a dash, while a real zero is still written as a number.
  const value = (amount: number | null, decimals = 0) =>
    amount === null ? '—' : number(amount, locale, decimals);
  const line = [
    `${text('للحصة', 'Per serving')}: ${value(servingGrams, 1)} ${text('جم', 'g')}`,
    filled('{kcal} سعرة', '{kcal} kcal', { kcal: value(perServing.energyKcal) }),
    `${value(perServing.proteinG, 1)} ${text('جم بروتين', 'g protein')}`,
  ].join(' · ');
  return <Label weight="semibold">{line}</Label>;
}

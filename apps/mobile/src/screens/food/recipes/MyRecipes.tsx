/*
 * Runs the list of saved recipes, with one editor above it for a new or an existing recipe.
 * `draft` decides whether the editor shows: `open` fills it, the editor replaces it on each
 * change, and closing or saving clears it. The cards share one servings field. A single `told`
 * message serves the whole screen and appears in the card whose id it carries, or above the list
 * if it has none.
 */
import { parseNumeric } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import {
  draftOf,
  NEW_RECIPE,
  type RecipeDraft,
  withoutRecipe,
} from '../../../domain/nutrition/meals/recipes';
import { MAX_RECIPES } from '../../../state/nutrition';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { foodName } from '../../../ui/food/food-name';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { Field } from '../../../ui/page/Field';
import { isSaved } from '../../../ui/plan/is-saved';
import { RecipeCard } from './RecipeCard';
import { RecipeEditor } from './RecipeEditor';
import type { Told } from './told';

/** `onTop` shows the page's top, where the editor is. */
export function MyRecipes({ onTop }: { readonly onTop: () => void }) {
  const { locale, text } = useDisplay();
  const { update } = useAppActions();
  const recipes = useAppState(({ userRecipes }) => userRecipes) ?? [];
  // Undefined means the editor is closed. While it's set, the button for a new recipe is hidden
  // and the cards get no `onEdit`, so a draft can't be overwritten from the list.
  const [draft, setDraft] = useState<RecipeDraft>();
  // Kept as text so that a half-typed number can stand in the field. It's parsed on each render,
  // within 0.1 to 1000, and the cards get null when that gives no number.
  const [typedServings, setTypedServings] = useState('1');
  /** Of the recipe with this id; of the editor, which has closed, without one. */
  const [told, setTold] = useState<Told & { readonly id?: string }>();
  // Also closes the editor, when called with undefined. The old message goes either way, and the
  // page moves up because the press may come from a card far down the list.
  const open = (next: RecipeDraft | undefined) => {
    setDraft(next);
    setTold(undefined);
    onTop();
  };
  // A failed save ends here without a success message. The message has no id because the recipe's
  // card is gone with it, so it shows above the list, and the page moves there.
  const remove = async (id: string) => {
    if (!(await isSaved(update((state) => withoutRecipe(state, id))))) return;
    setTold({
      text: text(
        'الوصفة اتمسحت. الوجبات اللي سجّلتها منها بتفضل زي ما هي.',
        'Recipe deleted. Meals you logged from it stay as they are.',
      ),
    });
    onTop();
  };
  const newRecipe = text('وصفة جديدة', 'New recipe');
  // With no recipes and no draft, the empty state offers the first one. Below `MAX_RECIPES` a
  // button does, and from the limit on a notice takes its place. The servings field needs at least
  // one recipe to apply to.
  return (
    <>
      {draft && (
        <RecipeEditor
          draft={draft}
          onChange={setDraft}
          onClose={() => open(undefined)}
          onSaved={() => {
            // This must come first, because `open` clears `told`. The other way round, the message
            // would be wiped before it was ever shown.
            open(undefined);
            setTold({
              text: text(
                'الوصفة اتحفظت. الوجبات القديمة بتفضل زي ما كانت.',
                'Recipe saved. Meals you logged before stay as they were.',
              ),
            });
          }}
        />
      )}
      {told && told.id === undefined && <Notice tone="success" text={told.text} />}
      {!draft && recipes.length === 0 && (
        <EmptyState
          icon="book"
          body={text(
            'احفظ أول وصفة عشان تكرّرها من غير ما تكتب المكونات تاني.',
            'Save your first recipe to repeat it without entering the ingredients again.',
          )}
          primary={newRecipe}
          onPrimary={() => open(NEW_RECIPE)}
        />
      )}
      {recipes.length > 0 && (
        <>
          {!draft && recipes.length < MAX_RECIPES && (
            <Button secondary icon="add" title={newRecipe} onPress={() => open(NEW_RECIPE)} />
          )}
          {recipes.length >= MAX_RECIPES && (
            <Notice
              text={text(
                'وصلت لـ٥٠ وصفة، وده الحد. امسح واحدة عشان تضيف جديدة.',
                'You have 50 recipes, which is the limit. Delete one to add another.',
              )}
            />
          )}
          <Field
            inColumn
            label={text('كام حصة؟ (للتسجيل أو المشتريات)', 'How many servings? (to log or shop for)')}
            keyboardType="decimal-pad"
            value={typedServings}
            onChangeText={setTypedServings}
          />
          {recipes.map((recipe) => (
            <RecipeCard
              key={recipe.id}
              recipe={recipe}
              servings={parseNumeric(typedServings, 0.1, 1000)}
              told={told?.id === recipe.id ? told : undefined}
              // Another recipe would take the place of what is being typed.
              onEdit={draft ? undefined : () => open(draftOf(recipe, foodName(recipe, locale)))}
              onTell={(next) => setTold({ ...next, id: recipe.id })}
              onDelete={() => remove(recipe.id)}
            />
          ))}
        </>
      )}
    </>
  );
}

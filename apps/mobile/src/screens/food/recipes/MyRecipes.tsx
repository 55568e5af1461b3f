import { parseNumeric } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { draftOf, NEW_RECIPE, type RecipeDraft } from '../../../domain/nutrition/recipes';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { foodName } from '../../../ui/food/food-name';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { Field } from '../../../ui/page/Field';
import { RecipeCard } from './RecipeCard';
import { RecipeEditor } from './RecipeEditor';
import type { OnTell } from './told';

export function MyRecipes({ onTell }: { readonly onTell: OnTell }) {
  const { locale, text } = useDisplay();
  const recipes = useAppState(({ userRecipes }) => userRecipes) ?? [];
  const [draft, setDraft] = useState<RecipeDraft>();
  const [typedServings, setTypedServings] = useState('1');
  const open = (next: RecipeDraft) => {
    setDraft(next);
    onTell(undefined);
  };
  const newRecipe = text('وصفة جديدة', 'New recipe');
  return (
    <>
      {draft && (
        <RecipeEditor draft={draft} onChange={setDraft} onClose={() => setDraft(undefined)} onTell={onTell} />
      )}
      {!draft && recipes.length === 0 && (
        <EmptyState
          icon="book"
          body={text(
            'احفظ أول وصفة عشان تكررها من غير ما تدخل المكونات تاني.',
            'Save your first recipe to repeat it without entering the ingredients again.',
          )}
          primary={newRecipe}
          onPrimary={() => open(NEW_RECIPE)}
        />
      )}
      {recipes.length > 0 && (
        <>
          {!draft && <Button secondary icon="add" title={newRecipe} onPress={() => open(NEW_RECIPE)} />}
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
              onEdit={() => open(draftOf(recipe, foodName(recipe, locale)))}
              onTell={onTell}
            />
          ))}
        </>
      )}
    </>
  );
}

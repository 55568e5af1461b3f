/*
 * Shows one recipe with its figures per serving, and lets the user log it, add it to the
 * groceries, edit it or delete it. `log` and `shop` follow the same path: check the amount, save
 * through `update`, then report through `onTell`. The parent keeps that message and hands it back
 * as `told`, and it also does the editing and deleting. The card itself remembers only whether a
 * deletion has been asked for.
 */
import { number } from '@velmo/localisation';
import { calculateUserRecipe, type UserRecipe } from '@velmo/nutrition';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { groceriesFor, servingsGrams, withRecipeLogged } from '../../../domain/nutrition/meals/recipes';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { DeleteTwice } from '../../../ui/body/DeleteTwice';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { AllergenWarning } from '../../../ui/food/AllergenWarning';
import { foodName } from '../../../ui/food/food-name';
import { Row } from '../../../ui/layout/Row';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { Told } from './told';

export type RecipeCardProps = {
  readonly recipe: UserRecipe;
  /** Null while what is typed is no number of servings. */
  readonly servings: number | null;
  /**
   * Undefined when the latest message is about another recipe or none.
   */
  readonly told: Told | undefined;
  /** Absent while it can't be opened. */
  readonly onEdit: (() => void) | undefined;
  readonly onTell: (told: Told) => void;
  readonly onDelete: () => void;
};

/** A recipe, with what can be done with so many servings of it. */
export function RecipeCard({ recipe, servings, told, onEdit, onTell, onDelete }: RecipeCardProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { current, update } = useAppActions();
  const [isAsked, setIsAsked] = useState(false);
  // These figures are for one serving, whatever count is typed. The servings field renders every
  // card again with each key, and the memo spares the calculation as long as the recipe is the
  // same object.
  const { perServing, servingGrams } = useMemo(() => calculateUserRecipe(recipe), [recipe]);
  // A null amount is unknown and shows as a dash, since a 0 would claim that there is none.
  const value = (amount: number | null, decimals = 0) =>
    amount === null ? '—' : number(amount, locale, decimals);
  const facts = [
    filled('{kcal} سعرة', '{kcal} kcal', { kcal: value(perServing.energyKcal) }),
    `${value(perServing.proteinG, 1)} ${text('جم بروتين للحصة', 'g protein per serving')}`,
    `${value(servingGrams, 1)} ${text('جم', 'g')}`,
  ].join(' · ');

  const tooMuch = text('الكمية دي كبيرة. قلّل عدد الحصص.', "That's too much at once. Choose fewer servings.");
  const full = text(
    'القايمة اتملت. الأول شيل اللي اتشترى.',
    "Your list is full. First remove what you've bought.",
  );
  // Returns nothing, so `return fail(…)` both tells of the problem and ends the action.
  const fail = (problem: string) => onTell({ failed: true, text: problem });
  const log = async (count: number) => {
    // Undefined means the portion is too large. That's settled before the update, so a refused
    // amount changes nothing in the store.
    const grams = servingsGrams(recipe, count);
    if (grams === undefined) return fail(tooMuch);
    // The time is taken once, before the update, so the meal carries the moment of the press and
    // not that of the save.
    const moment = { now: new Date().toISOString(), newId: uuid };
    if (!(await isSaved(update((state) => withRecipeLogged(state, recipe, grams, moment))))) {
      return fail(text('مقدرناش نسجّلها. جرّب تاني.', "Couldn't log it. Try again."));
    }
    onTell({
      text: text(
        'حصتك اتسجّلت. لو غيّرت الوصفة بعدين، الوجبة دي هتفضل زي ما هي.',
        'Your portion is logged. If you change the recipe later, this meal stays as it is.',
      ),
    });
  };
  const shop = async (count: number) => {
    // Gives either the new items or a string with the reason for refusing: `too_much`, or else a
    // full list. It reads `current()` because the list may have changed since this card was
    // rendered.
    const items = groceriesFor(current(), recipe, count, uuid);
    if (typeof items === 'string') return fail(items === 'too_much' ? tooMuch : full);
    // Appended to the list as it is at the update, so what is already there stays. Adding a recipe
    // twice therefore adds its items twice; `Groceries` shows them through its totals.
    const added = update((state) => ({ ...state, groceryItems: [...(state.groceryItems ?? []), ...items] }));
    if (!(await isSaved(added))) {
      return fail(
        text('قايمة المشتريات ما اتحفظتش. جرّب تاني.', "Couldn't save your shopping list. Try again."),
      );
    }
    onTell({
      text: text(
        'المكونات اتضافت للمشتريات حسب عدد الحصص.',
        'The ingredients are on your shopping list, enough for the servings you chose.',
      ),
    });
  };
  // Without a number of servings, logging and shopping are disabled; the null check in each
  // handler also narrows the type to the number that `log` and `shop` take. Without `onEdit`, the
  // edit button stays but is disabled, and deletion is left out, so no recipe can be deleted while
  // the editor is open. The delete label includes the recipe's name, which tells the cards'
  // buttons apart.
  return (
    <Section>
      <Label bold size={18}>
        {foodName(recipe, locale)}
      </Label>
      <Label size={15}>{facts}</Label>
      <AllergenWarning foods={recipe.ingredients.map(({ food }) => food)} />
      <Label subtle size={13}>
        {text(
          'الحساسية: راجع كل مكوّن وعبوته؛ «مش معروف» مش معناها إنه آمن.',
          "Allergens: check every ingredient and pack. Unknown doesn't mean safe.",
        )}
      </Label>
      <Row wrap>
        <Button
          compact
          icon="add"
          title={text('سجّل', 'Log it')}
          disabled={servings === null}
          onPress={() => servings !== null && log(servings)}
        />
        <Button
          compact
          secondary
          icon="cart"
          title={text('ضيف للمشتريات', 'Add to groceries')}
          disabled={servings === null}
          onPress={() => servings !== null && shop(servings)}
        />
        <Button
          compact
          variant="ghost"
          icon="pencil"
          title={text('عدّل', 'Edit')}
          disabled={!onEdit}
          onPress={() => onEdit?.()}
        />
        {onEdit && (
          <DeleteTwice
            title={text('امسح', 'Delete')}
            label={`${text('امسح', 'Delete')} ${foodName(recipe, locale)}`}
            isAsked={isAsked}
            onAsk={setIsAsked}
            onDelete={onDelete}
          />
        )}
      </Row>
      {told && <Notice tone={told.failed ? 'error' : 'success'} text={told.text} />}
    </Section>
  );
}

/*
 * Takes the values of a food from its label and adds it to the user's own foods. The typed texts
 * and the message live with the caller, and the form only reports changes. On saving, the texts
 * are checked and turned into a food; a refusal becomes a message, and a food goes into the store
 * before the caller learns its id.
 */
import { HARAM_LABEL, type HaramReason } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { type CustomFoodTexts, customFood } from '../../../domain/nutrition/foods/custom-food';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import { uuid } from '../../../state/uuid';
import { useAppActions } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Page } from '../../../ui/page/Page';
import { isSaved } from '../../../ui/plan/is-saved';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';

export type CustomFoodFormProps = {
  readonly texts: CustomFoodTexts;
  readonly onChange: (texts: CustomFoodTexts) => void;
  /**
   * Empty while there is nothing to say; the notice is then not drawn.
   */
  readonly message: string;
  readonly onMessage: (message: string) => void;
  /**
   * Called after the food is saved, so the id can be looked up at once.
   */
  readonly onSaved: (foodId: string) => void;
  readonly onBack: () => void;
};

/** A food that the user copies from its label. */
export function CustomFoodForm({
  texts,
  onChange,
  message,
  onMessage,
  onSaved,
  onBack,
}: CustomFoodFormProps) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { current, update } = useAppActions();
  // Either the name or numbers don't hold, or the food is refused for a reason that has its own
  // label.
  const refusalText = (refusal: 'values' | HaramReason) => {
    if (refusal === 'values') {
      return text('راجع الاسم والقيم لكل ١٠٠ جم.', 'Check the name and the values per 100 g.');
    }
    const reason = name(HARAM_LABEL[refusal]);
    // The reason stands in the middle of the English sentence, so its capital is removed there.
    return filled(
      'ده مش حلال ({reason})، فمش هنضيفه.',
      "That isn't halal ({reason}), so it can't be added.",
      {
        reason: locale === 'en' ? reason.toLowerCase() : reason,
      },
    );
  };
  const save = async () => {
    // One moment serves both the preferences and the new food, so the two can't disagree.
    const now = new Date().toISOString();
    const { country } = nutritionPrefs(current(), now);
    const answer = customFood(texts, { id: uuid(), country, now });
    // Leaves before the update, so a refused food never reaches the store and the texts stay for
    // correction.
    if ('refusal' in answer) return onMessage(refusalText(answer.refusal));
    const { food } = answer;
    // The list is built from the state at the time of the update, not from the one read above, so
    // foods added in between are kept.
    const added = update((state) => ({ ...state, customFoods: [...state.customFoods, food] }));
    if (await isSaved(added)) onSaved(food.id);
  };
  // Called as a plain function and not used as a component: a component defined in here would be a
  // new type on each draw, and the field would lose its focus while typing. A change copies the
  // other texts and replaces one.
  const field = (key: keyof CustomFoodTexts, label: string) => (
    <Field
      label={label}
      value={texts[key]}
      inColumn={key === 'name' || key === 'kcal'}
      {...(key !== 'name' && { keyboardType: 'decimal-pad' as const })}
      onChangeText={(value) => onChange({ ...texts, [key]: value })}
    />
  );
  return (
    <Page edges={['bottom', 'left', 'right']} gap={14}>
      <Label subtle size={15}>
        {text(
          'انقل القيم لكل ١٠٠ جم من على الملصق، واللي مش مكتوب سيبه فاضي.',
          "Copy the values per 100 g from the label. If one isn't there, leave it empty.",
        )}
      </Label>
      {message !== '' && <Notice tone="error" text={message} />}
      {field('name', text('اسم الأكلة', 'Food name'))}
      {field('kcal', text('سعرات', 'Calories'))}
      <Row style={{ gap: 10 }}>
        {field('protein', text('بروتين', 'Protein'))}
        {field('carb', text('كارب', 'Carbs'))}
        {field('fat', text('دهون', 'Fat'))}
      </Row>
      <Button icon="checkmark" title={text('احفظ', 'Save')} onPress={save} />
      <Button variant="ghost" title={text('رجوع', 'Back')} onPress={onBack} />
    </Page>
  );
}

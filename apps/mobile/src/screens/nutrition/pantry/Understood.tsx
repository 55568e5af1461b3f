import { countMessage } from '@velmo/localisation';
import { dislikeName } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { type PantryUnderstanding, withFoodToggled } from '../../../domain/nutrition/planning/pantry';
import { pantryFood, whyLeftOut } from '../../../domain/nutrition/planning/pantry-foods';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';
import { FoodChips } from './FoodChips';
import type { PantryPartProps } from './pantry-parts';

type UnderstoodProps = PantryPartProps & { readonly understanding: PantryUnderstanding };

/** What came of the request, and what it leaves open. */
export function Understood({ pantry, understanding, onChange, ...eater }: UnderstoodProps) {
  const { name, text } = useDisplay();
  const theme = useTheme();
  const filled = useFilledText();
  const { source, ambiguous, unrecognized, safety } = understanding;
  const outcome = useOutcome(understanding);
  return (
    <View style={{ gap: 10 }}>
      {source === 'ai' && (
        <QuietPill
          icon="cloud-outline"
          title={text('اللي الـAI فهمه • راجعه', 'What the AI understood • check it')}
        />
      )}
      {outcome && <Label weight="medium">{outcome}</Label>}
      {ambiguous.map(({ name, candidateFoodIds }) => {
        const foods = candidateFoodIds
          .flatMap((id) => pantryFood(id) ?? [])
          .filter((food) => !whyLeftOut(food, eater));
        return (
          foods.length > 0 && (
            <View key={name} style={{ gap: 6 }}>
              <Label size={14}>{filled('قصدك أنهي «{name}»؟', 'Which “{name}”?', { name })}</Label>
              <FoodChips
                foods={foods}
                basket={pantry.basket}
                onToggle={(foodId) => onChange((latest) => withFoodToggled(latest, foodId))}
              />
            </View>
          )
        );
      })}
      {unrecognized.length > 0 && (
        <Label subtle size={14}>
          {filled('مش لاقيين: {names}', 'Not found: {names}', {
            names: unrecognized.map((word) => name(dislikeName(word))).join(text('، ', ', ')),
          })}
        </Label>
      )}
      {safety && (
        <Label color={accentInk(theme)}>
          {text(
            'لو عندك مرض، أو الأكل بيقلقك، اسأل دكتور أو أخصائي تغذية الأول. الكميات اللي بنقترحها تقديرية.',
            'If you have an illness or often worry about food, ask a doctor or dietitian first. The amounts we suggest are estimates.',
          )}
        </Label>
      )}
    </View>
  );
}

function useOutcome({ failed, added, clarification }: PantryUnderstanding): string | undefined {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  if (failed) {
    return text(
      'ما فهمناش الجملة. اختار المكونات من تحت.',
      "We didn't understand that. Pick the ingredients below.",
    );
  }
  if (added.length > 0) {
    return filled('ضفنا {items}. راجع الكميات تحت.', 'Added {items}. Check the amounts below.', {
      items: countMessage('items', added.length, locale),
    });
  }
  return clarification
    ? text(
        'إيه المكونات اللي عندك؟ اكتبها أو اختارها من تحت.',
        'Which ingredients do you have? Type or pick them below.',
      )
    : undefined;
}

import { useDisplay } from '../../../display/display-context';
import { setTrendConsent, trendEligibleState } from '../../../domain/nutrition/targets/trend-consent';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useNow } from '../../../ui/use-now';
import type { ChangeAndTell } from './change-and-tell';
import { useNotSaved } from './use-not-saved';

/** Whether there may be suggestions at all. */
export function ConsentRow({ change }: { readonly change: ChangeAndTell }) {
  const { text } = useDisplay();
  const now = useNow();
  const failed = useNotSaved();
  const isEligible = useAppState((state) => trendEligibleState(state, now));
  const isOn = useAppState(
    ({ nutritionReview }) => nutritionReview?.settings.trendConsent?.status === 'granted',
  );
  const isBodyKnown = useAppState(({ nutritionBody }) => nutritionBody !== undefined);
  if (!isEligible) {
    return (
      <>
        <Label size={15}>
          {text(
            'بنقترح تعديل السعرات على حسب اتجاه وزنك، للبالغين اللي بيستخدموا الأهداف الذكية بس. ومش بنقترحه في الحمل ولا الرضاعة، ولا مع حالة صحية أو علاج محتاجين متابعة مختص.',
            "Only adults who use smart targets get calorie suggestions from their weight trend. We don't give any during pregnancy, while breastfeeding, or with an illness or treatment that needs a doctor's advice.",
          )}
        </Label>
        {!isBodyKnown && (
          <Button
            compact
            secondary
            title={text('كمّل بياناتي', 'Add my details')}
            onPress={() => openPath('/nutrition-setup')}
          />
        )}
      </>
    );
  }
  return (
    <ToggleRow
      title={text('اقترح تعديل السعرات من اتجاه وزني', 'Suggest calorie changes from my weight trend')}
      subtitle={text('كل تعديل بموافقتي', 'Each change needs my OK')}
      value={isOn}
      testID="review.consent"
      onValueChange={(granted) =>
        change((state) => setTrendConsent(state, granted, new Date().toISOString()), { failed })
      }
    />
  );
}

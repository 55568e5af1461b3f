import type { NutritionReviewSettings } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { hasComputedTargets, withoutComputedTargets } from '../../../domain/nutrition/targets/special-care';
import { emptyNutritionReview } from '../../../domain/nutrition/targets/trend-consent';
import type { AppState } from '../../../state/app-state';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { Collapsible } from '../../../ui/food/Collapsible';
import { linkTo } from '../../../ui/open-path';
import type { ChangeAndTell } from './change-and-tell';
import { useNotSaved } from './use-not-saved';

type Switch = keyof Pick<NutritionReviewSettings, 'pause' | 'fasting' | 'specialContext'>;

/** What makes a trend useless for now, or leaves the targets to a professional. */
export function ReviewSettings({ change }: { readonly change: ChangeAndTell }) {
  const { text } = useDisplay();
  const failed = useNotSaved();
  const settings = useAppState(({ nutritionReview }) => nutritionReview?.settings);
  const isEstimated = useAppState(hasComputedTargets);
  const removed = text(
    'شلنا الأهداف اللي حسبناها. اكتب الأرقام اللي حدّدها دكتورك أو أخصائي التغذية.',
    'We removed the targets that we calculated. Enter the numbers from your doctor or dietitian.',
  );
  const row = (field: Switch, title: string) => (
    <ToggleRow
      title={title}
      value={settings?.[field] ?? false}
      testID={`review.${field}`}
      onValueChange={(isOn) =>
        change((state) => withSetting(state, field, isOn), {
          failed,
          ...(field === 'specialContext' && isOn && isEstimated && { done: removed }),
        })
      }
    />
  );
  return (
    <Collapsible
      testID="review.settings"
      title={text('هدفك والحالات الخاصة', 'Your target and special cases')}
      sub={text('وقف مؤقت، صيام، متابعة مختص', 'Pause, fasting, medical care')}
    >
      {row(
        'pause',
        text(
          'وقّف المراجعة مؤقتاً (مرض، سفر، احتباس مية، أو ميزان جديد)',
          'Pause the check (illness, travel, water retention, or a new scale)',
        ),
      )}
      {row('fasting', text('صيام أو تغيّر كبير في مواعيد الأكل', 'Fasting, or a big change in mealtimes'))}
      {row(
        'specialContext',
        text('حالة صحية أو علاج محتاج مختص', "An illness or treatment that needs a doctor's advice"),
      )}
      <Button
        compact
        secondary
        title={text('هدفك جاي منين؟', 'Where your target comes from')}
        onPress={linkTo('/nutrition-targets')}
      />
    </Collapsible>
  );
}

function withSetting(state: AppState, field: Switch, isOn: boolean): AppState {
  const review = state.nutritionReview ?? emptyNutritionReview();
  // Whoever is in a professional's care doesn't go on with numbers that the app worked out.
  const kept = field === 'specialContext' && isOn ? withoutComputedTargets(state) : state;
  return { ...kept, nutritionReview: { ...review, settings: { ...review.settings, [field]: isOn } } };
}

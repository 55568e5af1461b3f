import { CATEGORY_NAMES, CUISINE_NAMES, type FoodRecord, GROUP_NAMES, gradeFood } from '@velmo/nutrition';
import { useMemo } from 'react';
import { useDisplay } from '../../../display/display-context';
import { foodName } from '../../../ui/food/food-name';
import { DockedPage } from '../../../ui/page/DockedPage';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Label } from '../../../ui/text/Label';
import { useLogTarget } from '../use-log-target';
import { GradeSection } from './GradeSection';
import { LogFoot } from './LogFoot';
import { MoreAbout } from './MoreAbout';
import { PortionSection } from './PortionSection';
import { Summary } from './Summary';
import { usePortion } from './use-portion';

export function FoodPage({ food }: { readonly food: FoodRecord }) {
  const { locale, name } = useDisplay();
  const target = useLogTarget();
  const portion = usePortion(food);
  const grade = useMemo(() => gradeFood(food), [food]);
  const { cuisine = '', group = '' } = food.meta ?? {};
  const kinds = [CUISINE_NAMES[cuisine], CATEGORY_NAMES[group] ?? GROUP_NAMES[group]];
  return (
    <DockedPage edges={['bottom', 'left', 'right']} gap={16}>
      <NavTitle
        title={foodName(food, locale)}
        sub={kinds.flatMap((kind) => (kind ? name(kind) : [])).join(' · ')}
      />
      <Summary food={food} portion={portion} />
      <PortionSection food={food} portion={portion} />
      <LogFoot food={food} grams={portion.grams} target={target} />
      {grade.grade !== null && <GradeSection food={food} grade={grade} onward={target.onward} />}
      <MoreAbout food={food} portion={portion} />
      <SourceLine food={food} />
    </DockedPage>
  );
}

/** Where its values come from. The user knows where their own do. */
function SourceLine({ food: { source, reviewStatus } }: { readonly food: FoodRecord }) {
  const { text } = useDisplay();
  const fromTables =
    source.quality === 'recipe_estimate'
      ? text('وصفة تقديرية • بيانات USDA FoodData Central', 'Recipe estimate · USDA FoodData Central data')
      : 'USDA FoodData Central';
  const line = source.sourceDescription ?? (reviewStatus === 'user_owned' ? undefined : fromTables);
  if (!line) return null;
  return (
    <Label subtle center size={12}>
      {line}
    </Label>
  );
}

/*
 * Lays out the weekly summary page. The insights are read once here and handed down as props, so
 * the parts describe the same week. The number of logged days decides how much is concluded from
 * them: below the threshold the headline gives way to a request for more days and the tips are
 * left out, while risks, portions and missing data are still shown.
 */
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { linkTo } from '../../../ui/open-path';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Page } from '../../../ui/page/Page';
import { Label } from '../../../ui/text/Label';
import { ENOUGH_DAYS, useWeeklyInsights } from '../use-weekly-insights';
import { FewDays } from './FewDays';
import { Headline } from './Headline';
import { MissingData } from './MissingData';
import { Portions } from './Portions';
import { Risks } from './Risks';
import { Tips } from './Tips';

/** The user's week of food: what it lacked, what would better it, and how sure all that is. */
export function NutritionInsights() {
  const { text } = useDisplay();
  const {
    insights: { loggedDays, meals, eaten, risks, tips, range, missing },
  } = useWeeklyInsights();
  // Reaching the threshold exactly is enough. The flag also goes to the risks, where an empty list
  // reads as nothing unusual when it is true, and as too little data when it is false.
  const isEnough = loggedDays >= ENOUGH_DAYS;
  return (
    <Page edges={['left', 'right', 'bottom']}>
      <NavTitle
        title={text('ملخص الأسبوع', 'Weekly summary')}
        sub={text(
          'آخر ٧ أيام قبل النهارده، مقارنة بالأسبوع اللي قبلها',
          'The 7 days before today, compared with the week before',
        )}
      />
      <View style={{ gap: 6 }}>
        {isEnough ? <Headline risks={risks} eaten={eaten} /> : <FewDays loggedDays={loggedDays} />}
        <Label subtle size={14}>
          {text('موبايلك هو اللي حسب ده كله.', 'Calculated on your phone.')}
        </Label>
      </View>
      <Risks risks={risks} isEnough={isEnough} />
      {/* One glass of tea is no habit. */}
      {isEnough && <Tips tips={tips} />}
      <Portions range={range} meals={meals} />
      <MissingData missing={missing} />
      <Button
        secondary
        icon="person-outline"
        title={text('اطلب مراجعة من أخصائي التغذية بتاعك', 'Ask your dietitian to check this')}
        onPress={linkTo('/nutrition-dietitian')}
      />
      <Label subtle center size={13}>
        {text(
          'ده تقدير مش تشخيص. لو عندك أعراض أو مرض اسأل دكتور.',
          'This is an estimate, not a diagnosis. If you have symptoms or an illness, ask a doctor.',
        )}
      </Label>
    </Page>
  );
}

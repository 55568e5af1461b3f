/*
 * Explains that nutrition is switched off, lists what returns with it, and offers to switch it on.
 * The button changes a single flag in the store. The food tab reads that flag and swaps this page
 * for the day's food, so nothing here navigates. Header title and dot are the same as on the day's
 * page, which keeps the tab recognisable in both states.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppActions } from '../../store/app-context';
import { LitMascot } from '../../ui/coach/LitMascot';
import { Button } from '../../ui/controls/Button';
import { Divider } from '../../ui/controls/Divider';
import { Section } from '../../ui/controls/Section';
import { IconCircle } from '../../ui/food/IconCircle';
import { useKivoOn } from '../../ui/guide/persona';
import { Icon } from '../../ui/icon/Icon';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { Page } from '../../ui/page/Page';
import { isSaved } from '../../ui/plan/is-saved';
import { TabHeader } from '../../ui/tab-header/TabHeader';
import { TAB_TITLES } from '../../ui/tab-header/tab-titles';
import { useKivoDot } from '../../ui/tab-header/use-kivo-dot';
import { trackControl } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

/** Stands in the tab of who has switched nutrition off. */
export function NutritionOff() {
  const { name, text } = useDisplay();
  const { muted } = useTheme();
  const { update } = useAppActions();
  // Without Kivo the page shows a plain icon, so the mascot doesn't appear for those who have it
  // off.
  const isKivoOn = useKivoOn();
  const suggestion = useKivoDot();
  // The rest of the state is copied as it is, which keeps the promise further down that logged
  // food stays. Whoever adds a reset here has to change that text too.
  const enable = () => {
    // Counted before the update, so the press is recorded whatever becomes of the save.
    trackControl('nutrition_enable_food_tab');
    // The flag is set to true outright and not toggled, so a second press changes nothing more.
    // The food tab compares with false, which means that an unset flag also counts as on.
    isSaved(update((state) => ({ ...state, nutritionEnabled: true })));
  };
  return (
    <Page
      edges={['top', 'left', 'right']}
      header={<TabHeader title={name(TAB_TITLES.food)} suggestion={suggestion} />}
    >
      <View testID="food.disabled" style={{ alignItems: 'center', gap: 10 }}>
        {isKivoOn ? (
          <LitMascot mood="idle" size={120} interactive={false} animated={false} />
        ) : (
          <IconCircle icon="restaurant" color={muted} size={72} />
        )}
        <Label bold center size={24} role="heading">
          {text('الأكل والسعرات مقفولين', 'Nutrition is off')}
        </Label>
        <Label subtle center>
          {text(
            'انت قفلت «اعرض الأكل والسعرات» من الإعدادات، فمش بنعرض سعرات ولا خطة أكل في الرئيسية ولا عند كيفو.',
            "You turned off “Show nutrition” in Settings, so Home and Kivo don't show calories or meal plans.",
          )}
        </Label>
      </View>
      <Section>
        <Label weight="semibold" role="heading">
          {text('لما تشغّل الأكل والسعرات، هيرجعلك:', 'Turn nutrition on, and you get these back:')}
        </Label>
        <Line icon="pie-chart">{text('سعرات وماكروز النهارده', "Today's calories and macros")}</Line>
        <Line icon="camera">
          {text('التسجيل بالبحث والصورة والباركود', 'Logging by search, photo and barcode')}
        </Line>
        <Line icon="calendar">
          {text('خطة أكل الأسبوع والمشتريات', "The week's meal plan and groceries")}
        </Line>
        <Divider />
        <Line icon="lock-closed-outline">
          {text('اللي سجّلته قبل كده محفوظ زي ما هو.', "What you've already logged stays as it is.")}
        </Line>
      </Section>
      <Button
        icon="power"
        title={text('شغّل الأكل والسعرات', 'Turn nutrition on')}
        testID="food.enable"
        onPress={enable}
      />
      <Label subtle center size={13}>
        {text(
          'أو من: أنا ← الإعدادات ← الأكل ← «اعرض الأكل والسعرات»',
          'Or: Me → Settings → Food → “Show nutrition”',
        )}
      </Label>
    </Page>
  );
}

/**
 * One line of the list: an icon with its text. The child is a string because it goes into a single
 * label, which takes the width left beside the icon and wraps there.
 */
function Line({ icon, children }: { readonly icon: IconName; readonly children: string }) {
  const { muted } = useTheme();
  return (
    <Row>
      <Icon name={icon} size={20} color={muted} />
      <Label size={15} style={{ flex: 1 }}>
        {children}
      </Label>
    </Row>
  );
}

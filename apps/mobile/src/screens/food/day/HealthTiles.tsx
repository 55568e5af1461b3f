import { number, spokenLabel } from '@velmo/localisation';
import { qualityAdjustedProtein } from '@velmo/nutrition';
import { useMemo } from 'react';
import { useDisplay } from '../../../display/display-context';
import { nutrientsToWatch } from '../../../domain/nutrition/reviews/nutrients-to-watch';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { NUTRIENT_INFO } from '../../../ui/food/nutrients';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useListed } from '../../../ui/text/use-listed';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { useShownDay } from '../shown-day';

/** How the week's food does on what calories don't tell. */
export function HealthTiles() {
  return (
    <Row style={{ alignItems: 'stretch' }}>
      <MicrosTile />
      <ProteinTile />
    </Row>
  );
}

function MicrosTile() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const listed = useListed();
  const { today } = useShownDay();
  const eater = useAppState(
    ({ meals, supplementLogs, customSupplements, nutritionBody, profile, targets, nutritionPlan }) => ({
      ...{ meals, supplementLogs, customSupplements, nutritionBody, profile },
      ...{ targets, nutritionPlan },
    }),
  );
  const toWatch = useMemo(() => nutrientsToWatch(eater, today), [eater, today]);
  const names = (toWatch ?? []).slice(0, 2).map((key) => text(NUTRIENT_INFO[key].ar, NUTRIENT_INFO[key].en));
  const count = toWatch?.length ?? 0;
  return (
    <HealthTile
      testID="food.tile.micros"
      title={text('فيتامينات ومعادن • آخر ٧ أيام', 'Vitamins & minerals · last 7 days')}
      value={
        toWatch === null
          ? text('سجّل أكتر', 'Log more')
          : count === 0
            ? text('كله كويس', 'All good')
            : filled('محتاج مراجعتك: {count}', 'Worth a look: {count}', { count: plainIn(locale, count) })
      }
      sub={names.length > 0 ? listed(names) : text('شوف التفاصيل', 'See details')}
    />
  );
}

function ProteinTile() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { isToday, meals } = useShownDay();
  const { totalG, usableG } = useMemo(
    () => qualityAdjustedProtein(meals.flatMap(({ components }) => components)),
    [meals],
  );
  return (
    <HealthTile
      testID="food.tile.protein"
      title={
        isToday
          ? text('جودة البروتين النهارده', 'Protein quality today')
          : text('جودة البروتين', 'Protein quality')
      }
      value={
        usableG === undefined
          ? number(null, locale)
          : filled('{usable} من {total} جم', '{usable} of {total} g', {
              usable: plainIn(locale, usableG),
              total: plainIn(locale, totalG),
            })
      }
      sub={
        totalG > 0 && usableG === undefined
          ? text('مفيش بيانات كفاية', 'Not enough data')
          : text('اللي جسمك يقدر يستفيد منه', 'What your body can use')
      }
    />
  );
}

type HealthTileProps = {
  readonly title: string;
  readonly value: string;
  readonly sub: string;
  readonly testID: string;
};

function HealthTile({ title, value, sub, testID }: HealthTileProps) {
  const { largeMode } = useDisplay();
  const { surface } = useTheme();
  const lines = largeMode ? undefined : 2;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, value, sub)}
      testID={testID}
      onPress={() => openPath('/nutrition-micros')}
      style={({ pressed }) => ({
        flex: 1,
        gap: 4,
        padding: 14,
        borderRadius: radius.lg,
        backgroundColor: surface,
        opacity: pressed ? 0.75 : 1,
      })}
    >
      <Label subtle size={13} numberOfLines={lines}>
        {title}
      </Label>
      <Label bold size={20}>
        {value}
      </Label>
      <Label subtle size={13} numberOfLines={lines}>
        {sub}
      </Label>
    </Pressable>
  );
}

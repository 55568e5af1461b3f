/*
 * Lays out three equal tiles in a row, each with a colour dot, a name and the day's target in
 * grams. Names, colours and glosses are looked up by the same key as the target, so a tile cannot
 * mix two nutrients. Each tile is one accessible element, so a screen reader takes its texts
 * together. Amounts are rounded to whole grams one by one: 152.6 shows as 153.
 */
import { number } from '@velmo/localisation';
import type { NutritionTargets } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { MACRO_COLORS, MACRO_GLOSS, MACRO_NAMES } from '../../ui/food/macros';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';

type MacroTilesProps = {
  readonly targets: NutritionTargets;
  /** Says what each is good for. */
  readonly hasGloss?: boolean | undefined;
};

/** The grams of protein, carbs and fat that a day aims at. */
export function MacroTiles({ targets, hasGloss = false }: MacroTilesProps) {
  const { locale, text } = useDisplay();
  // Colours the tiles' background; the dots take theirs from the shared macro table instead of the
  // theme.
  const { surface2 } = useTheme();
  return (
    <Row style={{ alignItems: 'stretch', gap: 8 }}>
      {(['proteinG', 'carbG', 'fatG'] as const).map((macro) => (
        <View
          key={macro}
          accessible
          style={{
            flex: 1,
            alignItems: 'center',
            gap: 2,
            paddingHorizontal: 4,
            paddingVertical: 12,
            borderRadius: radius.md,
            backgroundColor: surface2,
          }}
        >
          <Row style={{ gap: 5 }}>
            <View style={{ width: 8, height: 8, borderRadius: 4, backgroundColor: MACRO_COLORS[macro] }} />
            <Label subtle size={13}>
              {text(MACRO_NAMES[macro].ar, MACRO_NAMES[macro].en)}
            </Label>
          </Row>
          <Label bold size={19} numberOfLines={1} adjustsFontSizeToFit>
            {[number(Math.round(targets[macro]), locale), text('جم', 'g')].join(' ')}
          </Label>
          {hasGloss && (
            <Label subtle center size={12}>
              {text(MACRO_GLOSS[macro].ar, MACRO_GLOSS[macro].en)}
            </Label>
          )}
        </View>
      ))}
    </Row>
  );
}

/*
 * Lists the nutrients whose amounts are uncertain because logged foods lack data, then the foods
 * without any vitamin or mineral data. Entries are capped first and then grouped, so that
 * nutrients with the same share and the same foods take one row. Nothing is rendered when both
 * lists are empty.
 */
import type { MissingMicroReport, UntoldFood } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Section } from '../../../ui/controls/Section';
import { foodName } from '../../../ui/food/food-name';
import { NUTRIENT_INFO, type NutrientInfo } from '../../../ui/food/nutrients';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useListed } from '../../../ui/text/use-listed';
import { useTheme } from '../../../ui/theme/use-theme';
import { TitleWithTag } from './TitleWithTag';

/**
 * Counts nutrients, not rows: six entries that share their foods end up as a single row. The list
 * of foods without micronutrient data has no such cap.
 */
const MAX_ENTRIES = 6;
/**
 * Widened to string keys so that a nutrient without an entry can be handled: the row then shows
 * its raw id in both languages.
 */
const NUTRIENTS: Readonly<Record<string, NutrientInfo>> = NUTRIENT_INFO;

/** What nobody knows of the logged food. */
export function MissingData({
  missing: { entries, noMicroFoods },
}: {
  readonly missing: MissingMicroReport;
}) {
  const { locale, name, text } = useDisplay();
  const { muted } = useTheme();
  const filled = useFilledText();
  const listed = useListed();
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (entries.length + noMicroFoods.length === 0) return null;
  // Duplicates are dropped by the displayed name, not by id, so two foods that read alike in the
  // current language are named once.
  const namesOf = (foods: readonly UntoldFood[]) =>
    [...new Set(foods.map((food) => foodName(food, locale)))].join(text('، ', ', '));
  return (
    <View style={{ gap: 12 }}>
      <TitleWithTag
        title={text('بيانات ناقصة', 'Missing data')}
        tag={text('مش معروف', 'Unknown')}
        tone="muted"
      />
      <Section style={{ gap: 10 }}>
        <Label size={15}>
          {text(
            'بنجمع القيم اللي نعرفها بس. والأكل اللي قيمه ناقصة ممكن يغيّر المقارنة.',
            'We add up only the amounts we know, so foods without data can make the comparison less exact.',
          )}
        </Label>
        {alikeTogether(entries.slice(0, MAX_ENTRIES)).map(({ nutrients, unknownShare, foods }) => (
          <Row key={nutrients[0]} style={{ alignItems: 'flex-start', gap: 8 }}>
            <Icon name="help-circle-outline" size={18} color={muted} />
            <Label subtle size={14} style={{ flex: 1 }}>
              {filled(
                '{nutrient}: {percent}٪ من السعرات جاية من أكل مفيش عنه بيانات ({foods})',
                '{nutrient}: {percent}% of your calories come from foods without data ({foods})',
                {
                  nutrient: listed(
                    nutrients.map((nutrient) => name(NUTRIENTS[nutrient] ?? { ar: nutrient, en: nutrient })),
                  ),
                  percent: Math.round(unknownShare * 100),
                  foods: namesOf(foods),
                },
              )}
            </Label>
          </Row>
        ))}
        {noMicroFoods.length > 0 && (
          <Label size={14}>
            {filled(
              'أكل من غير بيانات فيتامينات ومعادن: {foods}. لو معاك الملصق، صوّره من «باركود».',
              'Foods with no vitamin or mineral data: {foods}. If you have the pack, open “Barcode” and take a photo of its label.',
              { foods: namesOf(noMicroFoods) },
            )}
          </Label>
        )}
      </Section>
    </View>
  );
}

type Untold = MissingMicroReport['entries'][number];

/** What the same foods don't tell is said in one line. */
function alikeTogether(entries: readonly Untold[]) {
  // The key holds the exact share and the food ids in their given order. The same foods in another
  // order, or a slightly different share, make a separate row.
  const keyOf = ({ unknownShare, foods }: Untold) =>
    [unknownShare, ...foods.map(({ foodId }) => foodId)].join(' ');
  // A Set keeps insertion order, so rows follow the first entry of each group. If iron and zinc
  // both have share 0.25 from the same two foods, one row results with both nutrients and 25%. The
  // slice yields the group's first entry as a list of one, which flatMap unwraps.
  return [...new Set(entries.map(keyOf))].flatMap((key) => {
    const alike = entries.filter((entry) => keyOf(entry) === key);
    return alike.slice(0, 1).map((first) => ({ ...first, nutrients: alike.map(({ nutrient }) => nutrient) }));
  });
}

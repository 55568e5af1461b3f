/*
 * Draws the sheet that opens on one micronutrient: the reference amount, the limits of the data
 * and, where it fits, food advice. The caller opens it by passing a row and closes it by clearing
 * that row in onClose. NutrientSheet picks the advice from the nutrient and its status, while
 * Comparison and UnknownFoods turn the assessment and the missing-data report into sentences. The
 * food sentences at the bottom carry placeholders that are left to useNamedFoods.
 */
import type { LocalizedText } from '@velmo/contracts';
import type { MicronutrientAssessment, MissingMicroReport } from '@velmo/nutrition';
import { useDisplay } from '../../../display/display-context';
import { foodName } from '../../../ui/food/food-name';
import { NUTRIENT_INFO } from '../../../ui/food/nutrients';
import { useNamedFoods } from '../../../ui/food/use-named-foods';
import { Sheet } from '../../../ui/page/Sheet';
import { useLastKnown } from '../../../ui/page/use-last-known';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { Boosters } from './Boosters';
import { UpperLevel } from './UpperLevel';
import { useAmount } from './use-amount';

type NutrientSheetProps = {
  /** The nutrient that it explains; closed without one. */
  readonly row: MicronutrientAssessment | undefined;
  /** Which logged foods don't tell what they have. A plan has none. */
  readonly missing: MissingMicroReport | undefined;
  /**
   * Also handed to Boosters as onLeave, so it has to clear the row whichever of the two calls it.
   */
  readonly onClose: () => void;
};

/** What a nutrient is for, how much of it one needs, and what to eat for it. */
export function NutrientSheet({ row, missing, onClose }: NutrientSheetProps) {
  const { name } = useDisplay();
  // The body is drawn from this value and visibility from row itself, so when the row is cleared
  // the sheet can be told to close while its text is still there.
  const shown = useLastKnown(row);
  if (!shown) return null;
  const { nutrient, status } = shown;
  // Who has too much of it already is sent to a doctor, not to the kitchen.
  const isWorthMore = nutrient !== 'sodiumMg' && status !== 'above_upper_limit';
  // Sodium gets LessSalt and no Boosters whatever its status. Iron above its upper limit loses
  // both Boosters and AboutIron, while vitamin D keeps AboutSun at every status.
  return (
    <Sheet visible={row !== undefined} title={name(NUTRIENT_INFO[nutrient])} onClose={onClose}>
      <Comparison row={shown} missing={missing} />
      {nutrient === 'sodiumMg' && <LessSalt />}
      {isWorthMore && <Boosters nutrient={nutrient} onLeave={onClose} />}
      {nutrient === 'vitDUg' && <AboutSun />}
      {nutrient === 'ironMg' && isWorthMore && <AboutIron />}
    </Sheet>
  );
}

type ComparisonProps = {
  readonly row: MicronutrientAssessment;
  readonly missing: MissingMicroReport | undefined;
};

function Comparison({ row, missing }: ComparisonProps) {
  const { text } = useDisplay();
  const { error } = useTheme();
  const filled = useFilledText();
  const write = useAmount();
  // This unit is the key from the nutrient table. write turns it into the label for the locale, so
  // only unitName belongs in a sentence.
  const { unit, whyAr, whyEn } = NUTRIENT_INFO[row.nutrient];
  const { amount: target, unit: unitName } = write(row.target, unit);
  return (
    <>
      <Label>{text(whyAr, whyEn)}</Label>
      <Label weight="semibold">
        {filled('الكمية المرجعية: {target} {unit} في اليوم', 'Reference amount: {target} {unit} a day', {
          target,
          unit: unitName,
        })}
      </Label>
      <Label subtle size={14}>
        {text(
          'بنقارن اللي سجّلته بالكمية المرجعية. ده مش بيقول عندك نقص ولا لأ، ولا جسمك بيستفيد قد إيه. والأكل اللي ما سجّلتوش بيغيّر النتيجة.',
          "This compares what you logged with a reference amount. It doesn't show whether you lack something, or how much your body absorbs. Food you didn't log changes the result.",
        )}
      </Label>
      <UpperLevel row={row} />
      <UnknownFoods row={row} missing={missing} />
      {row.status === 'above_upper_limit' && (
        <Label color={error}>
          {text(
            'أعلى من الحد الآمن، وغالباً من المكملات. راجع الجرعة مع دكتور أو صيدلي.',
            'Above the safe limit, usually from supplements. Check the dose with a doctor or pharmacist.',
          )}
        </Label>
      )}
    </>
  );
}

function UnknownFoods({ row, missing }: ComparisonProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // A plan passes no report, and a nutrient may have no entry in it; both end in null. An
  // unknownShare of 0.124 reads as 12 percent.
  const untold = missing?.entries.find(({ nutrient }) => nutrient === row.nutrient);
  if (!untold) return null;
  return (
    <Label subtle size={14}>
      {filled(
        '{percent}٪ من السعرات جاية من أكل بياناته ناقصة ({foods}). بنجمع القيم اللي نعرفها بس.',
        '{percent}% of calories came from foods with missing data ({foods}). We add up only the amounts we know.',
        {
          percent: Math.round(untold.unknownShare * 100),
          foods: untold.foods.map((food) => foodName(food, locale)).join(text('، ', ', ')),
        },
      )}
    </Label>
  );
}

function LessSalt() {
  const { text } = useDisplay();
  return (
    <Label>
      {text(
        'قلّل المخللات والجبنة المالحة والشيبسي والشوربة الجاهزة والملح على الأكل.',
        'Cut down on pickles, salty cheese, crisps, instant soups and table salt.',
      )}
    </Label>
  );
}

function AboutSun() {
  const { text } = useDisplay();
  const sources = useNamedFoods(VITAMIN_D_SOURCES);
  const sun = text(
    'احتياجك من الشمس بيختلف حسب بشرتك ووقت السنة والمكان، وكترها بيضر الجلد. لو عندك شك، اسأل دكتور.',
    "How much sun you need depends on your skin, the season and where you are. Too much sun harms your skin. Ask a doctor if you're unsure.",
  );
  // An empty food sentence is dropped before the join, so the advice on sun then starts without a
  // stray space.
  return (
    <Label subtle size={13}>
      {[sources, sun].filter(Boolean).join(' ')}
    </Label>
  );
}

function AboutIron() {
  const said = useNamedFoods(IRON_SOURCES);
  return (
    <Label subtle size={13}>
      {said}
    </Label>
  );
}

/**
 * Read only when a component renders, so it may stand below the components that use it. Both
 * languages need the same placeholder name.
 */
const VITAMIN_D_SOURCES: LocalizedText = {
  ar: 'هتلاقي فيتامين د في {vitaminDFoods}.',
  en: 'You get vitamin D from {vitaminDFoods}.',
};
const IRON_SOURCES: LocalizedText = {
  ar: 'للحديد: {ironFoods}، ومع ليمون جسمك بياخد منه أكتر. بلاش شاي مع الأكل.',
  en: "For iron, have {ironFoods}, with lemon to help your body absorb it. Don't drink tea with your meals.",
};

import { useDisplay } from '../../../display/display-context';
import type { ReadCalories } from '../../../domain/nutrition/meals/typed-calories';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { accentEdge, accentInk } from '../../../ui/theme/edges';
import { useTheme } from '../../../ui/theme/use-theme';

type MacroSumProps = {
  readonly read: ReadCalories;
  readonly onUse: (kcal: number) => void;
};

/** Speaks up where the macros and the calories can't both be right. */
export function MacroSum({ read: { kcal, check }, onUse }: MacroSumProps) {
  const { locale, text } = useDisplay();
  const theme = useTheme();
  const filled = useFilledText();
  const { mismatch, suggestedKcal, exceedsKcal, complete } = check;
  if (!mismatch || !suggestedKcal) return null;
  const sum = { sum: plainIn(locale, suggestedKcal) };
  return (
    <Section style={{ padding: 14, borderWidth: 1.5, borderColor: accentEdge(theme) }}>
      <Row style={{ alignItems: 'flex-start', gap: 10 }}>
        <Icon name="alert-circle" size={20} color={accentInk(theme)} />
        <Label size={15} style={{ flex: 1 }}>
          {kcal === null
            ? filled('الماكروز دي تطلع حوالي {sum} سعرة.', 'These macros come to about {sum} kcal.', sum)
            : filled(
                'الماكروز بتطلع {sum} سعرة، والمكتوب {kcal}. الفرق أكتر من ١٥٪، فغالباً فيه رقم غلط.',
                "The macros add up to {sum} kcal, but you entered {kcal}. They're more than 15% apart, so one number is probably wrong.",
                { ...sum, kcal: plainIn(locale, kcal) },
              )}
        </Label>
      </Row>
      <Button
        compact
        secondary
        icon="calculator"
        title={filled('احسب السعرات من الماكروز ({sum})', 'Calculate calories from the macros ({sum})', sum)}
        onPress={() => onUse(suggestedKcal)}
      />
      {exceedsKcal && (
        <Label size={14} color={theme.error}>
          {text(
            'صحّح ده الأول: سعرات الماكروز لوحدها أكتر من السعرات اللي كتبتها.',
            'Fix this first: the macros alone come to more calories than you entered.',
          )}
        </Label>
      )}
      {!complete && (
        <Label subtle size={13}>
          {text(
            'السعرات في الجرام: بروتين وكارب ٤، دهون ٩. لو فيه رقم مش مكتوب، المجموع الحقيقي ممكن يبقى أعلى.',
            'Protein and carbs have 4 kcal per gram, fat has 9. If you left one of them empty, the real total may be higher.',
          )}
        </Label>
      )}
    </Section>
  );
}

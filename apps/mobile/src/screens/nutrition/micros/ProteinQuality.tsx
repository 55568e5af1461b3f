/*
 * Shows a fixed card on what makes a protein complete and why the app's figure for it is an
 * estimate. It takes no props and reads nothing of the user's meals, so the text is the same for
 * everyone; NutritionMicros decides when it appears, which is in logged mode with some protein in
 * the week's meals.
 */
import { useDisplay } from '../../../display/display-context';
import { Section } from '../../../ui/controls/Section';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/** What makes a protein complete, and what the app can't tell of it. */
export function ProteinQuality() {
  const { text } = useDisplay();
  // Marks the definition alone; the caveats below keep the ordinary text colours.
  const { success } = useTheme();
  return (
    <Section testID="micros.protein">
      <Label bold size={17} role="heading">
        {text('جودة البروتين', 'Protein quality')}
      </Label>
      <Label color={success}>
        {text(
          'البروتين الكامل فيه كفاية من كل الأحماض الأمينية اللي بتبني العضل.',
          'A complete protein has enough of every amino acid you need to build muscle.',
        )}
      </Label>
      <Label size={15}>
        {text(
          'جودة البروتين بتعتمد على أحماضه الأمينية وسهولة هضمه. والرقم اللي في صفحة الأكل تقدير للي جسمك يقدر يستفيد منه، مش قياس.',
          "A protein's quality depends on its amino acids and on how well you digest it. The number on the Food page is an estimate of how much your body can use, not a measurement.",
        )}
      </Label>
      <Label subtle size={13}>
        {text(
          'نوّع مصادر البروتين طول اليوم. البقوليات والحبوب بيكمّلوا بعض، حتى لو مش في نفس الوجبة.',
          'Eat different sources of protein through the day. Beans and grains each add what the other lacks, even if you eat them in different meals.',
        )}
      </Label>
    </Section>
  );
}

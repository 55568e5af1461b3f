/*
 * Shows the body measurements as tiles in a card, with a hint in place of missing ones; its title
 * opens the body progress screen.
 */
import { useDisplay } from '../../../display/display-context';
import { MeasurementsTitle } from '../../../ui/body/MeasurementsTitle';
import { MeasurementTiles } from '../../../ui/body/MeasurementTiles';
import { Section } from '../../../ui/controls/Section';
import { openPath } from '../../../ui/open-path';

export function MeasurementsSummaryCard() {
  const { text } = useDisplay();
  // The add parameter is a string, as route parameters are, and sets this link apart from a plain
  // visit.
  return (
    <Section>
      <MeasurementsTitle onMeasure={() => openPath('/body-progress', { add: '1' })} />
      <MeasurementTiles
        onCard
        whenEmpty={text(
          'اختياري: الوسط، الصدر، الدراع… قيس كل مرة بنفس الطريقة.',
          'Optional: waist, chest, arm… Measure the same way each time.',
        )}
      />
    </Section>
  );
}

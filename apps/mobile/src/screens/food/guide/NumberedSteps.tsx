/*
 * Draws a title and its numbered steps in the user's language, counting from 1 where the array
 * counts from 0; the English text of a step is its key, so no two steps of one list may share it.
 */
import { useDisplay } from '../../../display/display-context';
import { StepNumber } from '../../../ui/controls/StepNumber';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import type { Steps } from './guide-texts';

/** What to do, one thing after the other. */
export function NumberedSteps({ title, steps }: Steps) {
  const { name } = useDisplay();
  return (
    <>
      <Label bold size={17} role="heading">
        {name(title)}
      </Label>
      {steps.map((step, place) => (
        <Row key={step.en} style={{ alignItems: 'flex-start', gap: 10 }}>
          <StepNumber n={place + 1} />
          <Label size={15} style={{ flex: 1, paddingTop: 2 }}>
            {name(step)}
          </Label>
        </Row>
      ))}
    </>
  );
}

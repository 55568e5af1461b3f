import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useWorkoutActions } from '../live-workout';

/** Takes the place of what an exercise asks for once it is excluded, since its sets can't be logged any more. */
export function StaysOut({ exerciseId }: { readonly exerciseId: string }) {
  const { text } = useDisplay();
  const { openSheet, removeExercise, welcomeExercise } = useWorkoutActions();
  return (
    <>
      <Label>
        {text(
          'انت استبعدت التمرين ده. بدّله، أو شيله من غير بديل.',
          "You've left this exercise out of your plans. Swap it, or just remove it.",
        )}
      </Label>
      <Row style={{ gap: 8 }}>
        <Button
          compact
          secondary
          icon="hand-left"
          title={text('شيله من غير بديل', 'Just remove it')}
          onPress={() => removeExercise(exerciseId)}
          style={{ flex: 1 }}
        />
        <Button
          compact
          icon="swap-horizontal"
          title={text('بدّل', 'Swap')}
          onPress={() => openSheet({ kind: 'swap', exerciseId, reason: 'pain' })}
          style={{ flex: 1 }}
        />
      </Row>
      <Button
        compact
        variant="ghost"
        icon="arrow-undo"
        title={text('بالغلط؟ رجّعه', 'Left out by mistake? Put it back')}
        onPress={() => welcomeExercise(exerciseId)}
      />
    </>
  );
}

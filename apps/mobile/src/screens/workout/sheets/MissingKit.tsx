/*
 * Shows a chip for each piece of an exercise's kit that the equipment catalogue knows, and lets
 * the user mark what this place lacks. It holds no state: a tap sends the caller a new list, and
 * the chips follow once that list comes back as a prop. The text below them changes with the list,
 * from a swap for this workout to a change of the place.
 */
import { EQUIPMENT } from '@velmo/exercise-catalog';
import { useDisplay } from '../../../display/display-context';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';

export type MissingKitProps = {
  /**
   * Equipment ids. The chips come in the catalogue's order, not in this one, and an id that the
   * catalogue lacks gets no chip.
   */
  readonly items: readonly string[];
  readonly missing: readonly string[];
  readonly onChange: (missing: readonly string[]) => void;
};

/** Asks what of an exercise's kit this place doesn't have: plans do without that from now on. */
export function MissingKit({ items, missing, onChange }: MissingKitProps) {
  const { name, text } = useDisplay();
  if (items.length === 0) return null;
  return (
    <>
      <Label size={14}>{text('أنهي أجهزة مش موجودة هنا؟', "Which equipment isn't here?")}</Label>
      <Row wrap>
        {EQUIPMENT.filter(({ id }) => items.includes(id)).map((item) => {
          // A tap toggles: with ['a'] missing, tapping a sends [] and tapping b sends ['a', 'b'].
          // The list is copied, not changed in place.
          const isMissing = missing.includes(item.id);
          return (
            <Chip
              key={item.id}
              title={name(item.name)}
              selected={isMissing}
              onPress={() =>
                onChange(isMissing ? missing.filter((id) => id !== item.id) : [...missing, item.id])
              }
            />
          );
        })}
      </Row>
      <Label subtle size={13}>
        {missing.length > 0
          ? text(
              'الأجهزة اللي اخترتها هتتشال من المكان ده، وخطتك هنا هتمشي من غيرها.',
              "We'll remove the equipment you chose from this place, and plan your workouts here without it.",
            )
          : text(
              'لو ما اخترتش حاجة، هنبدّل الحركة في تمرين النهارده بس.',
              'If you choose nothing, we swap the exercise in this workout only.',
            )}
      </Label>
    </>
  );
}

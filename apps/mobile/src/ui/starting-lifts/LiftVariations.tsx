/*
 * Offers the variations of one movement as a group of radio buttons, each with a picture and a
 * name. The list and its order come from STARTING_LIFT_VARIATIONS; which one is selected comes
 * from the parent, and a tap only reports the exercise id back. A variation that the equipment
 * rules out stays in its place, faded and disabled, with the reason under its name.
 */
import type { EquipmentProfile } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import {
  STARTING_LIFT_VARIATIONS,
  type StartingLiftSlot,
  type StartingLiftVariation,
} from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { isLiftPossible } from '../../domain/guide/onboarding/lift-draft';
import { Pressable } from '../controls/Pressable';
import { Row } from '../layout/Row';
import { EquipmentIconTile } from '../places/EquipmentIconTile';
import { pressedBySpaceBar } from '../space-bar';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

export type LiftVariationsProps = {
  readonly slot: StartingLiftSlot;
  /**
   * The selected exercise. If it isn't one of the slot's variations, no button is checked.
   */
  readonly exerciseId: string;
  /**
   * Goes to isLiftPossible as it is, undefined included.
   */
  readonly equipment: EquipmentProfile | undefined;
  readonly onPick: (exerciseId: string) => void;
};

/** With what the lift is done. */
export function LiftVariations({ slot, exerciseId, equipment, onPick }: LiftVariationsProps) {
  const { text } = useDisplay();
  return (
    <Row
      role="radiogroup"
      aria-label={text('بتلعب التمرين ده بإيه؟', 'What do you lift with?')}
      style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 8 }}
    >
      {STARTING_LIFT_VARIATIONS[slot].map((variation) => (
        <Variation
          key={variation.exerciseId}
          variation={variation}
          isSelected={variation.exerciseId === exerciseId}
          isMissing={!isLiftPossible(variation.exerciseId, equipment)}
          onPress={() => onPick(variation.exerciseId)}
        />
      ))}
    </Row>
  );
}

type VariationProps = {
  readonly variation: StartingLiftVariation;
  /**
   * Independent of isMissing: a lift chosen earlier can need equipment that is no longer there. It
   * is then shown as checked, yet faded and disabled.
   */
  readonly isSelected: boolean;
  readonly isMissing: boolean;
  readonly onPress: () => void;
};

/**
 * The picture is looked up in PICTURES by exercise id and falls back to the barbell. A new
 * variation without a bar therefore needs an entry there, or it shows the wrong equipment without
 * any error.
 */
function Variation({ variation, isSelected, isMissing, onPress }: VariationProps) {
  // In large mode a button asks for 40% of the row, so two fit beside each other and a third
  // wraps. Otherwise it asks for 72 and grows to fill the line.
  const { largeMode, text } = useDisplay();
  const { ink, primary, soft, surface2 } = useTheme();
  const title = text(variation.ar, variation.en);
  // Used twice, since the aria-label replaces the visible text for a screen reader: without it in
  // the label, the reason for the disabled button would go unheard.
  const missing = text('مش عندك', "You don't have this");
  return (
    <Pressable
      role="radio"
      aria-label={spokenLabel(title, isMissing && missing)}
      aria-checked={isSelected}
      disabled={isMissing}
      onPress={onPress}
      {...pressedBySpaceBar}
      style={({ pressed }) => ({
        flexBasis: largeMode ? '40%' : 72,
        flexGrow: 1,
        alignItems: 'center',
        gap: 6,
        paddingHorizontal: 4,
        paddingVertical: 10,
        borderWidth: 2,
        borderColor: isSelected ? primary : 'transparent',
        borderRadius: radius.md,
        backgroundColor: isSelected ? soft : surface2,
        opacity: isMissing ? 0.45 : pressed ? 0.75 : 1,
      })}
    >
      <EquipmentIconTile id={PICTURES[variation.exerciseId] ?? 'barbell'} size={40} />
      <Label center size={13} weight={isSelected ? 'bold' : 'medium'} color={isSelected ? primary : ink}>
        {title}
      </Label>
      {isMissing && (
        <Label center size={12}>
          {missing}
        </Label>
      )}
    </Pressable>
  );
}

/** The equipment that each exercise needs; all others need a bar. */
const PICTURES: Readonly<Record<string, string>> = {
  db_bench: 'dumbbells',
  smith_bench: 'smith_machine',
  chest_press: 'chest_press',
  smith_squat: 'smith_machine',
  hack_squat: 'hack_squat',
  leg_press: 'leg_press',
  trap_bar_deadlift: 'trap_bar',
  lat_pulldown: 'pulldown',
  close_grip_pulldown: 'pulldown',
  pullup: 'pullup_bar',
  assisted_pullup: 'assisted_pullup',
};

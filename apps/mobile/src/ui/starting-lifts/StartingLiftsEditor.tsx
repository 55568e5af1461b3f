/*
 * Lists a card for each basic movement and opens the sheet for the one that is tapped. The stored
 * lifts are read from the profile in the app state; the only state kept here is which slot is
 * open. The sheet returns a finished lift or a wish to remove it, which becomes a change to the
 * app state through update. The cards then show the result, as they read the same profile.
 */
import type { EquipmentProfile, StartingLift } from '@velmo/contracts';
import { number, spokenLabel } from '@velmo/localisation';
import {
  STARTING_LIFT_SLOT_TEXT,
  STARTING_LIFT_SLOTS,
  STARTING_LIFT_VARIATIONS,
  type StartingLiftSlot,
  startingLiftVariation,
} from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { unitWord } from '../../domain/basics/units/load-units';
import { withoutStartingLift, withStartingLift } from '../../domain/guide/onboarding/starting-lifts';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { EquipmentIconTile } from '../places/EquipmentIconTile';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { StartingLiftSheet } from './StartingLiftSheet';

export type StartingLiftsEditorProps = {
  /** Where the user tells of their lifts: during setup, or later. */
  readonly source: StartingLift['source'];
  /** What can't be done with it isn't offered. Without it everything is. */
  readonly equipment?: EquipmentProfile | undefined;
};

/** What the user lifts in four basic movements, so that their first workouts fit. It saves each lift by itself. */
export function StartingLiftsEditor({ source, equipment }: StartingLiftsEditorProps) {
  const { update } = useAppActions();
  // May be undefined, if no lifts have been stored; liftOf then finds none and the cards offer to
  // add one.
  const lifts = useAppState(({ profile }) => profile.startingLifts);
  // One slot or none, so there is at most one sheet. Closing unmounts it, which discards a draft
  // that wasn't saved.
  const [open, setOpen] = useState<StartingLiftSlot>();
  // Takes the first match, so the list should hold one lift for a slot: a second one would never
  // be shown.
  const liftOf = (slot: StartingLiftSlot) => lifts?.find((lift) => lift.slot === slot);
  const close = () => setOpen(undefined);
  // The page under the sheet tells of a change that couldn't be saved.
  const save = (change: (state: AppState) => AppState) => {
    // The answer of isSaved isn't used here, and the sheet closes in either case. The change is
    // passed as a function, so it applies to the state that update hands it and not to the one
    // last rendered.
    isSaved(update(change));
    close();
  };
  return (
    <View style={{ gap: 10 }}>
      {STARTING_LIFT_SLOTS.map((slot) => (
        <LiftCard key={slot} slot={slot} lift={liftOf(slot)} onPress={() => setOpen(slot)} />
      ))}
      {open && (
        <StartingLiftSheet
          slot={open}
          existing={liftOf(open)}
          equipment={equipment}
          source={source}
          onSave={(lift) => save((state) => withStartingLift(state, lift))}
          onRemove={() => save((state) => withoutStartingLift(state, open))}
          onClose={close}
        />
      )}
    </View>
  );
}

type LiftCardProps = {
  readonly slot: StartingLiftSlot;
  /**
   * Undefined while nothing is stored for the slot. The card then shows "Add" in place of the
   * check mark and has no coloured border.
   */
  readonly lift: StartingLift | undefined;
  readonly onPress: () => void;
};

/**
 * The aria-label stands for the whole card: the title with the stored set, or with "Add" if there
 * is none. The variation is shown but not part of that label.
 */
function LiftCard({ slot, lift, onPress }: LiftCardProps) {
  const { locale, text } = useDisplay();
  const { primary, success, surface } = useTheme();
  const title = text(STARTING_LIFT_SLOT_TEXT[slot].ar, STARTING_LIFT_SLOT_TEXT[slot].en);
  // Without a lift, the slot's first variation serves as the example, so the order of that list
  // matters here. A stored exercise that is no longer among the variations gives undefined.
  const variation = lift
    ? startingLiftVariation(lift.exerciseId)?.variation
    : STARTING_LIFT_VARIATIONS[slot][0];
  // Empty for an unknown variation. The line on the card filters out empty parts, so no stray dot
  // is left between them.
  const way = variation ? text(variation.ar, variation.en) : '';
  const add = text('ضيف', 'Add');
  // Shows the weight in the unit in which it was entered, without converting it: 62.5 kg for 8
  // reps reads "62.5 kg × 8". It is undefined without a lift, on which both the spoken label and
  // the filter of the line rely.
  const done =
    lift &&
    `${number(lift.entered.value, locale, 2)} ${unitWord(lift.entered.unit, text)} × ${number(lift.reps, locale)}`;
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${title}: ${done ?? add}`)}
      onPress={onPress}
      style={({ pressed }) => ({
        padding: 14,
        borderWidth: 2,
        borderColor: lift ? success : 'transparent',
        borderRadius: radius.lg,
        backgroundColor: surface,
        opacity: pressed ? 0.85 : 1,
      })}
    >
      <Row style={{ gap: 14 }}>
        <EquipmentIconTile id={SLOT_PICTURES[slot]} size={44} />
        <View style={{ flex: 1, gap: 2 }}>
          <Label size={17} weight="semibold">
            {title}
          </Label>
          <Label subtle={!lift} size={14}>
            {[done, way, !lift && text('مجموعة عادية', 'an ordinary set')].filter(Boolean).join(' • ')}
          </Label>
        </View>
        {lift ? (
          <Icon name="checkmark-circle" size={26} color={success} />
        ) : (
          <Label size={15} weight="semibold" color={primary}>
            {add}
          </Label>
        )}
      </Row>
    </Pressable>
  );
}

/** The equipment that stands for each movement. */
const SLOT_PICTURES: Readonly<Record<StartingLiftSlot, string>> = {
  bench: 'bench',
  squat: 'rack',
  deadlift: 'barbell',
  pulldown: 'pulldown',
};

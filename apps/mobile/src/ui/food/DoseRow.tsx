/*
 * Shows one scheduled dose as a checkbox whose state is derived from the stored logs rather than
 * held here. A press goes through the store's update, waits for the outcome, and then reports a
 * newly taken dose to telemetry. The store's change comes back through the selectors and redraws
 * the tick.
 */
import type { SupplementSchedule } from '@velmo/contracts';
import { findSupplement } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { withDoseTicked } from '../../domain/nutrition/supplements/supplement-ticks';
import { uuid } from '../../state/uuid';
import { useAppActions, useAppState } from '../../store/app-context';
import { Pressable } from '../controls/Pressable';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { isSaved } from '../plan/is-saved';
import { pressedBySpaceBar } from '../space-bar';
import { track } from '../telemetry';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { FoodBadge } from './FoodBadge';
import { foodName } from './food-name';

export type DoseRowProps = {
  readonly schedule: SupplementSchedule;
  /** The local day on which it is due. */
  readonly day: string;
  /** How much, and how often. */
  readonly detail?: string | undefined;
};

/** Between a number and its unit. */
const DOSE_GAP = /(?<=[\d٠-٩]) (?=\S+$)/;

/** A dose that is due, to be ticked when it is taken. */
export function DoseRow({ schedule, day, detail }: DoseRowProps) {
  const { locale } = useDisplay();
  const { muted, success } = useTheme();
  const { update } = useAppActions();
  const { id, supplementId, unitsPerDose: units } = schedule;
  const supplement = useAppState((state) => findSupplement(supplementId, state.customSupplements));
  // A dose counts as taken when a log has both this schedule and this day, so a tick on another
  // day or for another schedule of the same supplement doesn't show. A state without logs reads as
  // an empty list.
  const isTaken = useAppState(({ supplementLogs = [] }) =>
    supplementLogs.some(({ scheduleId, localDay }) => scheduleId === id && localDay === day),
  );
  // A supplement that can't be found is still listed, under its id.
  const name = supplement ? foodName(supplement, locale) : supplementId;
  const toggle = async () => {
    // The time and the id maker are handed in, so that the change to the state reads neither clock
    // nor randomness by itself.
    const moment = { now: new Date().toISOString(), newId: uuid };
    const saved = await isSaved(update((state) => withDoseTicked(state, schedule, day, moment)));
    // `isTaken` is still the value from the render that was pressed: true means that the dose had
    // been ticked before, so the press isn't logged as a new one. Nor is a change that wasn't
    // saved.
    if (!saved || isTaken) return;
    // A supplement of the user's own is reported as plain 'custom', which keeps its id out of
    // telemetry.
    const isCustom = supplementId.startsWith('custom-');
    track('supplement_logged', { supplement: isCustom ? 'custom' : supplementId, units });
  };
  // In the name, just the gap before the last word is held together: 'D3 1000 IU' may break after
  // D3, but not between 1000 and IU.
  return (
    <Pressable
      role="checkbox"
      aria-checked={isTaken}
      aria-label={name}
      {...pressedBySpaceBar}
      onPress={toggle}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 54, opacity: pressed ? 0.7 : 1 })}
    >
      <Row>
        <FoodBadge icon="pill" size={34} />
        <View style={{ flex: 1 }}>
          <Label weight="medium">{name.replace(DOSE_GAP, '\u00A0')}</Label>
          {detail && (
            <Label subtle size={13}>
              {detail}
            </Label>
          )}
        </View>
        <Icon
          name={isTaken ? 'checkmark-circle' : 'ellipse-outline'}
          size={26}
          color={isTaken ? success : muted}
        />
      </Row>
    </Pressable>
  );
}

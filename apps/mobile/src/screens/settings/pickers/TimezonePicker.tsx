/*
 * Sets the time zone in one of three ways: follow the phone, pick a city, or type the name of a
 * zone. The first stores the preference "auto", the other two store "manual" with the zone. What
 * is typed belongs to the parent and comes in as `typed`, so it can outlive this picker. A typed
 * name is checked before it is saved, and an unknown one is reported to the parent and not stored.
 */
import { validTimezone } from '@velmo/localisation';
import type { Dispatch, SetStateAction } from 'react';
import { deviceRegionSignals } from '../../../device/region';
import { useDisplay } from '../../../display/display-context';
import { CITIES, zoneName } from '../../../domain/guide/region/cities';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { LEFT_TO_RIGHT } from '../../../ui/text/left-to-right';
import { useChange } from '../use-change';

/** A zone that is typed, since its city isn't among the choices. */
export type TypedZone = { readonly isOpen: boolean; readonly zone: string };

/**
 * `typed` and `onType` are a state and its setter, held by the parent. The setter has to accept a
 * function too, as the "Other city" chip flips isOpen from the value before.
 */
type TimezonePickerProps = {
  readonly typed: TypedZone;
  readonly onType: Dispatch<SetStateAction<TypedZone>>;
  /** The phone knows no zone of the name that was typed. */
  readonly onUnknown: () => void;
};

/** The clock that the user's days go by. */
export function TimezonePicker({ typed, onType, onUnknown }: TimezonePickerProps) {
  const { name, text } = useDisplay();
  const change = useChange();
  // Anything but "manual" counts as automatic, a missing preference included.
  const { timezone, isAutomatic } = useAppState(({ timezone, timezonePreference }) => ({
    timezone,
    isAutomatic: timezonePreference !== 'manual',
  }));
  // Returns the result of the change, which saveTyped waits for. The preference goes along with
  // the zone, or the chips would still show "Automatic".
  const choose = (zone: string) => change({ timezone: zone, timezonePreference: 'manual' });
  // The phone may tell no zone. The field is then left out of the change, so the old zone stays
  // and only the preference turns to "auto".
  const followPhone = () => {
    const { timezone: zone } = deviceRegionSignals();
    change({ ...(zone && { timezone: zone }), timezonePreference: 'auto' });
  };
  // Spaces around the name are dropped, so " Asia/Kuwait " is saved as "Asia/Kuwait". The field
  // closes only once the change has succeeded; after a failure it stays open with the text, ready
  // for another try.
  const saveTyped = async () => {
    const zone = typed.zone.trim();
    if (!validTimezone(zone)) onUnknown();
    else if (await choose(zone)) onType({ isOpen: false, zone });
  };
  return (
    <>
      <Label weight="medium">{[text('التوقيت', 'Time zone'), name(zoneName(timezone))].join(': ')}</Label>
      <Row wrap>
        <Chip
          title={text('تلقائي (توقيت الموبايل)', 'Automatic (phone time zone)')}
          selected={isAutomatic}
          onPress={followPhone}
        />
        {Object.entries(CITIES).map(([zone, city]) => (
          <Chip
            key={zone}
            title={name(city)}
            selected={!isAutomatic && zone === timezone}
            onPress={() => choose(zone)}
          />
        ))}
        <Chip
          title={text('مدينة تانية…', 'Other city…')}
          selected={typed.isOpen}
          onPress={() => onType((before) => ({ ...before, isOpen: !before.isOpen }))}
        />
      </Row>
      {typed.isOpen && (
        <>
          <Field
            inColumn
            label={text('اسم المنطقة الزمنية (زي Asia/Kuwait)', 'Time zone name (e.g. Asia/Kuwait)')}
            placeholder="Asia/Kuwait"
            autoCapitalize="none"
            autoCorrect={false}
            value={typed.zone}
            onChangeText={(zone) => onType({ isOpen: true, zone })}
            style={LEFT_TO_RIGHT}
          />
          <Button compact secondary title={text('احفظ التوقيت', 'Save time zone')} onPress={saveTyped} />
        </>
      )}
    </>
  );
}

/*
 * Shows the country and time zone in one row and opens a sheet with a picker for each. The pickers
 * save on their own, and the row follows the state. The text of a typed zone is held here and lent
 * to TimezonePicker, and a zone that isn't known is reported through the task.
 */
import { countryName, defaultRegion } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { zoneName } from '../../../domain/guide/region/cities';
import { useAppState } from '../../../store/app-context';
import { CountryPicker } from '../pickers/CountryPicker';
import { TimezonePicker, type TypedZone } from '../pickers/TimezonePicker';
import type { SettingProps } from '../setting';
import { SheetSetting } from './SheetSetting';

/** Where the user is. */
export function RegionSetting({ entry, task }: SettingProps) {
  const { name, text } = useDisplay();
  // A state without a region shows the default one, so the row has a country to name from the
  // start.
  const { country, timezone } = useAppState(({ region = defaultRegion, timezone }) => ({
    country: region.country,
    timezone,
  }));
  // What was typed stays for the next time that the sheet opens.
  const [typed, setTyped] = useState<TypedZone>({ isOpen: false, zone: timezone });
  // The entry's id as place ties the message to this setting.
  const tellUnknown = () =>
    task.tell({
      tone: 'error',
      text: text(
        'مش لاقيين التوقيت ده. جرّب اسم زي Asia/Kuwait.',
        "We don't know that time zone. Try a name like Asia/Kuwait.",
      ),
      place: entry.id,
    });
  return (
    <SheetSetting
      entry={entry}
      icon="location"
      value={`${countryName(country, text)} • ${name(zoneName(timezone))}`}
    >
      {(close) => (
        <>
          <CountryPicker />
          <TimezonePicker
            typed={typed}
            onType={setTyped}
            onUnknown={() => {
              // The message belongs to the page, which the sheet covers, so the sheet closes to
              // let it be seen. The typed name is kept and can be corrected when the sheet is
              // opened again.
              tellUnknown();
              close();
            }}
          />
        </>
      )}
    </SheetSetting>
  );
}

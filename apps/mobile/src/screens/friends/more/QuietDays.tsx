import { CARE_INACTIVITY_DAYS, type CareShare } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { Chip } from '../../../ui/controls/Chip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';

type Days = NonNullable<CareShare['inactivityDays']> | null;

export type QuietDaysProps = { readonly value: Days; readonly onChange: (days: Days) => void };

/** After how many quiet days a helper hears of it. */
export function QuietDays({ value, onChange }: QuietDaysProps) {
  const { locale, text } = useDisplay();
  const choose = (days: Days) => {
    if (days !== value) onChange(days);
  };
  return (
    <>
      <Label size={14}>
        {text(
          'ابعت تنبيه للي بيطمن عليّا لو عدّى كام يوم من غير نشاط مني',
          "If I haven't been active for a few days, tell the person who checks on me",
        )}
      </Label>
      <Row wrap>
        <Chip title={text('لأ', 'Off')} selected={value === null} onPress={() => choose(null)} />
        {CARE_INACTIVITY_DAYS.map((days) => (
          <Chip
            key={days}
            title={countMessage('days', days, locale)}
            selected={days === value}
            onPress={() => choose(days)}
          />
        ))}
      </Row>
    </>
  );
}

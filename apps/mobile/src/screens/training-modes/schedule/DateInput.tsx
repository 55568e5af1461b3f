/*
 * Joins a typed day with shortcut buttons and tells EntryField how to describe it. The value stays
 * a plain string owned by the caller, so half-typed text passes through onChange as well.
 */
import { useDisplay } from '../../../display/display-context';
import { formatDay } from '../../../domain/person/health/schedule-texts';
import { validDate } from '../../../domain/person/health/schedule-times';
import { EntryField } from './EntryField';

export type DateInputProps = {
  readonly label: string;
  /** "2027-02-08" once it is a day. */
  readonly value: string;
  readonly onChange: (day: string) => void;
  readonly chips: readonly { readonly title: string; readonly day: string }[];
};

/** A day that is typed, or reached by buttons. */
export function DateInput({ label, value, onChange, chips }: DateInputProps) {
  const { locale, text } = useDisplay();
  const format = text('سنة-شهر-يوم', 'year-month-day');
  const isValid = validDate(value);
  // Three cases: a valid day is written out, other text such as 2027-02-30 is called invalid, and
  // an empty field shows the expected format instead of an error.
  const said = isValid
    ? formatDay(value, locale)
    : value
      ? text('التاريخ ده مش مظبوط', "That date isn't valid")
      : format;
  return (
    <EntryField
      label={label}
      spoken={`${label} (${format})`}
      icon="calendar"
      placeholder="2027-02-08"
      value={value}
      onChange={onChange}
      isValid={isValid}
      said={said}
      chips={chips.map(({ title, day }) => ({ title, onPress: () => onChange(day) }))}
    />
  );
}

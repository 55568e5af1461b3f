/*
 * Two rows of circles let the user set how many days a week to train and which weekdays those are.
 * Both rows read the profile from the store and write through changes.record, passing a function
 * that works out a patch from the profile it is given. The count goes through daysPatch and a
 * single weekday through weekdayPatch, so the rules that tie the number to the days live there and
 * not in this component. No local state is kept: a tap shows only once the stored profile has
 * changed.
 */
import { weekdaysInOrder } from '@velmo/contracts';
import { countMessage, number } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { daysPatch, weekdayPatch } from '../../../domain/training/program/basics-changes';
import { weekdayName } from '../../../domain/training/week/adherence';
import { WEEKDAY_LETTERS } from '../../../domain/training/week/week-day-kinds';
import { useAppState } from '../../../store/app-context';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { NumberCircle } from '../NumberCircle';
import type { ProgramSectionProps } from '../program-section';

/**
 * Seven is not offered. A stored count outside 1 to 6 would leave this row with no circle
 * selected, though the heading would still show the number.
 */
const DAY_COUNTS = [1, 2, 3, 4, 5, 6];

/** How many days a week, and which. */
export function DaysChoice({ changes }: Pick<ProgramSectionProps, 'changes'>) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  // The whole profile is selected, not just two fields, because weekdaysInOrder below takes it to
  // decide the order of the weekday circles.
  const current = useAppState(({ profile }) => profile);
  // These values serve display only. The press handlers compare against the profile passed to
  // them, so tapping 4 when that profile already has 4 returns undefined instead of a new patch.
  const { daysPerWeek, scheduledWeekdays } = current;
  return (
    <>
      <GroupLabel>
        {filled('أيام التمرين ({n} في الأسبوع)', 'Training days ({n} a week)', { n: daysPerWeek })}
      </GroupLabel>
      <Row style={{ gap: 6 }}>
        {DAY_COUNTS.map((count) => (
          <NumberCircle
            key={count}
            title={number(count, locale)}
            label={countMessage('days', count, locale)}
            selected={count === daysPerWeek}
            onPress={() =>
              changes.record((profile) =>
                profile.daysPerWeek === count ? undefined : daysPatch(profile, count),
              )
            }
          />
        ))}
      </Row>
      <Label subtle size={13}>
        {text(
          'اختار عدد الأيام، وهنوزّعها على الأسبوع. غيّرها من تحت لو تحب.',
          "Choose how many days you train, and we'll spread them over the week. Change them below if you like.",
        )}
      </Label>
      <GroupLabel>{text('الأيام المناسبة ليك', 'Your training days')}</GroupLabel>
      <Row style={{ gap: 6 }}>
        {weekdaysInOrder(current).map((weekday) => (
          <NumberCircle
            key={weekday}
            title={name(WEEKDAY_LETTERS[weekday] ?? weekdayName(weekday))}
            label={name(weekdayName(weekday))}
            selected={scheduledWeekdays.includes(weekday)}
            onPress={() => changes.record((profile) => weekdayPatch(profile, weekday))}
          />
        ))}
      </Row>
    </>
  );
}

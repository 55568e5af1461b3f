/*
 * Shows the three clock times of the schedule, with a hint and buttons that place training
 * relative to iftar. Typed values and buttons both go through change into the shared form, so the
 * hint and the selected button follow on the next render. The buttons store a plain time, not a
 * link to iftar: moving iftar later leaves the training time where it was.
 */
import { useDisplay } from '../../../display/display-context';
import { trainingTimeHint } from '../../../domain/person/health/schedule-texts';
import { addMinutes, validTime } from '../../../domain/person/health/schedule-times';
import { Chip } from '../../../ui/controls/Chip';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import type { ScheduleFormProps } from './schedule-form';
import { TimeInput } from './TimeInput';

/** After iftar, in minutes. */
const TRAINING_TIMES = [
  { offset: 90, title: { ar: 'بعد الفطار بساعة ونص', en: '1.5 h after iftar' } },
  { offset: 150, title: { ar: 'بعد الفطار بساعتين ونص', en: '2.5 h after iftar' } },
  { offset: -60, title: { ar: 'قبل الفطار بساعة', en: '1 h before iftar' } },
] as const;

/** When the user eats and trains. */
export function ScheduleTimes({ form, change }: ScheduleFormProps) {
  const { locale, name, text } = useDisplay();
  const { muted } = useTheme();
  const { iftarTime, suhoorTime, trainingTime } = form;
  // Gets the whole form, as it may depend on more than one time; with no hint the row is left out.
  const hint = trainingTimeHint(form, locale);
  return (
    <>
      <TimeInput
        label={text('الإفطار', 'Iftar')}
        value={iftarTime}
        onChange={(time) => change({ iftarTime: time })}
        fallback="18:00"
      />
      <TimeInput
        label={text('آخر السحور', 'Suhoor ends')}
        value={suhoorTime}
        onChange={(time) => change({ suhoorTime: time })}
        fallback="04:00"
      />
      <TimeInput
        label={text('ميعاد التمرين', 'Training time')}
        value={trainingTime}
        onChange={(time) => change({ trainingTime: time })}
        fallback="20:00"
      />
      {hint && (
        <Row style={{ gap: 8 }}>
          <Icon name="barbell" size={18} color={muted} />
          <Label size={15} weight="semibold" style={{ flex: 1 }}>
            {hint}
          </Label>
        </Row>
      )}
      {validTime(iftarTime) && (
        <Row wrap>
          {TRAINING_TIMES.map(({ offset, title }) => {
            // Iftar has been checked above, so no fallback time is passed. For 18:05 the buttons
            // give 19:35, 20:35 and 17:05. A button counts as selected when its time equals the
            // training time, so typing 19:35 by hand selects the first one too.
            const time = addMinutes(iftarTime, offset);
            return (
              <Chip
                key={offset}
                title={name(title)}
                selected={time === trainingTime}
                onPress={() => change({ trainingTime: time })}
              />
            );
          })}
        </Row>
      )}
    </>
  );
}

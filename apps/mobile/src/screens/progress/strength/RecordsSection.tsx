import { MS_PER_DAY } from '@velmo/contracts';
import { countMessage, number } from '@velmo/localisation';
import {
  eventsOfUser,
  NEW_BEST_DAYS,
  type StrengthRecord,
  standingRecords,
  tellsOfMax,
} from '@velmo/training-engine';
import { Fragment, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { exerciseTitle } from '../../../domain/basics/exercise-names';
import { useAppState } from '../../../store/app-context';
import { Divider } from '../../../ui/controls/Divider';
import { Pill } from '../../../ui/controls/Pill';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { formatDate } from '../../../ui/dates';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useUnbroken } from '../../../ui/text/use-unbroken';
import { useWeight } from '../../../ui/use-weight';
import type { StrengthSectionProps } from './strength-state';

const FIRST = 4;
const NEW_MS = NEW_BEST_DAYS * MS_PER_DAY;

/** The best of each exercise in which the user has beaten themselves, the latest first. */
export function RecordsSection({ state: { id, sets }, now }: StrengthSectionProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const [isOpen, setIsOpen] = useState(false);
  const records = standingRecords(eventsOfUser(sets, id), now);
  const shown = isOpen ? records : records.slice(0, FIRST);
  return (
    <>
      <SectionTitle
        size={20}
        title={text('أرقامك الشخصية', 'Your records')}
        {...(records.length > FIRST && {
          action: isOpen
            ? text('اعرض أقل', 'Show less')
            : filled('الكل ({n})', 'All ({n})', { n: records.length }),
          onAction: () => setIsOpen(!isOpen),
        })}
      />
      <Section style={{ gap: 4 }}>
        {records.length === 0 && (
          <Label size={15}>
            {text(
              'كل ما تعدّي أحسن مجموعة ليك في تمرين بيتسجّل هنا رقم شخصي جديد.',
              'You get a record when you beat your previous best set of an exercise.',
            )}
          </Label>
        )}
        {shown.map((record, place) => (
          <Fragment key={record.id}>
            {place > 0 && <Divider />}
            <RecordRow record={record} isNew={Date.parse(now) - Date.parse(record.at) < NEW_MS} />
          </Fragment>
        ))}
        {shown.some(({ e1rmKg }) => tellsOfMax(e1rmKg)) && (
          <Row>
            <WhyLink id="e1rm" label={text('يعني إيه أقصى وزن متوقع؟', 'What is the estimated max?')} />
          </Row>
        )}
      </Section>
    </>
  );
}

function RecordRow({ record, isNew }: { readonly record: StrengthRecord; readonly isNew: boolean }) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const weight = useWeight();
  const unbroken = useUnbroken();
  const timezone = useAppState((state) => state.timezone);
  const { exerciseId, kg, reps, e1rmKg, at } = record;
  const date = unbroken(formatDate(at, locale, timezone));
  const set = unbroken(
    kg > 0 ? `${weight(kg)} × ${number(reps, locale)}` : countMessage('reps', reps, locale),
  );
  return (
    <Row style={{ paddingVertical: 4 }}>
      <ExerciseMedia dimmed silent variant="thumb" exerciseId={exerciseId} />
      <View style={{ flex: 1, gap: 2 }}>
        <Label weight="medium">{exerciseTitle(exerciseId, name)}</Label>
        <Label weight="medium">{set}</Label>
        <Label subtle size={13}>
          {tellsOfMax(e1rmKg)
            ? filled('{date} • أقصى وزن متوقع {load}', '{date} • estimated max {load}', {
                date,
                load: unbroken(weight(e1rmKg)),
              })
            : date}
        </Label>
      </View>
      {isNew && <Pill title={text('جديد', 'New')} />}
    </Row>
  );
}

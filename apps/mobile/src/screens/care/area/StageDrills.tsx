import type { CareArea } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { CARE_NOTES, CARE_PROGRAMS, type CareEntry, type CareStage } from '@velmo/training-engine';
import { Fragment } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { exerciseTitle } from '../../../domain/basics/exercise-names';
import { CareReviewBadge } from '../../../ui/care/CareReviewBadge';
import { Divider } from '../../../ui/controls/Divider';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { useLocaleText } from '../../../ui/guide/use-locale-text';
import { Row } from '../../../ui/layout/Row';
import { ExerciseMedia } from '../../../ui/media/ExerciseMedia';
import { MEDIA_THUMB } from '../../../ui/media/media-tile';
import { Label } from '../../../ui/text/Label';

/** What a stage consists of, but for the walk at the end. */
export function StageDrills({ area, stage }: { readonly area: CareArea; readonly stage: CareStage }) {
  const { text } = useDisplay();
  const drills = CARE_PROGRAMS[area].stages[stage].entries.filter(({ part }) => part !== 'walk');
  return (
    <View style={{ gap: 10 }}>
      <SectionTitle size={19} title={text('تمارين المرحلة دي', "This stage's exercises")} />
      <Section>
        {drills.map((drill, place) => (
          <Fragment key={drill.id}>
            {place > 0 && <Divider />}
            <Drill drill={drill} />
          </Fragment>
        ))}
        <CareReviewBadge kind="program" id={area} />
      </Section>
    </View>
  );
}

function Drill({ drill: { hold, id, note, reps, sets } }: { readonly drill: CareEntry }) {
  const { locale, text } = useDisplay();
  const shown = useLocaleText();
  const amount = (value: number) => number(value, locale);
  const dose = () => {
    if (hold) return text(`${amount(sets)} × ${amount(hold)} ث`, `${sets} × ${hold} s`);
    return reps ? `${amount(sets)} × ${amount(reps)}` : undefined;
  };
  return (
    <Row style={{ alignItems: 'flex-start' }}>
      <ExerciseMedia dimmed silent thumbnail exerciseId={id} size={MEDIA_THUMB.row} />
      <View style={{ flex: 1, gap: 2 }}>
        <Row style={{ alignItems: 'flex-start', justifyContent: 'space-between' }}>
          <ExerciseName id={id} />
          {dose() && (
            <Label subtle size={14}>
              {dose()}
            </Label>
          )}
        </Row>
        {note && (
          <Label subtle size={13}>
            {shown(CARE_NOTES[note])}
          </Label>
        )}
      </View>
    </Row>
  );
}

function ExerciseName({ id }: { readonly id: string }) {
  const { name } = useDisplay();
  return (
    <Label weight="semibold" style={{ flex: 1 }}>
      {exerciseTitle(id, name)}
    </Label>
  );
}

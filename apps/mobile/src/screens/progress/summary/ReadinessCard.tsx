import { MUSCLES } from '@velmo/exercise-catalog';
import type { DeloadAssessment, Readiness } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import {
  headlineBand,
  READINESS_NOTE,
  READINESS_WORDS,
  readinessGroups,
} from '../../../domain/progress/readiness/readiness-bands';
import { MuscleMap } from '../../../ui/body-map/MuscleMap';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { ReadinessLegend } from '../../../ui/plan/ReadinessLegend';
import { DeloadCard } from '../../../ui/progress/DeloadCard';
import { Label } from '../../../ui/text/Label';

export type ReadinessCardProps = { readonly readiness: Readiness; readonly deload: DeloadAssessment };

const MOST_NAMES = 3;

/** Which muscles can take a workout, and whether all of them want a lighter week. */
export function ReadinessCard({ readiness, deload }: ReadinessCardProps) {
  const { name, text } = useDisplay();
  const band = headlineBand(readiness);
  const names = readinessGroups(readiness)
    [band].slice(0, MOST_NAMES)
    .flatMap((id) => MUSCLES.find((muscle) => muscle.id === id) ?? [])
    .map((muscle) => name(muscle.name))
    .join(text('، ', ', '));
  const word = name(READINESS_WORDS[band]);
  const headline = band === 'unknown' ? word : `${word}: ${names}`;
  return (
    <>
      <Section>
        <Row wrap style={{ justifyContent: 'space-between' }}>
          <Label bold size={18} role="heading">
            {text('جاهزية عضلاتك', 'Your muscle readiness')}
          </Label>
          <WhyLink
            id="readiness"
            label={text('الألوان دي معناها إيه؟', 'What do the colours mean?')}
            sheet={{ extra: <ReadinessLegend readiness={readiness} layout="grid" /> }}
          />
        </Row>
        <Row style={{ alignItems: 'center', justifyContent: 'space-between', gap: 12 }}>
          <View style={{ flex: 1 }}>
            <ReadinessLegend readiness={readiness} maxNames={2} />
          </View>
          <MuscleMap compact readiness={readiness} height={152} showChips={false} legend={false} />
        </Row>
        <View style={{ gap: 4 }}>
          <Label bold>{headline}</Label>
          <Label subtle size={13}>
            {name(READINESS_NOTE)}
          </Label>
        </View>
        <Button
          secondary
          icon="body"
          title={text('سجّل إحساسك النهارده', 'Log how you feel today')}
          onPress={linkTo('/recovery')}
        />
        <Button
          compact
          variant="ghost"
          title={text('تفاصيل كل عضلة', 'Details for each muscle')}
          onPress={linkTo('/recovery?details=1')}
        />
      </Section>
      <DeloadCard advice={deload} />
    </>
  );
}

import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { Recommendations } from '../../domain/coach/cards/recommendations';
import { Bubble } from '../../ui/coach/Bubble';
import { LitMascot } from '../../ui/coach/LitMascot';
import { useKivoOn } from '../../ui/guide/persona';
import { IconDisc } from '../../ui/icon/IconDisc';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';

const COMPARED = ['improving', 'possiblePerformancePlateau', 'performanceDecline'];

/** What the suggestions rest on. */
export function Intro({ result }: { readonly result: Recommendations }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const isKivoOn = useKivoOn();
  const lifts = result.assessments.filter(({ assessment }) => COMPARED.includes(assessment.status)).length;
  return (
    <Row>
      <View aria-hidden>
        {isKivoOn ? (
          <LitMascot mood="think" size={56} interactive={false} animated={false} />
        ) : (
          <IconDisc name="bulb" size={48} />
        )}
      </View>
      <Bubble style={{ flex: 1, gap: 4 }}>
        <Label size={15}>
          {result.completedSessions > 0
            ? text(
                'بصيت على تمارينك الأخيرة. هشرحلك السبب قبل ما أي حاجة تتغيّر.',
                "I looked at your latest workouts. Before anything changes, I'll tell you why.",
              )
            : text('هشرحلك السبب قبل ما أي حاجة تتغيّر.', "Before anything changes, I'll tell you why.")}
        </Label>
        <Label subtle size={13}>
          {[
            filled('آخر تمارينك: {sessions}', 'Recent workouts: {sessions}', {
              sessions: result.completedSessions,
            }),
            // Some weeks in there is nothing to compare yet, and in Ramadan nothing is.
            lifts > 0 && filled('حركات للمقارنة: {lifts}', 'lifts we can compare: {lifts}', { lifts }),
          ]
            .filter(Boolean)
            .join(' • ')}
        </Label>
      </Bubble>
    </Row>
  );
}

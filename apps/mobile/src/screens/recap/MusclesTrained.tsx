import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { WorkoutResult } from '../../domain/workout/result/workout-result';
import { MuscleMap } from '../../ui/body-map/MuscleMap';
import { QuietPill } from '../../ui/controls/QuietPill';
import { Section } from '../../ui/controls/Section';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';

export function MusclesTrained({ result }: { readonly result: WorkoutResult }) {
  const { largeMode, text, name } = useDisplay();
  const { muscles, helping } = result;
  const ids = useMemo(() => muscles.map(({ id }) => id), [muscles]);
  const legend = { primary: text('اشتغلت', 'Trained'), secondary: text('ساعدت', 'Helped') };
  return (
    <>
      <Label bold size={19} role="heading">
        {text('العضلات اللي اشتغلت', 'Muscles trained')}
      </Label>
      <Section>
        <Row style={{ flexWrap: largeMode ? 'wrap' : 'nowrap', gap: 16 }}>
          {/* The names beside it say what it is for. */}
          <View aria-hidden importantForAccessibility="no-hide-descendants">
            <MuscleMap
              compact
              activation
              height={120}
              showCaption={false}
              selected={ids}
              secondary={helping}
              legend={legend}
            />
          </View>
          <Row wrap style={{ flex: 1, minWidth: 130 }}>
            {muscles.map((muscle) => (
              <QuietPill key={muscle.id} title={name(muscle.name)} />
            ))}
          </Row>
        </Row>
      </Section>
    </>
  );
}

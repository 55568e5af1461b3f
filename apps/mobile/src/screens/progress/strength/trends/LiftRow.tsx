import { View } from 'react-native';
import { Pill, type PillProps } from '../../../../ui/controls/Pill';
import { Row } from '../../../../ui/layout/Row';
import { ExerciseRow } from '../../../../ui/plan/ExerciseRow';
import { Label } from '../../../../ui/text/Label';

export type LiftRowProps = {
  readonly exerciseId: string;
  readonly subtitle?: string | undefined;
  readonly pill: PillProps;
  /** What that means for the user. */
  readonly detail: string;
};

/** A lift and how it goes. */
export const LiftRow = ({ exerciseId, subtitle, pill, detail }: LiftRowProps) => (
  <View>
    <ExerciseRow
      exerciseId={exerciseId}
      subtitle={subtitle}
      tag={
        <Row style={{ marginTop: 4 }}>
          <Pill {...pill} />
        </Row>
      }
    />
    <Label size={14} style={{ paddingHorizontal: 10, paddingBottom: 10 }}>
      {detail}
    </Label>
  </View>
);

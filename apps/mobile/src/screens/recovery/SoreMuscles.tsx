import type { MuscleId } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Button } from '../../ui/controls/Button';
import { Chip } from '../../ui/controls/Chip';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { SORENESS_WORDS } from './soreness';
import type { CheckIn } from './use-check-in';

export type SoreMusclesProps = {
  readonly soreness: CheckIn['answers']['soreness'];
  readonly onMuscle: (muscle: MuscleId) => void;
  readonly onChoose: () => void;
};

/** Asks which muscles are sore, and shows those that the user has told of. */
export function SoreMuscles({ soreness = {}, onMuscle, onChoose }: SoreMusclesProps) {
  const { name, text } = useDisplay();
  const told = MUSCLES.flatMap((muscle) => {
    const level = soreness[muscle.id];
    return level === undefined ? [] : [{ ...muscle, level }];
  });
  return (
    <View style={{ gap: 10 }}>
      <Label bold size={19} role="heading">
        {text('فيه عضلة متكسّرة؟', 'Any sore muscles?')}
      </Label>
      {told.length > 0 && (
        <Row wrap>
          {told.map((muscle) => (
            <Chip
              key={muscle.id}
              title={`${name(muscle.name)} • ${name(SORENESS_WORDS[muscle.level])}`}
              selected={muscle.level > 0}
              onPress={() => onMuscle(muscle.id)}
            />
          ))}
        </Row>
      )}
      <Button secondary icon="body" title={text('اختار العضلة', 'Choose the muscle')} onPress={onChoose} />
    </View>
  );
}

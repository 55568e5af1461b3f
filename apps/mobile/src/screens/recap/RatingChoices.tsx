import { spokenLabel } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import type { SessionRating } from '../../state/records/session-rating';
import { Pressable } from '../../ui/controls/Pressable';
import { RadioGroup } from '../../ui/controls/RadioGroup';
import { Row } from '../../ui/layout/Row';
import { pressedBySpaceBar } from '../../ui/space-bar';
import { Label } from '../../ui/text/Label';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';

type Rating = SessionRating['rating'];

export type RatingChoicesProps = {
  readonly value: Rating | undefined;
  readonly onPick: (rating: Rating) => void;
};

/** Whether it was a good workout, in one tap: a hard one can be. */
export function RatingChoices({ value, onPick }: RatingChoicesProps) {
  const { text } = useDisplay();
  return (
    <RadioGroup label={text('عجبك التمرين؟', 'Did you like the workout?')}>
      <Row style={{ alignItems: 'stretch', gap: 8 }}>
        <Face face="😞" word={text('لأ', 'No')} selected={value === 1} onPress={() => onPick(1)} />
        <Face face="😐" word={text('نص نص', 'So-so')} selected={value === 2} onPress={() => onPick(2)} />
        <Face face="😀" word={text('أيوه', 'Yes')} selected={value === 3} onPress={() => onPick(3)} />
      </Row>
    </RadioGroup>
  );
}

type FaceProps = {
  readonly face: string;
  readonly word: string;
  readonly selected: boolean;
  readonly onPress: () => void;
};

function Face({ face, word, selected, onPress }: FaceProps) {
  const { ink, primary, soft, surface } = useTheme();
  return (
    <Pressable
      role="radio"
      aria-label={spokenLabel(word)}
      aria-checked={selected}
      aria-selected={selected}
      onPress={onPress}
      {...pressedBySpaceBar}
      style={({ pressed }) => ({
        flex: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: 2,
        minHeight: 76,
        padding: 8,
        borderWidth: 2,
        borderColor: selected ? primary : 'transparent',
        borderRadius: radius.md,
        backgroundColor: selected ? soft : surface,
        opacity: pressed ? 0.8 : 1,
      })}
    >
      <Label literal size={24}>
        {face}
      </Label>
      <Label center size={15} bold={selected} color={selected ? primary : ink}>
        {word}
      </Label>
    </Pressable>
  );
}

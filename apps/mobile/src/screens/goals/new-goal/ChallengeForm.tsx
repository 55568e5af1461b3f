import { countMessage, number } from '@velmo/localisation';
import { PERSONAL_CHALLENGE_DAYS } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { CHALLENGE_KINDS, type ChallengeKind } from '../../../domain/progress/goals/challenges';
import { hasTooFewDays } from '../../../domain/progress/goals/new-goal';
import { OptionChip } from '../../../ui/controls/OptionChip';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useTargetPhrase } from '../use-target-phrase';
import type { GoalFormProps } from './goal-form';

/** How much to do in how many days. */
export function ChallengeForm({ draft, onChange }: GoalFormProps) {
  const { locale, name, text } = useDisplay();
  const { error } = useTheme();
  const filled = useFilledText();
  const phraseOf = useTargetPhrase();
  const { kind, target, days } = draft;
  const daysOf = (count: number) => countMessage('days', count, locale);
  return (
    <>
      <Label bold center size={20}>
        {filled('{target} في {days}', '{target} in {days}', {
          target: phraseOf(kind, target),
          days: daysOf(days),
        })}
      </Label>
      <Choices
        label={text('نوع التحدي', 'Type of challenge')}
        values={KINDS}
        chosen={kind}
        titleOf={(one) => name(CHALLENGE_KINDS[one].title)}
        onChoose={(chosen) =>
          onChange({ kind: chosen, target: CHALLENGE_KINDS[chosen].targets[2] ?? target })
        }
      />
      <Choices
        label={`${text('الهدف', 'Target')}: ${name(CHALLENGE_KINDS[kind].title)}`}
        values={CHALLENGE_KINDS[kind].targets}
        chosen={target}
        titleOf={(one) => number(one, locale)}
        onChoose={(chosen) => onChange({ target: chosen })}
      />
      <Choices
        label={text('المدة', 'Time limit')}
        values={PERSONAL_CHALLENGE_DAYS}
        chosen={days}
        titleOf={daysOf}
        onChoose={(chosen) => onChange({ days: chosen })}
      />
      {hasTooFewDays(draft) && (
        <Label role="alert" center color={error}>
          {text('الهدف أكتر من أيام التحدي نفسها.', "That's more days than the challenge has.")}
        </Label>
      )}
      <Label subtle size={14}>
        {text(
          'بنعدّ التمارين اللي خلصت بس. الراحة جزء من الخطة، فاختار رقم يناسب أيامك.',
          'We count finished workouts only. Rest days are part of the plan, so pick a number that fits your schedule.',
        )}
      </Label>
    </>
  );
}

const KINDS = Object.keys(CHALLENGE_KINDS) as ChallengeKind[];

type ChoicesProps<Value> = {
  readonly label: string;
  readonly values: readonly Value[];
  readonly chosen: Value;
  readonly titleOf: (value: Value) => string;
  readonly onChoose: (value: Value) => void;
};

function Choices<Value extends string | number>({
  label,
  values,
  chosen,
  titleOf,
  onChoose,
}: ChoicesProps<Value>) {
  return (
    <View style={{ gap: 6 }}>
      <Label subtle size={14}>
        {label}
      </Label>
      <Row wrap role="radiogroup" aria-label={label}>
        {values.map((value) => (
          <OptionChip
            key={value}
            title={titleOf(value)}
            selected={value === chosen}
            onPress={() => onChoose(value)}
          />
        ))}
      </Row>
    </View>
  );
}

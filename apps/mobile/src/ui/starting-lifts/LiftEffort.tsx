/*
 * Asks two questions about a lift that the user remembers, each as a row of chips of which one can
 * be chosen. The answers live in the draft that the parent owns: a tap reports only the field that
 * changed, and the chip lights up once the parent passes the new draft back.
 */
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { LiftDraft } from '../../domain/guide/onboarding/lift-draft';
import { OptionChip } from '../controls/OptionChip';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';

export type LiftEffortProps = {
  readonly draft: LiftDraft;
  readonly onAnswer: (changes: Partial<LiftDraft>) => void;
};

/** How hard the set was, and how long ago. */
export function LiftEffort({ draft: { rir, recency }, onAnswer }: LiftEffortProps) {
  const { text } = useDisplay();
  // A range is stored as its lowest number: "1–2" becomes 1, and "3 or more" becomes 3. Null is an
  // answer too, for someone who can't remember.
  const efforts: readonly Choice<LiftDraft['rir']>[] = [
    [0, text('٠', '0')],
    [1, text('١–٢', '1–2')],
    [3, text('٣ أو أكتر', '3 or more')],
    [null, text('مش فاكر', "Can't remember")],
  ];
  // 'older' also takes in those who can't remember, so this question has no null.
  const times: readonly Choice<LiftDraft['recency']>[] = [
    ['2w', text('آخر أسبوعين', 'Last 2 weeks')],
    ['2m', text('آخر شهرين', 'Last 2 months')],
    ['older', text('أقدم أو مش فاكر', "Older / can't remember")],
  ];
  return (
    <>
      <Choices
        question={text('كنت تقدر تعمل كام عدّة كمان؟', 'How many more reps could you have done?')}
        choices={efforts}
        chosen={rir}
        onPick={(next) => onAnswer({ rir: next })}
      />
      <Choices
        question={text('إمتى؟', 'When?')}
        choices={times}
        chosen={recency}
        onPick={(next) => onAnswer({ recency: next })}
      />
    </>
  );
}

type Choice<Value> = readonly [Value, string];

/**
 * Works for both questions, as the type ties the chosen value and the reported one to the values
 * on offer.
 */
function Choices<Value extends string | number | null>({
  question,
  choices,
  chosen,
  onPick,
}: {
  readonly question: string;
  readonly choices: readonly Choice<Value>[];
  readonly chosen: Value;
  readonly onPick: (value: Value) => void;
}) {
  // The comparison is strict, so null selects its own chip and not the one for 0. Titles serve as
  // keys and have to differ within a question.
  return (
    <View style={{ gap: 8 }}>
      <Label size={15} weight="semibold">
        {question}
      </Label>
      <Row wrap role="radiogroup" aria-label={question}>
        {choices.map(([value, title]) => (
          <OptionChip key={title} title={title} selected={value === chosen} onPress={() => onPick(value)} />
        ))}
      </Row>
    </View>
  );
}

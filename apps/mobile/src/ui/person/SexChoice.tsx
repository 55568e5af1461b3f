/*
 * Shows three answers as chips and writes the tapped one straight to the store. The selected chip
 * is read back from there, with no local copy and no separate save step.
 */
import { useDisplay } from '../../display/display-context';
import { withSex } from '../../domain/person/body/sex';
import { useAppActions, useAppState } from '../../store/app-context';
import { OptionChip } from '../controls/OptionChip';
import { RadioGroup } from '../controls/RadioGroup';
import { Row } from '../layout/Row';
import { isSaved } from '../plan/is-saved';
import { Label } from '../text/Label';

export type SexChoiceProps = { readonly title: string };

/** The user's sex, saved at once. Nobody has to tell. */
export function SexChoice({ title }: SexChoiceProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  // Without body facts this is undefined, which matches no answer, so no chip is selected. That
  // differs from 'unspecified', which is an answer of its own.
  const sex = useAppState(({ bodyFacts }) => bodyFacts?.sex);
  // The constant type keeps each id a literal, which is what goes to withSex.
  const answers = [
    { id: 'male', title: text('راجل', 'Man') },
    { id: 'female', title: text('ست', 'Woman') },
    { id: 'unspecified', title: text('أفضّل ما أقولش', 'Prefer not to say') },
  ] as const;
  return (
    <RadioGroup label={title}>
      <Label weight="semibold">{title}</Label>
      <Row style={{ flexWrap: 'wrap', gap: 10 }}>
        {answers.map((answer) => (
          <OptionChip
            key={answer.id}
            title={answer.title}
            selected={sex === answer.id}
            onPress={() => isSaved(update((state) => withSex(state, answer.id)))}
          />
        ))}
      </Row>
    </RadioGroup>
  );
}

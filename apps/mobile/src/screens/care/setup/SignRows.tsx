import type { CareRedFlag } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { isAnswered } from '../../../domain/training/care/care-setup';
import { Divider } from '../../../ui/controls/Divider';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { useLocaleText } from '../../../ui/guide/use-locale-text';
import type { CareSetupState } from './use-care-setup';

export type SignRowsProps = {
  readonly setup: Pick<CareSetupState, 'mark' | 'signs'>;
  /** Which of the two questions it is. */
  readonly of: 'general' | 'ofAreas';
  readonly signs: readonly CareRedFlag[];
};

/** Signs to mark where they apply. That none does is an answer too: the button below only leads on. */
export function SignRows({ setup: { mark, signs: answers }, of, signs }: SignRowsProps) {
  const { text } = useDisplay();
  const shown = useLocaleText();
  const marked = answers[of];
  const { denied = [] } = answers;
  const others = denied.filter((each) => each !== of);
  return (
    <View>
      {signs.map(({ id, text: sign }) => (
        <View key={id}>
          <ToggleRow
            title={shown(sign)}
            value={marked.includes(id)}
            onValueChange={(isMarked) =>
              mark({
                [of]: isMarked ? [...marked, id] : marked.filter((other) => other !== id),
                denied: others,
              })
            }
          />
          <Divider />
        </View>
      ))}
      <ToggleRow
        title={text('ولا حاجة من دول', 'None of these')}
        disabled={marked.length > 0}
        value={marked.length === 0 && isAnswered(answers, of)}
        onValueChange={(isNone) => mark({ denied: isNone ? [...others, of] : others })}
      />
    </View>
  );
}

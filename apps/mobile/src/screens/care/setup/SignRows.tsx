import type { CareRedFlag } from '@velmo/training-engine';
import { Fragment } from 'react';
import { View } from 'react-native';
import { Divider } from '../../../ui/controls/Divider';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { useLocaleText } from '../../../ui/guide/use-locale-text';

export type SignRowsProps = {
  readonly signs: readonly CareRedFlag[];
  readonly marked: readonly string[];
  readonly onChange: (marked: readonly string[]) => void;
};

/** Signs to mark where they apply. */
export function SignRows({ signs, marked, onChange }: SignRowsProps) {
  const shown = useLocaleText();
  return (
    <View>
      {signs.map(({ id, text }, place) => (
        <Fragment key={id}>
          {place > 0 && <Divider />}
          <ToggleRow
            title={shown(text)}
            value={marked.includes(id)}
            onValueChange={(isMarked) =>
              onChange(isMarked ? [...marked, id] : marked.filter((other) => other !== id))
            }
          />
        </Fragment>
      ))}
    </View>
  );
}

/*
 * Draws a switch for each scope key, in the order of COACH_SCOPE_KEYS. The switches hold no state:
 * they show the scopes they are given, so a refused change leaves them as they were.
 */
import { COACH_SCOPE_KEYS, type CoachScopes } from '@velmo/contracts';
import { View } from 'react-native';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { useLocaleText } from '../../ui/guide/use-locale-text';
import { COACH_SCOPE_LABELS } from './scope-labels';

type ScopeSwitchesProps = {
  readonly scopes: CoachScopes;
  /** Gets all of them, with the one that was switched. */
  readonly onChange: (scopes: CoachScopes) => void;
  readonly disabled?: boolean;
};

/** What a trainer sees, a switch for each part. */
export function ScopeSwitches({ scopes, onChange, disabled = false }: ScopeSwitchesProps) {
  const shown = useLocaleText();
  return (
    <View>
      {COACH_SCOPE_KEYS.map((key) => {
        // The labels are typed as a record over the scope keys, so a new key without a label is a
        // type error.
        const { title, explanation, icon } = COACH_SCOPE_LABELS[key];
        return (
          <ToggleRow
            key={key}
            icon={icon}
            title={shown(title)}
            subtitle={shown(explanation)}
            value={scopes[key]}
            disabled={disabled}
            onValueChange={(isOn) => onChange({ ...scopes, [key]: isOn })}
          />
        );
      })}
    </View>
  );
}

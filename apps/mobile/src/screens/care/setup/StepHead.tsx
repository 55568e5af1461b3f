import { View } from 'react-native';
import { Label } from '../../../ui/text/Label';

type StepHeadProps = { readonly title: string; readonly hint?: string | undefined };

/** What a step asks. */
export function StepHead({ title, hint }: StepHeadProps) {
  return (
    <View style={{ gap: 4 }}>
      <Label bold size={20} role="heading">
        {title}
      </Label>
      {hint && (
        <Label subtle size={15}>
          {hint}
        </Label>
      )}
    </View>
  );
}

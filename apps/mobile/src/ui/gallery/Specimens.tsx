import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { Label } from '../text/Label';

/** One group of the developers' gallery, under the name of what it shows. */
export function Specimens({ name, children }: { readonly name: string; readonly children: ReactNode }) {
  return (
    <View style={{ gap: 12 }}>
      <Label subtle literal size={13} role="heading">
        {name}
      </Label>
      {Children.toArray(children)}
    </View>
  );
}

import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Label } from '../../../ui/text/Label';

/** A question with its answers. */
export const Question = ({ title, children }: { readonly title: string; readonly children: ReactNode }) => (
  <View style={{ gap: 10 }}>
    <Label size={17} weight="semibold" role="heading">
      {title}
    </Label>
    {children}
  </View>
);

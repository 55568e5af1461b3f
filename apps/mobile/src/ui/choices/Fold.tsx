import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { FoldHead, type FoldHeadProps } from './FoldHead';

export type FoldProps = Pick<FoldHeadProps, 'title' | 'leading' | 'testID'> & {
  /** A short word on what is inside, while it is closed. */
  readonly value?: string | undefined;
  readonly startsOpen?: boolean | undefined;
  readonly children: ReactNode;
};

/** A row that opens what is below it. What is closed isn't drawn. */
export function Fold({ value, startsOpen = false, children, ...head }: FoldProps) {
  const [isOpen, setOpen] = useState(startsOpen);
  return (
    <View>
      <FoldHead
        {...head}
        subtitle={isOpen ? undefined : value}
        isOpen={isOpen}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen && <View style={{ gap: 12, paddingVertical: 8 }}>{children}</View>}
    </View>
  );
}

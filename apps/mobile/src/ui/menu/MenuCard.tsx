import { Children, Fragment, type ReactNode } from 'react';
import { View } from 'react-native';
import { Section } from '../controls/Section';
import { useTheme } from '../theme/use-theme';

export type MenuCardProps = {
  readonly children?: ReactNode;
  readonly tone?: 'danger' | undefined;
  /** In a sheet, which is a card already, the rows lie on its ground and at its inset. */
  readonly inSheet?: boolean | undefined;
  readonly testID?: string | undefined;
};

/** A card of rows, with a line between them. */
export function MenuCard({ children, tone, inSheet = false, testID }: MenuCardProps) {
  const { error, line } = useTheme();
  const rows = Children.toArray(children);
  if (rows.length === 0) return null;
  return (
    <Section
      testID={testID}
      style={[
        { gap: 0, paddingVertical: 6 },
        inSheet && ON_A_SHEET,
        tone === 'danger' && { borderWidth: 1.5, borderColor: error },
      ]}
    >
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the row inside keeps its own key
        <Fragment key={index}>
          {index > 0 && <View style={{ height: 1, backgroundColor: line }} />}
          {row}
        </Fragment>
      ))}
    </Section>
  );
}

const ON_A_SHEET = { paddingHorizontal: 0, paddingVertical: 0, borderRadius: 0 };

import { View } from 'react-native';
import { WHY_COPY } from '../../domain/guide/why-catalog';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useLocaleText } from './use-locale-text';

export type WhyNumber = {
  readonly label: string;
  readonly value: string;
  /** Stands under a line, as the sum of those above. */
  readonly total?: boolean | undefined;
};

/** The user's own figures behind an explanation. */
export function WhyNumbers({ rows = [] }: { readonly rows?: readonly WhyNumber[] | undefined }) {
  const { line, surface2 } = useTheme();
  const shown = useLocaleText();
  if (rows.length === 0) return null;
  return (
    <View
      role="group"
      aria-label={shown(WHY_COPY.yourNumbers)}
      style={{ gap: 8, padding: 14, borderRadius: 16, backgroundColor: surface2 }}
    >
      {rows.map(({ label, value, total = false }) => (
        <Row
          key={label}
          style={total ? { paddingTop: 8, borderTopWidth: 1, borderTopColor: line } : undefined}
        >
          <Label bold={total} size={15} style={{ flex: 1 }}>
            {label}
          </Label>
          <Label bold size={15}>
            {value}
          </Label>
        </Row>
      ))}
    </View>
  );
}

import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

/** What the user's yes would change, or has changed. */
export function ProposedLines({ lines }: { readonly lines: readonly string[] }) {
  const { muted, surface2 } = useTheme();
  return (
    <View style={{ gap: 6, padding: 12, borderRadius: radius.md, backgroundColor: surface2 }}>
      {lines.map((line) => (
        <Row key={line} style={{ gap: 8 }}>
          <Icon name="swap-horizontal" size={18} color={muted} />
          <Label size={15} weight="semibold" style={{ flex: 1 }}>
            {line}
          </Label>
        </Row>
      ))}
    </View>
  );
}

import type { ProgramAdjustmentChange } from '@velmo/contracts';
import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { useAdjustmentLines } from './adjustment-lines';

/** What a proposal changes, or has changed. */
export function ChangeLines({ changes }: { readonly changes: readonly ProgramAdjustmentChange[] }) {
  const { muted, surface2 } = useTheme();
  const lines = useAdjustmentLines(changes);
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

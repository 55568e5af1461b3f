/*
 * Lays strings out as a bulleted column. Each string is also its row's React key, so the lines
 * passed in must differ from one another.
 */
import { View } from 'react-native';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';

/**
 * Hidden from screen readers where it is drawn, so a line is read without its dot.
 */
const BULLET = '•';

/** Facts, a dotted line each. */
export const Bullets = ({ lines }: { readonly lines: readonly string[] }) => (
  <View style={{ gap: 6 }}>
    {lines.map((line) => (
      <Row key={line} style={{ alignItems: 'flex-start', gap: 8 }}>
        <Label subtle size={15} aria-hidden>
          {BULLET}
        </Label>
        <Label size={15} style={{ flex: 1 }}>
          {line}
        </Label>
      </Row>
    ))}
  </View>
);

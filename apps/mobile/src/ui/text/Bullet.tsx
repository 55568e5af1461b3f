import { View } from 'react-native';
import { Row } from '../layout/Row';
import { Label } from './Label';

type BulletProps = { readonly color: string; readonly children: string };

/** One sentence of a list. */
export function Bullet({ color, children }: BulletProps) {
  return (
    <Row style={{ alignItems: 'flex-start', gap: 10 }}>
      <View
        style={{
          width: 6,
          height: 6,
          marginTop: 9,
          marginHorizontal: 8,
          borderRadius: 3,
          backgroundColor: color,
        }}
      />
      <Label size={15} style={{ flex: 1 }}>
        {children}
      </Label>
    </Row>
  );
}

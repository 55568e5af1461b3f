import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Specimens } from '../gallery/Specimens';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { velmoRibbon, velmoSquare } from './brand';
import { useTheme } from './use-theme';

export function ThemeGallery() {
  const theme = useTheme();
  return (
    <>
      <Specimens name="Mark">
        <Svg width={160} height={90} viewBox="0 0 644 360">
          <Path d={velmoRibbon} fill={theme.ink} />
          <Path d={velmoSquare} fill={theme.primary} />
        </Svg>
      </Specimens>
      <Specimens name="Colours">
        <Row wrap style={{ alignItems: 'flex-start' }}>
          {Object.entries(theme).map(([role, color]) => (
            <View key={role} style={{ width: 98, gap: 4 }}>
              <View
                style={{
                  height: 40,
                  borderRadius: 8,
                  borderWidth: 1,
                  borderColor: theme.line,
                  backgroundColor: color,
                }}
              />
              <Label center literal size={11}>
                {role}
              </Label>
            </View>
          ))}
        </Row>
      </Specimens>
    </>
  );
}

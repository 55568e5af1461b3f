/*
 * Shows every id of FOOD_ICON_IDS twice, on the light theme's badge and then on the dark one. The
 * colours come from the theme named in the props, so both can stand on one screen.
 */
import { View } from 'react-native';
import { Specimens } from '../gallery/Specimens';
import { Row } from '../layout/Row';
import { velmoThemes } from '../theme/palettes';
import { FoodIcon } from './FoodIcon';
import { foodBadgeTile } from './food-badge-tile';
import { FOOD_ICON_IDS } from './food-icons';

export function FoodIconsGallery() {
  return (
    <>
      <Badges name="Food icons on the light badge" theme="light" />
      <Badges name="On the dark one" theme="dark" />
    </>
  );
}

function Badges({ name, theme }: { readonly name: string; readonly theme: keyof typeof velmoThemes }) {
  return (
    <Specimens name={name}>
      <Row style={{ flexWrap: 'wrap', gap: 6 }}>
        {FOOD_ICON_IDS.map((id) => (
          <View key={id} style={[BADGE, foodBadgeTile(velmoThemes[theme])]}>
            <FoodIcon id={id} />
          </View>
        ))}
      </Row>
    </Specimens>
  );
}

/**
 * The radius is half of 42, which makes the circle that `foodBadgeTile` leaves to its user.
 */
const BADGE = {
  width: 42,
  height: 42,
  borderRadius: 21,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

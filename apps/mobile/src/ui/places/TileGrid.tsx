import { Children, type ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Row } from '../layout/Row';

/** Tiles three to a line, all of a line equally high. Large text gets lines of two. */
export function TileGrid({ children }: { readonly children: ReactNode }) {
  const { largeMode } = useDisplay();
  const columns = largeMode ? 2 : 3;
  const tiles = Children.toArray(children);
  const lines = Math.ceil(tiles.length / columns);
  return (
    <View style={{ gap: 8 }}>
      {Array.from({ length: lines }, (_, line) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the tiles inside keep their own keys
        <Row key={line} style={{ alignItems: 'stretch', gap: 8 }}>
          {Array.from({ length: columns }, (_, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: as above
            <View key={place} style={{ flex: 1 }}>
              {tiles[line * columns + place]}
            </View>
          ))}
        </Row>
      ))}
    </View>
  );
}

/*
 * Shows the mascot in the app's gallery, in three groups: a large one whose mood can be chosen,
 * small still ones beside the avatars, and frozen moments of his motions. The first group keeps
 * the chosen mood in state and passes it down. The frozen ones run no animation: the pose at a
 * given millisecond is computed and put into channels that nothing moves.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { MASCOT_MOODS, type MascotMood } from '../../domain/basics/mascot-moods';
import { Chip } from '../controls/Chip';
import { Specimens } from '../gallery/Specimens';
import { Row } from '../layout/Row';
import { channelsAt } from './animation';
import { Mascot } from './Mascot';
import { MascotAvatar } from './MascotAvatar';
import { MascotFigure } from './MascotFigure';
import { valuesAt } from './motions';

export function MascotGallery() {
  // The chips below change this mood from outside, as a screen would; taps on the mascot himself
  // do not touch it.
  const [mood, setMood] = useState<MascotMood>('wave');
  return (
    <>
      <Specimens name="The coach: tap him">
        <Row style={{ justifyContent: 'center' }}>
          <Mascot mood={mood} size={240} />
        </Row>
        <Row wrap>
          {MASCOT_MOODS.map((one) => (
            <Chip key={one} title={one} selected={one === mood} onPress={() => setMood(one)} />
          ))}
        </Row>
      </Specimens>
      <Specimens name="Small, and still">
        {[48, 96].map((size) => (
          <Row key={size} style={{ flexWrap: 'wrap', gap: 0 }}>
            {MASCOT_MOODS.map((one) => (
              <Mascot key={one} mood={one} size={size} interactive={false} animated={false} />
            ))}
          </Row>
        ))}
        <Row>
          <MascotAvatar />
          <MascotAvatar size={48} />
          <MascotAvatar size={96} />
        </Row>
      </Specimens>
      <Specimens name="The turning points of his motions: look at the joints">
        {Object.entries(TURNING_POINTS_MS).map(([one, moments]) => (
          <Row key={one} style={{ flexWrap: 'wrap', gap: 0 }}>
            {moments.map((ms) => (
              <Frame key={ms} mood={one as MascotMood} ms={ms} />
            ))}
          </Row>
        ))}
      </Specimens>
    </>
  );
}

/** With one moment on the way between two of them. */
const TURNING_POINTS_MS: Readonly<Partial<Record<MascotMood, readonly number[]>>> = {
  nod: [0, 90, 180],
  curl: [0, 300, 600],
  wave: [0, 220, 330, 440],
  cheer: [0, 140, 280, 420, 660, 750],
  think: [0, 700, 1400, 2800],
};

/**
 * One frozen moment. For curl at 300 ms, half way through a step of 600 ms to -150, `fR` is set to
 * -75. The view is hidden from screen readers, which would gain nothing from a row of near copies.
 */
function Frame({ mood, ms }: { readonly mood: MascotMood; readonly ms: number }) {
  // Animated values are objects with an identity, so they are kept until mood or moment changes
  // and not made anew at each render.
  const channels = useMemo(() => channelsAt(valuesAt(mood, ms)), [mood, ms]);
  return (
    <View aria-hidden>
      <MascotFigure mood={mood} size={110} channels={channels} />
    </View>
  );
}

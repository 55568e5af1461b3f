/*
 * Draws the pill that leads to the coach, with a face, a label and, when there is a suggestion, a
 * dot. AskKivo wraps it in a tour anchor, records the press and opens the coach's page. Face
 * chooses between the mascot and a plain icon of the same size, and Dot sits on its corner. The
 * dot has no words of its own, so the button's spoken label tells of the suggestion too.
 */
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { TOUR_ANCHORS } from '../../domain/guide/tour-stops';
import { Pressable } from '../controls/Pressable';
import { useKivoOn } from '../guide/persona';
import { IconDisc } from '../icon/IconDisc';
import { Row } from '../layout/Row';
import { MascotAvatar } from '../mascot/MascotAvatar';
import { openPath } from '../open-path';
import { trackControl } from '../telemetry';
import { Label } from '../text/Label';
import { velmoThemes } from '../theme/palettes';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { TourAnchor } from '../tour/TourAnchor';

export type AskKivoProps = {
  /** The coach has something to propose. */
  readonly suggestion: boolean;
  /**
   * Goes on the button; the dot's own id is made from it by adding ".dot".
   */
  readonly testID: string;
};

/** The way to the coach from every tab. */
export function AskKivo({ suggestion, testID }: AskKivoProps) {
  const { rtl, text } = useDisplay();
  const { line, surface } = useTheme();
  const label = text('اسأل كيفو', 'Ask Kivo');
  // Without a suggestion the second part is `false`, and the label alone is to be spoken.
  const spoken = spokenLabel(label, suggestion && text('عنده اقتراح ليك', 'has a suggestion for you'));
  const press = () => {
    trackControl('ask_kivo');
    openPath('/coach');
  };
  // The pill is about 44 high: a face of 34, padding of 4 and a border of 1 on both sides. The
  // minimum of 48 on the pressable gives the finger more room than the drawing shows. The side
  // paddings swap with the reading direction, so that the narrow one stays by the face and the
  // wide one by the text.
  return (
    <TourAnchor cardElsewhere testID={TOUR_ANCHORS.askKivo} label={label}>
      <Pressable
        role="button"
        aria-label={spokenLabel(spoken)}
        testID={testID}
        onPress={press}
        style={({ pressed }) => ({
          justifyContent: 'center',
          minHeight: 48,
          opacity: pressed ? 0.75 : 1,
        })}
      >
        <Row
          style={{
            gap: 8,
            paddingVertical: 4,
            paddingLeft: rtl ? 12 : 4,
            paddingRight: rtl ? 4 : 12,
            borderWidth: 1,
            borderColor: line,
            borderRadius: radius.pill,
            backgroundColor: surface,
          }}
        >
          <View>
            <Face />
            {suggestion && <Dot testID={`${testID}.dot`} />}
          </View>
          <Label size={14} weight="semibold" numberOfLines={1}>
            {label}
          </Label>
        </Row>
      </Pressable>
    </TourAnchor>
  );
}

function Face() {
  const { surface2 } = useTheme();
  // The mascot shows only while Kivo is on; the button and its label are the same either way.
  const isKivoOn = useKivoOn();
  if (isKivoOn) return <MascotAvatar size={FACE} />;
  return <IconDisc name="chatbubble-ellipses" size={FACE} iconSize={18} tone={surface2} />;
}

/**
 * Shared by both faces, so that switching between them doesn't change the size of the pill or move
 * the dot.
 */
const FACE = 34;

/** The tour and the coach call it orange, whatever the theme. */
const ORANGE = velmoThemes.dark.primaryDeep;

/** On the face's upper corner, towards the label. */
function Dot({ testID }: { readonly testID: string }) {
  const { rtl } = useDisplay();
  const { surface } = useTheme();
  // The side is worked out from the reading direction, since `left` and `right` are fixed sides.
  // The border has the pill's own colour and so looks like a gap between dot and face.
  return (
    <View
      testID={testID}
      style={{
        position: 'absolute',
        top: -1,
        [rtl ? 'left' : 'right']: -1,
        width: 11,
        height: 11,
        borderWidth: 2,
        borderRadius: 6,
        borderColor: surface,
        backgroundColor: ORANGE,
      }}
    />
  );
}

/*
 * Builds the moving coach from drawn sheets nested in joints, where each joint turns or shifts all
 * that lies within it. The caller's animated channels drive the transforms, while mood picks what
 * is drawn: face, hands, effects and where the dumbbell is. Joints are given in canvas units and
 * scaled to the requested size, so drawing and pivots stay together at any width.
 */
import { memo, type ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { Ellipse } from 'react-native-svg';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import type { Channels } from './animation';
import { Forearm, type Hand, type Side, UpperArm } from './drawing/Arms';
import { Body } from './drawing/Body';
import { COLORS } from './drawing/colors';
import { Dumbbell } from './drawing/Dumbbell';
import { Effects } from './drawing/Effects';
import { ArcEyes, Brows, EyeDots, Mouth } from './drawing/Face';
import { Head } from './drawing/Head';
import { CANVAS, Layer } from './drawing/Layer';
import { MovingView, type MovingViewProps } from './MovingView';

type FigureProps = {
  readonly mood: MascotMood;
  readonly size: number;
  readonly channels: Channels;
};

/**
 * The coach, in sheets that lie over one another. Each part that moves has its own, which turns about its joint: what
 * is drawn on it stays as it is.
 */
export const MascotFigure = memo(function MascotFigure(props: FigureProps) {
  const { mood, size, channels } = props;
  const { bob, tilt, sx, sy } = channels;
  // Layout pixels per canvas unit. Shifts and pivots need it; angles and scales do not.
  const unit = size / CANVAS.width;
  // The higher he jumps, the narrower his shadow: at -12 it has 0.875 of its width, and from -24
  // upwards it stays at 0.75.
  const shadowWidth = bob.interpolate({
    inputRange: [-24, 0],
    outputRange: [0.75, 1],
    extrapolate: 'clamp',
  });
  // Later sheets lie over earlier ones, so the arms pass in front of body and head. The shadow and
  // the dumbbell on the floor are outside the body's joint and stay put while he bobs and tilts.
  return (
    <View style={{ width: size, height: CANVAS.height * unit }}>
      <Joint at={FEET} size={size} transform={[{ scaleX: shadowWidth }]}>
        <Layer size={size}>
          <Ellipse cx={160} cy={386} rx={65} ry={6} fill={COLORS.shadow} opacity={0.23} />
        </Layer>
      </Joint>
      {!HOLDS_DUMBBELL.has(mood) && (
        <Layer size={size}>
          <Dumbbell x={263} y={371} degrees={-4} />
        </Layer>
      )}
      <Joint
        at={FEET}
        size={size}
        transform={[
          { translateY: Animated.multiply(bob, unit) },
          { rotate: degrees(tilt) },
          { scaleX: sx },
          { scaleY: sy },
        ]}
      >
        <Layer size={size}>
          <Body />
        </Layer>
        <TurningHead {...props} />
        <Arm {...props} side="R" />
        <Arm {...props} side="L" />
      </Joint>
      <Effects mood={mood} size={size} clock={channels.fx} />
    </View>
  );
});

/**
 * The eyes have a joint within that of the head: they turn along with it, and glance and blink on
 * top of that.
 */
function TurningHead({ mood, size, channels }: FigureProps) {
  const { head, lookX, lookY, blink } = channels;
  const unit = size / CANVAS.width;
  // These moods have arcs for eyes, drawn on the head's own sheet. The joint for glancing and
  // blinking is then left out.
  const areClosed = mood === 'cheer' || mood === 'sleep';
  return (
    <Joint at={NECK} size={size} transform={[{ rotate: degrees(head) }]}>
      <Layer size={size}>
        <Head />
        <Brows mood={mood} />
        <Mouth mood={mood} />
        {areClosed && <ArcEyes happy={mood === 'cheer'} />}
      </Layer>
      {!areClosed && (
        <Joint
          at={EYES}
          size={size}
          transform={[
            { translateX: Animated.multiply(lookX, unit) },
            { translateY: Animated.multiply(lookY, unit) },
            { scaleY: blink },
          ]}
        >
          <Layer size={size}>
            <EyeDots />
          </Layer>
        </Joint>
      )}
    </Joint>
  );
}

/**
 * The forearm's joint lies within the upper arm's, so turning the shoulder carries the elbow
 * along, and the forearm's angle adds to that of the upper arm. The side completes the channel
 * names: "R" reads `uR` and `fR`.
 */
function Arm({ side, mood, size, channels }: FigureProps & { readonly side: Side }) {
  const { shoulder, elbow } = ARMS[side];
  return (
    <Joint at={shoulder} size={size} transform={[{ rotate: degrees(channels[`u${side}`]) }]}>
      <Layer size={size}>
        <UpperArm side={side} />
      </Layer>
      <Joint at={elbow} size={size} transform={[{ rotate: degrees(channels[`f${side}`]) }]}>
        <Layer size={size}>
          <Forearm
            side={side}
            hand={handOf(side, mood)}
            // Under his elbow a sliver of it would look like a stain.
            hasWatch={side === 'R' && mood !== 'think'}
          />
        </Layer>
      </Joint>
    </Joint>
  );
}

function handOf(side: Side, mood: MascotMood): Hand {
  if (side === 'L') return mood === 'wave' ? 'open' : 'closed';
  // The same set decides whether the dumbbell on the floor is drawn, so he has it either in his
  // hand or beside him, never both.
  return HOLDS_DUMBBELL.has(mood) ? 'dumbbell' : 'closed';
}

/** In the other moods it lies on the floor beside him. */
const HOLDS_DUMBBELL: ReadonlySet<MascotMood> = new Set(['idle', 'nod', 'curl', 'wave']);

/** On the canvas. */
type Point = { readonly x: number; readonly y: number };

/**
 * He leans and stretches about this point, so his feet keep their place on the shadow, which
 * shares its middle at x 160.
 */
const FEET: Point = { x: 160, y: 382 };
const NECK: Point = { x: 160, y: 149 };
const EYES: Point = { x: 160, y: 94 };
/**
 * The arms mirror each other about x 160: both shoulders are 44 away from it, and each elbow is 42
 * straight below its shoulder. These points must agree with the drawn arms, or the limbs come
 * apart when they turn.
 */
const ARMS = {
  L: { shoulder: { x: 116, y: 166 }, elbow: { x: 116, y: 208 } },
  R: { shoulder: { x: 204, y: 166 }, elbow: { x: 204, y: 208 } },
};

type JointProps = {
  readonly at: Point;
  readonly size: number;
  readonly transform: MovingViewProps['transform'];
  readonly children: ReactNode;
};

/** A sheet that moves about a point of the canvas, with all that lies on it. */
function Joint({ at, size, transform, children }: JointProps) {
  // `MovingView` is given its origin in layout pixels, so the canvas point is scaled just as the
  // drawing is.
  const unit = size / CANVAS.width;
  const transformOrigin = [at.x * unit, at.y * unit, 0];
  return (
    <MovingView transformOrigin={transformOrigin} transform={transform}>
      {children}
    </MovingView>
  );
}

/**
 * Rotations need a text with a unit, so the number is mapped one to one: 45 becomes "45deg". As
 * nothing is clamped, angles beyond 180 carry on in the same way.
 */
const degrees = (angle: Animated.Value) =>
  angle.interpolate({ inputRange: [-180, 180], outputRange: ['-180deg', '180deg'] });

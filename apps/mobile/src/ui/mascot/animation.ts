import { Animated, Easing, Platform } from 'react-native';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import {
  type Channel,
  lengthOf,
  type Motion,
  motionsOf,
  type Step,
  startOf,
  type Values,
  valueAt,
} from './motions';
import { POSES, stillPose } from './poses';

export type Channels = Readonly<Record<Channel, Animated.Value>>;

/** Where all channels are while he keeps still: what hangs in the air is half way. */
const stillValues = (mood: MascotMood): Values => ({ ...stillPose(mood), blink: 1, fx: 0.5 });

export const createChannels = (mood: MascotMood): Channels => channelsAt(stillValues(mood));

export const channelsAt = (values: Values): Channels =>
  Object.fromEntries(
    entries(values).map(([channel, value]) => [channel, new Animated.Value(value)]),
  ) as Record<Channel, Animated.Value>;

export function keepStill(channels: Channels, mood: MascotMood): void {
  for (const [channel, value] of entries(stillValues(mood))) channels[channel].setValue(value);
}

/** Goes from wherever he is into the mood's pose, and then lives in it. Gives what stops him where he stands. */
export function startMoving(channels: Channels, mood: MascotMood): () => void {
  channels.fx.setValue(0);
  const starts = startOf(mood);
  const animation = Animated.sequence([
    Animated.parallel([
      ...entries(POSES[mood]).map(([channel, toValue]) =>
        Animated.timing(channels[channel], { ...DRIVEN, toValue, duration: 300, easing: GENTLE }),
      ),
      Animated.timing(channels.blink, { ...DRIVEN, toValue: 1, duration: 80, easing: GENTLE }),
    ]),
    Animated.parallel(
      entries(motionsOf(mood)).map(([channel, motion]) => moving(channels[channel], starts[channel], motion)),
    ),
  ]);
  animation.start();
  return () => animation.stop();
}

/** A browser has no driver of its own. A lasting motion must never hold back what waits for motions to end. */
const DRIVEN = { useNativeDriver: Platform.OS !== 'web', isInteraction: false };
const GENTLE = Easing.inOut(Easing.quad);

function moving(value: Animated.Value, start: number, { once = [], round = [] }: Motion) {
  const restsAt = valueAt(once, start, lengthOf(once));
  return Animated.sequence([
    ...(once.length > 0 ? [walk(value, start, once)] : []),
    ...(round.length > 0
      ? [Animated.loop(walk(value, restsAt, round), { resetBeforeIteration: false })]
      : []),
  ]);
}

/**
 * All steps in one animation, so that the phone's driver runs them to their end without asking the app for the next.
 * A driver knows one way only, from the start to an aim, and lands on the aim: here that lies beside the last value,
 * too near to be seen, and the curve leads everywhere else.
 */
function walk(value: Animated.Value, start: number, steps: readonly Step[]) {
  const duration = lengthOf(steps);
  const end = valueAt(steps, start, duration);
  const toValue = end === start ? start + UNSEEN : end;
  return Animated.timing(value, {
    ...DRIVEN,
    toValue,
    duration,
    easing: (share) => (valueAt(steps, start, share * duration) - start) / (toValue - start),
  });
}

const UNSEEN = 1e-6;

const entries = <Key extends string, Value>(record: Readonly<Partial<Record<Key, Value>>>) =>
  Object.entries(record) as [Key, Value][];

/*
 * Draws a person as a disc, a name, a username and a status line, with room for something at the
 * end. The same content goes into a pressable or a plain view, depending on onPress. The trailing
 * element sits beside that wrapper and not in it, so a button there has its own press and its own
 * label.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { Friend } from '../../../domain/cloud/community/snapshot';
import { usernameInText } from '../../../domain/person/username/username-check';
import { Pressable } from '../../../ui/controls/Pressable';
import { Row } from '../../../ui/layout/Row';
import { InitialDisc } from '../../../ui/menu/InitialDisc';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLabelFor } from '../use-label-for';
import { useStatusLine } from './use-status-line';

export type FriendRowProps = {
  readonly friend: Friend;
  /** The colour on which it lies. */
  readonly ground?: string | undefined;
  /**
   * Without it the row has no button role and doesn't react to a press, as in the group cards.
   */
  readonly onPress?: (() => void) | undefined;
  /**
   * False and null draw nothing, so callers can pass a condition joined to an element with &&.
   */
  readonly trailing?: ReactNode;
};

/** Somebody with what they share. */
export function FriendRow({ friend, ground, onPress, trailing }: FriendRowProps) {
  const { largeMode } = useDisplay();
  const labelFor = useLabelFor();
  const { success } = useTheme();
  // The hook returns a function, which is applied to the friend at once. The result is both shown
  // and read out as part of the pressable's label.
  const status = useStatusLine()(friend);
  // startedAt gives the status the success colour, but not for a muted friend, whose line stays
  // subtle.
  const { displayName, username, availableNow, startedAt, muted } = friend;
  // Built before the wrapper is chosen, so both kinds of row look the same. The height is a
  // minimum, 64 or 74 in large mode, because a long name and username may wrap onto a second line.
  const content = (
    <Row style={{ minHeight: largeMode ? 74 : 64 }}>
      <InitialDisc name={displayName} isAvailable={availableNow} ground={ground} />
      <View style={{ flex: 1, gap: 2 }}>
        <Row style={{ flexWrap: 'wrap', columnGap: 8, rowGap: 0 }}>
          <Label literal weight="semibold">
            {displayName}
          </Label>
          <Label literal subtle size={13} style={{ flexShrink: 1, minWidth: 0 }}>
            {usernameInText(username)}
          </Label>
        </Row>
        <Label subtle size={13} color={startedAt && !muted ? success : undefined}>
          {status}
        </Label>
      </View>
    </Row>
  );
  return (
    <Row>
      {onPress ? (
        <Pressable
          role="button"
          aria-label={labelFor(displayName, status)}
          onPress={onPress}
          style={({ pressed }) => ({ flex: 1, opacity: pressed ? 0.7 : 1 })}
        >
          {content}
        </Pressable>
      ) : (
        <View style={{ flex: 1 }}>{content}</View>
      )}
      {trailing}
    </Row>
  );
}

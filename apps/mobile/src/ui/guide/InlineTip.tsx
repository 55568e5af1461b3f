import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { MascotMood } from '../../domain/basics/mascot-moods';
import type { WhyId } from '../../domain/guide/why-catalog';
import { LitMascot } from '../coach/LitMascot';
import { Pressable } from '../controls/Pressable';
import { TintBox } from '../controls/TintBox';
import { useTour } from '../guided-tour/tour-context';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { trackControl } from '../telemetry';
import { Label } from '../text/Label';
import { velmoThemes } from '../theme/palettes';
import { useTheme } from '../theme/use-theme';
import { useInView } from '../use-in-view';
import { useKivoOn } from './persona';
import { useSeenTips } from './use-seen-tips';
import { WhyLink } from './WhyLink';

export type InlineTipProps = {
  /** Under this name the tip is remembered as seen. */
  readonly id: string;
  readonly title?: string | undefined;
  readonly body: string;
  /** The coach gives the tip, in this mood. */
  readonly mood?: MascotMood | undefined;
  /** The screen's own condition. A tip that waits for it isn't seen yet. */
  readonly when?: boolean | undefined;
  /** Links to the explanation behind the tip. */
  readonly why?: { readonly id: WhyId; readonly label: string } | undefined;
  /** What can be done about it at once: a button. */
  readonly children?: ReactNode;
  readonly onDismiss?: (() => void) | undefined;
  readonly testID?: string | undefined;
};

/** Whoever has had a tip before them for so long has read it, be it in several short looks. */
const READING_MS = 2_000;
const readMs = new Map<string, number>();

/** A tip that shows on one visit, or until it is closed, and then never again. One with something to do waits for that. */
export function InlineTip({
  id,
  title,
  body,
  mood,
  when = true,
  why,
  children,
  onDismiss,
  testID = `tip.${id}`,
}: InlineTipProps) {
  const { isSeen, markSeen } = useSeenTips();
  const { largeMode } = useDisplay();
  // One explanation at a time.
  const { busy } = useTour();
  const box = useRef<View>(null);
  const isKnown = isSeen(id);
  const [isBeingRead, setIsBeingRead] = useState(false);
  const isShown = when && !busy && (!isKnown || isBeingRead);
  const isInView = useInView(box, isShown && !isKnown && !children);
  useEffect(() => {
    if (!isInView) return;
    const sinceMs = Date.now();
    const beforeMs = readMs.get(id) ?? 0;
    const timer = setTimeout(() => {
      setIsBeingRead(true);
      markSeen(id).catch(() => undefined);
    }, READING_MS - beforeMs);
    return () => {
      clearTimeout(timer);
      // Once it is read, the next reading, after tips were brought back, begins anew.
      readMs.set(id, Math.max(0, beforeMs + Date.now() - sinceMs) % READING_MS);
    };
  }, [isInView, id, markSeen]);
  if (!isShown) return null;

  const leadIn = title && `${title} `;
  const hasMore = Boolean(why || children);
  // Beside the text it costs no height. A link needs the room below, and so does who reads large letters.
  const isBeside = !hasMore && !largeMode;
  const dismiss = () => {
    trackControl('tip_dismiss');
    setIsBeingRead(false);
    // The tip stays until that is saved; the store tells of a failure.
    markSeen(id).catch(() => undefined);
    onDismiss?.();
  };
  const gotIt = <GotIt testID={`tip.${id}.dismiss`} onPress={dismiss} />;
  return (
    <TintBox ref={box} testID={testID} accessibilityRole="summary" style={styles.box}>
      <Row style={{ gap: 10 }}>
        <TipFace mood={mood} />
        <Label size={15} style={{ flex: 1 }}>
          {leadIn && (
            <Label bold size={15}>
              {leadIn}
            </Label>
          )}
          {body}
        </Label>
        {isBeside && <View style={styles.beside}>{gotIt}</View>}
      </Row>
      {!isBeside && (
        <Row
          wrap
          style={{ justifyContent: hasMore ? 'space-between' : 'flex-end', marginTop: children ? 8 : 0 }}
        >
          {why && <WhyLink {...why} />}
          {children}
          {gotIt}
        </Row>
      )}
    </TintBox>
  );
}

const styles = StyleSheet.create({
  box: { gap: 0, paddingTop: 12, paddingBottom: 12, paddingHorizontal: 14, borderRadius: 18 },
  /** The room that the button has around its word lies over the box's inset. */
  beside: { marginVertical: -12, marginHorizontal: -10 },
});

function TipFace({ mood }: Pick<InlineTipProps, 'mood'>) {
  const theme = useTheme();
  const isKivoOn = useKivoOn();
  if (mood && isKivoOn) return <LitMascot mood={mood} size={56} interactive={false} animated={false} />;
  return <Icon name="bulb" size={22} color={theme === velmoThemes.dark ? theme.accent : theme.success} />;
}

function GotIt({ testID, onPress }: { readonly testID: string; readonly onPress: () => void }) {
  const { text } = useDisplay();
  const title = text('تمام', 'Got it');
  return (
    <Pressable
      role="button"
      aria-label={title}
      testID={testID}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        minWidth: 64,
        minHeight: 44,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Label bold size={15}>
        {title}
      </Label>
    </Pressable>
  );
}

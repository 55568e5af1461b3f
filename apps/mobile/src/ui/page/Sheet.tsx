import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal,
  Platform,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisplay } from '../../display/display-context';
import { IconButton } from '../controls/IconButton';
import { BarePressable } from '../controls/Pressable';
import { Row } from '../layout/Row';
import { MOVED_BY_THE_APP } from '../moved-by-the-app';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { usePress } from '../use-press';
import { useReducedMotion } from '../use-reduced-motion';
import { useScreenFocus } from '../use-screen-focus';
import { CLOSED_BY_DRAG } from './keyboard-inset';
import { SheetDrag } from './sheet-drag';
import { useScrollEdges } from './use-scroll-edges';

export type SheetProps = {
  readonly visible: boolean;
  readonly title: string;
  /** Stands before the title: "Why?". */
  readonly action?: ReactNode;
  /** The user asks to close the sheet; hiding it is the owner's part. */
  readonly onClose: () => void;
  /** Stands under what scrolls. */
  readonly footer?: ReactNode;
  readonly children?: ReactNode;
};

/**
 * A panel that slides up over the screen. Its content scrolls, and its head can be dragged down to close it. It makes way
 * for a page that opens from it, and is there again on the way back.
 */
export function Sheet({ visible: isOpen, title, onClose, ...content }: SheetProps) {
  const isInFront = useScreenFocus();
  const visible = isOpen && isInFront;
  const reducedMotion = useReducedMotion();
  const [drag] = useState(() => new SheetDrag());
  useLayoutEffect(() => drag.sync(onClose, reducedMotion, visible), [drag, onClose, reducedMotion, visible]);
  // Most sheets of a screen are never opened; one that was needs its place for the way out.
  const [wasOpened, setWasOpened] = useState(visible);
  if (visible && !wasOpened) setWasOpened(true);
  if (!wasOpened) return null;

  return (
    <Modal
      transparent
      aria-label={title}
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      animationType={reducedMotion ? 'none' : 'slide'}
      onRequestClose={onClose}
    >
      <View style={SCREEN}>
        <Backdrop onPress={onClose} />
        <KeyboardAvoidingView behavior="height" pointerEvents="box-none" style={styles.room}>
          <Panel {...content} drag={drag} title={title} onClose={onClose} />
        </KeyboardAvoidingView>
      </View>
    </Modal>
  );
}

/** What lies behind the panel: a tap on it closes the sheet. */
function Backdrop({ onPress }: { readonly onPress: () => void }) {
  const { text } = useDisplay();
  const [press] = usePress(onPress);
  const style = [StyleSheet.absoluteFill, styles.backdrop];
  // In a browser a `Pressable` would take the keyboard's focus, which belongs on the panel.
  if (Platform.OS === 'web') return <View testID="sheet-backdrop" style={style} {...{ onClick: press }} />;
  return <BarePressable role="button" aria-label={text('اقفل', 'Close')} style={style} onPress={press} />;
}

type PanelProps = Omit<SheetProps, 'visible'> & { readonly drag: SheetDrag };

function Panel({ drag, title, action, onClose, footer, children }: PanelProps) {
  const { line, surface } = useTheme();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { above, below, handlers } = useScrollEdges();
  const inset = Math.max(bottom, 16);
  const scroller = useRef<ScrollView>(null);
  // Another title is another sheet, which may follow in the same panel: it is read from its beginning.
  // biome-ignore lint/correctness/useExhaustiveDependencies: title
  useLayoutEffect(() => scroller.current?.scrollTo({ y: 0, animated: false }), [title]);
  // Without a footer the content runs to the edge of the screen.
  const paddingBottom = 8 + (footer ? 0 : inset);
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => drag.measure(nativeEvent.layout.height)}
      style={[
        styles.panel,
        {
          maxHeight: height * 0.85,
          backgroundColor: surface,
          transform: [{ translateY: drag.offset }],
        },
      ]}
    >
      <Head drag={drag} title={title} action={action} isOverContent={above} onClose={onClose} />
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={CLOSED_BY_DRAG}
        scrollEventThrottle={32}
        {...handlers}
        style={styles.scroll}
        contentContainerStyle={{ paddingHorizontal: 20, paddingBottom, gap: 12 }}
      >
        {children}
      </ScrollView>
      {footer && (
        <View style={[styles.footer, { paddingBottom: inset, borderTopColor: below ? line : 'transparent' }]}>
          {footer}
        </View>
      )}
    </Animated.View>
  );
}

type HeadProps = Pick<PanelProps, 'drag' | 'title' | 'action' | 'onClose'> & {
  /** Content has moved under the head. */
  readonly isOverContent: boolean;
};

function Head({ drag, title, action, isOverContent, onClose }: HeadProps) {
  const { largeMode, text } = useDisplay();
  const { line, muted } = useTheme();
  return (
    <View
      {...drag.responder.panHandlers}
      style={[styles.head, isOverContent && { borderBottomColor: line }, MOVED_BY_THE_APP]}
    >
      <View aria-hidden style={[styles.handle, { backgroundColor: line }]} />
      <Row style={styles.heading}>
        <View style={{ minWidth: largeMode ? 54 : 44 }}>{action}</View>
        <Label center size={17} weight="semibold" role="heading" style={styles.title}>
          {title}
        </Label>
        <IconButton name="close" color={muted} label={text('اقفل', 'Close')} onPress={onClose} />
      </Row>
    </View>
  );
}

/** Left to right in every language: rows mirror themselves. */
const SCREEN = { flex: 1, direction: 'ltr' } as const;

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,0.55)' },
  room: { flex: 1, justifyContent: 'flex-end' },
  panel: { flexShrink: 1, borderTopLeftRadius: 28, borderTopRightRadius: 28 },
  head: { borderBottomWidth: 1, borderBottomColor: 'transparent' },
  handle: { alignSelf: 'center', width: 40, height: 5, marginTop: 8, borderRadius: 3 },
  heading: { justifyContent: 'space-between', paddingHorizontal: 12 },
  // Told one by one: Arabic texts have a lower edge of their own.
  title: { flex: 1, paddingTop: 8, paddingBottom: 8, marginBottom: 0 },
  scroll: { flexShrink: 1 },
  footer: { gap: 12, paddingTop: 12, paddingHorizontal: 20, borderTopWidth: 1 },
});

import { type ReactNode, useLayoutEffect, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Modal,
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisplay } from '../../display/display-context';
import { IconButton } from '../controls/IconButton';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { useReducedMotion } from '../use-reduced-motion';
import { SheetDrag } from './sheet-drag';

export type SheetProps = {
  readonly visible: boolean;
  readonly title: string;
  /** The user asks to close the sheet; hiding it is the owner's part. */
  readonly onClose: () => void;
  readonly children?: ReactNode;
};

/** A panel that slides up over the screen. Its content scrolls, and its head can be dragged down to close it. */
export function Sheet({ visible, title, onClose, children }: SheetProps) {
  const { text } = useDisplay();
  const reducedMotion = useReducedMotion();
  const [drag] = useState(() => new SheetDrag());
  useLayoutEffect(() => drag.sync(onClose, reducedMotion, visible), [drag, onClose, reducedMotion, visible]);

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      visible={visible}
      animationType={reducedMotion ? 'none' : 'slide'}
      onRequestClose={onClose}
    >
      <View style={SCREEN}>
        <Pressable
          role="button"
          aria-label={text('اقفل', 'Close')}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
          onPress={onClose}
        />
        <KeyboardAvoidingView behavior="height" pointerEvents="box-none" style={styles.room}>
          <Panel drag={drag} title={title} onClose={onClose}>
            {children}
          </Panel>
        </KeyboardAvoidingView>
      </View>
    </Modal>
  );
}

function Panel({
  drag,
  title,
  onClose,
  children,
}: Pick<SheetProps, 'title' | 'onClose' | 'children'> & { readonly drag: SheetDrag }) {
  const { text } = useDisplay();
  const { line, muted, surface } = useTheme();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => drag.measure(nativeEvent.layout.height)}
      style={[
        styles.panel,
        {
          maxHeight: height * 0.85,
          paddingBottom: Math.max(bottom, 16),
          backgroundColor: surface,
          transform: [{ translateY: drag.offset }],
        },
      ]}
    >
      <View {...drag.responder.panHandlers} style={DRAGGED_BY_THE_APP}>
        <View aria-hidden style={[styles.handle, { backgroundColor: line }]} />
        <Row style={styles.heading}>
          <View style={styles.balance} />
          <Label center size={17} weight="semibold" role="heading" style={styles.title}>
            {title}
          </Label>
          <IconButton name="close" color={muted} label={text('اقفل', 'Close')} onPress={onClose} />
        </Row>
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </Animated.View>
  );
}

/** A browser would take a drag for its own scrolling. */
const DRAGGED_BY_THE_APP = Platform.OS === 'web' ? ({ touchAction: 'none' } as object) : undefined;

/** Left to right in every language: rows mirror themselves. */
const SCREEN = { flex: 1, direction: 'ltr' } as const;

const styles = StyleSheet.create({
  backdrop: { backgroundColor: 'rgba(0,0,0,0.55)' },
  room: { flex: 1, justifyContent: 'flex-end' },
  panel: { flexShrink: 1, borderTopLeftRadius: 28, borderTopRightRadius: 28 },
  handle: { alignSelf: 'center', width: 40, height: 5, marginTop: 8, borderRadius: 3 },
  heading: { justifyContent: 'space-between', paddingHorizontal: 12 },
  balance: { width: 44 },
  title: { flex: 1 },
  scroll: { flexShrink: 1 },
  content: { gap: 12, paddingHorizontal: 20, paddingBottom: 8 },
});

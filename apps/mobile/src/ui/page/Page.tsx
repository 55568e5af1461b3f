import {
  type ReactElement,
  type ReactNode,
  type Ref,
  useCallback,
  useContext,
  useImperativeHandle,
  useRef,
} from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { PageStatusContext } from '../../store/page-status';
import { CloseHeader } from '../controls/CloseHeader';
import { Pressable } from '../controls/Pressable';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { useAndroidKeyboardInset } from './keyboard-inset';
import { PageTopContext } from './page-top';

export type PageProps = {
  readonly title?: string | undefined;
  readonly subtitle?: string | undefined;
  /** Stands at the end of the title's row. */
  readonly action?: ReactNode;
  /** Leaves the screen. The way back and the title then stay above what scrolls. */
  readonly onBack?: (() => void) | undefined;
  /** Stands above what scrolls. */
  readonly header?: ReactNode;
  readonly edges?: readonly Edge[] | undefined;
  readonly gap?: number | undefined;
  /** Of the page's own scroller. */
  readonly scrollerRef?: Ref<ScrollView> | undefined;
  /** Draws what scrolls, in place of the column with the children. */
  readonly scroller?: ((parts: PageScrollerParts) => ReactNode) | undefined;
  readonly children?: ReactNode;
};

/** What a page gives to a scroller from outside. */
export type PageScrollerParts = {
  /** The title and the store's error, which scroll with the content. Absent when there is neither. */
  readonly head: ReactElement | undefined;
  /** The style of the scrolled column: its width and insets, the keyboard's room included. */
  readonly column: ViewStyle;
  /** Between the head and what follows. */
  readonly gap: number;
};

/** The frame of a screen: one column that scrolls. */
export function Page({
  title,
  subtitle,
  action,
  onBack,
  header,
  edges = ALL_EDGES,
  gap = 22,
  scrollerRef,
  scroller,
  children,
}: PageProps) {
  const ownRef = useRef<ScrollView>(null);
  useImperativeHandle(scrollerRef, () => ownRef.current as ScrollView, []);
  const toTop = useCallback(() => ownRef.current?.scrollTo({ y: 0, animated: false }), []);
  const { bg } = useTheme();
  const { error, hasActiveWorkout } = useContext(PageStatusContext);
  const keyboard = useAndroidKeyboardInset();
  const paddingBottom = (hasActiveWorkout ? ROOM_FOR_RESUME_BANNER : 48) + keyboard;
  const column = { ...COLUMN, ...((header || onBack) && UNDER_A_HEADER), paddingBottom };
  const heading = onBack
    ? subtitle !== undefined && <Subtitle text={subtitle} />
    : title !== undefined && <Heading title={title} subtitle={subtitle} action={action} />;
  const head =
    heading || error ? (
      <View style={{ gap }}>
        {heading}
        <ErrorBanner />
      </View>
    ) : undefined;
  return (
    // Left to right in every language: rows mirror themselves.
    <SafeAreaView edges={edges} style={{ flex: 1, direction: 'ltr', backgroundColor: bg }}>
      {onBack && <CloseHeader titleAtStart icon="arrow-back" title={title} right={action} onClose={onBack} />}
      {header}
      {scroller?.({ head, column, gap }) ?? (
        <ScrollView
          ref={ownRef}
          automaticallyAdjustKeyboardInsets
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[column, { gap }]}
        >
          {head}
          <PageTopContext value={toTop}>{children}</PageTopContext>
        </ScrollView>
      )}
    </SafeAreaView>
  );
}

function Heading({ title, subtitle, action }: Pick<PageProps, 'title' | 'subtitle' | 'action'>) {
  return (
    <Row style={styles.heading}>
      <View style={styles.titles}>
        <Label bold size={30} role="heading">
          {title}
        </Label>
        {subtitle !== undefined && <Subtitle text={subtitle} />}
      </View>
      {action}
    </Row>
  );
}

const Subtitle = ({ text }: { readonly text: string }) => (
  <Label subtle size={15}>
    {text}
  </Label>
);

/** The store's error. A tap clears it for every page. */
function ErrorBanner() {
  const { error, clearError } = useContext(PageStatusContext);
  const theme = useTheme();
  if (!error) return null;
  return (
    <Pressable
      role="alert"
      aria-live="assertive"
      onPress={clearError}
      style={({ pressed }) => [
        styles.banner,
        { backgroundColor: theme.surface, borderColor: theme.error },
        pressed && { opacity: 0.7 },
      ]}
    >
      <Label color={theme.error}>{error}</Label>
    </Pressable>
  );
}

const ALL_EDGES: readonly Edge[] = ['top', 'bottom', 'left', 'right'];

/** The banner of a running workout floats over the end of the page. */
const ROOM_FOR_RESUME_BANNER = 150;

/** A header that stays brings room of its own. */
const UNDER_A_HEADER = { paddingTop: 8 } as const;

const COLUMN = { alignSelf: 'center', width: '100%', maxWidth: 760, padding: 20 } as const;

const styles = StyleSheet.create({
  heading: { alignItems: 'flex-start', justifyContent: 'space-between' },
  titles: { flex: 1, gap: 4 },
  banner: { padding: 14, borderWidth: 1, borderRadius: radius.md },
});

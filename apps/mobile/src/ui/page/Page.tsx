import { type ReactNode, useContext } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { PageStatusContext } from '../../store/page-status';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { useAndroidKeyboardInset } from './keyboard-inset';

export type PageProps = {
  readonly title?: string | undefined;
  readonly subtitle?: string | undefined;
  /** Stands at the end of the title's row. */
  readonly action?: ReactNode;
  /** Stands above what scrolls. */
  readonly header?: ReactNode;
  readonly edges?: readonly Edge[] | undefined;
  readonly gap?: number | undefined;
  readonly children?: ReactNode;
};

/** The frame of a screen: one column that scrolls. */
export function Page({ title, subtitle, action, header, edges = ALL_EDGES, gap = 22, children }: PageProps) {
  const { bg } = useTheme();
  const { hasActiveWorkout } = useContext(PageStatusContext);
  const keyboard = useAndroidKeyboardInset();
  const paddingBottom = (hasActiveWorkout ? ROOM_FOR_RESUME_BANNER : 48) + keyboard;
  return (
    // Left to right in every language: rows mirror themselves.
    <SafeAreaView edges={edges} style={{ flex: 1, direction: 'ltr', backgroundColor: bg }}>
      {header}
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.column, { gap, paddingBottom }]}
      >
        {title !== undefined && (
          <Row style={styles.heading}>
            <View style={styles.titles}>
              <Label bold size={30} role="heading">
                {title}
              </Label>
              {subtitle !== undefined && (
                <Label subtle size={15}>
                  {subtitle}
                </Label>
              )}
            </View>
            {action}
          </Row>
        )}
        <ErrorBanner />
        {children}
      </ScrollView>
    </SafeAreaView>
  );
}

/** The store's error. A tap clears it for every page. */
function ErrorBanner() {
  const { error, clearError } = useContext(PageStatusContext);
  const theme = useTheme();
  if (!error) return null;
  return (
    <Pressable
      role="alert"
      onPress={clearError}
      style={[styles.banner, { backgroundColor: theme.surface, borderColor: theme.error }]}
    >
      <Label color={theme.error}>{error}</Label>
    </Pressable>
  );
}

const ALL_EDGES: readonly Edge[] = ['top', 'bottom', 'left', 'right'];

/** The banner of a running workout floats over the end of the page. */
const ROOM_FOR_RESUME_BANNER = 150;

const styles = StyleSheet.create({
  column: { alignSelf: 'center', width: '100%', maxWidth: 760, padding: 20 },
  heading: { alignItems: 'flex-start', justifyContent: 'space-between' },
  titles: { flex: 1, gap: 4 },
  banner: { padding: 14, borderWidth: 1, borderRadius: radius.md },
});

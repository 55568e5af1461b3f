import { Stack } from 'expo-router';
import { HeaderBackButton, LocaleDirContext } from 'expo-router/react-navigation';
import { StatusBar } from 'expo-status-bar';
import { memo } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useSoon } from '../../display/use-soon';
import { SCREENS, type ScreenLook } from '../../domain/basics/navigation/screens';
import { useAppStatus } from '../../store/app-context';
import { NOTHING_TO_SHOW, PageStatusContext } from '../../store/page-status';
import { Page } from '../../ui/page/Page';
import { PerfProfiler } from '../../ui/performance-log';
import { Label } from '../../ui/text/Label';
import { fontFor } from '../../ui/theme/fonts';
import { velmoThemes } from '../../ui/theme/palettes';
import { useTheme } from '../../ui/theme/use-theme';
import { useLongWait } from '../../ui/use-long-wait';
import { Busy } from './Busy';
import { FaultBoundary } from './FaultBoundary';
import { LoadFailure } from './LoadFailure';
import { OnceReady } from './OnceReady';
import { TappedNotices } from './TappedNotices';
import { Telemetry } from './Telemetry';

/** All screens. Their frame is built while the user's data is being read, and filled once that is there. */
export function Routes() {
  const isOpen = useAppStatus((status) => status.isOpen);
  const ready = useAppStatus((status) => status.ready);
  // The screen that the user came for stands before what else there is to do.
  const isSoon = useSoon(ready);
  const { rtl } = useDisplay();
  const { bg } = useTheme();
  return (
    <LocaleDirContext value={rtl ? 'rtl' : 'ltr'}>
      <StatusBar style={bg === velmoThemes.dark.bg ? 'light' : 'dark'} />
      <View
        aria-hidden={!isOpen}
        importantForAccessibility={isOpen ? 'auto' : 'no-hide-descendants'}
        style={{ flex: 1, ...(!isOpen && { visibility: 'hidden' }) }}
      >
        <Screens />
      </View>
      {isOpen ? (
        isSoon && (
          <>
            <Telemetry />
            <TappedNotices />
          </>
        )
      ) : (
        <View style={StyleSheet.absoluteFill}>
          <Opening />
        </View>
      )}
    </LocaleDirContext>
  );
}

const Screens = memo(function Screens() {
  const { languageTag, text } = useDisplay();
  const { bg, ink } = useTheme();
  return (
    <Stack
      screenLayout={({ children, route }) => (
        <PerfProfiler id={route.name}>
          <FaultBoundary>
            {route.name === '(tabs)' ? children : <OnceReady>{children}</OnceReady>}
          </FaultBoundary>
        </PerfProfiler>
      )}
      screenOptions={{
        headerStyle: { backgroundColor: bg },
        headerTintColor: ink,
        headerShadowVisible: false,
        // The phone names its own; a browser's would be "(tabs), back".
        ...(Platform.OS === 'web' && {
          headerLeft: ({ canGoBack, ...back }) =>
            canGoBack && <HeaderBackButton {...back} accessibilityLabel={text('رجوع', 'Back')} />,
        }),
        headerTitleStyle: fontFor(languageTag, 'semibold'),
        // Screens mirror their own rows.
        contentStyle: { backgroundColor: bg, direction: 'ltr' },
      }}
    >
      <Stack.Screen name="(tabs)" options={{ headerShown: false }} />
      <Stack.Screen name="developer" options={{ headerShown: false }} />
      {Object.entries<ScreenLook>(SCREENS).map(([name, look]) => (
        <Stack.Screen key={name} name={name} options={stackOptions(look, text)} />
      ))}
    </Stack>
  );
});

/** What the navigation is told of a screen. */
const stackOptions = (
  { title, ownHeader, modal, noSwipeBack }: ScreenLook,
  text: (ar: string, en: string) => string,
) => ({
  headerShown: !ownHeader,
  gestureEnabled: !noSwipeBack,
  ...(title && { title: text(title.ar, title.en) }),
  ...(modal && { presentation: 'modal' as const }),
});

/** Reading takes this long on a slow phone. Words for a shorter wait would only flash. */
const READING_MS = 700;

/** The saved data is being read, or couldn't be. */
function Opening() {
  const { text } = useDisplay();
  const error = useAppStatus((status) => status.error);
  const theme = useTheme();
  const isSlow = useLongWait(error === null, READING_MS);
  if (error === null && !isSlow) return <Busy theme={theme} />;
  return (
    // The page tells of the failure itself.
    <PageStatusContext value={NOTHING_TO_SHOW}>
      <Page title={text('بنفتح بياناتك', 'Opening your data')}>
        {error === null ? <Label>{text('لحظة واحدة…', 'One moment…')}</Label> : <LoadFailure error={error} />}
      </Page>
    </PageStatusContext>
  );
}

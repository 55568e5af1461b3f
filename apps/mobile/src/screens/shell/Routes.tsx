import { Stack } from 'expo-router';
import { StatusBar } from 'expo-status-bar';
import { useDisplay } from '../../display/display-context';
import { useApp } from '../../store/app-context';
import { PageStatusContext } from '../../store/page-status';
import { Button } from '../../ui/controls/Button';
import { Page } from '../../ui/page/Page';
import { PerfProfiler } from '../../ui/performance-log';
import { Label } from '../../ui/text/Label';
import { fontFamilyFor, fonts } from '../../ui/theme/fonts';
import { velmoThemes } from '../../ui/theme/palettes';
import { useTheme } from '../../ui/theme/use-theme';
import { AnalyticsConsentSheet } from './AnalyticsConsentSheet';
import { useTelemetry } from './use-telemetry';

/** All screens, once the user's data is there. */
export function Routes() {
  const { ready } = useApp();
  const { languageTag } = useDisplay();
  const { bg, ink } = useTheme();
  useTelemetry();
  if (!ready) return <Opening />;

  return (
    <>
      <StatusBar style={bg === velmoThemes.dark.bg ? 'light' : 'dark'} />
      <Stack
        screenLayout={({ children, route }) => <PerfProfiler id={route.name}>{children}</PerfProfiler>}
        screenOptions={{
          headerStyle: { backgroundColor: bg },
          headerTintColor: ink,
          headerShadowVisible: false,
          headerTitleStyle: fontFamilyFor(languageTag) === 'latin' ? { fontFamily: fonts.semibold } : {},
          // Screens mirror their own rows.
          contentStyle: { backgroundColor: bg, direction: 'ltr' },
        }}
      >
        <Stack.Screen name="(tabs)" options={{ headerShown: false }} />
        <Stack.Screen name="developer" options={{ headerShown: false }} />
      </Stack>
      <AnalyticsConsentSheet />
    </>
  );
}

/** The page tells of the failure itself. */
const NO_STATUS = { error: null, clearError: () => {}, hasActiveWorkout: false };

/** The saved data is being read, or couldn't be. Trying again clears nothing. */
function Opening() {
  const { error, text, retryLoad } = useApp();
  return (
    <PageStatusContext value={NO_STATUS}>
      <Page title={text('بنفتح بياناتك', 'Opening your data')}>
        <Label>{error ?? text('لحظة واحدة…', 'One moment…')}</Label>
        {error !== null && <Button title={text('جرّب تاني', 'Retry')} onPress={retryLoad} />}
      </Page>
    </PageStatusContext>
  );
}

import { useFonts } from 'expo-font';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AppProvider } from '../../store/AppProvider';
import { fontFiles } from '../../ui/theme/font-files';
import { velmoThemes } from '../../ui/theme/palettes';
import { Busy } from './Busy';
import { Routes } from './Routes';
import { Telemetry } from './Telemetry';

/** Stands around every screen: the fonts first, then the store. */
export function RootLayout() {
  const [areLoaded, failure] = useFonts(fontFiles);
  // Without its fonts the app still reads well in the phone's own.
  if (!areLoaded && !failure) return <Busy theme={velmoThemes.dark} />;
  return (
    <SafeAreaProvider>
      <AppProvider>
        <Telemetry />
        <Routes />
      </AppProvider>
    </SafeAreaProvider>
  );
}

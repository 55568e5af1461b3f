import { useFonts } from 'expo-font';
import { useColorScheme } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { shownTheme } from '../../display/display-context';
import { AppProvider } from '../../store/AppProvider';
import { lastLook } from '../../store/last-look';
import { fontFiles } from '../../ui/theme/font-files';
import { velmoThemes } from '../../ui/theme/palettes';
import { Busy } from './Busy';
import { Routes } from './Routes';

/** Stands around every screen: the fonts first, then the store. */
export function RootLayout() {
  const [areLoaded, failure] = useFonts(fontFiles);
  const phoneScheme = useColorScheme();
  // Without its fonts the app still reads well in the phone's own.
  if (!areLoaded && !failure) return <Busy theme={velmoThemes[shownTheme(lastLook()?.theme, phoneScheme)]} />;
  return (
    <SafeAreaProvider>
      <AppProvider>
        <Routes />
      </AppProvider>
    </SafeAreaProvider>
  );
}

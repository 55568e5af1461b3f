import Ionicons from '@expo/vector-icons/Ionicons';
import { Rubik_400Regular } from '@expo-google-fonts/rubik/400Regular';
import { Rubik_500Medium } from '@expo-google-fonts/rubik/500Medium';
import { Rubik_600SemiBold } from '@expo-google-fonts/rubik/600SemiBold';
import { Rubik_700Bold } from '@expo-google-fonts/rubik/700Bold';
import Cairo_400Regular from '../../../assets/fonts/Cairo-400.ttf';
import Cairo_500Medium from '../../../assets/fonts/Cairo-500.ttf';
import Cairo_600SemiBold from '../../../assets/fonts/Cairo-600.ttf';
import Cairo_700Bold from '../../../assets/fonts/Cairo-700.ttf';

/** The file of each face, to be loaded before the first text is drawn. */
export const fontFiles = {
  Cairo_400Regular,
  Cairo_500Medium,
  Cairo_600SemiBold,
  Cairo_700Bold,
  Rubik_400Regular,
  Rubik_500Medium,
  Rubik_600SemiBold,
  Rubik_700Bold,
  ...Ionicons.font,
};

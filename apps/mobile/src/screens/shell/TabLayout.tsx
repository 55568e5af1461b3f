import { type Href, Redirect, Tabs, useIsFocused, useNavigation } from 'expo-router';
import { type NavigationProp, type ParamListBase, PlatformPressable } from 'expo-router/react-navigation';
import { type ComponentProps, useEffect, useRef } from 'react';
import { type GestureResponderEvent, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDisplay } from '../../display/display-context';
import { withoutSetupStep } from '../../domain/guide/onboarding/leave-setup';
import { readMediaLists } from '../../domain/training/media/shown-media';
import { useAppActions, useAppState, useViewSource } from '../../store/app-context';
import { HeldWhileHidden } from '../../store/HeldWhileHidden';
import type { StoreView } from '../../store/store';
import { useSelected } from '../../store/use-selected';
import { TourProvider } from '../../ui/guided-tour/TourProvider';
import { Icon } from '../../ui/icon/Icon';
import { setEntry } from '../../ui/open-path';
import { ResumeBanner, type ResumeBannerProps } from '../../ui/page/ResumeBanner';
import { isSaved } from '../../ui/plan/is-saved';
import { pressedBySpaceBar } from '../../ui/space-bar';
import { fontFamilyFor, fonts } from '../../ui/theme/fonts';
import { useTheme } from '../../ui/theme/use-theme';
import { usePress } from '../../ui/use-press';
import { useScreenFocus } from '../../ui/use-screen-focus';
import { prepareHome } from '../home/prepare-home';
import { FaultBoundary } from './FaultBoundary';
import { OnceReady } from './OnceReady';
import { TabHolder } from './TabHolder';
import { TABS, type Tab, type TabName } from './tabs';

/** The five tabs, with the running workout above their bar. */
export function TabLayout() {
  // One answer: the bar isn't drawn anew when the data is there and the setup is done.
  const isNewcomer = useSelected(useViewSource(), needsSetup);
  const { languageTag, rtl, text } = useDisplay();
  const theme = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { width, fontScale } = useWindowDimensions();
  useSetupBehind();
  useNothingBelow();
  useEntry();
  // Meanwhile the saved data is on its way, and there is nothing else to do.
  useEffect(() => {
    const timer = setTimeout(() => {
      readMediaLists();
      prepareHome();
    });
    return () => clearTimeout(timer);
  }, []);
  if (isNewcomer) return <Redirect href={'/onboarding' as Href} />;

  const height = tabBarHeight(fontScale, bottom);
  const titles = Object.values(TABS).map(({ title }) => text(title.ar, title.en));
  return (
    <View style={{ flex: 1, backgroundColor: theme.bg }}>
      <TourProvider>
        <Tabs
          screenLayout={({ children, navigation, route }) => (
            <TabHolder name={route.name} navigation={navigation}>
              <FaultBoundary>
                <OnceReady isHome={route.name === 'index'}>{children}</OnceReady>
              </FaultBoundary>
            </TabHolder>
          )}
          screenOptions={{
            headerShown: false,
            // Else a tab is light until it is drawn, in the dark theme too.
            sceneStyle: { backgroundColor: theme.bg },
            tabBarButton: (tab) => <TabButton {...tab} />,
            tabBarActiveTintColor: theme.ink,
            tabBarInactiveTintColor: theme.muted,
            tabBarHideOnKeyboard: true,
            tabBarStyle: {
              direction: rtl ? 'rtl' : 'ltr',
              height,
              paddingTop: 6,
              paddingBottom: Math.max(bottom, 8),
              backgroundColor: theme.tabBar,
              borderTopColor: theme.line,
            },
            tabBarLabelStyle: {
              fontSize: tabTitleSize(titles, width, fontScale),
              lineHeight: 18,
              ...(fontFamilyFor(languageTag) === 'latin' && { fontFamily: fonts.medium }),
            },
          }}
        >
          {Object.entries(TABS).map(([name, tab]) => (
            <Tabs.Screen
              key={name}
              name={name satisfies string as TabName}
              options={{
                title: text(tab.title.ar, tab.title.en),
                tabBarIcon: ({ focused }) => <TabIcon tab={tab} isSelected={focused} />,
              }}
            />
          ))}
        </Tabs>
        <OnceReady isHome>
          <Banner bottom={height + 12} />
        </OnceReady>
      </TourProvider>
    </View>
  );
}

const needsSetup = ({ isOpen = false, state }: StoreView): boolean => isOpen && !state.onboardingDone;

/** Who is here after the setup has left it, also when its last page was closed with the app. */
function useSetupBehind(): void {
  const isShown = useScreenFocus();
  const { update } = useAppActions();
  const hasLeft = useAppState(({ onboardingDone, onboardingStep }) => onboardingDone && !!onboardingStep);
  useEffect(() => {
    if (isShown && hasLeft) isSaved(update(withoutSetupStep));
  }, [isShown, hasLeft, update]);
}

/**
 * The tabs lie below all other screens, and ways to them count on that. Whose first workout began in the setup comes to
 * them with the setup still below: it goes, and the phone's back key leaves the app.
 */
function useNothingBelow(): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isShown = useScreenFocus();
  useEffect(() => {
    const stack = isShown && navigation.getState();
    if (stack && stack.index > 0) {
      navigation.reset({ ...stack, index: 0, routes: stack.routes.slice(stack.index) });
    }
  }, [isShown, navigation]);
}

/** Ways back from a screen that a link has opened lead to its own tab, until the tabs have been seen. */
function useEntry(): void {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isShown = useScreenFocus();
  const wasShown = useRef(false);
  useEffect(() => {
    if (isShown) wasShown.current = true;
    setEntry(() => !wasShown.current && navigation.getState().index === 1);
  }, [isShown, navigation]);
}

/** Its countdown rests while another screen covers the tabs. */
function Banner({ bottom }: ResumeBannerProps) {
  const isShown = useIsFocused();
  return (
    <HeldWhileHidden shown={isShown}>
      <ResumeBanner bottom={bottom} />
    </HeldWhileHidden>
  );
}

function TabButton({ onPress, ...tab }: ComponentProps<typeof PlatformPressable>) {
  const [press] = usePress(onPress);
  // In a browser a tab is a link, whose press is an event of its own.
  return (
    <PlatformPressable
      {...tab}
      {...pressedBySpaceBar}
      onPress={(event) => press(event as GestureResponderEvent)}
    />
  );
}

/** As large as the phone's font size makes it, but no tab's title is cut. */
export function tabTitleSize(titles: readonly string[], width: number, fontScale: number): number {
  const room = width / titles.length - 10;
  const longest = Math.max(...titles.map(({ length }) => length)) * 0.54;
  return Math.min(12, Math.floor((10 * room) / longest / fontScale) / 10);
}

/** Labels grow with the phone's font size, and the bar with them. */
export const tabBarHeight = (fontScale: number, bottomInset: number): number =>
  72 + Math.ceil(Math.max(0, fontScale - 1) * 32) + bottomInset;

function TabIcon({ tab: { glyph, tint }, isSelected }: { readonly tab: Tab; readonly isSelected: boolean }) {
  const theme = useTheme();
  return (
    <View
      style={{
        alignItems: 'center',
        justifyContent: 'center',
        width: 54,
        height: 32,
        borderRadius: 16,
        backgroundColor: isSelected ? theme.soft : 'transparent',
      }}
    >
      <Icon
        name={isSelected ? glyph : `${glyph}-outline`}
        size={23}
        color={isSelected ? tint(theme) : theme.muted}
      />
    </View>
  );
}

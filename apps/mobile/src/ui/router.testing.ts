import { createContext, useEffect, useSyncExternalStore } from 'react';
import { vi } from 'vitest';

/** The address at which the view of a test stands. */
export const route = { path: '/', params: {} as Readonly<Record<string, string>> };

/** What the view has asked for. Nothing opens or closes here. */
export const router = {
  push: vi.fn(),
  navigate: vi.fn(),
  replace: vi.fn(),
  dismissTo: vi.fn(),
  setParams: vi.fn(),
  back: vi.fn(),
  canGoBack: vi.fn(() => true),
  canDismiss: vi.fn(() => true),
};

type Leaving = { readonly data: { readonly action: string } };

/** Whether the view wants to be asked before it is left, and how it is. */
export const guard = { isOn: false, ask: (_: Leaving): void => {} };

const listeners = new Set<() => void>();
let isInFront = true;

/** Whether the view is in front, or covered by another screen. */
export function setInFront(next: boolean): void {
  isInFront = next;
  for (const listener of listeners) listener();
}

/** Leads to another page, as the tabs do. */
export function goTo(path: string): void {
  route.path = path;
  for (const listener of listeners) listener();
}

export const navigation = {
  dispatch: vi.fn(),
  /** The screens that are open, the front one last. */
  getState: vi.fn((): { index: number; routes: { name: string }[] } | undefined => undefined),
  reset: vi.fn(),
  isFocused: () => isInFront,
  addListener(_event: string, listener: () => void) {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

/** Each test begins anew. */
export function resetRouter(): void {
  Object.assign(route, { path: '/', params: {} });
  isInFront = true;
  const { dispatch, getState, reset } = navigation;
  for (const asked of [...Object.values(router), dispatch, getState, reset]) asked.mockReset();
}

// By these names the views know `expo-router`, for which this file stands in tests.

export const useLocalSearchParams = () => route.params;
export const usePathname = () =>
  useSyncExternalStore(
    (listener) => navigation.addListener('path', listener),
    () => route.path,
  );
export const useSegments = () => ['(tabs)', ...route.path.split('/').filter(Boolean)];
export const useIsFocused = navigation.isFocused;
export const useNavigation = () => navigation;
export const useRoute = () => ({ name: route.path, params: route.params });
export const StackActions = { popTo: (name: string) => `back to ${name}` };
export const usePreventRemove = (isOn: boolean, ask: typeof guard.ask) => Object.assign(guard, { isOn, ask });
export const NavigationContext = createContext(navigation);

export function Redirect({ href }: { readonly href: unknown }) {
  useEffect(() => void router.replace(href), [href]);
  return null;
}

const Nothing = () => null;
export const PlatformPressable = Nothing;
export const Stack = { Screen: Nothing };
export const Tabs = Object.assign(() => 'tabs', { Screen: Nothing });

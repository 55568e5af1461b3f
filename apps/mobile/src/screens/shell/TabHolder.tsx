import { type ReactNode, useEffect, useState } from 'react';
import { HeldWhileHidden } from '../../store/HeldWhileHidden';
import { PerfProfiler } from '../../ui/performance-log';

/** What it needs of the tab's place in the navigation. */
type Navigation = {
  readonly isFocused: () => boolean;
  readonly addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
  readonly getParent: () => ParentNavigation | undefined;
};
type ParentNavigation = {
  readonly addListener: (
    event: 'transitionStart',
    listener: (event: { readonly data?: { readonly closing?: boolean } }) => void,
  ) => () => void;
};

/** Spares a tab that isn't in view from being drawn with every change. */
export function TabHolder({
  name,
  navigation,
  children,
}: {
  readonly name: string;
  readonly navigation: Navigation;
  readonly children: ReactNode;
}) {
  const [isShown, setIsShown] = useState(() => navigation.isFocused());
  useEffect(() => {
    const stops = [
      navigation.addListener('focus', () => setIsShown(true)),
      navigation.addListener('blur', () => setIsShown(false)),
      // The screen above begins to close: what comes into view is up to date already.
      navigation.getParent()?.addListener('transitionStart', ({ data }) => {
        if (!data?.closing && navigation.isFocused()) setIsShown(true);
      }),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation]);
  return (
    <HeldWhileHidden shown={isShown}>
      <PerfProfiler id={`tab:${name}`}>{children}</PerfProfiler>
    </HeldWhileHidden>
  );
}

import { usePathname, useSegments } from 'expo-router';
import { useEffect, useState } from 'react';
import { openingAddress } from '../../device/opening-address';
import { isDeepLink } from '../../domain/basics/navigation/deep-link';
import { useScreenFocus } from '../use-screen-focus';

/** Where the user is, as far as the tour cares. */
export function usePlaceInApp() {
  const [group, tab = 'index'] = useSegments() as readonly string[];
  // A second set of tabs may lie below the one in front, with a tour of its own.
  const isInFront = useScreenFocus();
  const onTabs = group === '(tabs)' && isInFront;
  return { onTabs, onHome: onTabs && tab === 'index', isDeepLinked: useIsDeepLinked() };
}

/**
 * Whether the user still looks at the screen whose link opened the app: nothing interrupts him there. Undefined until
 * that is known.
 */
function useIsDeepLinked(): boolean | undefined {
  const path = usePathname();
  const [firstPath] = useState(path);
  const [isDeepLinked, setIsDeepLinked] = useState<boolean>();

  useEffect(() => {
    openingAddress().then(
      (address) => setIsDeepLinked(isDeepLink(address)),
      () => setIsDeepLinked(false),
    );
  }, []);

  if (isDeepLinked && path !== firstPath) setIsDeepLinked(false);
  return isDeepLinked;
}

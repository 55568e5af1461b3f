import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import {
  asProgressTab,
  loadProgressTab,
  type ProgressTab,
  saveProgressTab,
} from '../../domain/progress/progress-tab';

/** What the user chose last, for as long as the app runs. */
let remembered: ProgressTab | undefined;

/** The part in view. A link such as "/progress?tab=body" opens another one, each time that it is followed. */
export function useProgressTab() {
  const { tab, section } = useLocalSearchParams<{ tab?: string; section?: string }>();
  const asked = asProgressTab(tab) ?? asProgressTab(section);
  const [shown, show] = useState<ProgressTab>(() => asked ?? remembered ?? 'summary');

  const restore = useEffectEvent(async (isCurrent: () => boolean) => {
    if (asked || remembered) return;
    const stored = await loadProgressTab();
    // A slow answer never overrides a choice.
    if (!stored || remembered || !isCurrent()) return;
    remembered = stored;
    show(stored);
  });
  useEffect(() => {
    let isCurrent = true;
    restore(() => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, []);

  const follow = useEffectEvent(() => {
    if (asked) show(asked);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new link is followed
  useEffect(follow, [tab, section]);

  return {
    shown,
    choose: (next: ProgressTab) => {
      remembered = next;
      show(next);
      saveProgressTab(next);
      // The same link is then a change, and works again.
      if (tab !== undefined || section !== undefined)
        router.setParams({ tab: undefined, section: undefined, imported: undefined });
    },
  };
}

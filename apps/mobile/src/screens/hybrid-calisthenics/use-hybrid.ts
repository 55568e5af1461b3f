/*
 * Joins two hooks into what the hybrid's screen can do: switch the style on, take that back, and
 * choose a layout or what a group is trained with. The style switch saves through the save of
 * useToldChanges, whose told the screen shows. There is no revert to call until a last change
 * exists.
 */
import type { HybridLayout, HybridPattern } from '@velmo/training-engine';
import { withHybridLayout, withHybridPattern } from '../../domain/training/style/hybrid-choices';
import { useStyleSwitch } from '../../ui/plan/use-style-switch';
import { type Outcome, useToldChanges } from '../../ui/plan/use-told-changes';

/** All that the hybrid's screen changes. */
export function useHybrid() {
  const { told, save, change } = useToldChanges();
  const { lastChange, switchTo, revert } = useStyleSwitch(save);
  return {
    told,
    switchOn: () => switchTo('hybrid_calisthenics', SWITCHED_ON),
    revert: lastChange && (() => revert()),
    // The new profile is worked out from the one handed in at the time of the change, not from one
    // captured at render.
    chooseLayout: (layout: HybridLayout) =>
      change((profile, atUtc) => withHybridLayout(profile, layout, atUtc)),
    chooseGroup: (group: HybridPattern, isBodyweight: boolean) =>
      change((profile, atUtc) => withHybridPattern(profile, group, isBodyweight, atUtc)),
  };
}

const SWITCHED_ON: Outcome = {
  text: {
    ar: 'الهايبرد اشتغل. تمرينك الجاي فيه كالستنكس وحديد.',
    en: 'Hybrid is on. Your next workout has calisthenics and gym lifts.',
  },
};

/*
 * Lays out the program page as a summary, a stack of sections that open and close, and links to
 * the extras and the coach. The sections share one changes object for their edits, and while there
 * is an offer, the dock shows a bar that takes the change back. Which sections are open is kept
 * here and not in the sections.
 */
import { useEffect, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { UndoBar } from '../../ui/controls/UndoBar';
import { useSeenTips } from '../../ui/guide/use-seen-tips';
import { DockedPage } from '../../ui/page/DockedPage';
import { isSaved } from '../../ui/plan/is-saved';
import { PLAN_FOLLOWS_LATER } from '../../ui/plan/use-style-switch';
import { useIsOffline } from '../../ui/use-is-offline';
import { AdjustmentsSection } from './adjustments/AdjustmentsSection';
import { BasicsSection } from './basics/BasicsSection';
import { CoachLine } from './CoachLine';
import { ExtrasRow } from './ExtrasRow';
import { FormulaSection } from './formula/FormulaSection';
import { PreferencesSection } from './preferences/PreferencesSection';
import type { ProgramSectionProps } from './program-section';
import { SummaryCard } from './SummaryCard';
import { SpecialSection } from './special/SpecialSection';
import { StyleSection } from './style/StyleSection';
import { useProgramChanges } from './use-program-changes';

/** The standing program: each part of it can be changed, and the latest change taken back. */
export function Program() {
  const { name, text } = useDisplay();
  const isOffline = useIsOffline();
  const { changes, offer, takeBack } = useProgramChanges();
  const { openSections, toggle } = useOpenSections();
  // Builds the props the sections have in common. The id ties a section to its entry in
  // openSections, so two sections with the same id would open and close together.
  const section = (id: string): ProgramSectionProps => ({
    id,
    open: openSections.includes(id),
    onToggle: toggle,
    changes,
  });
  return (
    <DockedPage
      dockFloats
      edges={['bottom', 'left', 'right']}
      gap={12}
      dock={
        offer && (
          <UndoBar
            key={offer.key}
            floats
            message={
              isOffline
                ? name(PLAN_FOLLOWS_LATER)
                : text('اتحفظ. التمرين الجاي هيمشي عليه.', 'Saved. Your next workout uses it.')
            }
            onUndo={takeBack}
          />
        )
      }
    >
      <SummaryCard />
      <BasicsSection {...section('basics')} />
      <StyleSection {...section('style')} />
      <ExtrasRow />
      <PreferencesSection {...section('prefs')} />
      <AdjustmentsSection {...section('adjust')} />
      <FormulaSection {...section('formula')} />
      <SpecialSection {...section('special')} />
      <CoachLine />
    </DockedPage>
  );
}

const FIRST_VISIT = 'program.basics.first';

/** Who comes for the first time finds the first section open. */
function useOpenSections() {
  const { isSeen, markSeen } = useSeenTips();
  // Read once, when the page mounts. The effect below marks the tip as seen, and a value read anew
  // on each render would then turn false during the very first visit.
  const [isFirstVisit] = useState(() => !isSeen(FIRST_VISIT));
  const [openSections, setOpen] = useState<readonly string[]>(isFirstVisit ? ['basics'] : []);
  useEffect(() => {
    if (isFirstVisit) isSaved(markSeen(FIRST_VISIT));
  }, [isFirstVisit, markSeen]);
  // Works from the latest list, so quick presses don't overwrite one another. Opening a section
  // leaves the others open: with ['basics'], toggling 'style' gives ['basics', 'style'], and
  // toggling 'basics' then leaves ['style'].
  const toggle = (id: string) =>
    setOpen((open) => (open.includes(id) ? open.filter((other) => other !== id) : [...open, id]));
  return { openSections, toggle };
}

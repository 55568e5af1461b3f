/*
 * Gathers the goal, the length, the split and the days in one section, whose header sums up the
 * current choices. The summary is read from the profile, while the editors get the shared changes
 * object for their edits. The editor for a custom split appears just while that split is chosen.
 */
import { isCareFirst } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { goalLabel, splitLabel } from '../../../domain/training/program/program-choices';
import { useAppState } from '../../../store/app-context';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { Accordion } from '../Accordion';
import type { ProgramSectionProps } from '../program-section';
import { useDayCount } from '../SummaryCard';
import { DaysChoice } from './DaysChoice';
import { GoalChoice } from './GoalChoice';
import { LengthChoice } from './LengthChoice';
import { SlotEditor } from './SlotEditor';
import { SplitChoice } from './SplitChoice';
import { EMPTY_SLOT_FORM } from './slot-form';

/** What the program is for, how long and how often. */
export function BasicsSection({ changes, ...accordion }: ProgramSectionProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const profile = useAppState((state) => state.profile);
  const days = useDayCount(profile.daysPerWeek);
  // What was typed outlives a look at another split, or at another section.
  const [slotForm, setSlotForm] = useState(EMPTY_SLOT_FORM);
  const minutes = filled('{d} د', '{d} min', { d: profile.durationMinutes });
  // Care sessions have a length of their own, and no split.
  const workout = isCareFirst(profile) ? [] : [minutes, name(splitLabel(profile))];
  return (
    <Accordion
      {...accordion}
      icon="options"
      title={text('الأساسيات', 'Basics')}
      summary={[name(goalLabel(profile)), ...workout, days].join(' · ')}
    >
      <GoalChoice changes={changes} />
      <LengthChoice changes={changes} />
      <SplitChoice changes={changes} />
      {profile.split === 'custom' && <SlotEditor changes={changes} form={slotForm} setForm={setSlotForm} />}
      <DaysChoice changes={changes} />
    </Accordion>
  );
}

/*
 * Draws the accordion for exercise preferences, from the profile in the store to the controls and
 * back through `changes`. Ids of exercises become records first, which ReservedExercises draws and
 * whose counts go into the summary. Single fields are written with `changes.set`. The muscle map
 * uses `changes.change` instead, because a toggle depends on what is already chosen and so has to
 * start from the latest profile, not from the one on the screen.
 */
import { painfulLately } from '@velmo/training-engine';
import { useMemo } from 'react';
import { useDisplay } from '../../../display/display-context';
import {
  emphasizedMuscles,
  listedExercises,
  TEMPO_CHOICES,
  toggleEmphasis,
  VARIETY_CHOICES,
} from '../../../domain/training/program/preference-choices';
import { useAppState } from '../../../store/app-context';
import { MuscleMap } from '../../../ui/body-map/MuscleMap';
import { Button } from '../../../ui/controls/Button';
import { GroupLabel } from '../../../ui/controls/GroupLabel';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { linkTo } from '../../../ui/open-path';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { Accordion } from '../Accordion';
import type { ProgramSectionProps } from '../program-section';
import { PreferenceChoices } from './PreferenceChoices';
import { ReservedExercises } from './ReservedExercises';
import { usePreferencesSummary } from './use-preferences-summary';

/** Which exercises the program prefers, and how they are done. */
export function PreferencesSection({ changes, ...accordion }: ProgramSectionProps) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  const profile = useAppState((state) => state.profile);
  const { lockedExerciseIds, excludedExerciseIds, preferUnilateral } = profile;
  // A profile that never chose counts as balanced, with tempo off. Without these defaults neither
  // radio group would have a selected card, and the summary would find no variety to name. They
  // are for display: nothing is written until the user picks something.
  const { varietyPreference = 'balanced', tempoPreference = 'off' } = profile;
  // The memo compares arrays by reference, so an edit that keeps the same list of ids doesn't look
  // the exercises up again.
  const locked = useMemo(() => listedExercises(lockedExerciseIds), [lockedExerciseIds]);
  const blocked = useMemo(() => listedExercises(excludedExerciseIds), [excludedExerciseIds]);
  // Whether pain is recent is judged when the memo runs, at the first draw and whenever the
  // profile object changes. The time can't be a dependency, since a new string at nearly each draw
  // would make the memo pointless.
  const painful = useMemo(() => listedExercises(painfulLately(profile, new Date().toISOString())), [profile]);
  const emphasized = emphasizedMuscles(profile);
  // The counts come from the looked-up lists, the same ones that are drawn as chips below, so that
  // the numbers in the summary match what the user sees on opening the section.
  const summary = usePreferencesSummary({
    variety: varietyPreference,
    locked: locked.length,
    blocked: blocked.length,
    emphasized: emphasized.length,
    preferUnilateral,
  });
  return (
    <Accordion
      {...accordion}
      icon="heart"
      title={text('تفضيلات التمارين', 'Exercise preferences')}
      summary={summary}
    >
      <PreferenceChoices
        title={text('التنويع في التمارين', 'Exercise variety')}
        choices={VARIETY_CHOICES}
        value={varietyPreference}
        onChoose={(value) => {
          // The new value is an absolute one, so it needs no look at the latest profile.
          changes.set({ varietyPreference: value });
          track('variety_changed', { value });
        }}
      />
      <ReservedExercises changes={changes} locked={locked} blocked={blocked} painful={painful} />
      <PreferenceChoices
        title={text('سرعة العدّة (متقدم)', 'Rep tempo (advanced)')}
        choices={TEMPO_CHOICES}
        value={tempoPreference}
        onChoose={(value) => {
          // The event below is sent without waiting for this save, so it counts what was picked,
          // not what was stored.
          changes.set({ tempoPreference: value });
          track('tempo_changed', { value });
        }}
      />
      <Label subtle size={13}>
        {text(
          'الأرقام بالترتيب: نزول • وقفة تحت • طلوع • وقفة فوق (بالثواني). X يعني اطلع بأسرع ما تقدر وانت متحكم. السرعة مش بتفرق كتير في نمو العضلة، فاختار اللي مريحك.',
          'Numbers in order: down · pause at the bottom · up · pause at the top (seconds). X means lift as fast as you can with control. Tempo barely changes muscle growth, so pick what feels right.',
        )}
      </Label>
      <ToggleRow
        icon="git-compare"
        color={muted}
        title={text('بفضّل تمارين كل ناحية لوحدها', 'Prefer exercises that work one side at a time')}
        value={preferUnilateral}
        onValueChange={(isOn) => changes.set({ preferUnilateral: isOn })}
      />
      <GroupLabel>{text('عضلات نركّز عليها', 'Muscles to focus on')}</GroupLabel>
      <Label subtle size={14}>
        {text('دوس على العضلة عشان تديها أولوية أكبر.', 'Tap a muscle to give it more priority.')}
      </Label>
      <MuscleMap
        compact
        selected={emphasized}
        onToggle={(muscle) => changes.change((latest) => toggleEmphasis(latest, muscle))}
      />
      <Label subtle size={13}>
        {text(
          'عضلة مش بتكبر؟ قول لكيفو، مثلاً: «صدري مش بيكبر». يقدر يجرّب لها حاجة جديدة، وانت تقدر تراجع التغيير أو تلغيه من الشات معاه.',
          "Is a muscle not growing? Tell Kivo, for example: “my chest isn't growing”. He can try something new for it, and you can check or undo the change in your chat with him.",
        )}
      </Label>
      <Button
        secondary
        icon="chatbubble"
        title={text('اكتب لكيفو', 'Message Kivo')}
        onPress={linkTo('/coach')}
      />
    </Accordion>
  );
}

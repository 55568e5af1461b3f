/*
 * Edits the fields that belong to the routine as a whole: its name, its duration and its goal.
 * Nothing is stored here; each field passes `onChange` a function that copies the latest draft
 * with one field replaced. The props type is shared with the other parts of the editor, so they
 * all change the draft in the same way.
 */
import type { LocalizedText, TrainingGoal } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../../display/display-context';
import { DURATION_PRESETS } from '../../../../domain/training/plans/planner-input';
import type { Routine } from '../../../../state/records/routine';
import { useAppState } from '../../../../store/app-context';
import { Chip } from '../../../../ui/controls/Chip';
import { Row } from '../../../../ui/layout/Row';
import { Field } from '../../../../ui/page/Field';
import { Label } from '../../../../ui/text/Label';

export type RoutinePartProps = {
  readonly routine: Routine;
  /**
   * Takes a function, not a finished routine, so that changes made in quick succession build on
   * each other and none overwrites another with an older copy.
   */
  readonly onChange: (change: (routine: Routine) => Routine) => void;
};

const LONGEST_NAME = 80;

/** A routine's name, length and goal. */
export function RoutineBasics({ routine, onChange }: RoutinePartProps) {
  const { locale, text } = useDisplay();
  const profileGoal = useAppState(({ profile }) => profile.goal);
  // A routine without a goal shows the profile's goal as selected, but nothing is written to the
  // draft. It follows the profile until a goal is tapped.
  const goal = routine.goal ?? profileGoal;
  return (
    <>
      <Field
        label={text('اسم الروتين', 'Routine name')}
        placeholder={text('مثلاً: صدر وتراي', 'e.g. Push day')}
        value={routine.name}
        maxLength={LONGEST_NAME}
        onChangeText={(name) => onChange((draft) => ({ ...draft, name }))}
        style={{ fontSize: 18 }}
      />
      <Choices title={text('المدة', 'Duration')}>
        {DURATION_PRESETS.map((durationMinutes) => (
          <Chip
            key={durationMinutes}
            icon="time-outline"
            title={text(`${number(durationMinutes, locale)} د`, `${durationMinutes} min`)}
            selected={durationMinutes === routine.durationMinutes}
            onPress={() => onChange((draft) => ({ ...draft, durationMinutes }))}
          />
        ))}
      </Choices>
      <Choices title={text('الهدف', 'Goal')}>
        {ROUTINE_GOALS.map(({ id, ar, en }) => (
          <Chip
            key={id}
            title={text(ar, en)}
            selected={id === goal}
            onPress={() => onChange((draft) => ({ ...draft, goal: id }))}
          />
        ))}
      </Choices>
    </>
  );
}

/**
 * Groups the chips under a visible title and gives the group the same name for screen readers.
 */
function Choices({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  return (
    <View role="group" aria-label={title} style={{ gap: 8 }}>
      <Label subtle size={13}>
        {title}
      </Label>
      <Row wrap>{children}</Row>
    </View>
  );
}

/**
 * The chips appear in this order. `id` is what goes into the routine, while `ar` and `en` are only
 * shown.
 */
const ROUTINE_GOALS: readonly (LocalizedText & { readonly id: TrainingGoal })[] = Object.freeze([
  { id: 'general', ar: 'عام', en: 'General' },
  { id: 'hypertrophy', ar: 'تضخيم', en: 'Muscle growth' },
  { id: 'strength', ar: 'قوة', en: 'Strength' },
  { id: 'endurance', ar: 'تحمّل', en: 'Endurance' },
  { id: 'stability', ar: 'اتزان', en: 'Stability' },
  { id: 'calisthenics', ar: 'كالستنكس', en: 'Calisthenics' },
  { id: 'cardio', ar: 'كارديو', en: 'Cardio' },
]);

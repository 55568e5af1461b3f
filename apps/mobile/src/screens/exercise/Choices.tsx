import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { useEffect, useRef, useState } from 'react';
import { Linking, View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  EXERCISE_HURTS_TEXT,
  withExerciseWelcome,
  withPainfulExercise,
} from '../../domain/workout/live/replace-exercise';
import { withExerciseNote } from '../../domain/workout/notes';
import type { AppState } from '../../state/app-state';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { TextLink } from '../../ui/controls/TextLink';
import { useExerciseToggles } from '../../ui/exercise/use-exercise-toggles';
import { Row } from '../../ui/layout/Row';
import { Field } from '../../ui/page/Field';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';

type ExerciseProps = { readonly exercise: ExerciseRecord };

/** What the user has decided about the exercise. */
export function Choices({ exercise }: ExerciseProps) {
  const { largeMode, text } = useDisplay();
  const { id } = exercise;
  const share = largeMode ? LINE : HALF;
  const { locked, favorite, toggleFavorite, toggleLock } = useExerciseToggles(id);
  return (
    <View style={{ gap: 12 }}>
      <Label bold size={20} role="heading">
        {text('اختياراتك', 'Your choices')}
      </Label>
      <Row style={{ alignItems: 'stretch', flexWrap: largeMode ? 'wrap' : 'nowrap', gap: 10 }}>
        <Button
          secondary={!locked}
          icon={locked ? 'lock-closed' : 'lock-open-outline'}
          title={locked ? text('ثابت في خطتك', 'Locked in your plan') : text('ثبّته', 'Lock it')}
          onPress={toggleLock}
          style={share}
        />
        <Button
          secondary={!favorite}
          icon={favorite ? 'heart' : 'heart-outline'}
          title={favorite ? text('في المفضلة', 'Favourite') : text('ضيفه للمفضلة', 'Add to favourites')}
          onPress={toggleFavorite}
          style={share}
        />
      </Row>
      <Label subtle size={13}>
        {locked
          ? text(
              'التمرين ده هيفضل في خطتك عشان تتقنه وتتابع تقدّمك. مش بيتشال غير لو وجعك أو جهازه مش موجود.',
              'This exercise stays in your plan, so that you can master it and see your progress. We only take it out if it hurts or its equipment is missing.',
            )
          : text(
              'المفضّل بيظهر أكتر • والثابت بيفضل دايماً، إلا لو وجعك أو جهازه مش موجود.',
              'Favourites show up more often • locked ones always stay, unless they hurt or the equipment is missing.',
            )}
      </Label>
      <Note exerciseId={id} />
      <Exclusion exerciseId={id} />
      <Credit exercise={exercise} />
    </View>
  );
}

const HALF = { flex: 1, paddingHorizontal: 14 } as const;
/** Two large titles don't fit beside each other. */
const LINE = { width: '100%' } as const;

/** How the user sets the exercise up. Whatever ends the typing saves it: another field, another tab, the way back. */
function Note({ exerciseId }: { readonly exerciseId: string }) {
  const { text } = useDisplay();
  const { current, update } = useAppActions();
  const [note, setNote] = useState(() => current().exerciseNotes?.[exerciseId] ?? '');
  const known = useRef(note);
  const save = async () => {
    const before = known.current;
    if (note === before) return;
    known.current = note;
    // Refused, it is saved the next time.
    if (!(await isSaved(update((state) => withExerciseNote(state, exerciseId, note))))) {
      known.current = before;
    }
  };
  const latestSave = useRef(save);
  useEffect(() => {
    latestSave.current = save;
  });
  useEffect(
    () => () => {
      latestSave.current();
    },
    [],
  );
  return (
    <Field
      multiline
      label={text(
        'ملاحظاتي (الكرسي، القبضة، حاجة أفتكرها…)',
        'My notes (seat height, grip, things to remember…)',
      )}
      placeholder={text('مثلاً: الكرسي على ٤، القبضة واسعة', 'e.g. seat on 4, wide grip')}
      value={note}
      onChangeText={setNote}
      onBlur={save}
      style={{ minHeight: 84, textAlignVertical: 'top' }}
    />
  );
}

/** Takes the exercise out of all plans. It comes last, and can be taken back as long as the page is open. */
function Exclusion({ exerciseId }: { readonly exerciseId: string }) {
  const { name, text } = useDisplay();
  const { current, update } = useAppActions();
  const isOut = useAppState(
    ({ profile: { excludedExerciseIds, painfulExercises = [] } }) =>
      excludedExerciseIds.includes(exerciseId) &&
      painfulExercises.some((pain) => pain.exerciseId === exerciseId),
  );
  const [before, setBefore] = useState<AppState>();
  const exclude = async () => {
    const state = current();
    const now = new Date().toISOString();
    if (await isSaved(update((latest) => withPainfulExercise(latest, exerciseId, now)))) setBefore(state);
  };
  const takeBack = () =>
    isSaved(update((state) => withExerciseWelcome(state, exerciseId, before, new Date().toISOString())));
  if (isOut) {
    return (
      <Notice calm icon="hand-left" text={name(EXERCISE_HURTS_TEXT)}>
        {before && (
          <Button
            secondary
            icon="arrow-undo"
            title={text('بالغلط؟ رجّعه', 'Left out by mistake? Put it back')}
            onPress={takeBack}
          />
        )}
      </Notice>
    );
  }
  return (
    <>
      <Button
        variant="danger"
        icon="hand-left"
        title={text('الحركة دي بتوجعني • شيلها', 'This movement hurts • leave it out')}
        onPress={exclude}
      />
      <Label subtle size={13}>
        {text(
          'استبعاد الحركة مش بيعرّفك سبب الألم. لو الألم جديد أو مستمر، روح لدكتور أو أخصائي علاج طبيعي.',
          "Leaving out an exercise doesn't tell you what's wrong. If a pain is new or doesn't go away, see a doctor or physiotherapist.",
        )}
      </Label>
    </>
  );
}

/** Who described the exercise. */
function Credit({ exercise: { provenance } }: ExerciseProps) {
  const { author, license, sourceUrl } = provenance;
  if (!sourceUrl) return null;
  const open = () => {
    Linking.openURL(sourceUrl).catch(() => undefined);
  };
  return <TextLink atStart size={12} tone="muted" title={`${author} • ${license}`} onPress={open} />;
}

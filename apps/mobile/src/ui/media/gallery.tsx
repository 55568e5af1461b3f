/*
 * Shows the media components side by side with fixed exercises, in each of their variants and
 * small sizes. The chips choose which exercise the large demonstration shows; the cards and
 * thumbnails show the whole set at once. The last part builds a trial plan and hands it to the
 * real download card, so its buttons act on the real media store.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { blockForAddedExercise } from '../../domain/training/plans/added-exercise';
import { emptyPlan, withAddedBlock } from '../../domain/workout/live/plan-edits';
import { useAppActions } from '../../store/app-context';
import { Chip } from '../controls/Chip';
import { ExerciseHeader } from '../exercise/ExerciseHeader';
import { Specimens } from '../gallery/Specimens';
import { Row } from '../layout/Row';
import { ExerciseMedia } from './ExerciseMedia';
import { MEDIA_THUMB } from './media-tile';
import { WeekMediaDownload } from './WeekMediaDownload';

/** With a clip, with a licensed pair, with that of a relative, and without a picture. */
const EXERCISES = ['ab_wheel_rollout', 'everkinetic_42', 'wger_71', 'wger_31'];
/**
 * A list of its own, since the week's card needs several exercises with something to download, not
 * one of each kind of picture.
 */
const WEEK = ['ab_wheel_rollout', 'plank', 'pullup', 'barbell_bench'];

export function MediaGallery() {
  const { name } = useDisplay();
  // The fallback satisfies the type of an indexed read; the list above isn't empty.
  const [shown, setShown] = useState(EXERCISES[0] ?? '');
  // An id that the catalogue doesn't know is shown as its own title in both languages.
  const titleOf = (id: string) => name(exerciseById(id)?.name ?? { ar: id, en: id });
  return (
    <>
      <Specimens name="A demonstration">
        <Row wrap>
          {EXERCISES.map((id) => (
            <Chip key={id} title={titleOf(id)} selected={id === shown} onPress={() => setShown(id)} />
          ))}
        </Row>
        <ExerciseMedia dimmed exerciseId={shown} />
      </Specimens>
      <Specimens name="Cards">
        {EXERCISES.map((id) => (
          <ExerciseMedia key={id} variant="card" exerciseId={id} />
        ))}
      </Specimens>
      <Specimens name="Small ones">
        {Object.values(MEDIA_THUMB).map((size) => (
          <Row key={size} style={{ flexWrap: 'wrap' }}>
            {EXERCISES.map((id) => (
              <ExerciseMedia key={id} variant="thumb" exerciseId={id} size={size} />
            ))}
          </Row>
        ))}
        {EXERCISES.map((id) => (
          <ExerciseHeader key={id} exerciseId={id} title={titleOf(id)} />
        ))}
      </Specimens>
      <Specimens name="This week's clips">
        <Week />
      </Specimens>
    </>
  );
}

function Week() {
  const { current } = useAppActions();
  // Built once in the state, because the card wants the very same list until the plans change. A
  // new array in each drawing would make useWeekSpecs work out the keys again each time.
  const [plans] = useState(() => {
    const now = new Date().toISOString();
    const blocks = WEEK.map((id) => blockForAddedExercise(current(), id, now).block);
    // Adds the four blocks one after the other to an empty plan, which gives one session in a
    // list.
    return [blocks.reduce(withAddedBlock, emptyPlan(current(), now, { ar: 'تجربة', en: 'Trial' }))];
  });
  return <WeekMediaDownload plans={plans} />;
}

/*
 * Shows the history page in two conditions: a finished workout with many kinds of sets, and a
 * session that isn't found. The sample state is built in memory, then passed through the real
 * correction and removal functions, so its correction history has the shape the app itself
 * produces. Ids and times come from a running count, which makes the order of the sample sets
 * matter.
 */
import type { SetEvent } from '@velmo/contracts';
import { createSetEvent } from '@velmo/training-engine';
import { correctHistoricalSet, removeHistoricalSet } from '../../domain/workout/history/set-corrections';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession } from '../../state/samples';
import { PhoneFrame } from '../../ui/gallery/PhoneFrame';
import { Specimens } from '../../ui/gallery/Specimens';
import { SampleStore } from '../developer/SampleStore';
import { HistoryPage } from './HistoryPage';

export function SessionHistoryGallery() {
  return (
    <>
      <Specimens name="A finished workout">
        <SampleStore changes={correctedWorkout()}>
          <PhoneFrame height={2400}>
            <HistoryPage sessionId={sampleId(2, 1)} />
          </PhoneFrame>
        </SampleStore>
      </Specimens>
      <Specimens name="One that isn't there">
        <SampleStore>
          <PhoneFrame>
            <HistoryPage sessionId="" />
          </PhoneFrame>
        </SampleStore>
      </Specimens>
    </>
  );
}

/**
 * Lets a sample name just the load fields it changes, such as `{ load: { unit: 'lb' } }`, and keep
 * the rest.
 */
type Change = Partial<Omit<SetEvent, 'load'>> & { readonly load?: Partial<SetEvent['load']> };

/** All kinds of sets, one of them corrected since and one removed. */
function correctedWorkout(): AppState {
  // The id is taken out under the name `userId` because each set needs it as its owner. It goes
  // back into the state below.
  const { id: userId, ...state } = initialState();
  const before = sampleSession(0);
  const session = sampleSession(1, { note: 'نمت قليل، بس الجيم فاضي' });
  // The 11 sets are 2.5 minutes apart, so the last falls 27.5 minutes after the start, well before
  // this end at 54.
  const finishedAt = new Date(Date.parse(session.startedAt) + 54 * 60_000).toISOString();
  let count = 0;
  // Each call takes the next number for both the id and the time. `changes` is spread last and can
  // override either session or time, as the first sample does to land in the earlier workout.
  const done = (exerciseId: string, loadKg: number | null, { load, ...changes }: Change = {}): SetEvent => {
    count += 1;
    const occurredAtUtc = new Date(Date.parse(session.startedAt) + count * 150_000).toISOString();
    const place = { id: sampleId(1, count), userId, sessionId: session.id, exerciseId, occurredAtUtc };
    const set = createSetEvent({ ...place, reps: 8, rir: 2, effortSource: 'reportedRir', ...changes });
    // `load` is merged only after the set is made, over the defaults that `createSetEvent` filled
    // in.
    return { ...set, load: { ...set.load, value: loadKg, ...load } };
  };
  // Insert or reorder with care: `change(5)` and `change(6)` below mean the fifth and sixth calls
  // here, the two incline presses.
  const sets = [
    done('barbell_bench', 60, { sessionId: before.id, occurredAtUtc: before.startedAt }),
    done('barbell_bench', 40, { kind: 'warmup', rir: null }),
    done('barbell_bench', 62.5),
    done('barbell_bench', 135, { load: { unit: 'lb' }, rir: 1 }),
    done('incline_db_press', 22.5, { reps: 10 }),
    done('incline_db_press', 22.5, { reps: 9 }),
    done('assisted_pullup', 20, { load: { bodyweightKg: 82 } }),
    done('plank', null, { reps: null, durationSeconds: 45, rir: null }),
    done('single_db_row', 24, { side: 'left' }),
    done('single_db_row', 24, { side: 'right' }),
    done('pullup', null, { load: { bandId: 'band_medium' } }),
  ];
  const all = { ...state, id: userId, sessions: [before, { ...session, finishedAt }], sets };
  // One number picks the set, makes the correction id and sets the time in minutes after the end.
  // Expecting revision 1 holds as long as each set is changed only once.
  const change = (place: number) => {
    const now = new Date(Date.parse(finishedAt) + place * 60_000).toISOString();
    const eventId = sampleId(1, place);
    const owned = { sessionId: session.id, ownerId: userId, expectedRevision: 1 };
    return { ...owned, eventId, correctionId: sampleId(5, place), now };
  };
  // The fifth set goes from 10 reps to 11, keeps its 22.5 and loses its reserve. The draft holds
  // strings, as typed in a form.
  const corrected = correctHistoricalSet(all, {
    ...change(5),
    draft: { repsOrSeconds: '11', load: '22.5', rir: '' },
  });
  // Starts from the corrected state; starting from `all` would lose the correction.
  return removeHistoricalSet(corrected, change(6));
}

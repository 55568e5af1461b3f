/*
 * Shows the recap screen in its different states, each in a phone frame with a sample store of its
 * own. A builder makes the log of one user from a gain, a first workout and a flag for pain, and
 * each specimen adds what sets it apart. Sessions, sets, the list of revealed results and the
 * warning are tied together by the number of today's workout, so they have to change together.
 */
import { MS_PER_HOUR, type SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { useState } from 'react';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../state/samples';
import { PhoneFrame } from '../../ui/gallery/PhoneFrame';
import { Specimens } from '../../ui/gallery/Specimens';
import { SampleStore } from '../developer/SampleStore';
import { RevealOpening } from './ResultReveal';
import { WorkoutRecap } from './WorkoutReview';

const TITLE = { ar: 'تمرين الدفع', en: 'Push day' };
const TODAY = 9;
const LIFTS: readonly (readonly [string, number, number])[] = [
  ['barbell_bench', 80, 6],
  ['incline_db_press', 24, 10],
  ['db_lateral_raise', 10, 12],
  ['triceps_pushdown', 30, 12],
];

export function RecapGallery() {
  // Only the good day leaves out the mark that its results were seen, so it is the one with
  // highlights still to play. The last specimen adds no sessions at all.
  return (
    <>
      <Specimens name="Before the highlights">
        <PhoneFrame height={420}>
          <RevealOpening title={TITLE} />
        </PhoneFrame>
      </Specimens>
      <Recap name="A good day" changes={weeks({ gain: 1.1 })} />
      <Recap name="A day like others" changes={{ ...weeks({ gain: 1 }), ...seen }} />
      <Recap name="The first workout" changes={{ ...weeks({ gain: 1, since: TODAY }), ...seen }} />
      <Recap name="A day that hurt" changes={{ ...weeks({ gain: 1, hurts: true }), ...seen }} />
      <Recap name="A warning sign" changes={{ ...weeks({ gain: 1 }), ...seen, careCheckIns: [WARNING] }} />
      <Recap name="No such workout" changes={{}} />
    </>
  );
}

function Recap({ name, changes }: { readonly name: string; readonly changes: Partial<AppState> }) {
  // Keeps the first changes. The gallery builds new objects with new times on each render, and the
  // store would otherwise be handed different ones.
  const [state] = useState(changes);
  return (
    <Specimens name={name}>
      <PhoneFrame height={860}>
        <SampleStore changes={state}>
          <WorkoutRecap sessionId={sampleId(2, TODAY)} />
        </SampleStore>
      </PhoneFrame>
    </Specimens>
  );
}

const seen = { resultsRevealed: [sampleId(2, TODAY)] };

const WARNING = {
  sessionId: sampleId(2, TODAY),
  atUtc: new Date().toISOString(),
  painBefore: 3,
  painAfter: null,
  redFlag: true,
};

/** A workout every other day, up to an hour ago. Today's loads are those of the others times the gain. */
function weeks({
  gain,
  since = 0,
  hurts = false,
}: {
  readonly gain: number;
  readonly since?: number;
  readonly hurts?: boolean;
}): Partial<AppState> {
  // The profile takes the id that the sample sets carry, so that the log belongs to this user.
  const id = sampleSet(0).userId;
  // Both ends count: from 0 it gives the ten workouts 0 to 9, and from 9 just today's.
  const numbers = Array.from({ length: TODAY - since + 1 }, (_, index) => since + index);
  return {
    id,
    profile: { ...initialState().profile, id },
    strengthTable: 'men',
    bodyweights: [{ id: sampleId(5, 1), date: hoursAgo(48), kg: 78 }],
    identity: { usernameStatus: 'reserved', usernameDraft: 'karim_7' },
    sessions: numbers.map(workout),
    sets: numbers.flatMap((number) => setsOf(number, number === TODAY ? gain : 1, hurts)),
  };
}

/**
 * Today's workout, 9, ended 1 hour ago, number 8 ended 49 hours ago and number 0 ended 433 hours
 * ago.
 */
const endedHoursAgo = (number: number) => (TODAY - number) * 48 + 1;
const hoursAgo = (hours: number) => new Date(Date.now() - hours * MS_PER_HOUR).toISOString();

const workout = (number: number): WorkoutSession => {
  const session = sampleSession(number);
  return {
    ...session,
    plan: { ...session.plan, title: TITLE },
    startedAt: hoursAgo(endedHoursAgo(number) + 0.9),
    finishedAt: hoursAgo(endedHoursAgo(number)),
  };
};

const setsOf = (number: number, gain: number, hurts: boolean): SetEvent[] =>
  LIFTS.flatMap(([exerciseId, kg, reps], lift) =>
    [0, 1, 2, 3].map((each) => {
      // Sets run forward inside the workout, which starts 0.9 hours before its end: the first
      // comes 0.8 hours before it, the last 0.8 - 0.6 - 0.12 = 0.08.
      const at = hoursAgo(endedHoursAgo(number) + 0.8 - lift * 0.2 - each * 0.04);
      // Sixteen numbers for each workout keep the sets apart: today's are 144 to 159.
      const set = sampleSet(number * 16 + lift * 4 + each, number, {
        exerciseId,
        variantId: exerciseId,
        reps,
        occurredAtUtc: at,
        recordedAtUtc: at,
        painReported: hurts && number === TODAY,
      });
      const semantics = lift === 0 ? 'barTotal' : lift === 3 ? 'machineStack' : 'perDumbbell';
      // Loads are rounded to whole kilos, so a gain of 1.1 makes 80 into 88 and 24 into 26.
      return { ...set, load: { ...set.load, value: Math.round(kg * gain), semantics } };
    }),
  );

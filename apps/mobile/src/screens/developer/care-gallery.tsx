/*
 * Shows the care components in the states that change how they look: check-ins with different
 * pain, a drill, the sheet after a session, and weeks of rising, falling or steady pain. Most of
 * these sit in a `SampleStore` of their own, seeded by `checkedIn` or `weeksOfCare`, so answering
 * in one card leaves its neighbours alone. The load suggestions and the reading list take their
 * data straight from props.
 */
import { type CareCheckIn, MS_PER_DAY } from '@velmo/contracts';
import { type LoadSuggestion, newCareMode, type PlanBlock } from '@velmo/training-engine';
import { useState } from 'react';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleSession } from '../../state/samples';
import { AdaptiveLimitsCard } from '../../ui/care/AdaptiveLimitsCard';
import { CareAfterSheet } from '../../ui/care/CareAfterSheet';
import { CareDrillTools } from '../../ui/care/CareDrillTools';
import { CareEducationList } from '../../ui/care/CareEducationList';
import { CarePainTrendCard } from '../../ui/care/CarePainTrendCard';
import { CareReferralNotices } from '../../ui/care/CareReferralNotices';
import { CareSessionCard } from '../../ui/care/CareSessionCard';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { Specimens } from '../../ui/gallery/Specimens';
import { useSample } from '../../ui/gallery/use-sample';
import { LoadSourceLine } from '../../ui/workout/LoadSourceLine';
import { LoadSourceTag } from '../../ui/workout/LoadSourceTag';
import { SampleStore } from './SampleStore';

const nothing = () => {};

export function CareGallery() {
  return (
    <>
      <Specimens name="Where a load comes from">
        <Loads />
      </Specimens>
      <Specimens name="A care session opens">
        {[undefined, 5, 6, 8, 'sign' as const].map((pain) => (
          <SampleStore key={String(pain)} changes={checkedIn(pain)}>
            <CareSessionCard session={SESSION} />
          </SampleStore>
        ))}
      </Specimens>
      <Specimens name="Under a care drill">
        <SampleStore>
          <Section style={{ padding: 12 }}>
            <CareDrillTools sessionId={SESSION.id} block={DRILL} />
          </Section>
        </SampleStore>
      </Specimens>
      <Specimens name="After the session">
        <SampleStore changes={checkedIn(3)}>
          <After />
        </SampleStore>
      </Specimens>
      <Specimens name="A body with limits">
        <SampleStore>
          <AdaptiveLimitsCard />
        </SampleStore>
      </Specimens>
      <Specimens name="After weeks of care">
        {[1, -1, 0].map((rise) => (
          <SampleStore key={String(rise)} changes={weeksOfCare(rise)}>
            <CarePainTrendCard />
            <CareReferralNotices onRescreen={nothing} />
          </SampleStore>
        ))}
      </Specimens>
      <Specimens name="To read">
        <CareEducationList adaptive older areas={['knee']} />
      </Specimens>
    </>
  );
}

/**
 * One session is shared by the cards and by `checkedIn`, because a check-in is tied to its session
 * by id. Unfinished, so its finish time is null.
 */
const SESSION = sampleSession(1, { status: 'active', finishedAt: null });

const DRILL: Pick<PlanBlock, 'exerciseId' | 'reasons'> = {
  exerciseId: 'cat_cow',
  reasons: [{ code: 'CARE_DRILL', args: { area: 'lower_back', stage: 1 } }, { code: 'ADAPTIVE_ON_BED' }],
};

/**
 * Builds the state for one answer. `undefined` gives no check-in, as before the question is
 * answered; 6 gives a pain of 6 without a red flag; `sign` gives a red flag with a pain of 0.
 */
function checkedIn(pain: number | 'sign' | undefined): { readonly careCheckIns: readonly CareCheckIn[] } {
  if (pain === undefined) return { careCheckIns: [] };
  const isSign = pain === 'sign';
  const checkIn = { atUtc: new Date().toISOString(), painBefore: isSign ? 0 : pain, painAfter: null };
  return { careCheckIns: [{ sessionId: SESSION.id, redFlag: isSign, ...checkIn }] };
}

/** Sessions every four days; the pain before them moves by so much from one to the next. */
function weeksOfCare(rise: number): Partial<AppState> {
  const { profile } = initialState();
  // Care starts 95 days back, well before the earliest check-in at 36 days.
  const startedAt = Date.now() - 95 * MS_PER_DAY;
  const care = newCareMode({
    areas: ['knee'],
    plan: 'careFirst',
    sessionsPerWeek: 3,
    sessionMinutes: 20,
    now: new Date(startedAt).toISOString(),
  });
  // Turn 4 is left out, so there are eight sessions and one gap of eight days, between 20 + 4 = 24
  // and 16 days ago.
  const careCheckIns = [0, 1, 2, 3, 5, 6, 7, 8].map((turn) => {
    // Pain pivots on 5 at the missing turn. A rise of 1 gives 1, 2, 3, 4, 6, 7, 8, 9; a rise of -1
    // gives the same numbers from 9 down to 1; 0 keeps it at 5. The limits hold steeper rises
    // within 0 to 10: a rise of 2 would otherwise start at -3.
    const painBefore = Math.min(10, Math.max(0, 5 + (turn - 4) * rise));
    // Turn 0 falls 36 days ago and turn 8 falls 4 days ago, so the list runs from oldest to
    // newest.
    const atUtc = new Date(Date.now() - (36 - turn * 4) * MS_PER_DAY).toISOString();
    return { sessionId: String(turn), atUtc, painBefore, painAfter: painBefore, redFlag: false };
  });
  // The profile is passed whole, with care mode added, because `SampleStore` merges the top level
  // alone and would lose the other profile fields.
  return { profile: { ...profile, careMode: care }, careCheckIns };
}

/**
 * The sheet stays mounted and is shown through `visible`. Finishing and dismissing both just close
 * it, so it can be opened again.
 */
function After() {
  const sample = useSample();
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button secondary title={sample('Finish', 'خلّص')} onPress={() => setIsOpen(true)} />
      <CareAfterSheet visible={isOpen} sessionId={SESSION.id} onDone={close} onClose={close} />
    </>
  );
}

/**
 * The source serves as the key, so no two suggestions may share one. The calibration note goes
 * with the `starting` source alone.
 */
function Loads() {
  const sample = useSample();
  return (
    <>
      {SUGGESTIONS.map((suggestion) => (
        <Section key={suggestion.source} style={{ padding: 12 }}>
          <LoadSourceTag suggestion={suggestion} />
          <LoadSourceLine
            suggestion={suggestion}
            exerciseId={suggestion.exerciseId}
            calibrating={
              suggestion.source === 'starting' ? 'your first set shows us the right weight' : undefined
            }
            extra={sample('stop when you could still do 3 more', 'وقّف وانت لسه تقدر على ٣ عدّات كمان')}
          />
        </Section>
      ))}
    </>
  );
}

/**
 * The numbers agree with each other: 12 reps at 20 kg reach the top of the 8 to 12 range, and 22.5
 * kg is one 2.5 kg step above that.
 */
const HISTORY: LoadSuggestion = {
  exerciseId: 'incline_db_press',
  loadKg: 22.5,
  repRange: [8, 12],
  targetRir: 2,
  loadSemantics: 'perDumbbell',
  source: 'history',
  confidence: 'high',
  relatedExerciseId: null,
  label: { ar: '', en: '' },
  reasons: [],
  basis: {
    referenceLoadKg: 20,
    referenceReps: 12,
    conversionFactor: null,
    discount: null,
    roundedTo: 2.5,
    capKg: null,
  },
};

/**
 * The variants differ in source, and the related one also names the exercise it is drawn from. The
 * load stays at 22.5 kg, so the cards can be compared by their wording.
 */
const SUGGESTIONS: readonly LoadSuggestion[] = [
  HISTORY,
  { ...HISTORY, source: 'related', relatedExerciseId: 'barbell_bench' },
  { ...HISTORY, source: 'starting' },
];

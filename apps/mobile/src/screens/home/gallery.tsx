import type { PlanDecision, RestOption, SessionPlan, WorkoutSession } from '@velmo/training-engine';
import { planNeeded } from '../../domain/training/plans/plan-needed';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { Specimens } from '../../ui/gallery/Specimens';
import { Plan } from '../../ui/plan/Plan';
import { SampleStore } from '../developer/SampleStore';
import { TodayHero } from './hero/TodayHero';

/** Every kind of day, as Home's card tells of it and as a plan's own view does. */
export function HomeGallery() {
  const forecast = { availableAt: new Date().toISOString(), plan: LONG_PLAN, isOfBefore: false };
  return (
    <>
      {Object.entries(DAYS).map(([name, decision]) => (
        <Specimens key={name} name={`A day with ${name}`}>
          <SampleStore>
            <TodayHero decision={decision} forecast={null} firstDay={false} doneToday={false} />
            <Plan decision={decision} />
          </SampleStore>
        </Specimens>
      ))}
      <Specimens name="The first workout">
        <SampleStore>
          <TodayHero decision={DAYS.workout} forecast={null} firstDay doneToday={false} />
          <Plan compact decision={DAYS.workout} />
        </SampleStore>
      </Specimens>
      <Specimens name="A day whose workout is done">
        <SampleStore>
          <TodayHero doneToday decision={DAYS.rest} forecast={forecast} firstDay={false} />
        </SampleStore>
      </Specimens>
      <Specimens name="A running workout">
        <SampleStore changes={running()}>
          <TodayHero decision={DAYS.rest} forecast={null} firstDay={false} doneToday={false} />
          <Plan decision={DAYS.rest} />
        </SampleStore>
      </Specimens>
    </>
  );
}

const { plan } = sampleSession(1);

const LONG_PLAN: SessionPlan = {
  ...plan,
  title: { ar: 'صدر وضهر ودراع مع سوبرسِت', en: 'Chest, back and arms with supersets' },
  blocks: plan.blocks.map((block, place) => (place === 0 ? { ...block, role: 'warmup' } : block)),
};

const OPTIONS: readonly RestOption[] = [
  { activityId: 'walking', title: { ar: 'مشي خفيف', en: 'An easy walk' }, minutes: 20 },
  { activityId: 'mobility_flow', title: { ar: 'مرونة', en: 'Mobility' }, minutes: 10 },
];

const DAYS = {
  workout: {
    kind: 'workout',
    plan: LONG_PLAN,
    reasons: [{ code: 'PERIODIZATION_WEEK', args: { week: 3, weeks: 6 } }],
    versions: plan.versions,
  },
  'a workout in a pregnancy': {
    kind: 'workout',
    plan: { ...plan, blocks: plan.blocks.slice(1) },
    reasons: [{ code: 'PREGNANCY_CARE' }],
    versions: plan.versions,
  },
  rest: { kind: 'rest', options: OPTIONS, reasons: [], reconsiderAfter: null },
  'a warning sign': { kind: 'safetyStop', copyKey: 'CARE_RED_FLAG_STOP' },
  pain: { kind: 'safetyStop', copyKey: 'MEDICAL_ADVICE_STOP' },
  'a question': {
    kind: 'needsClarification',
    questionCode: 'EQUIPMENT_UNKNOWN',
    affectedScope: 'equipment',
    safeInterimOptions: [],
  },
  'no fitting workout': { kind: 'constraintsConflict', conflicts: [], permittedChanges: [] },
  'no plan': planNeeded(),
} satisfies Record<string, PlanDecision>;

/** Half of it is done. */
function running(): Partial<AppState> {
  const startedAt = new Date(Date.now() - 25 * 60_000).toISOString();
  const session: WorkoutSession = sampleSession(1, { startedAt, finishedAt: null, status: 'active' });
  const sets = session.plan.blocks.flatMap(({ exerciseId, sets: count }, place) =>
    Array.from({ length: count }, (_, index) => {
      const completion = place < 2 ? 'completed' : 'planned';
      return sampleSet(place * 10 + index, 1, { exerciseId, completion, userId: initialState().id });
    }),
  );
  return { sessions: [session], sets };
}

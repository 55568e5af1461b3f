/*
 * Each specimen of the plan screens is drawn from made-up state. The example profiles come from a
 * fresh `initialState()`, and where a component reads the app state, a `SampleStore` around it
 * holds just the changes that specimen needs. The plan headers take plain props, so `Parts` draws
 * them with no store at all. Nothing is carried from one specimen to the next.
 */
import { RECOMMENDED_TRAINING_MIX } from '@velmo/training-engine';
import type { PartPlace } from '../../domain/training/session-plan/part-headers';
import type { AppState } from '../../state/app-state';
import { initialState } from '../../state/initial-state';
import { sampleSet } from '../../state/samples';
import { Section } from '../../ui/controls/Section';
import { Specimens } from '../../ui/gallery/Specimens';
import { HealthTargetsCard } from '../../ui/plan/HealthTargetsCard';
import { PlanPartHeader } from '../../ui/plan/PlanPartHeader';
import { TrainingMixEditor } from '../../ui/plan/TrainingMixEditor';
import { TrainingMixRows } from '../../ui/plan/TrainingMixRows';
import { WeekStrip } from '../../ui/plan/WeekStrip';
import { NudgeCard } from '../home/cards/NudgeCard';
import { StretchRecommendationCard } from '../training/plan/StretchRecommendationCard';
import { WeeklyTargetsPanel } from '../training-modes/hub/WeeklyTargetsPanel';
import { SampleStore } from './SampleStore';

const nothing = () => {};

export function PlanGallery() {
  const { profile } = initialState();
  // The two extremes for the week strip: this profile has all seven weekdays scheduled, while
  // `busy` below keeps the initial weekdays and fills the week with extras.
  const everyDay = { ...profile, scheduledWeekdays: [0, 1, 2, 3, 4, 5, 6] };
  // Starts from the recommended mix, so a field added to it later is filled in here too. Only the
  // three fields that make the week full are replaced.
  const busy = {
    ...profile,
    trainingMix: {
      ...RECOMMENDED_TRAINING_MIX,
      cardioStyle: 'intervals' as const,
      cardioDaysPerWeek: 4,
      mobilitySessionsPerWeek: 1,
    },
  };
  return (
    <>
      <Specimens name="Parts of a plan">
        <Parts />
      </Specimens>
      <Specimens name="The nudge after lifting">
        <SampleStore changes={trainedToday()}>
          <NudgeCard />
        </SampleStore>
      </Specimens>
      <Specimens name="The nudge on a rest day">
        <SampleStore changes={{ profile: { ...profile, scheduledWeekdays: [] } }}>
          <NudgeCard />
        </SampleStore>
      </Specimens>
      <Specimens name="A recommendation to stretch">
        <SampleStore changes={{ onboardingDone: true }}>
          <StretchRecommendationCard />
        </SampleStore>
      </Specimens>
      <Specimens name="The week's health">
        <SampleStore changes={trainedToday()}>
          <HealthTargetsCard />
          <WeeklyTargetsPanel />
        </SampleStore>
      </Specimens>
      <Specimens name="Weeks">
        {[busy, everyDay].map((shown, index) => (
          <SampleStore key={String(index)} changes={{ profile: shown }}>
            <Section>
              <WeekStrip />
            </Section>
          </SampleStore>
        ))}
      </Specimens>
      <Specimens name="Extras as a list">
        <SampleStore changes={{ profile: busy }}>
          <TrainingMixRows />
        </SampleStore>
      </Specimens>
      <Specimens name="Extras as a form">
        <SampleStore changes={{ profile: busy }}>
          <TrainingMixEditor source="program" />
        </SampleStore>
      </Specimens>
    </>
  );
}

/**
 * The order matters, because each header is told the role before it. The two functional parts
 * stand together to show a header whose previous role is its own, once plain and once with `wod`.
 */
const BLOCKS: readonly PartPlace[] = [
  { role: 'warmup' },
  { role: 'main' },
  { role: 'functional' },
  { role: 'functional', wod: true },
  { role: 'cooldown' },
];
/**
 * No role repeats here, so the role can serve as the React key. `BLOCKS` has 'functional' twice
 * and needs the index instead.
 */
const CARE: readonly PartPlace[] = [{ role: 'warmup' }, { role: 'main' }, { role: 'finisher' }];

function Parts() {
  return (
    <>
      {BLOCKS.map((place, index) => {
        // True for the warm-up, the plain functional part and the cool-down, which are shown as
        // optional with 5 minutes. The main part and the `wod` part get neither.
        const isExtra = place.role !== 'main' && !place.wod;
        return (
          <PlanPartHeader
            key={String(index)}
            {...place}
            previous={BLOCKS[index - 1]?.role ?? null}
            optional={isExtra}
            minutes={isExtra ? 5 : undefined}
            onSkip={nothing}
            detail={place.wod ? 'AMRAP 12' : undefined}
          />
        );
      })}
      {CARE.map((place, index) => (
        <PlanPartHeader key={place.role} {...place} care previous={CARE[index - 1]?.role ?? null} />
      ))}
    </>
  );
}

/** Bench presses, just now. */
function trainedToday(): AppState {
  // The sets must carry the id of the profile in this same state, so both are taken from one
  // `initialState()` call.
  const state = initialState();
  const now = new Date().toISOString();
  const done = { userId: state.profile.id, occurredAtUtc: now, recordedAtUtc: now };
  return { ...state, sets: [sampleSet(1, 1, done), sampleSet(2, 1, done)] };
}

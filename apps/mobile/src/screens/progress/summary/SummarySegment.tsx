import type { DeloadAssessment, Readiness } from '@velmo/training-engine';
import { isCareFirst } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import { isAfterWeight } from '../../../domain/person/body/weight-goal';
import { useAppState } from '../../../store/app-context';
import { CarePainTrendCard } from '../../../ui/care/CarePainTrendCard';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { useEngagement } from '../../../ui/guide/use-engagement';
import { OneByOne } from '../../../ui/OneByOne';
import { linkTo } from '../../../ui/open-path';
import { TourAnchor } from '../../../ui/tour/TourAnchor';
import { PhysiqueCard } from '../body/PhysiqueCard';
import { WeightSummaryCard } from '../body/WeightSummaryCard';
import { BoardRows } from './BoardRows';
import { GoalsCard } from './GoalsCard';
import { ReadinessCard } from './ReadinessCard';
import { SuggestionsCard } from './SuggestionsCard';
import { VolumeCard } from './VolumeCard';
import { WeekHero } from './WeekHero';

export type SummarySegmentProps = { readonly readiness: Readiness; readonly deload: DeloadAssessment };

/** How the week goes, and what it comes to. */
export function SummarySegment({ readiness, deload }: SummarySegmentProps) {
  const { text } = useDisplay();
  const hasHistory = useEngagement().rows.length > 0;
  const isInCare = useAppState(({ profile }) => isCareFirst(profile));
  const showsWeight = useAppState((state) => isAfterWeight(state) && state.bodyweights.length > 0);
  return (
    <>
      <TourAnchor
        testID={TOUR_ANCHORS.progressStreak}
        label={text('أسبوعك وجاهزية عضلاتك', 'Your week and muscle readiness')}
      >
        <View style={{ gap: 16 }}>
          <WeekHero />
          <OneByOne>
            {isInCare && <CarePainTrendCard />}
            {showsWeight && <WeightSummaryCard />}
            {hasHistory && !isInCare && <ReadinessCard readiness={readiness} deload={deload} />}
          </OneByOne>
        </View>
      </TourAnchor>
      <OneByOne>
        {hasHistory ? (
          <VolumeCard />
        ) : (
          <EmptyState copy={EMPTY_STATES.progressSummary} icon="barbell" onPrimary={linkTo('/generate')} />
        )}
        <PhysiqueCard onlyNudge />
        <GoalsCard />
        <SuggestionsCard />
        <BoardRows />
      </OneByOne>
    </>
  );
}

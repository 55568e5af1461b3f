import type { DeloadAssessment, Readiness } from '@velmo/training-engine';
import { isCareFirst } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import { useAppState } from '../../../store/app-context';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { useEngagement } from '../../../ui/guide/use-engagement';
import { OneByOne } from '../../../ui/OneByOne';
import { linkTo } from '../../../ui/open-path';
import { TourAnchor } from '../../../ui/tour/TourAnchor';
import { PhysiqueCard } from '../body/PhysiqueCard';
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
  return (
    <>
      <TourAnchor
        testID={TOUR_ANCHORS.progressStreak}
        label={text('أسبوعك وجاهزية عضلاتك', 'Your week and muscle readiness')}
      >
        <View style={{ gap: 16 }}>
          <WeekHero />
          <OneByOne>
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

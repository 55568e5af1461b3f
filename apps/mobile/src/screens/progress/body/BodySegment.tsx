import { View } from 'react-native';
import { PhotoPrivacyLink } from '../../../ui/body/PhotoPrivacy';
import { MeasurementsSummaryCard } from './MeasurementsSummaryCard';
import { PhotosSummaryCard } from './PhotosSummaryCard';
import { PhysiqueCard } from './PhysiqueCard';
import { WeightSummaryCard } from './WeightSummaryCard';

/** The user's weight, photos and measurements, and the way to where they are recorded. */
export function BodySegment() {
  return (
    <View style={{ gap: 16 }}>
      <WeightSummaryCard />
      <PhotosSummaryCard />
      <MeasurementsSummaryCard />
      <View style={{ gap: 4 }}>
        <PhysiqueCard />
        <PhotoPrivacyLink />
      </View>
    </View>
  );
}

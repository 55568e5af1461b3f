import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { MeasurementSite } from '../../../state/records/body-measurement';
import { MeasurementsTitle } from '../../../ui/body/MeasurementsTitle';
import { MeasurementTiles } from '../../../ui/body/MeasurementTiles';
import { MeasureSheet } from './MeasureSheet';
import { SiteHistorySheet } from './SiteHistorySheet';

/** `isAdding` opens it with a new measurement. */
export function Measurements({ isAdding }: { readonly isAdding: boolean }) {
  const { text } = useDisplay();
  const [isMeasuring, setIsMeasuring] = useState(isAdding);
  const [site, setSite] = useState<MeasurementSite>();
  return (
    <View style={{ gap: 12 }}>
      <MeasurementsTitle onMeasure={() => setIsMeasuring(true)} />
      <MeasurementTiles
        onPress={setSite}
        whenEmpty={text(
          'المقاسات اختيارية (سم أو بوصة، حسب وحداتك). قيس بنفس الطريقة كل مرة.',
          'Measurements are optional (centimetres or inches, as in your settings). Measure the same way each time.',
        )}
      />
      <MeasureSheet visible={isMeasuring} onClose={() => setIsMeasuring(false)} />
      <SiteHistorySheet site={site} onClose={() => setSite(undefined)} />
    </View>
  );
}

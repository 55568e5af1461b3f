/*
 * Puts each new photo next to the one of the same pose from the baseline check-in, or explains
 * that a first check-in is needed. The switch above the pairs is shared through the work object:
 * the analysis step reads it to decide whether its text and button speak of the earlier photos.
 */
import { countMessage } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { PhysiqueBaseline } from '../../domain/progress/physique/physique-baseline';
import { useAppState } from '../../store/app-context';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { formatDate } from '../../ui/dates';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { PhotoPair } from './PhotoPair';
import type { StepProps } from './TakePhotos';

/** Today's photos beside the earlier ones, on the phone alone. */
export function CompareStep({ work, baseline }: StepProps) {
  const { text } = useDisplay();
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle size={20} title={text('٢. قارن بعينك', '2. Compare by eye')} />
      {baseline ? (
        <Comparison work={work} baseline={baseline} />
      ) : (
        <Label subtle>
          {text(
            'بعد أول متابعة، هتقدر تقارن صورك الجديدة بيها هنا من غير نت.',
            'After your first check-in you can compare new photos with it here, offline.',
          )}
        </Label>
      )}
    </View>
  );
}

/**
 * StepProps allows for a missing baseline; the narrower type here lets the code read it without
 * checks, so render this only once there is one.
 */
function Comparison({ work, baseline }: StepProps & { readonly baseline: PhysiqueBaseline }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  // The switch doesn't hide the pairs below: they follow from the photos alone.
  const { taken, shots, isComparing, setIsComparing } = work;
  const date = formatDate(baseline.check.date, locale, timezone);
  return (
    <Section style={{ padding: 14 }}>
      <ToggleRow
        title={filled('قارن بصور {date} (من {days})', 'Compare with {date} ({days} ago)', {
          date,
          days: countMessage('days', baseline.days, locale),
        })}
        value={isComparing}
        onValueChange={setIsComparing}
        testID="physique.compare"
      />
      {taken.map((pose) => {
        // A pose needs a photo on both sides. With poses A and B taken now and only A in the
        // baseline, A gets a pair and B is skipped.
        const [before, now] = [baseline.photos[pose], shots[pose]];
        if (!before || !now) return null;
        return (
          <PhotoPair
            key={pose}
            pose={pose}
            sides={[
              { photo: before, label: text('قبل', 'Before'), date },
              { photo: now, label: text('النهارده', 'Today'), date: text('النهارده', 'Today') },
            ]}
          />
        );
      })}
      <Label subtle size={14}>
        {text('المقارنة دي على موبايلك ومن غير نت.', 'This comparison happens on your phone, offline.')}
      </Label>
    </Section>
  );
}

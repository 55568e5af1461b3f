import { useLocalSearchParams } from 'expo-router';
import { useDisplay } from '../../../display/display-context';
import { PHYSIQUE_POSES } from '../../../domain/progress/physique/physique-checks';
import { PhysiqueLink } from '../../../ui/body/PhysiqueLink';
import { Page } from '../../../ui/page/Page';
import { Measurements } from './Measurements';
import { Photos } from './Photos';

type Params = { readonly pose?: string; readonly add?: string };

/** The user's private photos and measurements, then and now. */
export function BodyProgress() {
  const { pose, add } = useLocalSearchParams<Params>();
  const { text } = useDisplay();
  return (
    <Page edges={['bottom', 'left', 'right']} gap={28}>
      <Photos firstPose={PHYSIQUE_POSES.find((each) => each === pose) ?? 'front'} />
      <Measurements isAdding={add === '1'} />
      <PhysiqueLink
        icon="sparkles"
        title={text('صور المتابعة (اختياري)', 'Physique check-in (optional)')}
        line={text(
          '٣ صور، والـAI يقولك أنهي عضلة محتاجة شغل، بموافقتك بس',
          '3 photos; with your consent, AI points out muscles that need work',
        )}
      />
    </Page>
  );
}

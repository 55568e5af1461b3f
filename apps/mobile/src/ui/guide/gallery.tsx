import { EMPTY_STATES } from '../../domain/guide/empty-states';
import { Specimens } from '../gallery/Specimens';
import { useSample } from '../gallery/use-sample';
import { EmptyState } from './EmptyState';
import { InlineTip } from './InlineTip';
import { GuidePreview } from './persona';

const nothing = () => {};

export function GuideGallery() {
  const sample = useSample();
  const views = (
    <>
      <InlineTip
        id="gallery"
        mood="nod"
        title={sample('Not sure?', 'مش متأكد؟')}
        body={sample('Take the lower weight.', 'ابدأ بالوزن الأقل.')}
      />
      <EmptyState copy={EMPTY_STATES.recommendations} onPrimary={nothing} onSecondary={nothing} />
    </>
  );
  return (
    <>
      <Specimens name="Tips and empty screens">
        <GuidePreview kivoOn>{views}</GuidePreview>
      </Specimens>
      <Specimens name="Without the coach's persona">
        <GuidePreview kivoOn={false}>{views}</GuidePreview>
      </Specimens>
    </>
  );
}

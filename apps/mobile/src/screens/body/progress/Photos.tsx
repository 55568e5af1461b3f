import type { PhysiquePose } from '@velmo/contracts';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import { poseLabel } from '../../../domain/progress/physique/body-labels';
import { photoComparison, photosOfPose } from '../../../domain/progress/physique/progress-photos';
import { useAppState } from '../../../store/app-context';
import { PhotoPrivacyLink, PrivatePhotosTitle } from '../../../ui/body/PhotoPrivacy';
import { PoseTiles } from '../../../ui/body/PoseTiles';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { type ComparedPair, PhotoComparison } from './PhotoComparison';
import { PhotoGrid } from './PhotoGrid';
import { type PhotoProblem, usePhotoActions } from './use-photo-actions';

/** The photos of one pose at a time, and two of them side by side. */
export function Photos({ firstPose }: { readonly firstPose: PhysiquePose }) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const all = useAppState((state) => state.progressPhotos);
  const { addPhoto, removePhoto, problem } = usePhotoActions();
  const [pose, setPose] = useState(firstPose);
  const [pair, setPair] = useState<ComparedPair>();
  const photos = photosOfPose(all, pose);
  const ends = photoComparison(photos, pose);
  const hasNone = !all || all.length === 0;
  const label = poseLabel(pose, text);
  const add = () => addPhoto(pose);
  return (
    <View style={{ gap: 14 }}>
      <PrivatePhotosTitle />
      <PoseTiles
        selected={pose}
        onPress={(next) => {
          setPose(next);
          setPair(undefined);
        }}
      />
      {hasNone && <EmptyState copy={EMPTY_STATES.bodyPhotos} icon="camera" onPrimary={add} />}
      <Row wrap>
        {!hasNone && (
          <Button
            icon="add"
            title={filled('ضيف صورة {pose}', 'Add {pose} photo', { pose: label.toLowerCase() })}
            style={SHARE}
            onPress={add}
          />
        )}
        {ends && (
          <Button
            secondary
            title={
              pair ? text('اخفي المقارنة', 'Hide comparison') : text('قارن تاريخين', 'Compare two dates')
            }
            style={SHARE}
            onPress={() => setPair(pair ? undefined : { before: ends.before.id, after: ends.after.id })}
          />
        )}
      </Row>
      {/* What failed at the button stands below it, what failed at a photo below the photos. */}
      {problem && !problem.retry && <Problem {...problem} />}
      {pair && <PhotoComparison photos={photos} pair={pair} onChange={setPair} />}
      <PhotoGrid key={pose} photos={photos} onDelete={removePhoto} />
      <View>
        <Label subtle size={13}>
          {text(
            'صورك عمرها ما بتتبعت لصحابك ولا بتتزامن، ومش بتروح للـAI إلا لو بعتّها بنفسك.',
            'Your photos are never sent to friends and never synced. They go to the AI only if you send them yourself.',
          )}
        </Label>
        <PhotoPrivacyLink />
      </View>
      {problem?.retry && <Problem {...problem} />}
    </View>
  );
}

function Problem({ text: told, retry }: PhotoProblem) {
  const { text } = useDisplay();
  return (
    <Notice tone="error" text={told}>
      {retry && <Button compact secondary title={text('جرّب تاني', 'Try again')} onPress={retry} />}
    </Notice>
  );
}

const SHARE = { flexGrow: 1 };

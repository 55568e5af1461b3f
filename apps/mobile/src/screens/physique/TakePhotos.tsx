/*
 * Draws the photo step of the physique check: a tile for each pose, a help sheet with tips, and a
 * way to keep the photos without an analysis. It holds no photos itself; shots, the running job
 * and the message to show all come from `work`, which is handed on to every tile. A press in a
 * tile calls `take` with the pose and the source, and the tiles redraw from the `shots` in `work`.
 * One `busy` value is shared by the whole step, so while one job runs the other photo buttons are
 * locked too.
 */
import type { PhysiquePose } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { PhysiqueBaseline } from '../../domain/progress/physique/physique-baseline';
import { PHYSIQUE_POSES } from '../../domain/progress/physique/physique-checks';
import { PHOTO_TIPS, POSE_TEXT } from '../../domain/progress/physique/physique-texts';
import { Button } from '../../ui/controls/Button';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { TextLink } from '../../ui/controls/TextLink';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { InfoSheet } from '../../ui/page/InfoSheet';
import { Label } from '../../ui/text/Label';
import { controlEdge } from '../../ui/theme/edges';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';
import { BodyPhoto } from './BodyPhoto';
import { ToldNotice } from './ToldNotice';
import type { PhysiqueCheckWork } from './use-physique-check';

export type StepProps = {
  readonly work: PhysiqueCheckWork;
  /**
   * Null when there is nothing to compare with; the tiles then show an outline instead of an
   * earlier photo.
   */
  readonly baseline: PhysiqueBaseline | null;
};

/** One photo of each pose, from the camera or from the user's own. */
export function TakePhotos({ work, baseline }: StepProps) {
  const { name, text } = useDisplay();
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  // `busy` says which job is running: 'saving' puts the spinner on the save button below, a pose
  // puts it on that pose's camera button, and undefined leaves everything open to press.
  const { taken, busy, savePhotosOnly } = work;
  // Used twice, as the link's words and as the title of the sheet that it opens, so the two stay
  // the same.
  const help = text('إزاي تصوّر صور تنفع للمقارنة', 'How to take photos you can compare');
  return (
    <View style={{ gap: 12 }}>
      <SectionTitle size={20} title={text('١. صوّر', '1. Take photos')} />
      <Row style={{ alignItems: 'flex-start', gap: 8 }}>
        {PHYSIQUE_POSES.map((pose) => (
          <PoseTile key={pose} pose={pose} work={work} baseline={baseline} />
        ))}
      </Row>
      <TextLink
        atStart
        role="button"
        size={14}
        icon="help-circle"
        title={help}
        onPress={() => setIsHelpOpen(true)}
      />
      {(taken.length === 1 || taken.length === 2) && (
        <Label subtle size={14}>
          {text(
            'بالـ٣ صور (قدام وجنب وورا)، ضهرك ورجليك هيبانوا أوضح.',
            'With all 3 photos (front, side, back), you see your back and legs better.',
          )}
        </Label>
      )}
      {taken.length > 0 && (
        <Button
          secondary
          icon="download-outline"
          title={text('احفظ الصور بس', 'Just save the photos')}
          busy={busy === 'saving'}
          disabled={busy !== undefined}
          onPress={savePhotosOnly}
        />
      )}
      <ToldNotice told={work.told} at="photos" />
      <InfoSheet
        visible={isHelpOpen}
        title={help}
        lines={PHOTO_TIPS.map((tip) => `• ${name(tip)}`)}
        onClose={() => setIsHelpOpen(false)}
      />
    </View>
  );
}

/**
 * Shows one of three things in the same place: today's shot, else the earlier photo of the pose,
 * else a body outline. The camera and gallery buttons stay below in each case, so a shot can be
 * replaced.
 */
function PoseTile({ pose, work, baseline }: StepProps & { readonly pose: PhysiquePose }) {
  const { name, text } = useDisplay();
  const theme = useTheme();
  const { shots, busy, take } = work;
  // The first pose in list order without a shot; only its camera button is drawn as the main one.
  // If the third pose is taken first, the first pose is still next. Once each pose has a shot this
  // is undefined and all camera buttons are secondary.
  const next = PHYSIQUE_POSES.find((each) => !shots[each]);
  const shot = shots[pose];
  // Undefined without a baseline, and also when the baseline has no photo of this pose.
  const earlier = baseline?.photos[pose];
  const label = name(POSE_TEXT[pose]);
  // Shared by the photo, the faded photo and the outline, so the buttons below don't jump when one
  // replaces another.
  const frame = { height: 140, borderRadius: radius.sm };
  const camera = shot ? text('صوّر تاني', 'Retake') : text('صوّر', 'Take photo');
  // The same words stand in every tile, so the spoken label adds the pose to tell them apart, as
  // in “Gallery, Front”.
  const gallery = text('المعرض', 'Gallery');
  return (
    <View style={{ flex: 1, gap: 8 }}>
      <Label center size={14} weight="semibold">
        {label}
      </Label>
      {shot && (
        <BodyPhoto photo={shot} fit="cover" label={text('صورة النهارده', "Today's photo")} style={frame} />
      )}
      {!shot && earlier && (
        <BodyPhoto
          photo={earlier}
          fit="cover"
          label={text('آخر صورة بنفس الوقفة', 'Last photo in this pose')}
          style={[frame, { opacity: 0.35 }]}
        />
      )}
      {!shot && !earlier && (
        <View
          style={{
            ...frame,
            alignItems: 'center',
            justifyContent: 'center',
            borderWidth: 1.5,
            borderStyle: 'dashed',
            borderColor: controlEdge(theme),
          }}
        >
          <Icon name="body-outline" size={52} color={theme.muted} />
        </View>
      )}
      <Button
        compact
        secondary={pose !== next}
        title={camera}
        label={spokenLabel(camera, label)}
        busy={busy === pose}
        disabled={busy !== undefined}
        onPress={() => take(pose, 'camera')}
        style={{ paddingHorizontal: 8 }}
      />
      <TextLink
        role="button"
        size={14}
        title={gallery}
        label={spokenLabel(gallery, label)}
        disabled={busy !== undefined}
        onPress={() => take(pose, 'library')}
      />
    </View>
  );
}

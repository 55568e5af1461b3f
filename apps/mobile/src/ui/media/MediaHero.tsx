/*
 * Picks what stands at the top: the app's own media if `shownMedia` gives any, else licensed
 * media, else a placeholder with a note.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { shownMedia } from '../../domain/training/media/shown-media';
import { ClipDemonstration } from './ClipDemonstration';
import { type DemonstrationProps, HERO_RADIUS } from './HeroFrame';
import { HeroNote } from './HeroNote';
import { LicensedDemonstration } from './LicensedDemonstration';
import { NO_PICTURE } from './media-texts';
import { Placeholder } from './Placeholder';
import { useV3Media } from './use-v3-media';

/** The demonstration at the top of an exercise's page. It must be made anew for each exercise. */
export function MediaHero(props: DemonstrationProps) {
  const { exercise, height, dimmed } = props;
  const v3 = useV3Media(exercise.id);
  // Kept here and not in the clip's component because the choice below needs it too: a clip that
  // fails makes `shownMedia` choose again, and the flag outlives a switch to another
  // demonstration.
  const [hasFailed, setHasFailed] = useState(false);
  const { own, licensed } = shownMedia(exercise.id, v3, hasFailed);
  if (own) return <ClipDemonstration {...props} {...{ own, v3, hasFailed, setHasFailed }} />;
  if (licensed) return <LicensedDemonstration {...props} media={licensed} />;
  return (
    <View style={{ gap: 8 }}>
      <Placeholder radius={HERO_RADIUS} modality={exercise.modality} {...{ height, dimmed }} />
      <HeroNote says={NO_PICTURE} />
    </View>
  );
}

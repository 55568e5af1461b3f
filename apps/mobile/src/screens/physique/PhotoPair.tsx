/*
 * Lays photos of one pose side by side in equal columns, each with the pose and its date
 * underneath. Photos are fitted whole into a fixed height, so neither is cropped and the bodies
 * can be compared.
 */
import type { PhysiquePose } from '@velmo/contracts';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { POSE_TEXT } from '../../domain/progress/physique/physique-texts';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { radius } from '../../ui/theme/sizes';
import { BodyPhoto, type BodyPhotoProps } from './BodyPhoto';

/**
 * The label is read out for the photo and also serves as the list key, so the sides of a pair need
 * different labels.
 */
type Side = Pick<BodyPhotoProps, 'photo' | 'label'> & {
  /** When it was taken. */
  readonly date: string;
};

/** The same pose then and now. */
export function PhotoPair({ pose, sides }: { readonly pose: PhysiquePose; readonly sides: readonly Side[] }) {
  const { name } = useDisplay();
  return (
    <Row style={{ alignItems: 'flex-start', gap: 8 }}>
      {sides.map(({ photo, label, date }) => (
        <View key={label} style={{ flex: 1, gap: 6 }}>
          <BodyPhoto
            photo={photo}
            fit="contain"
            label={label}
            style={{ height: 220, borderRadius: radius.md }}
          />
          <Label center size={13}>
            {[name(POSE_TEXT[pose]), date].join(' • ')}
          </Label>
        </View>
      ))}
    </Row>
  );
}

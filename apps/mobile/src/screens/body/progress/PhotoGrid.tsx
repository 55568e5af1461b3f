import { spokenLabel } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { ProgressPhoto } from '../../../state/records/physique';
import { useAppState } from '../../../store/app-context';
import { DeleteTwice } from '../../../ui/body/DeleteTwice';
import { StoredPhoto } from '../../../ui/body/StoredPhoto';
import { Button } from '../../../ui/controls/Button';
import { formatDate } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';

const FIRST = 6;

type PhotoGridProps = {
  /** Oldest first. */
  readonly photos: readonly ProgressPhoto[];
  readonly onDelete: (id: string) => void;
};

/** The newest photos, two to a row, and the older ones on demand. */
export function PhotoGrid({ photos, onDelete }: PhotoGridProps) {
  const { locale, text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  const [asked, setAsked] = useState<string>();
  const [areAllShown, setAreAllShown] = useState(false);
  if (photos.length === 0) return null;
  const deletion = text('امسح الصورة', 'Delete photo');
  return (
    <>
      <Row
        style={{
          flexWrap: 'wrap',
          alignItems: 'flex-start',
          justifyContent: 'space-between',
          gap: 0,
          rowGap: 12,
        }}
      >
        {photos
          .slice(areAllShown ? 0 : -FIRST)
          .reverse()
          .map((photo) => (
            <View key={photo.id} style={{ alignItems: 'center', width: '48.5%' }}>
              <StoredPhoto
                photo={photo}
                fit="contain"
                label={text('صورة متابعة خاصة', 'Private progress photo')}
                style={{ height: 200, borderRadius: radius.md }}
              />
              <Label center size={14} weight="semibold" style={{ marginTop: 6 }}>
                {formatDate(photo.date, locale, timezone)}
              </Label>
              <DeleteTwice
                title={deletion}
                label={spokenLabel(deletion, formatDate(photo.date, locale, timezone))}
                isAsked={asked === photo.id}
                onAsk={(isAsked) => setAsked(isAsked ? photo.id : undefined)}
                onDelete={() => onDelete(photo.id)}
              />
            </View>
          ))}
      </Row>
      {!areAllShown && photos.length > FIRST && (
        <Button
          secondary
          title={text('اعرض الأقدم', 'Show older photos')}
          onPress={() => setAreAllShown(true)}
        />
      )}
    </>
  );
}

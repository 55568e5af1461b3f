import { router } from 'expo-router';
import { useDisplay } from '../../display/display-context';
import { IconButton } from '../../ui/controls/IconButton';
import { HeaderRow } from '../../ui/layout/HeaderRow';
import { Label } from '../../ui/text/Label';

/** The way home, and the picture to share once there is one. */
export function RecapHeader({ onShare }: { readonly onShare?: (() => void) | undefined }) {
  const { text } = useDisplay();
  return (
    <HeaderRow
      start={
        <IconButton
          filled
          name="close"
          label={text('اقفل الملخص', 'Close recap')}
          onPress={() => router.dismissTo('/')}
        />
      }
      title={
        <Label bold center size={20} role="heading">
          {text('ملخص التمرين', 'Workout recap')}
        </Label>
      }
      end={
        onShare && (
          <IconButton
            filled
            name="share-social-outline"
            label={text('شارك الملخص', 'Share recap')}
            onPress={onShare}
          />
        )
      }
    />
  );
}

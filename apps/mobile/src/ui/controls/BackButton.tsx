import { useDisplay } from '../../display/display-context';
import { mirroredIcon } from '../icon/mirrored-icon';
import { IconButton } from './IconButton';

/** The way back. It looks like the one of the navigation's own headers, and stands where that does. */
export function BackButton({ onPress }: { readonly onPress: () => void }) {
  const { rtl, text } = useDisplay();
  return (
    <IconButton
      name={rtl ? mirroredIcon('arrow-back') : 'arrow-back'}
      label={text('رجوع', 'Back')}
      onPress={onPress}
    />
  );
}

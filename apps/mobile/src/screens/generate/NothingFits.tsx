import { useDisplay } from '../../display/display-context';
import { EmptyState } from '../../ui/guide/EmptyState';
import { linkTo } from '../../ui/open-path';

export function NothingFits() {
  const { text } = useDisplay();
  return (
    <EmptyState
      isQuiet
      mood="think"
      icon="information-circle"
      title={text('مش لاقيين تمرين بالاختيارات دي', 'No workout fits these choices')}
      body={text(
        'زوّد الوقت أو غيّر الأجهزة أو اختار عضلات تانية.',
        'Add time, change equipment, or choose other muscles.',
      )}
      primary={text('أجهزة الجيم', 'Gym equipment')}
      onPrimary={linkTo('/equipment')}
    />
  );
}

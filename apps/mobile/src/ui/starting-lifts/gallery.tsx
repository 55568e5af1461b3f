import { useAppState } from '../../store/app-context';
import { Specimens } from '../gallery/Specimens';
import { StartingLiftsEditor } from './StartingLiftsEditor';

export function StartingLiftsGallery() {
  const equipment = useAppState((state) => state.equipment);
  return (
    <Specimens name="What the user lifts">
      <StartingLiftsEditor source="settings_self_report" equipment={equipment} />
    </Specimens>
  );
}

import { useDisplay } from '../../../display/display-context';
import { calisthenicsKit, matchedKitPreset } from '../../../domain/training/style/calisthenics-kit';
import { useAppState } from '../../../store/app-context';

const MOST_NAMES = 3;

/** Where the user trains and the first of what is there. */
export function useKitLine(): string {
  const { name, text } = useDisplay();
  const equipment = useAppState((state) => state.equipment);
  const preset = matchedKitPreset(equipment);
  const kit = calisthenicsKit().filter(({ id }) => equipment.availability[id] === 'present');
  const names = kit.slice(0, MOST_NAMES).map((item) => name(item.name));
  const line =
    names.length === 0
      ? text('مفيش أدوات', 'No equipment')
      : `${names.join(text('، ', ', '))}${kit.length > MOST_NAMES ? '…' : ''}`;
  return preset ? `${name(preset.title)} • ${line}` : line;
}

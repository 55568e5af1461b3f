import { adaptiveNotesForBlock, type PlanBlock } from '@velmo/training-engine';
import { View } from 'react-native';
import { useLocaleText } from '../guide/use-locale-text';
import { CareLine } from './CareLine';

export type AdaptiveBlockNotesProps = { readonly block: Pick<PlanBlock, 'reasons'> };

/** How an exercise is done within the limits of the user's body; nothing where they don't touch it. */
export function AdaptiveBlockNotes({ block }: AdaptiveBlockNotesProps) {
  const shown = useLocaleText();
  const notes = adaptiveNotesForBlock(block);
  if (notes.length === 0) return null;
  return (
    <View style={{ gap: 6 }}>
      {notes.map((note) => (
        <CareLine key={note.en} icon="body">
          {shown(note)}
        </CareLine>
      ))}
    </View>
  );
}

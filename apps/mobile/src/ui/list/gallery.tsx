import { EXERCISES } from '@velmo/exercise-catalog';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { ExerciseHeader } from '../controls/ExerciseHeader';
import { ListRow } from '../controls/ListRow';
import { Specimens } from '../gallery/Specimens';
import { ExerciseMedia } from '../media/ExerciseMedia';
import { Label } from '../text/Label';
import { RowList } from './PageList';

export function ListGallery() {
  const { name } = useDisplay();
  const [isOpen, setOpen] = useState('');
  const rows: any = {
    full: (e: any) => <ExerciseHeader exerciseId={e.id} title={name(e.name)} subtitle={e.id} />,
    bare: () => <View style={{ height: 56 }} role="button" />,
    label: (e: any) => <View style={{ height: 56 }} role="button"><Label>{name(e.name)}</Label></View>,
    media: (e: any) => <View style={{ height: 56 }} role="button"><ExerciseMedia exerciseId={e.id} variant="thumb" /></View>,
    listrow: (e: any) => <ListRow title={name(e.name)} subtitle={e.id} onPress={() => {}} />,
  };
  return (
    <Specimens name="Long list">
      {Object.keys(rows).map((k) => <Button key={k} title={`go ${k}`} onPress={() => setOpen(k)} />)}
      {isOpen && (
        <View style={{ height: 700 }}>
          <RowList items={EXERCISES} keyOf={({ id }) => id} renderRow={rows[isOpen]} />
        </View>
      )}
    </Specimens>
  );
}

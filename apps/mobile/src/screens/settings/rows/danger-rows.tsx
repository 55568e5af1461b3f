import { number } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { Confirm } from '../../../ui/choices/Confirm';
import { ResetSheet } from '../../../ui/cloud/ResetSheet';
import { useFilledText } from '../../../ui/text/use-filled-text';
import type { SettingProps, SettingRows } from '../setting';
import { useChange } from '../use-change';
import { LinkSetting } from './LinkSetting';

/** What can't be taken back. */
export const DANGER_ROWS: SettingRows = {
  clearScans: ClearScans,
  reset: ResetDevice,
  deleteAccount: ({ entry }) => <LinkSetting danger entry={entry} icon="trash" />,
};

function ClearScans({ entry, task }: SettingProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const change = useChange();
  const count = useAppState(({ scanHistory }) => scanHistory?.length ?? 0);
  const [isAsking, setIsAsking] = useState(false);
  const clear = async () => {
    setIsAsking(false);
    if (!(await change({ scanHistory: [] }))) return;
    task.tell({
      tone: 'info',
      text: text('سجل صور الأكل اتمسح.', 'Food photo history cleared.'),
      place: entry.group,
    });
  };
  const results = filled(
    'نتايج محفوظة: {count}. الوجبات اللي سجّلتها زي ما هي.',
    'Saved results: {count}. The meals you logged stay as they are.',
    { count: number(count, locale) },
  );
  return isAsking ? (
    <Confirm
      question={text('تمسح سجل صور الأكل؟', 'Clear the history of your food photos?')}
      detail={results}
      confirm={text('امسح', 'Clear')}
      onConfirm={clear}
      onCancel={() => setIsAsking(false)}
    />
  ) : (
    <LinkSetting danger entry={entry} icon="images" subtitle={results} onPress={() => setIsAsking(true)} />
  );
}

function ResetDevice({ entry, task }: SettingProps) {
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <LinkSetting danger entry={entry} icon="refresh" onPress={() => setIsAsking(true)} />
      <ResetSheet visible={isAsking} task={task} place={entry.id} onClose={() => setIsAsking(false)} />
    </>
  );
}

import { number } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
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
  const clear = async () => {
    if (!(await change({ scanHistory: [] }))) return;
    task.tell({
      tone: 'info',
      text: text('سجل صور الأكل اتمسح.', 'Food-scan history cleared.'),
      place: entry.group,
    });
  };
  return (
    <LinkSetting
      danger
      entry={entry}
      icon="images"
      subtitle={filled(
        'نتايج محفوظة: {count}. الوجبات اللي سجّلتها زي ما هي.',
        'Saved results: {count}. Meals you logged stay.',
        { count: number(count, locale) },
      )}
      onPress={clear}
    />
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

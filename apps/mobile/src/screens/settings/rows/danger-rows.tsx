import { number } from '@velmo/localisation';
import { router } from 'expo-router';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { useAppActions, useAppState } from '../../../store/app-context';
import { account } from '../../../store/cloud';
import { useLastBackup } from '../../../ui/cloud/use-last-backup';
import { Button } from '../../../ui/controls/Button';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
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
    if (!(await change({ scanHistory: [] }, false))) return;
    task.tell({ tone: 'info', text: text('سجل الصور اتمسح.', 'Scan history cleared.'), place: entry.group });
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
  const { text } = useDisplay();
  const { reset } = useAppActions();
  const [isAsking, setIsAsking] = useState(false);
  const isSignedIn = useAppState(({ cloudOwnerId }) => Boolean(cloudOwnerId));
  const lastBackup = useLastBackup();
  const close = () => setIsAsking(false);
  const resetDevice = async () => {
    // A session that stays would take the fresh data for its own at once.
    await account.signOut();
    await reset();
    router.dismissTo('/');
    return undefined;
  };
  const confirm = async () => {
    await task.run(resetDevice, entry.id);
    // Why it failed stands under the row.
    close();
  };
  return (
    <>
      <LinkSetting danger entry={entry} icon="refresh" onPress={() => setIsAsking(true)} />
      <Sheet visible={isAsking} title={text('مسح بيانات الجهاز؟', 'Clear on-device data?')} onClose={close}>
        <Label>
          {text(
            'كل اللي على الموبايل ده هيتمسح، وهتخرج من حسابك. نسخة الحساب بترجّع التمارين والأكل والإعدادات. الصور والوجبات المحفوظة وملاحظات التمارين مش هترجع.',
            "Everything on this phone is erased and you're signed out. An account's backup brings back workouts, food and settings. Photos, saved meals and exercise notes are gone for good.",
          )}
        </Label>
        {isSignedIn && <Label weight="medium">{lastBackup}</Label>}
        <Button variant="danger" title={text('امسح', 'Clear')} busy={task.busy} onPress={confirm} />
        <Button secondary title={text('إلغاء', 'Cancel')} disabled={task.busy} onPress={close} />
      </Sheet>
    </>
  );
}

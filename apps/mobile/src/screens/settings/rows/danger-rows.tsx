import { number } from '@velmo/localisation';
import { router } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppActions, useAppState } from '../../../store/app-context';
import { account } from '../../../store/cloud';
import { Confirm } from '../../../ui/choices/Confirm';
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
  const resetDevice = async () => {
    // A session that stays would take the fresh data for its own at once.
    await account.signOut();
    await reset();
    router.dismissTo('/');
    return undefined;
  };
  return (
    <>
      <LinkSetting danger entry={entry} icon="refresh" onPress={() => setIsAsking(true)} />
      {isAsking && (
        <View style={{ paddingVertical: 12 }}>
          <Confirm
            question={text('مسح بيانات الجهاز؟', 'Clear on-device data?')}
            detail={text(
              'كل اللي على الموبايل ده هيتمسح، وهتخرج من حسابك. نسخة الحساب بس هي اللي ترجّعه كله. حسابك السحابي زي ما هو.',
              "Everything on this phone is erased and you're signed out. Only an account's backup can bring it all back. Your cloud account stays.",
            )}
            confirm={text('امسح', 'Clear')}
            cancel={text('إلغاء', 'Cancel')}
            busy={task.busy}
            onConfirm={() => task.run(resetDevice, entry.id)}
            onCancel={() => setIsAsking(false)}
          />
        </View>
      )}
    </>
  );
}

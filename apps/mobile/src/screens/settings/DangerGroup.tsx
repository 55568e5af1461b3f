/*
 * Draws the settings that erase things: clearing this device and deleting the account. Clearing is
 * asked about in place and then run through the shared `task`, which signs out, resets the store
 * and leaves for the start screen. Deleting the account isn't done here; its row only leads to the
 * account page.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppActions } from '../../store/app-context';
import { account } from '../../store/cloud';
import { Confirm } from '../../ui/choices/Confirm';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { openPath } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import type { SettingsGroupProps } from './settings-group';

/** What can't be taken back. */
export function DangerGroup({ task }: SettingsGroupProps) {
  const { text } = useDisplay();
  const { error } = useTheme();
  // Opens the question right under its row. Pressing the row again doesn't close it; only
  // cancelling does.
  const [isAsking, setIsAsking] = useState(false);
  // The second row passes `delete: '1'` along to the account page and erases nothing by itself.
  return (
    <>
      <GroupHeading
        icon="warning"
        color={error}
        title={text('منطقة حذر • مش بترجع', "Careful • can't be undone")}
      />
      <MenuCard tone="danger">
        <MenuRow
          danger
          icon="refresh"
          title={text('ابدأ من جديد على الجهاز', 'Reset on-device data')}
          subtitle={text(
            'يمسح كل اللي على الموبايل • صدّر الأول',
            'Erases everything on this phone • export first',
          )}
          onPress={() => setIsAsking(true)}
        />
        {isAsking && (
          <View style={{ paddingVertical: 12 }}>
            <ConfirmReset task={task} onClose={() => setIsAsking(false)} />
          </View>
        )}
        <MenuRow
          danger
          icon="trash"
          title={text('احذف حسابي', 'Delete my account')}
          subtitle={text(
            'يمسح الحساب وكل بياناته من السيرفر فورًا',
            'Erases the account and all its server data at once',
          )}
          onPress={() => openPath('/account', { delete: '1' })}
        />
      </MenuCard>
      <Label subtle size={13}>
        {text('حذف الحساب نفسه في «حسابك».', 'Deleting the account itself is in Your account.')}
      </Label>
    </>
  );
}

/**
 * Nothing is cleared until the confirm button is pressed. The work then goes through `task`, whose
 * busy state is passed on to the question.
 */
function ConfirmReset({ task, onClose }: SettingsGroupProps & { readonly onClose: () => void }) {
  const { text } = useDisplay();
  const { reset } = useAppActions();
  // The order matters. If signing out fails, the error ends the function before the reset, so the
  // data on the device is still there.
  const resetDevice = async () => {
    // A session that stays would take the fresh data for its own at once.
    await account.signOut();
    await reset();
    // Goes back to the start and drops the screens above it, so that no settings page stays open
    // over data that is gone.
    router.dismissTo('/');
    // Gives the task no text to tell, as the user has already left this page.
    return undefined;
  };
  return (
    <Confirm
      question={text('مسح بيانات الجهاز؟', 'Clear on-device data?')}
      detail={text(
        'كل اللي على الموبايل ده هيتمسح، وهتخرج من حسابك. نسخة الحساب بس هي اللي ترجّعه كله. حسابك السحابي زي ما هو.',
        "Everything on this phone is erased and you're signed out. Only an account's backup can bring it all back. Your cloud account stays.",
      )}
      confirm={text('امسح', 'Clear')}
      cancel={text('إلغاء', 'Cancel')}
      busy={task.busy}
      onConfirm={() => task.run(resetDevice)}
      onCancel={onClose}
    />
  );
}

import { router } from 'expo-router';
import { useDisplay } from '../../display/display-context';
import { useAppActions, useAppState } from '../../store/app-context';
import { account } from '../../store/cloud';
import { useAccountId } from '../../store/use-account-id';
import { useHasUnsent } from '../../store/use-has-unsent';
import { Button } from '../controls/Button';
import { Sheet } from '../page/Sheet';
import { Label } from '../text/Label';
import { useLastBackup } from './use-last-backup';
import type { Task } from './use-task';

export type ResetSheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly task: Task;
  /** Where a failure is told. */
  readonly place?: string;
};

/** Asks before everything on this phone is forgotten. */
export function ResetSheet({ visible, onClose, task, place }: ResetSheetProps) {
  const { text } = useDisplay();
  const { reset } = useAppActions();
  const hasBackup = useAppState(({ cloudOwnerId }) => cloudOwnerId !== null);
  const lastBackup = useLastBackup();
  // Where the saved data can't be opened, this alone tells of an account.
  const hasAccount = useAccountId() !== null || hasBackup;
  const resetDevice = async () => {
    // A session that stays would take the fresh data for its own at once.
    await account.signOut();
    await reset();
    router.dismissTo('/');
    return undefined;
  };
  const confirm = async () => {
    await task.run(resetDevice, place);
    onClose();
  };
  return (
    <Sheet
      visible={visible}
      title={text('تمسح بياناتك من الموبايل؟', 'Delete your data from this phone?')}
      onClose={onClose}
    >
      <Label>
        {hasAccount
          ? text(
              'كل بياناتك في فيلمو هتتمسح من الموبايل ده، وهتخرج من حسابك. النسخة الاحتياطية في حسابك بترجّع التمارين والأكل وأهم الإعدادات. الباقي مش هيرجع، زي صورك في فيلمو والوجبات المحفوظة والملاحظات وهدف وزنك ومتابعات العناية.',
              "This erases everything Velmo keeps on this phone and signs you out. Your account's backup brings back workouts, food and your main settings. Everything else is gone forever, including your photos in Velmo, saved meals, notes, your weight goal and care check-ins.",
            )
          : text(
              'كل بياناتك في فيلمو هتتمسح من الموبايل ده. مفيش منها نسخة في أي مكان تاني، فمش هنقدر نرجّعها.',
              "This erases everything Velmo keeps on this phone. There is no other copy, so it can't be brought back.",
            )}
      </Label>
      {hasBackup && <Label weight="medium">{lastBackup}</Label>}
      <Unsent />
      <Button variant="danger" title={text('امسح', 'Clear')} busy={task.busy} onPress={confirm} />
      <Button secondary title={text('إلغاء', 'Cancel')} disabled={task.busy} onPress={onClose} />
    </Sheet>
  );
}

/** What no backup brings back, though it is of the kind that one does. */
function Unsent() {
  const { text } = useDisplay();
  const hasUnsent = useHasUnsent();
  if (!hasUnsent) return null;
  return (
    <Label weight="medium">
      {text(
        'فيه حاجات سجّلتها هنا لسه مش في النسخة الاحتياطية. لو مسحت دلوقتي هتضيع.',
        "Some of what you logged here isn't in the backup yet. If you delete it now, it's gone for good.",
      )}
    </Label>
  );
}

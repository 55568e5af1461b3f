import { useDisplay } from '../../display/display-context';
import { localExport } from '../../domain/cloud/personal-data/personal-data';
import { useAppActions } from '../../store/app-context';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import { useShareData } from '../../ui/cloud/use-share-data';
import { Button } from '../../ui/controls/Button';
import { Section } from '../../ui/controls/Section';
import { SectionHead } from './SectionHead';
import type { AccountPage } from './use-account-page';

/** What is on this phone, as a file. It takes no account. */
export function DeviceData({ page }: { readonly page: AccountPage }) {
  const { text } = useDisplay();
  const { current } = useAppActions();
  const shareData = useShareData(page);
  const exportLocal = () => shareData(() => localExport(current(), new Date().toISOString()), 'local export');
  return (
    <Section>
      <SectionHead
        icon="phone-portrait-outline"
        title={text('بياناتك على الموبايل', 'Data on this phone')}
        detail={text(
          'تقدر تصدّر بياناتك من الموبايل من غير حساب.',
          "You don't need an account to export what's on this phone.",
        )}
      />
      <TaskNotice task={page} place="local export" />
      <Button
        secondary
        title={text('صدّر بياناتك من الموبايل', 'Export my data from this phone')}
        busy={page.busy}
        onPress={exportLocal}
      />
    </Section>
  );
}

import { Linking } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { type LegalPage, legalUrl } from '../../../domain/guide/settings/legal-pages';
import { useAppActions, useAppState } from '../../../store/app-context';
import { useShareData } from '../../../ui/cloud/use-share-data';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { track } from '../../../ui/telemetry';
import type { SettingProps, SettingRows } from '../setting';
import { useChange } from '../use-change';
import { LinkSetting } from './LinkSetting';
import { SwitchSetting } from './SwitchSetting';

/** What leaves the phone, and what can be taken along. */
export const PRIVACY_ROWS: SettingRows = {
  analytics: UsageStats,
  crash: CrashReports,
  aiSharing: ({ entry }) => <LinkSetting entry={entry} icon="sparkles" />,
  export: ExportData,
  credits: ({ entry }) => <LinkSetting entry={entry} icon="document-text" />,
  privacyPolicy: ({ entry }) => <LegalPageRow entry={entry} icon="lock-closed" page="privacy" />,
  terms: ({ entry }) => <LegalPageRow entry={entry} icon="reader" page="terms" />,
};

function UsageStats({ entry }: SettingProps) {
  const { text } = useDisplay();
  const change = useChange();
  const isOn = useAppState(({ analyticsConsent }) => analyticsConsent === 'granted');
  const flip = (granted: boolean) => {
    // After the change there would be nobody to tell.
    if (!granted) track('analytics_consent_changed', { granted });
    change({ analyticsConsent: granted ? 'granted' : 'denied' });
  };
  return (
    <SwitchSetting
      entry={entry}
      icon="stats-chart"
      subtitle={text(
        'إحصائيات من غير اسمك: الصفحات والأدوات اللي بتستخدمها. عمرنا ما بنبعت ملاحظاتك أو صورك أو كلامك مع كيفو.',
        'Anonymous usage stats: which pages and features you use. Never your notes, photos or chats with Kivo.',
      )}
      value={isOn}
      onValueChange={flip}
    />
  );
}

function CrashReports({ entry }: SettingProps) {
  const change = useChange();
  const isOn = useAppState(({ crashReports }) => crashReports !== false);
  const flip = (enabled: boolean) => {
    track('crash_reports_changed', { enabled });
    change({ crashReports: enabled });
  };
  return <SwitchSetting entry={entry} icon="bug" value={isOn} onValueChange={flip} />;
}

function ExportData({ entry, task }: SettingProps) {
  const { current } = useAppActions();
  const shareData = useShareData(task);
  const exportData = () =>
    shareData(() => ({ fileName: 'velmo-local-export.json', content: current() }), entry.id);
  return <LinkSetting entry={entry} icon="share" onPress={exportData} />;
}

type LegalPageRowProps = Pick<SettingProps, 'entry'> & { readonly icon: IconName; readonly page: LegalPage };

function LegalPageRow({ entry, icon, page }: LegalPageRowProps) {
  const { locale } = useDisplay();
  const open = () => {
    const address = legalUrl(page, locale);
    if (address) Linking.openURL(address).catch(() => undefined);
  };
  return <LinkSetting entry={entry} icon={icon} onPress={open} />;
}

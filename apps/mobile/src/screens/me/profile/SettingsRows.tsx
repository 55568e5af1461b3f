import { number } from '@velmo/localisation';
import { pelvicSettings } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { mascotEnabled } from '../../../domain/basics/mascot-moods';
import { DEFAULT_NOTIFICATION_PREFS } from '../../../domain/coach/notices/notice-prefs';
import { languageName } from '../../../domain/guide/region/quick-languages';
import { GROUP_TITLES } from '../../../domain/guide/settings/settings-index';
import { allergiesOf } from '../../../domain/nutrition/allergies';
import type { AppState } from '../../../state/app-state';
import { useAppState } from '../../../store/app-context';
import { useAccountId } from '../../../store/use-account-id';
import { useHasConflicts } from '../../../store/use-has-conflicts';
import { useNeedsRestore } from '../../../ui/cloud/RestoreFirst';
import { linkTo } from '../../../ui/open-path';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useNotificationsOn } from '../../../ui/use-notifications-allowed';
import { LinkGroup } from './LinkGroup';

const shownSettings = (state: AppState) => ({
  hasPelvicFloor: pelvicSettings(state).enabled,
  isTrackingFood: state.nutritionEnabled,
  allergies: allergiesOf(state).length,
  locale: state.locale,
  languageTag: state.languageTag,
  unit: state.unit,
  theme: state.theme,
  hasMascot: mascotEnabled(state),
  maxPerDay: { ...DEFAULT_NOTIFICATION_PREFS, ...state.notificationPrefs }.maxPerDay,
  isHealthConnected: state.healthImportEnabled === true,
  hasStats: state.analyticsConsent === 'granted',
});

/** The groups of the settings, with how they stand. */
export function SettingsRows() {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const state = useAppState(shownSettings);
  const hasNotices = useNotificationsOn();
  const accountLine = useAccountLine();
  const language =
    state.locale === 'en'
      ? text('إنجليزي', 'English')
      : state.locale === 'ar-EG' || state.languageTag.startsWith('ar-EG')
        ? text('مصري', 'Egyptian')
        : languageName(state.languageTag);
  const theme =
    state.theme === 'light'
      ? text('فاتح', 'Light')
      : state.theme === 'system'
        ? text('زي الموبايل', 'System')
        : text('غامق', 'Dark');
  return (
    <LinkGroup
      title={text('الإعدادات', 'Settings')}
      action={text('دوّر', 'Search')}
      onAction={linkTo('/settings?search=1')}
      rows={[
        {
          icon: 'barbell',
          title: name(GROUP_TITLES.training),
          subtitle:
            text(
              'البرنامج، الأجهزة، رمضان، الاستيراد، ألعاب الراحة',
              'Program, equipment, Ramadan, import, rest games',
            ) +
            (state.hasPelvicFloor ? text(' • تمارين قاع الحوض شغّالة', ' • pelvic floor exercises on') : ''),
          href: '/settings?section=training',
        },
        {
          icon: 'nutrition',
          title: name(GROUP_TITLES.food),
          subtitle: [
            state.isTrackingFood
              ? text('تسجيل الأكل شغّال', 'Food log: on')
              : text('تسجيل الأكل مقفول', 'Food log: off'),
            state.allergies > 0
              ? filled('الحساسية: {count}', 'Allergies: {count}', { count: number(state.allergies, locale) })
              : text('الحساسية: مفيش', 'Allergies: none'),
          ].join(' • '),
          href: '/settings?section=food',
        },
        {
          icon: 'language',
          title: name(GROUP_TITLES.app),
          subtitle: [
            language,
            state.unit === 'lb' ? text('رطل', 'lb') : text('كجم', 'kg'),
            theme,
            state.hasMascot ? text('كيفو ظاهر', 'Kivo shown') : text('كيفو مخفي', 'Kivo hidden'),
          ].join(' • '),
          href: '/settings?section=app',
        },
        {
          icon: 'notifications',
          title: text('التنبيهات', 'Notifications'),
          subtitle: hasNotices
            ? filled('شغّالة • بالكتير {maxPerDay} في اليوم', 'On • at most {maxPerDay} a day', {
                maxPerDay: state.maxPerDay,
              })
            : text('مقفولة', 'Off'),
          href: '/notifications',
        },
        {
          icon: 'watch',
          title: text('الصحة والساعة', 'Health & watch'),
          subtitle: state.isHealthConnected ? text('متوصّل', 'Connected') : text('مش متوصّل', 'Not connected'),
          href: '/settings?section=health',
        },
        {
          icon: 'shield-checkmark',
          title: name(GROUP_TITLES.privacy),
          subtitle: [
            state.hasStats
              ? text('إحصائيات الاستخدام شغّالة', 'Usage stats on')
              : text('إحصائيات الاستخدام مقفولة', 'Usage stats off'),
            text('صدّر بياناتك أو امسحها من الموبايل', 'Export your data, or delete it from this phone'),
          ].join(' • '),
          href: '/settings?section=privacy',
        },
        {
          icon: 'cloud-done',
          title: name(GROUP_TITLES.account),
          subtitle: accountLine,
          href: '/settings?section=account',
        },
      ]}
    />
  );
}

/** What the account waits for, or whether it has a backup. */
function useAccountLine(): string {
  const { text } = useDisplay();
  const isSignedIn = useAccountId() !== null;
  const needsRestore = useNeedsRestore();
  const hasConflicts = useHasConflicts();
  const wasSynced = useAppState(({ lastCloudSyncAtUtc }) => lastCloudSyncAtUtc !== undefined);
  if (needsRestore) {
    return text(
      'بيانات حسابك لسه ما نزلتش هنا • نزّلها',
      "Your account's data isn't on this phone yet • restore it",
    );
  }
  if (!isSignedIn) {
    return text('على موبايلك بس • سجّل دخول واعمل نسخة احتياطية', 'On this phone only • sign in to back up');
  }
  if (hasConflicts) {
    return text('تعديل مختلف على جهاز تاني • اختار نسخة', 'Different on another device • choose a version');
  }
  return wasSynced
    ? text('دخلت بحسابك • عندك نسخة احتياطية', 'Signed in • you have a backup')
    : text('دخلت بحسابك • لسه مفيش نسخة احتياطية', 'Signed in • no backup yet');
}

import type { CareMode } from '@velmo/contracts';
import { olderAdult } from '@velmo/training-engine';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { AdaptiveLimitsCard } from '../../../ui/care/AdaptiveLimitsCard';
import { CareEducationList } from '../../../ui/care/CareEducationList';
import { useLocaleText } from '../../../ui/guide/use-locale-text';
import { NavRow, RowGroup } from '../../../ui/menu/NavRow';
import { linkTo } from '../../../ui/open-path';
import { Sheet } from '../../../ui/page/Sheet';
import { Bullet } from '../../../ui/text/Bullet';
import { useTheme } from '../../../ui/theme/use-theme';
import { RecentPain, recentPain } from './RecentPain';
import { CARE_SAFETY_RULES } from './safety-rules';

type SheetId = 'recent' | 'reads' | 'rules' | 'limits';

/** What else care mode has: things to read, and who may look after the user. */
export function More({ care }: { readonly care: CareMode }) {
  const { text } = useDisplay();
  const hasRecentPain = useAppState(({ careCheckIns }) => recentPain(careCheckIns).length > 0);
  const isHelped = useAppState((state) => state.careHelpersLinked === true);
  const [openSheet, setOpenSheet] = useState<SheetId>();
  const titles = {
    recent: text('الألم في الجلسات الأخيرة', 'Pain in recent sessions'),
    reads: text('اقرا في دقيقة', 'One-minute articles'),
    rules: text('قواعد الأمان', 'Safety rules'),
    limits: text(
      'كرسي متحرك، أو دراع أو رجل حركتها صعبة',
      "Wheelchair, or an arm or leg that's hard to move",
    ),
  };
  const sheet = (id: SheetId) => ({
    title: titles[id],
    visible: id === openSheet,
    onClose: () => setOpenSheet(undefined),
  });
  const opener = (id: SheetId) => ({ title: titles[id], onPress: () => setOpenSheet(id) });
  return (
    <>
      <RowGroup>
        {hasRecentPain && (
          <NavRow
            icon="pulse"
            subtitle={text('قبل كل جلسة وبعدها', 'Before and after each session')}
            {...opener('recent')}
          />
        )}
        <NavRow icon="book-outline" {...opener('reads')} />
        <NavRow icon="shield-checkmark" {...opener('rules')} />
        <NavRow
          icon="heart-circle"
          title={
            isHelped
              ? text('فيه حد بيطمن عليك', 'Someone is checking on you')
              : text('حد يطمن عليك', 'Someone to check on you')
          }
          subtitle={text(
            'صاحبك بيوصله تنبيه لو سجّلت علامة تحذير، وعمره ما بيشوف أرقام الألم',
            'Your friend gets an alert if you report a warning sign, but never sees your pain scores',
          )}
          onPress={linkTo('/friends')}
        />
        <NavRow icon="accessibility" {...opener('limits')} />
      </RowGroup>
      <Sheet {...sheet('recent')}>
        <RecentPain />
      </Sheet>
      <Sheet {...sheet('reads')}>
        <Reads care={care} />
      </Sheet>
      <Sheet {...sheet('rules')}>
        <Rules />
      </Sheet>
      <Sheet {...sheet('limits')}>
        <AdaptiveLimitsCard startsOpen />
      </Sheet>
    </>
  );
}

function Reads({ care }: { readonly care: CareMode }) {
  const profile = useAppState((state) => state.profile);
  return (
    <CareEducationList
      inSheet
      areas={care.areas}
      adaptive={profile.adaptiveLimits !== undefined}
      older={olderAdult(profile, new Date().toISOString())}
    />
  );
}

function Rules() {
  const { muted } = useTheme();
  const shown = useLocaleText();
  return CARE_SAFETY_RULES.map((rule) => (
    <Bullet key={rule.en} color={muted}>
      {shown(rule)}
    </Bullet>
  ));
}

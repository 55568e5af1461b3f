import { countMessage } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { IconButton } from '../../ui/controls/IconButton';
import { NavRow, RowGroup } from '../../ui/menu/NavRow';
import { goBack } from '../../ui/open-path';
import { DockedPage } from '../../ui/page/DockedPage';
import { Sheet } from '../../ui/page/Sheet';
import { useFilledText } from '../../ui/text/use-filled-text';
import { SafetyNotes } from './intro/SafetyNotes';
import { LevelSuggestion } from './LevelSuggestion';
import { SetControls } from './set/SetControls';
import { SetList } from './set/SetList';
import { SetStage } from './set/SetStage';
import { useRunningSet } from './set/use-running-set';
import { HowSheet } from './sheets/HowSheet';
import { LogSheet } from './sheets/LogSheet';
import { SettingsSheet } from './sheets/SettingsSheet';
import { TodayLine } from './TodayLine';
import type { Practice } from './use-practice';

/** Today's practice, its guided set, and what belongs to it. */
export function PracticePage({ practice }: { readonly practice: Practice }) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const [open, setOpen] = useState<'how' | 'settings' | 'log' | 'safety'>();
  const { settings, log, set } = practice;
  useRunningSet(set);
  const close = () => setOpen(undefined);
  const settingsTitle = text('إعداداتك', 'Your settings');
  const safetyTitle = text('قبل ما تبدأ', 'Before you start');
  const settingsLine = [
    settings.focus === 'relax'
      ? text('استرخاء بس', 'Relaxation only')
      : filled('قوة • مستوى {level}', 'Strength • level {level}', { level: settings.level }),
    filled('{times} في اليوم', '{times} a day', {
      times: countMessage('times', settings.setsPerDay, locale),
    }),
    ...(settings.reminders ? [text('بتذكير', 'reminders')] : []),
  ].join(' • ');
  return (
    <DockedPage
      gap={16}
      title={text('تمارين قاع الحوض', 'Pelvic floor training')}
      action={<IconButton name="options" label={settingsTitle} onPress={() => setOpen('settings')} />}
      onBack={() => goBack('/training')}
    >
      <TodayLine practice={practice} />
      <LevelSuggestion practice={practice} />
      <SetStage practice={practice} />
      <SetControls practice={practice} />
      <SetList practice={practice} onHow={() => setOpen('how')} />
      <RowGroup>
        <NavRow
          icon="options"
          title={settingsTitle}
          subtitle={settingsLine}
          onPress={() => setOpen('settings')}
        />
        <NavRow
          icon="lock-closed"
          title={text('سجلك الخاص', 'Your private log')}
          subtitle={filled(
            '{sets} • على موبايلك بس • تقدر تمسح السجل',
            '{sets} • on this phone only • you can clear the log',
            { sets: countMessage('sets', log.length, locale) },
          )}
          onPress={() => setOpen('log')}
        />
        <NavRow
          icon="medkit"
          title={safetyTitle}
          subtitle={text('إمتى توقّف وتسأل دكتور؟', 'When to stop and ask a doctor')}
          onPress={() => setOpen('safety')}
        />
      </RowGroup>
      <HowSheet visible={open === 'how'} onClose={close} practice={practice} />
      <SettingsSheet visible={open === 'settings'} onClose={close} practice={practice} />
      <LogSheet visible={open === 'log'} onClose={close} practice={practice} />
      <Sheet visible={open === 'safety'} title={safetyTitle} onClose={close}>
        <SafetyNotes bare situation={settings.situation} />
      </Sheet>
    </DockedPage>
  );
}

/*
 * Lets the user change focus, level, sets per day and reminders, or turn the practice off. Values
 * are shown from the stored settings and not from a local copy, so a control moves only once its
 * change is stored. Focus and level shape the script of a set and are locked while one is under
 * way; the other settings stay open. Turning off also ends the current set.
 */
import { number } from '@velmo/localisation';
import { activeReminderTimes, PELVIC_FLOOR_LEVELS, setPelvicLevel } from '@velmo/training-engine';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { requestNotifications } from '../../../domain/coach/notices/scheduled-notices';
import { REMINDER_TIMES, toggledReminderTime } from '../../../domain/training/pelvic-floor/reminder-times';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Segmented } from '../../../ui/controls/Segmented';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { formatClock } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
import { Message } from '../set/SetControls';
import { useStatus } from '../set/use-moment';
import type { PracticeSheetProps } from './HowSheet';

/**
 * `ReminderTimes` has one prompt for each of these numbers, so a fourth choice needs a fourth
 * prompt.
 */
const SETS_PER_DAY = [1, 2, 3];

/** How the practice is set up, and the way out of it. */
export function SettingsSheet({ visible, onClose, practice }: PracticeSheetProps) {
  const { locale, text } = useDisplay();
  // Most settings are handed as a few fields to `changeSettings`. The level goes through `change`
  // and `setPelvicLevel` instead, which also takes the time of the choice.
  const { settings, set, change, changeSettings, message, say } = practice;
  // A complete set that is not saved yet keeps the lock too. It opens when the set is saved or
  // ended.
  const status = useStatus(set);
  // The script of a set can't change under it.
  const isLocked = status !== 'idle' && status !== 'saved';
  const remind = async (reminders: boolean) => {
    // Permission is asked for only when reminders are turned on. If it is refused, nothing is
    // stored, so the switch stays off and the message says why. Turning them off needs no
    // permission.
    if (reminders && !(await requestNotifications())) {
      say(
        text(
          'تنبيهات فيلمو مقفولة من إعدادات الموبايل.',
          'Notifications are off for Velmo in your phone settings.',
        ),
      );
      return;
    }
    // Takes away an earlier refusal, which would no longer be true.
    say('');
    await changeSettings({ reminders });
  };
  // Resetting throws away a set that was not saved. Reminders go off in the same change as the
  // practice, so that none are left on for a practice that is turned off.
  const turnOff = () => {
    onClose();
    set.reset();
    say('');
    changeSettings({ enabled: false, reminders: false });
  };
  return (
    <Sheet visible={visible} title={text('إعداداتك', 'Your settings')} onClose={onClose}>
      <Setting title={text('التركيز', 'Focus')}>
        <Segmented
          onCard
          options={[
            { id: 'strength', title: text('قوة', 'Strength') },
            { id: 'relax', title: text('استرخاء بس', 'Relaxation only') },
          ]}
          value={settings.focus}
          onChange={(focus) => {
            // The control is not disabled during a set, so the lock has to be checked here. A tap
            // is then ignored and the stored focus stays selected.
            if (!isLocked) changeSettings({ focus });
          }}
        />
        <Label subtle size={13}>
          {text(
            'اختار «استرخاء بس» لو عندك ألم في الحوض، أو صعب عليك ترخي عضلاته أو تتبوّل.',
            'Choose “Relaxation only” if you have pelvic pain, or trouble relaxing these muscles or passing urine.',
          )}
        </Label>
      </Setting>
      {settings.focus === 'strength' && (
        <Setting title={text('المستوى', 'Level')}>
          <Row wrap style={{ opacity: isLocked ? 0.5 : 1 }}>
            {PELVIC_FLOOR_LEVELS.map(({ level }) => (
              <Chip
                key={level}
                title={number(level, locale)}
                selected={level === settings.level}
                disabled={isLocked}
                onPress={() => change((state) => setPelvicLevel(state, level, new Date().toISOString()))}
              />
            ))}
          </Row>
        </Setting>
      )}
      <Setting title={text('المجموعات في اليوم', 'Sets per day')}>
        <Row style={{ gap: 8 }}>
          {SETS_PER_DAY.map((setsPerDay) => (
            <Chip
              key={setsPerDay}
              title={number(setsPerDay, locale)}
              selected={setsPerDay === settings.setsPerDay}
              onPress={() => changeSettings({ setsPerDay })}
            />
          ))}
        </Row>
      </Setting>
      <ToggleRow
        title={text('فكّرني', 'Remind me')}
        subtitle={text(
          'تذكير مكتوب فيه «تمرينك الهادي» بس، من غير أي سيرة لقاع الحوض.',
          'A reminder that never mentions the pelvic floor: “Your quiet practice”.',
        )}
        value={settings.reminders}
        onValueChange={remind}
      />
      {settings.reminders && <ReminderTimes practice={practice} />}
      <Message>{message}</Message>
      <Button
        compact
        variant="ghost"
        title={text('اقفل تمارين قاع الحوض', 'Turn off pelvic floor training')}
        onPress={turnOff}
      />
    </Sheet>
  );
}

function Setting({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  return (
    <View style={{ gap: 8 }}>
      <Label size={15} weight="semibold">
        {title}
      </Label>
      {children}
    </View>
  );
}

function ReminderTimes({ practice: { settings, changeSettings } }: Pick<PracticeSheetProps, 'practice'>) {
  const { locale, text } = useDisplay();
  // The chips show the times that `activeReminderTimes` works out from the settings, not the
  // stored field directly.
  const active = activeReminderTimes(settings);
  // The prompt is found by the number of sets: 2 sets a day give index 1, “Pick 2 times of day”. A
  // number outside 1 to 3 finds none, and the title is then left empty.
  const pick = [
    text('اختار ميعاد', 'Pick a time'),
    text('اختار ميعادين', 'Pick 2 times of day'),
    text('اختار ٣ مواعيد', 'Pick 3 times of day'),
  ][settings.setsPerDay - 1];
  return (
    <Setting title={pick ?? ''}>
      <Row wrap>
        {REMINDER_TIMES.map((time) => (
          <Chip
            key={time}
            title={formatClock(time, locale)}
            selected={active.includes(time)}
            onPress={() => changeSettings({ reminderTimes: toggledReminderTime(settings, time) })}
          />
        ))}
      </Row>
    </Setting>
  );
}

/*
 * Draws the settings page for exchanging data with the phone's health store. One hook instance at
 * the top serves the whole page, so reading, sending and opening permissions share a busy flag and
 * a single answer. Taps go to that hook, which writes to the app state, and the switches and the
 * connection line follow because they select from that same state. Answers travel back through
 * messageOf, and a Told placed near each control shows the one that belongs to it.
 */
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import type { HealthObservation } from '../../state/records/health-observation';
import { useAppState } from '../../store/app-context';
import { CardioFitnessCard } from '../../ui/cardio/CardioFitnessCard';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { Section } from '../../ui/controls/Section';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { formatDateTime } from '../../ui/dates';
import { WhyLink } from '../../ui/guide/WhyLink';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { Page } from '../../ui/page/Page';
import { track } from '../../ui/telemetry';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { Imported } from './Imported';
import { type HealthMessage, useHealthConnect } from './use-health-connect';

/** What the phone's health store gives to the app, and what it gets. */
export function HealthConnect() {
  // Texts take Arabic first and English second. Figures in them, such as two weeks, 6 hours or 7
  // beats, are plain words written out in both languages, so a changed rule means editing both.
  const { text } = useDisplay();
  // Call this once for the page and pass the result down. Its busy flag and answer are local
  // state, so a second call in a child would not know that a task is already running here.
  const health = useHealthConnect();
  const { isBusy, messageOf, read, set, openPermissions, disconnect } = health;
  // A setting that was not stored yet counts as on: just an explicit false turns it off. Comparing
  // with true instead would switch it off for everyone who has not touched the row.
  const readiness = useAppState((state) => state.wearableReadiness !== false);
  // The opposite default of the setting above: the watch stays off until true has been stored.
  const hasWatch = useAppState((state) => state.watchCompanionEnabled === true);
  return (
    <Page gap={16} edges={['bottom', 'left', 'right']}>
      <Section>
        <Label bold literal size={20}>
          {STORE}
        </Label>
        <Connection />
        <Label subtle size={14}>
          {text(
            'تطبيق Health Connect بيجمع بيانات Fitbit وSamsung Health وGarmin لو مربوطين بيه، فمش لازم تربط كل تطبيق هنا لوحده.',
            "Health Connect gathers data from Fitbit, Samsung Health and Garmin when they're linked to it, so you don't have to connect each one here.",
          )}
        </Label>
        <Button
          icon="download-outline"
          title={text('اسمحلنا نقرا بيانات آخر أسبوعين', 'Allow data from the last two weeks')}
          busy={isBusy}
          onPress={read}
        />
      </Section>
      <Told message={messageOf('read')} />

      <GroupHeading title={text('بنقرا إيه؟', 'What we read')} />
      <MenuCard>
        <MenuRow
          icon="footsteps"
          title={text('الخطوات', 'Steps')}
          subtitle={text(
            'بنظبط سعرات خطة أكلك على قد خطواتك',
            'We adjust the calories in your meal plan to match your steps',
          )}
        />
        <MenuRow
          icon="flame"
          title={text('السعرات المحروقة', 'Calories burned')}
          subtitle={text(
            'بنحسب جزء بس من السعرات دي، لأن الساعات الذكية بتبالغ',
            'We count only part of these calories, because watches often show too many',
          )}
        />
        <MenuRow
          icon="scale"
          title={text('الوزن', 'Weight')}
          subtitle={text(
            'الوزن من ميزانك الذكي بيتسجّل لوحده (مرة في اليوم)',
            'Your bodyweight from a smart scale goes into your weight log (once a day)',
          )}
        />
        <MenuRow
          icon="moon"
          title={text('النوم ونبض الراحة', 'Sleep & resting heart rate')}
          subtitle={text(
            'لو ما جاوبتش على سؤال النوم، بنظبط تمرين النهارده على نومك ونبضك',
            "If you skip the question about sleep, we adjust today's workout to your recorded sleep and heart rate",
          )}
        />
        <ToggleRow
          title={text(
            'ظبّط التمرين على حسب نومك ونبض الراحة',
            'Use sleep and resting heart rate for workouts',
          )}
          subtitle={text(
            'لو نمت أقل من ٦ ساعات، أو نبضك وانت مرتاح أعلى من المعتاد بـ٧ نبضات أو أكتر، بتوقّف كل مجموعة قبل المعتاد بعدّة واحدة. ولو ده حصل ليلتين ورا بعض، بنقلّل المجموعات.',
            'If you sleep under 6 hours, or your resting heart rate is at least 7 beats a minute higher than usual, you stop each set one rep earlier. After two such nights in a row, you do fewer sets.',
          )}
          value={readiness}
          onValueChange={(on) => {
            // Records the new value of the switch, not the one it had before the tap.
            track('wearable_readiness_toggled', { on });
            // The row keeps no copy of its own. Its value changes once the stored setting does, so
            // a change that is not stored does not show as made.
            set({ wearableReadiness: on });
          }}
        />
        <WhyLink id="readiness" />
      </MenuCard>

      <Sending health={health} />

      <GroupHeading title={text('الساعة', 'Watch')} />
      <MenuCard>
        <ToggleRow
          icon="watch"
          title={text('اعرض التمرين على ساعتك المربوطة بالموبايل', 'Show workout on your paired watch')}
          subtitle={text(
            'ساعة Wear OS • اسم التمرين والحركة الجاية ومؤقت الراحة بس',
            'Wear OS • workout title, next exercise and rest timer only',
          )}
          value={hasWatch}
          onValueChange={(isOn) => set({ watchCompanionEnabled: isOn })}
        />
      </MenuCard>

      <GroupHeading title={text('أرقامك', 'Your numbers')} />
      <Imported fitness={<CardioFitnessCard />} />

      <MenuCard>
        <MenuRow
          icon="key"
          title={text('إعدادات الأذونات', 'Permission settings')}
          subtitle={text('افتح أذونات Health Connect', 'Open Health Connect permissions')}
          onPress={openPermissions}
        />
      </MenuCard>
      <Told message={messageOf('permissions')} />
      <MenuCard tone="danger">
        <MenuRow
          danger
          icon="trash"
          title={text('فك الربط وامسح البيانات المستوردة', 'Disconnect and delete imported data')}
          subtitle={text('اللي قريناه هيتمسح من الموبايل ده بس', 'Deletes only the copy on this phone')}
          onPress={disconnect}
        />
      </MenuCard>
      <Label subtle size={13}>
        {text(
          'اللي بنقراه بيفضل على موبايلك، إلا حاجتين: وزنك بيتزامن مع حسابك، ونومك (كويس ولا لأ) بيتبعت مع كل طلب خطة. الأرقام هنا تقديرية: لا هي تحليل معمل ولا نصيحة طبية.',
          'What we read stays on this phone, with two exceptions: your bodyweight syncs with your account, and when you ask for a plan, we send how well you slept. The numbers here are estimates, not a lab test or medical advice.',
        )}
      </Label>
    </Page>
  );
}

/** It has one name in every language. */
const STORE = 'Health Connect';

/**
 * Says in one line whether importing is on and, if so, how far the readings reach. It selects its
 * own state, so the page need not pass it anything.
 */
function Connection() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  // The latest end is found by comparing the strings themselves, which matches the order in time
  // as long as they share one ISO format and offset. Ends of 09:00 and 11:00 on one day give
  // 11:00, whichever comes first in the list. A missing or empty list gives undefined.
  const { isOn, latest, timezone } = useAppState((state) => ({
    isOn: state.healthImportEnabled === true,
    latest: latestEnd(state.healthImports),
    timezone: state.timezone,
  }));
  // Three cases: import off, import on with a reading to date, and import on with nothing read.
  // The first test wins, so observations still in the state do not make a switched-off import look
  // connected.
  return (
    <Label weight="medium">
      {!isOn
        ? text('مش متوصّل', 'Not connected')
        : latest
          ? filled('متوصّل • آخر قراءة {when}', 'Connected • last reading {when}', {
              when: formatDateTime(latest, locale, timezone),
            })
          : text('متوصّل', 'Connected')}
    </Label>
  );
}

/** The steps of today begin at midnight, and reach to the moment at which they were read. */
const latestEnd = (observations: readonly HealthObservation[] = []): string | undefined =>
  observations.reduce<string | undefined>((last, { end }) => (last && last > end ? last : end), undefined);

/**
 * Shows the outcome of one task, or nothing while there is none. The caller has already picked the
 * message by task, so this needs to tell just the two shapes of message apart.
 */
function Told({ message }: { readonly message: HealthMessage | undefined }) {
  // The hooks stand before the early return because React needs them called in the same order on
  // each render, with or without a message.
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  if (!message) return null;
  // The union has no tag field, so the presence of "text" decides. A new kind of message that also
  // carries "text" would be drawn by this branch and would need isError as well.
  if ('text' in message) {
    // An error and a success use the same notice and differ in tone. The message holds both
    // languages, and the one to show is chosen here, at drawing time, so it follows a change of
    // language.
    return <Notice tone={message.isError ? 'error' : 'success'} text={name(message.text)} />;
  }
  // The count becomes a whole counted phrase first and then goes into the sentence, so that the
  // noun can agree with the number.
  const workouts = countMessage('workouts', message.sent, locale);
  return <Notice tone="success" text={filled('اتبعت: {workouts}.', 'Sent {workouts}.', { workouts })} />;
}

/**
 * Takes its type from the hook's return value, so a renamed or removed action fails to compile
 * here.
 */
type SendingProps = { readonly health: ReturnType<typeof useHealthConnect> };

/**
 * The sending half of the page: the switch, a manual send and its outcome. It needs three members
 * of the shared hook and reads the switch's position from the state.
 */
function Sending({ health: { send, setSending, messageOf } }: SendingProps) {
  // The fragment below adds no box of its own, so the heading, card and notice are laid out by the
  // page, with the page's gap between them.
  const { text } = useDisplay();
  // Sending is opt-in: an absent setting counts as off. The row for a manual send exists just
  // while this is on, but the notice below stays outside that condition, so an answer remains
  // readable after the switch goes off.
  const isOn = useAppState((state) => state.healthExportEnabled === true);
  return (
    <>
      <GroupHeading title={text('بنبعت إيه؟', 'What we send')} />
      <MenuCard>
        <ToggleRow
          icon="barbell"
          title={text('ابعت تمارينك لـHealth Connect', 'Send workouts to Health Connect')}
          subtitle={text(
            'بنبعت اسم التمرين ونوعه ووقته بس، من غير أوزان ولا ملاحظات، عشان ساعتك الذكية تحسب دقايق النشاط.',
            'We send only the name, type and times of your workouts, without weights or notes, so that their minutes count on your watch.',
          )}
          value={isOn}
          onValueChange={setSending}
        />
        {isOn && (
          <MenuRow
            icon="cloud-upload-outline"
            title={text('ابعت التمارين اللي لسه ما اتبعتتش', "Send the workouts you haven't sent yet")}
            subtitle={text('آخر ٣٠ يوم', 'Last 30 days')}
            onPress={send}
          />
        )}
      </MenuCard>
      <Told message={messageOf('send')} />
    </>
  );
}

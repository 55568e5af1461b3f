/*
 * Turns the warnings and conflicts that the cloud sync left in the app state into something the
 * user can read and act on. Warnings shrink to one of three fixed texts and are shown once each. A
 * conflict gets a card with what is known of its versions and two buttons, and the button pressed
 * picks the store function that settles it. The decision runs in the task that the caller passes
 * in, under the conflict's entity id, and the card's own TaskNotice uses the same id as its place.
 */
import type { EntityType, LocalizedText } from '@velmo/contracts';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { UNREAD } from '../../domain/cloud/sync/unread';
import type { SyncConflict } from '../../state/records/cloud';
import { useAppActions, useAppState } from '../../store/app-context';
import { acceptCloudConflict, keepLocalConflict } from '../../store/cloud';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import type { Task } from '../../ui/cloud/use-task';
import { Button } from '../../ui/controls/Button';
import { Notice } from '../../ui/controls/Notice';
import { Section } from '../../ui/controls/Section';
import { formatDateTime } from '../../ui/dates';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { useVersions } from './use-versions';

type TaskProps = { readonly task: Task };

/** What the backup didn't take, and what the user has to decide. */
export function SyncProblems({ task }: TaskProps) {
  const { text } = useDisplay();
  // Either list may be missing from the state and then counts as empty, so nothing is drawn for
  // it.
  const { syncWarnings = [], syncConflicts = [] } = useAppState(({ syncWarnings, syncConflicts }) => ({
    syncWarnings,
    syncConflicts,
  }));
  // A warning names its record by a number that means nothing to the user.
  const warnings = new Set(syncWarnings.map((warning) => warningText(warning)));
  // The English text can serve as key because the Set has already dropped repeats. The tone is
  // chosen by comparing the object itself with NEEDS_UPDATE: that one is for information, the
  // other two are errors.
  return (
    <>
      {[...warnings].map((warning) => (
        <Notice
          key={warning.en}
          tone={warning === NEEDS_UPDATE ? 'info' : 'error'}
          text={text(warning.ar, warning.en)}
        />
      ))}
      {syncConflicts.map((conflict) => (
        <Conflict key={conflict.entityId} conflict={conflict} task={task} />
      ))}
    </>
  );
}

function Conflict({ conflict, task }: TaskProps & { readonly conflict: SyncConflict }) {
  const { text, locale } = useDisplay();
  const { accent } = useTheme();
  const { update } = useAppActions();
  const timezone = useAppState((state) => state.timezone);
  const versions = useVersions(conflict);
  const { ar, en } = ENTITY_NAMES[conflict.entityType];
  // Both the visible subtitle and the name that a screen reader gives the group, such as "Meal • "
  // and the time of the update in the user's own time zone. It tells apart several conflicts of
  // the same kind.
  const what = [text(ar, en), formatDateTime(conflict.updatedAt, locale, timezone)].join(' • ');
  // Both buttons come through here and differ only in the store function they pass, which must
  // therefore keep the same signature. The function is awaited inside the task, so the task lasts
  // until the decision is done, and a failure reaches task.run and not the press handler.
  const settle = (decide: typeof keepLocalConflict) =>
    task.run(async () => {
      await decide(conflict, update);
      return undefined;
    }, conflict.entityId);
  // The cards share one task, so while one conflict is being settled the buttons of all of them
  // are busy.
  return (
    <Section role="group" aria-label={what} style={{ borderWidth: 1.5, borderColor: accent }}>
      <Label bold role="heading">
        {text('تعديل مختلف على جهاز تاني', 'Different on another device')}
      </Label>
      <Label subtle size={14}>
        {what}
      </Label>
      {versions.length > 0 && (
        <View>
          {versions.map((version) => (
            <Label key={version}>{version}</Label>
          ))}
        </View>
      )}
      <TaskNotice task={task} place={conflict.entityId} />
      <Button
        title={text('احتفظ بتعديلك', 'Keep my change')}
        busy={task.busy}
        onPress={() => settle(keepLocalConflict)}
      />
      <Button
        secondary
        title={text('استخدم نسخة السحابة', 'Use the cloud version')}
        busy={task.busy}
        onPress={() => settle(acceptCloudConflict)}
      />
    </Section>
  );
}

/**
 * The text for a warning that has neither of the known prefixes, so a new kind of warning ends up
 * here until warningText knows it.
 */
const UNSENDABLE: LocalizedText = {
  ar: 'جزء من بياناتك أكبر من اللازم أو ناقص، فما دخلش النسخة الاحتياطية، بس لسه محفوظ على موبايلك.',
  en: "We couldn't back up part of your data: it's incomplete or too large. It's still safe on this phone.",
};
const REJECTED: LocalizedText = {
  ar: 'جزء من بياناتك ما دخلش النسخة الاحتياطية. محفوظ على موبايلك، وهنجرّب تاني.',
  en: "Some of your data isn't backed up yet. It's safe on this phone, and we'll try again.",
};

const NEEDS_UPDATE: LocalizedText = {
  ar: 'جزء من بيانات حسابك محتاج نسخة أحدث من فيلمو. حدّث التطبيق وهيظهر هنا.',
  en: "Some of your account's data needs a newer version of Velmo. Update the app to see it here.",
};

/**
 * Hands out the constants themselves and not copies, since SyncProblems drops repeats and picks
 * the tone by identity. Three warnings that start with CLOUD_SYNC_REJECTED: and one that starts
 * with UNREAD give two notices, not four.
 */
function warningText(warning: string): LocalizedText {
  if (warning.startsWith(UNREAD)) return NEEDS_UPDATE;
  return warning.startsWith('CLOUD_SYNC_REJECTED:') ? REJECTED : UNSENDABLE;
}

/**
 * Typed over the whole of EntityType, so a new type doesn't compile until it has a name here.
 * Conflict takes the name apart at once and would throw on a missing one.
 */
const ENTITY_NAMES: Readonly<Record<EntityType, LocalizedText>> = {
  profile: { ar: 'بياناتك وأهدافك', en: 'Your details and targets' },
  preferences: { ar: 'البرنامج والأجهزة', en: 'Program and equipment' },
  workout: { ar: 'تمرين', en: 'Workout' },
  set: { ar: 'مجموعة', en: 'Set' },
  food_log: { ar: 'وجبة', en: 'Meal' },
  gym_equipment: { ar: 'أجهزة الجيم', en: 'Gym equipment' },
  supplement_log: { ar: 'مكمل غذائي', en: 'Supplement' },
};

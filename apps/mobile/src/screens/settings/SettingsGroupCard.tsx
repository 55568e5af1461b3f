/*
 * Draws one group of settings as a heading, a card of rows and, if wanted, a foot below. The rows
 * come from `SETTING_ROWS`, looked up by the id of each entry, and all share one `task`. What the
 * task has to tell carries a place, either a group or an entry, and that decides whether the
 * notice stands above the card or under the row that caused it.
 */
import { View, type ViewProps } from 'react-native';
import { useDisplay } from '../../display/display-context';
import {
  GROUP_TITLES,
  type SettingsEntry,
  type SettingsGroup,
} from '../../domain/guide/settings/settings-index';
import { TaskNotice } from '../../ui/cloud/TaskNotice';
import type { Task } from '../../ui/cloud/use-task';
import { GroupLabel } from '../../ui/controls/GroupLabel';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { MenuCard } from '../../ui/menu/MenuCard';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { SyncProblems } from './SyncProblems';
import { SETTING_ROWS } from './setting-rows';

export type SettingsGroupCardProps = Pick<ViewProps, 'onLayout'> & {
  /**
   * Chooses the title, icon, tone and foot, and is also the place name for notices about the group
   * as a whole.
   */
  readonly group: SettingsGroup;
  /** Those to show. */
  readonly entries: readonly SettingsEntry[];
  /** What stands under the card as well. */
  readonly hasFoot: boolean;
  /**
   * Shared by all the rows, so a notice has to be matched to its row by place.
   */
  readonly task: Task;
};

/** A group of settings under its name. Each row is followed by what came of it. */
export function SettingsGroupCard({ group, entries, hasFoot, task, onLayout }: SettingsGroupCardProps) {
  const { name } = useDisplay();
  const { error } = useTheme();
  const isDanger = group === 'danger';
  return (
    <View onLayout={onLayout} style={{ gap: 10 }}>
      <GroupLabel icon={ICONS[group]} color={isDanger ? error : undefined}>
        {name(GROUP_TITLES[group])}
      </GroupLabel>
      <TaskNotice task={task} place={group} />
      <MenuCard tone={isDanger ? 'danger' : undefined}>
        {entries.map((entry) => {
          // An entry without a component here draws nothing. For the others, the place is checked
          // before the notice is wrapped, since the wrapper's padding would otherwise leave a gap
          // under each row.
          const Row = SETTING_ROWS[entry.id];
          return (
            Row && (
              <View key={entry.id}>
                <Row entry={entry} task={task} />
                {task.told?.place === entry.id && (
                  <View style={{ paddingBottom: 12 }}>
                    <TaskNotice task={task} place={entry.id} />
                  </View>
                )}
              </View>
            )
          );
        })}
      </MenuCard>
      {hasFoot && <Foot group={group} task={task} />}
    </View>
  );
}

/**
 * Only account, privacy and danger have something to say here. For any other group this draws
 * nothing, even when `hasFoot` is set.
 */
function Foot({ group, task }: Pick<SettingsGroupCardProps, 'group' | 'task'>) {
  const { text } = useDisplay();
  if (group === 'account') return <SyncProblems task={task} />;
  // Either a text or false, and false draws nothing below.
  const note =
    group === 'privacy'
      ? text(
          'أجهزتك وتمارينك وصور أكلك بيانات شخصية. هناخد منك موافقة منفصلة قبل ما نبعت أي حاجة منها للـAI.',
          'Your equipment list, workout logs and food photos are personal data. We ask you separately before any of it goes to AI.',
        )
      : group === 'danger' &&
        text('الحساب نفسه بتحذفه من «حسابك».', 'To delete the account itself, go to “Your account”.');
  return (
    note && (
      <Label subtle size={13}>
        {note}
      </Label>
    )
  );
}

/**
 * The type asks for an icon for each group, so a new group without one fails the type check. Being
 * declared after the components does no harm, as it is read only when they render.
 */
const ICONS: Readonly<Record<SettingsGroup, IconName>> = {
  app: 'language',
  access: 'accessibility',
  training: 'barbell',
  food: 'nutrition',
  health: 'watch',
  account: 'cloud-done',
  privacy: 'shield-checkmark',
  danger: 'warning',
};

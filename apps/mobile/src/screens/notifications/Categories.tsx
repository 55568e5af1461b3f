import { weekdayOf } from '@velmo/contracts';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { noticePrefs } from '../../domain/coach/notices/notice-prefs';
import { lastDayOfWeek } from '../../domain/coach/notices/routine-notices';
import { weekdayName } from '../../domain/training/week/adherence';
import type { NotificationPrefs } from '../../state/records/notices';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { IconButton } from '../../ui/controls/IconButton';
import { ToggleRow } from '../../ui/controls/ToggleRow';
import { Row } from '../../ui/layout/Row';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { MenuCard } from '../../ui/menu/MenuCard';
import { linkTo } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTheme } from '../../ui/theme/use-theme';
import { useNow } from '../../ui/use-now';
import { CATEGORY_GROUPS, type CategoryText } from './category-texts';

export type CategoriesProps = {
  readonly isOn: boolean;
  readonly onChange: (changes: Partial<NotificationPrefs>) => void;
};

/** What the user wants to hear of. */
export function Categories({ isOn, onChange }: CategoriesProps) {
  const { name } = useDisplay();
  const prefs = useAppState(noticePrefs);
  const [explained, explain] = useState<string>();
  return CATEGORY_GROUPS.map(({ id, title, rows }) => (
    <View key={id} style={{ gap: 10 }}>
      <GroupHeading title={name(title)} />
      <MenuCard>
        {rows.map((row) => (
          <Category
            key={row.field}
            row={row}
            value={prefs[row.field]}
            isOn={isOn}
            isExplained={explained === row.field}
            onExplain={() => explain(explained === row.field ? undefined : row.field)}
            onChange={(value) => onChange({ [row.field]: value })}
          />
        ))}
        {id === 'people' && <FriendNotices />}
      </MenuCard>
    </View>
  ));
}

type CategoryProps = {
  readonly row: CategoryText;
  readonly value: boolean;
  readonly isOn: boolean;
  readonly isExplained: boolean;
  readonly onExplain: () => void;
  readonly onChange: (value: boolean) => void;
};

function Category({ row, value, isOn, isExplained, onExplain, onChange }: CategoryProps) {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const now = useNow();
  const lastWeekday = useAppState((state) => weekdayOf(lastDayOfWeek(state, now)));
  const { muted } = useTheme();
  const title = name(row.title);
  return (
    <View>
      <Row style={{ gap: 4 }}>
        <View style={{ flex: 1 }}>
          <ToggleRow
            title={title}
            subtitle={filled(row.subtitle.ar, row.subtitle.en, { day: name(weekdayName(lastWeekday)) })}
            value={value}
            disabled={!isOn}
            onValueChange={onChange}
          />
        </View>
        <IconButton
          name="help-circle-outline"
          color={muted}
          label={`${text('ليه؟', 'Why?')} ${title}`}
          onPress={onExplain}
        />
      </Row>
      {isExplained && (
        <Label subtle size={14} style={{ paddingBottom: 10 }}>
          {name(row.why)}
        </Label>
      )}
    </View>
  );
}

/** What comes from friends is set where they are. */
function FriendNotices() {
  const { text } = useDisplay();
  return (
    <View style={{ gap: 8, paddingVertical: 10 }}>
      <Label weight="medium">{text('الصحاب واللي بيطمنوا عليك', 'Friends & people who check on you')}</Label>
      <Label subtle size={13}>
        {text(
          'الملخص الأسبوعي، والتشجيع، وتنبيه للي بيطمن عليك لو غبت كام يوم. بيتظبطوا من صفحة الصحاب، ومش بييجوا في ساعات الهدوء.',
          "The weekly summary, encouragement and, if you haven't been active for a few days, a note to whoever checks on you. Set them on the Friends page. We send none of them during your quiet hours.",
        )}
      </Label>
      <Row>
        <Button
          compact
          secondary
          title={text('إعدادات الصحاب', 'Friends settings')}
          onPress={linkTo('/friends')}
        />
      </Row>
    </View>
  );
}

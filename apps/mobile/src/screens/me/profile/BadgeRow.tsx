/*
 * Shows the badges of the profile page as a strip, earned ones first and then those still to come,
 * with a link to the whole collection. The achievements and the number of finished workouts come
 * from one engagement hook, and a hint about gems shows while that number is zero. Below the
 * strip, a workout finished within the last day gets a card that leads to its review.
 */
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { badgeShelf } from '../../../domain/progress/rewards/profile-card';
import { useAppState } from '../../../store/app-context';
import { useEngagement } from '../../../ui/guide/use-engagement';
import { Strip } from '../../../ui/list/Strip';
import { GroupHeading } from '../../../ui/menu/GroupHeading';
import { MenuCard } from '../../../ui/menu/MenuCard';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { linkTo } from '../../../ui/open-path';
import { MedalDisc } from '../../../ui/progress/MedalDisc';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { useHour } from '../../../ui/use-hour';

/**
 * Fixed, so that a long title wraps under its disc and does not push the next medal away.
 */
const MEDAL_WIDTH = 92;
const LATEST_MS = 24 * 60 * 60 * 1000;

/** What the user has earned lately, and what comes next. */
export function BadgeRow() {
  const { name, text } = useDisplay();
  const { achievements, completedSessions } = useEngagement().consistency;
  const { latest, next } = badgeShelf(achievements);
  return (
    <>
      <GroupHeading
        title={text('أوسمتك', 'Your badges')}
        action={text('كل الإنجازات', 'All achievements')}
        onAction={linkTo('/goals?tab=achievements')}
      />
      <Strip bleed={20} gap={8} align="flex-start">
        {latest.map(({ id, title }) => (
          <Medal key={id} earned title={name(title)} />
        ))}
        {next.map(({ id, title }) => (
          <Medal key={id} title={name(title)} />
        ))}
      </Strip>
      {completedSessions === 0 && (
        <Label subtle center size={14}>
          {text('خلّص أول تمرين وخد ١٠ جواهر.', 'Your first finished workout earns 10 gems.')}
        </Label>
      )}
      <LatestWorkout />
    </>
  );
}

export type MedalProps = { readonly title: string; readonly earned?: boolean | undefined };

/**
 * A medal counts as locked unless it is said to be earned. A locked one has a subtle title and is
 * read out as locked, so the difference does not rest on looks alone. Titles are cut after three
 * lines, except in large mode, where they run on in full.
 */
export function Medal({ title, earned = false }: MedalProps) {
  const { largeMode, text } = useDisplay();
  // For an earned medal the second part is false and no word of state is passed.
  const label = spokenLabel(title, !earned && text('مقفول', 'locked'));
  return (
    <View
      accessible
      role="img"
      aria-label={spokenLabel(label)}
      style={{ alignItems: 'center', gap: 6, width: MEDAL_WIDTH }}
    >
      <MedalDisc earned={earned} />
      <Label center size={12} subtle={!earned} numberOfLines={largeMode ? undefined : 3}>
        {title}
      </Label>
    </View>
  );
}

function LatestWorkout() {
  const { name, text } = useDisplay();
  const { success } = useTheme();
  const now = useHour();
  // Finds the completed session with the latest finish in one pass, whatever the order of the
  // list. The times are compared as text, which works for ISO times of one format. A session
  // without a finish counts as empty text and is never chosen, and of two equal finishes the first
  // one stays.
  const latest = useAppState(({ sessions }) =>
    sessions.reduce<(typeof sessions)[number] | undefined>(
      (last, one) =>
        one.status === 'completed' && (one.finishedAt ?? '') > (last?.finishedAt ?? '') ? one : last,
      undefined,
    ),
  );
  // The limit itself is out: at noon, a workout finished at noon yesterday is gone, and one
  // finished a second later still shows.
  if (!latest?.finishedAt || Date.parse(now) - Date.parse(latest.finishedAt) >= LATEST_MS) return null;
  return (
    <MenuCard>
      <MenuRow
        icon="checkmark-done"
        color={success}
        title={text('آخر تمرين عملته', 'Your latest workout')}
        subtitle={name(latest.plan.title)}
        onPress={linkTo(`/workout-review?id=${latest.id}`)}
      />
    </MenuCard>
  );
}

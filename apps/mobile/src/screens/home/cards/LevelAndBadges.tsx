/*
 * Shows the user's level with its progress bar, a shelf of earned badges with the next one ahead,
 * and a line on how many gems workouts and badges bring. Level and Shelf read their own figures
 * from useEngagement and get nothing but a press handler from the section. Pressing either sets
 * the one piece of state held here, which decides which explanatory sheet is visible. The
 * first-step badge comes from the app state rather than from the achievements, so both the gem
 * line and the shelf have to ask for it separately.
 */
import { arabicDigits } from '@velmo/contracts';
import { number, spokenLabel } from '@velmo/localisation';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { firstStepBadgeEarned } from '../../../domain/guide/tour-progress';
import { TOUR_COPY } from '../../../domain/guide/tour-texts';
import { newestFirst } from '../../../domain/progress/rewards/badges';
import { ENGAGEMENT_RULES, toNextLevel } from '../../../domain/progress/rewards/engagement-rules';
import { nextMilestone } from '../../../domain/progress/rewards/next-milestone';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import { Section } from '../../../ui/controls/Section';
import { useEngagement } from '../../../ui/guide/use-engagement';
import { WhySheet } from '../../../ui/guide/WhySheet';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { EngagementWhySheet } from '../../../ui/tab-header/EngagementWhySheet';
import { Label } from '../../../ui/text/Label';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLime } from '../../../ui/tour/bubble-theme';

/** What keeping at it has earned. */
export function LevelAndBadges() {
  const { text } = useDisplay();
  // One value serves both sheets, so they can't be open at the same time, and closing either goes
  // back to null.
  const [open, setOpen] = useState<'level' | 'badges' | null>(null);
  const { gemsPerWorkout, gemsPerBadge } = ENGAGEMENT_RULES;
  // Whoever adds up the badges beside it would miss some gems.
  const hasFirstStep = useAppState(firstStepBadgeEarned);
  // Joined straight onto the end of both sentences, which is why it brings its own comma and is
  // empty for users without the badge.
  const but = hasFirstStep ? text('، ما عدا «أول خطوة»', ', except “First step”') : '';
  const close = () => setOpen(null);
  return (
    <Section testID="home.badges">
      <Level onPress={() => setOpen('level')} />
      <Shelf onPress={() => setOpen('badges')} />
      <Label subtle size={12}>
        {text(
          `الجواهر: ${arabicDigits(gemsPerWorkout)} من كل تمرين و${arabicDigits(gemsPerBadge)} من كل وسام${but}`,
          `Each workout earns ${gemsPerWorkout} gems, each badge ${gemsPerBadge}${but}`,
        )}
      </Label>
      <EngagementWhySheet open={open === 'level' ? 'level' : null} onClose={close} />
      <WhySheet id="badges" visible={open === 'badges'} onClose={close} />
    </Section>
  );
}

/**
 * The words for what is missing come from toNextLevel in both languages, and the same pair feeds
 * the visible text and the spoken label, so the two can't disagree.
 */
function Level({ onPress }: { readonly onPress: () => void }) {
  const { locale, text } = useDisplay();
  const lime = useLime();
  const { level, gems, levelProgress } = useEngagement();
  const current = number(level, locale);
  const missing = toNextLevel(gems, level);
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(text(`المستوى ${current}، ${missing.ar}`, `Level ${current}, ${missing.en}`))}
      onPress={onPress}
      style={({ pressed }) => ({ gap: 8, opacity: pressed ? 0.8 : 1 })}
    >
      <Row wrap style={{ justifyContent: 'space-between' }}>
        <Row style={{ gap: 6 }}>
          <Icon name="trophy" size={18} color={lime} />
          <Label bold size={17}>
            {text(`المستوى ${current}`, `Level ${current}`)}
          </Label>
        </Row>
        <Label subtle size={13}>
          {text(missing.ar, missing.en)}
        </Label>
      </Row>
      <ProgressBar value={levelProgress} height={10} color={lime} />
    </Pressable>
  );
}

function Shelf({ onPress }: { readonly onPress: () => void }) {
  const { locale, text } = useDisplay();
  const { consistency } = useEngagement();
  const hasFirstStep = useAppState(firstStepBadgeEarned);
  const { achievements, completedSessions } = consistency;
  // Built by hand in the shape of the other badges, since it isn't one of the achievements. Its id
  // serves as the React key and is among the ids given to nextMilestone.
  const firstStep = { id: 'first-step', title: TOUR_COPY.firstStepBadge, icon: 'compass' as const };
  // The order matters because only the first four are drawn. Achievements come first and the first
  // step last, so a user with four achievements or more no longer sees the first step as a chip.
  const badges: readonly Badge[] = [
    ...newestFirst(achievements).map(({ id, title }) => ({ id, title, icon: 'medal' as const })),
    ...(hasFirstStep ? [firstStep] : []),
  ];
  // The milestone's count is a total of completed sessions, so what is left is a subtraction: a
  // milestone at 10 with 7 sessions done reads "3 to go". When there is no next milestone, the
  // locked chip is left out.
  const next = nextMilestone(
    completedSessions,
    badges.map(({ id }) => id),
  );
  // Taken from the full list and not from the four chips, so with six badges a screen reader hears
  // six titles while four are drawn. The milestone ahead isn't part of the spoken label.
  const titles = badges.map(({ title }) => text(title.ar, title.en));
  const spoken = titles.length > 0 ? spokenLabel(...titles) : text('لسه مفيش', 'none yet');
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(`${text('رف الأوسمة', 'Badge shelf')}: ${spoken}`)}
      onPress={onPress}
      style={({ pressed }) => ({ justifyContent: 'center', minHeight: 44, opacity: pressed ? 0.8 : 1 })}
    >
      <Row wrap>
        {badges.slice(0, 4).map(({ id, title, icon }) => (
          <BadgeChip key={id} icon={icon}>
            <Label size={12} weight="semibold">
              {text(title.ar, title.en)}
            </Label>
          </BadgeChip>
        ))}
        {next && (
          <BadgeChip isAhead icon="lock-closed">
            <Label subtle size={12}>
              {text(
                `${next.title.ar} • فاضل ${number(next.count - completedSessions, locale)}`,
                `${next.title.en} • ${next.count - completedSessions} to go`,
              )}
            </Label>
          </BadgeChip>
        )}
      </Row>
    </Pressable>
  );
}

type Badge = {
  readonly id: string;
  readonly title: { readonly ar: string; readonly en: string };
  readonly icon: IconName;
};

/**
 * A chip for an earned badge is filled and has a golden icon. With isAhead it has a dashed
 * outline, no fill and a muted icon, so that a badge still to be earned can't be taken for one on
 * the shelf.
 */
function BadgeChip({
  icon,
  isAhead = false,
  children,
}: {
  readonly icon: IconName;
  readonly isAhead?: boolean;
  readonly children: ReactNode;
}) {
  const { line, muted, surface2 } = useTheme();
  return (
    <View
      style={{
        paddingHorizontal: 10,
        paddingVertical: 5,
        borderRadius: radius.pill,
        borderWidth: 1,
        ...(isAhead
          ? { borderStyle: 'dashed', borderColor: line }
          : { borderColor: surface2, backgroundColor: surface2 }),
      }}
    >
      <Row style={{ gap: 5 }}>
        <Icon name={icon} size={14} color={isAhead ? muted : '#FFC233'} />
        {children}
      </Row>
    </View>
  );
}

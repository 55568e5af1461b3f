import { friendCode } from '@velmo/contracts';
import { number } from '@velmo/localisation';
import { useMemo } from 'react';
import { View } from 'react-native';
import { shareText } from '../../../device/share-sheet';
import { useDisplay } from '../../../display/display-context';
import type { CommunitySnapshot } from '../../../domain/cloud/community/snapshot';
import { usernameInText } from '../../../domain/person/username/username-check';
import { toNextLevel } from '../../../domain/progress/rewards/engagement-rules';
import { initialsOf } from '../../../domain/progress/rewards/profile-card';
import { tierLabel } from '../../../domain/progress/strength/strength-position';
import { strengthSummary } from '../../../domain/progress/strength/strength-tiers';
import { useAppState } from '../../../store/app-context';
import { IconButton } from '../../../ui/controls/IconButton';
import { Pill } from '../../../ui/controls/Pill';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { useEngagement } from '../../../ui/guide/use-engagement';
import { Row } from '../../../ui/layout/Row';
import { LevelAvatar } from '../../../ui/menu/LevelAvatar';
import { SmallAction } from '../../../ui/menu/SmallAction';
import { linkTo } from '../../../ui/open-path';
import { EngagementWhyLink } from '../../../ui/tab-header/EngagementWhyLink';
import { trackControl } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { accentInk } from '../../../ui/theme/edges';
import { radius } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';

export type IdentityCardProps = { readonly profile: NonNullable<CommunitySnapshot['profile']> | undefined };

/** The user's name, level and week. */
export function IdentityCard({ profile }: IdentityCardProps) {
  const { text } = useDisplay();
  const theme = useTheme();
  const filled = useFilledText();
  const identity = useAppState((state) => state.identity);
  const { gems, level, nextLevelGems, levelProgress } = useEngagement();
  const name = identity?.firstName || profile?.displayName || '';
  const reserved = identity?.usernameStatus === 'reserved' ? identity.usernameDraft : undefined;
  const handle = profile?.username || reserved;
  const missing = toNextLevel(gems, level);
  return (
    <Section>
      <Row style={{ gap: 14 }}>
        <LevelAvatar
          initials={initialsOf(name, text('أ', 'M'))}
          progress={levelProgress}
          label={filled('المستوى {level}، {gems} من {all} جوهرة', 'Level {level}, {gems} of {all} gems', {
            level,
            gems,
            all: nextLevelGems,
          })}
        />
        <View style={{ flex: 1, gap: 2 }}>
          <Label bold size={24} numberOfLines={1} literal={name !== ''} role="heading">
            {name || text('أنا', 'Me')}
          </Label>
          {handle && (
            <Label literal subtle size={15}>
              {usernameInText(handle)}
            </Label>
          )}
        </View>
        <IconButton
          filled
          name="create-outline"
          label={text('عدّل بياناتك', 'Edit my details')}
          onPress={linkTo('/my-details')}
        />
      </Row>
      {handle && <HandleActions handle={handle} />}
      <View style={{ gap: 6 }}>
        <Row style={{ justifyContent: 'space-between' }}>
          <View>
            <Pill icon="trophy" title={filled('المستوى {level}', 'Level {level}', { level })} />
          </View>
          <EngagementWhyLink id="level" />
        </Row>
        <ProgressBar value={levelProgress} color={accentInk(theme)} />
        <Label subtle size={13}>
          {text(missing.ar, missing.en)}
        </Label>
      </View>
      <Figures />
      <StrengthLine />
    </Section>
  );
}

function HandleActions({ handle }: { readonly handle: string }) {
  const { text } = useDisplay();
  // Whoever closes the sheet has changed their mind.
  const share = (message: string) => shareText(message).catch(() => undefined);
  const link = inviteLink(handle);
  return (
    <Row wrap>
      <SmallAction
        icon="copy-outline"
        title={text('انسخ', 'Copy')}
        onPress={() => {
          trackControl('you_copy_handle');
          share(`@${handle}`);
        }}
      />
      <SmallAction icon="qr-code-outline" title={text('كودي', 'My code')} onPress={linkTo('/friends')} />
      {link && (
        <SmallAction
          icon="share-outline"
          title={text('شارك بروفايلك', 'Share profile')}
          onPress={() => share(link)}
        />
      )}
    </Row>
  );
}

/** A name from before today's rules has none. */
function inviteLink(handle: string): string | undefined {
  try {
    return friendCode(handle);
  } catch {
    return undefined;
  }
}

function Figures() {
  const { largeMode, locale, text } = useDisplay();
  const { surface2 } = useTheme();
  const filled = useFilledText();
  const { consistency, streakWeeks } = useEngagement();
  const { completedSessions, weeklyDays, askedThisWeek: weeklyGoal } = consistency;
  const Line = largeMode ? View : Row;
  const figures = [
    [number(streakWeeks, locale), text('أسابيع الالتزام', 'Week streak')],
    // Walks and mobility count here, but not for the week's goal beside it.
    [number(completedSessions, locale), text('كل الأنشطة', 'All activities')],
    [
      weeklyDays > weeklyGoal
        ? number(weeklyDays, locale)
        : filled('{weeklyDays} من {weeklyGoal}', '{weeklyDays}/{weeklyGoal}', { weeklyDays, weeklyGoal }),
      text('الأسبوع ده', 'This week'),
    ],
  ] as const;
  return (
    <Line style={{ gap: 8 }}>
      {figures.map(([value, caption]) => (
        <View
          key={caption}
          accessible
          style={{
            ...(!largeMode && { flex: 1 }),
            alignItems: 'center',
            gap: 2,
            paddingHorizontal: 6,
            paddingVertical: 10,
            borderRadius: radius.md,
            backgroundColor: surface2,
          }}
        >
          <Label bold center size={22}>
            {value}
          </Label>
          <Label subtle center size={12}>
            {caption}
          </Label>
        </View>
      ))}
    </Line>
  );
}

function StrengthLine() {
  const { name, text } = useDisplay();
  const filled = useFilledText();
  const state = useAppState(({ id, sets, bodyweights, strengthTable }) => ({
    id,
    sets,
    bodyweights,
    ...(strengthTable && { strengthTable }),
  }));
  const { overall } = useMemo(() => strengthSummary(state, new Date().toISOString()), [state]);
  return (
    <Row wrap style={{ justifyContent: 'space-between' }}>
      <View>
        <Pill
          icon="ribbon"
          tone={overall ? 'accent' : 'muted'}
          title={
            overall
              ? filled('رانك القوة: {tier}', 'Strength rank: {tier}', { tier: tierLabel(overall, name) })
              : text('رانك القوة: لسه مفيش', 'Strength rank: not yet')
          }
        />
      </View>
      <TextLink
        size={14}
        title={text('شوف الحركات', 'See the lifts')}
        onPress={linkTo('/progress?section=strength')}
      />
    </Row>
  );
}

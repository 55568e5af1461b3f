/*
 * Lists what a group is working towards, with the progress of its members, and ends with the form
 * for a new challenge. Challenges hands its own props on to each ChallengeCard, which finds names
 * for the user ids and words the title and the end; Standing then draws one member's figure and
 * bar. The progress values arrive with the challenge and aren't counted here. Ending a challenge
 * goes through the shared act.
 */
import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { GroupChallenge } from '../../../domain/cloud/community/snapshot';
import { useAppState } from '../../../store/app-context';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { formatDate } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { GroupExtrasProps } from './group-extras-props';
import { NewChallenge } from './NewChallenge';

/** What the group has set out to do together. */
export function Challenges(props: GroupExtrasProps) {
  const { text } = useDisplay();
  // Kept whole because each card also needs owner and now, while the form takes just three values.
  // A group without a challenges list draws no cards but still gets the form.
  const { group, busy, act } = props;
  return (
    <>
      <Label weight="semibold">{text('تحديات المجموعة', 'Group challenges')}</Label>
      {group.challenges?.map((challenge) => (
        <ChallengeCard key={challenge.id} {...props} challenge={challenge} />
      ))}
      <NewChallenge groupId={group.id} busy={busy} act={act} />
    </>
  );
}

/**
 * The card needs the group as well as the challenge: for the members' names and for ownerId.
 */
type ChallengeCardProps = GroupExtrasProps & { readonly challenge: GroupChallenge };

function ChallengeCard({ challenge, group, owner, act, now }: ChallengeCardProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  // This id is the challenge's, and endChallenge sends it. The link for that is drawn if the user
  // is either createdBy or the owner of the group, so a member who is neither sees the card
  // without it.
  const { id, kind, target, endsAt, createdBy, privateMembers, progress } = challenge;
  // Formatted once, since both titles below fill the same placeholder.
  const shownTarget = { target: number(target, locale) };
  // Whatever isn't training_days is worded as workouts, so a further kind needs a branch of its
  // own here.
  const title =
    kind === 'training_days'
      ? filled('أيام التمرين: {target}', 'Training days: {target}', shownTarget)
      : filled('التمارين: {target}', 'Workouts: {target}', shownTarget);
  // The end is compared with the load time and not with a running clock, so the wording changes
  // when a later now comes in. The test is strict: an end equal to now still reads “until” with
  // its date.
  const end =
    Date.parse(endsAt) < now
      ? text('خلص', 'Finished')
      : `${text('لحد', 'until')} ${formatDate(endsAt, locale, timezone)}`;
  // The user's own id is tested first, so they read “You” and not their display name. An id that
  // isn't among the group's members falls back to “Member”, which keeps the row and its value.
  const nameFor = (userId: string) =>
    userId === owner
      ? text('انت', 'You')
      : (group.members.find((member) => member.userId === userId)?.displayName ?? text('عضو', 'Member'));
  const heading = `${title} · ${end}`;
  return (
    <Section tone="raised">
      <Label weight="semibold">{heading}</Label>
      {progress.map(({ userId, value }) => (
        <Standing key={userId} name={nameFor(userId)} value={value} target={target} />
      ))}
      {privateMembers > 0 && (
        <Label subtle size={13}>
          {filled(
            'أعضاء مش بيشاركوا تمارينهم: {members}',
            'Members who keep their workouts private: {members}',
            {
              members: number(privateMembers, locale),
            },
          )}
        </Label>
      )}
      {(createdBy === owner || group.ownerId === owner) && (
        <TextLink
          atStart
          role="button"
          size={14}
          title={text('اقفل التحدي', 'End challenge')}
          onPress={() => act({ action: 'endChallenge', challengeId: id })}
        />
      )}
    </Section>
  );
}

type StandingProps = { readonly name: string; readonly value: number; readonly target: number };

function Standing({ name, value, target }: StandingProps) {
  const { locale } = useDisplay();
  const { primary, success } = useTheme();
  // Meeting the target exactly is enough: with a target of 3, a value of 3 gives “3/3 ✓” in the
  // success colour, and 2 gives “2/3” with the bar at about 0.67. The figure isn't capped, so a
  // value of 4 reads “4/3 ✓”.
  const isReached = value >= target;
  const figure = `${number(value, locale)}/${number(target, locale)}${isReached ? ' ✓' : ''}`;
  return (
    <View style={{ gap: 4 }}>
      <Row>
        <Label literal size={14} style={{ flex: 1 }}>
          {name}
        </Label>
        <Label size={14} weight="semibold" color={isReached ? success : undefined}>
          {figure}
        </Label>
      </Row>
      <ProgressBar height={5} value={value / target} color={isReached ? success : primary} />
    </View>
  );
}

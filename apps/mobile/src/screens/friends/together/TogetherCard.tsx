import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { activeWorkout } from '../../../domain/basics/log/active-workout';
import type { TogetherParticipant, TogetherSession } from '../../../domain/cloud/community/snapshot';
import { togetherProgressFor } from '../../../domain/cloud/community/together-progress';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { ProgressBar } from '../../../ui/controls/ProgressBar';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { formatDateTime } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { isolated } from '../../../ui/text/isolated';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { Act } from '../friends-data';
import { useLabelFor } from '../use-label-for';
import { type Showing, ShowingRow } from './ShowingRow';
import { useProgressText } from './use-progress-text';

export type TogetherCardProps = Showing & {
  readonly session: TogetherSession;
  readonly owner: string;
  readonly busy: boolean;
  readonly act: Act;
};

/** A workout that friends do at the same time. */
export function TogetherCard({ session, owner, busy, act, isShowing, onShowing }: TogetherCardProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const timezone = useAppState((state) => state.timezone);
  const { id, hostId, endsAt, status, shareProgress, participants } = session;
  const isHost = hostId === owner;
  const isJoined = status === 'joined';
  const host = participants.find(({ userId }) => userId === hostId)?.displayName;
  const title = isHost
    ? text('جلستك اللايف', 'Your live session')
    : filled('دعوة من {host}', 'Invite from {host}', {
        host: host ? isolated(host) : text('صاحبك', 'a friend'),
      });
  const end = `${text('لحد', 'until')} ${formatDateTime(endsAt, locale, timezone)}`;
  const leave = () => act({ action: 'togetherJoin', id, join: false, shareProgress: false });
  return (
    <Section>
      <View>
        <Label weight="semibold">{title}</Label>
        <Label subtle size={13}>
          {end}
        </Label>
      </View>
      {isJoined ? (
        <Joined id={id} endsAt={endsAt} isSharing={shareProgress} act={act} />
      ) : (
        <>
          <ShowingRow isShowing={isShowing} onShowing={onShowing} />
          <Row>
            <Button
              compact
              style={{ flex: 1 }}
              title={status === 'left' ? text('ارجع للجلسة', 'Rejoin') : text('أنا معاكم', 'Join')}
              busy={busy}
              onPress={() => act({ action: 'togetherJoin', id, join: true, shareProgress: isShowing })}
            />
            {status === 'invited' && (
              <Button
                compact
                secondary
                style={{ flex: 1 }}
                title={text('مش دلوقتي', 'Not now')}
                onPress={leave}
              />
            )}
          </Row>
        </>
      )}
      {participants.map((person) => (
        <Participant
          key={person.userId}
          person={person}
          isSharing={shareProgress}
          onCheer={
            isJoined && person.status === 'joined'
              ? () => act({ action: 'togetherCheer', id, userId: person.userId })
              : undefined
          }
        />
      ))}
      {isJoined && (
        <TextLink
          role="button"
          tone="muted"
          title={isHost ? text('خلّص الجلسة', 'End session') : text('اخرج من الجلسة', 'Leave session')}
          onPress={leave}
        />
      )}
    </Section>
  );
}

type JoinedProps = Pick<TogetherSession, 'id' | 'endsAt'> & {
  readonly isSharing: boolean;
  readonly act: Act;
};

/** What the others see of the user, and the way to the workout. */
function Joined({ id, endsAt, isSharing, act }: JoinedProps) {
  const { text } = useDisplay();
  const progressText = useProgressText();
  const training = useAppState(({ sessions, sets }) => ({ sessions, sets }));
  const mine = isSharing ? togetherProgressFor(training, endsAt) : null;
  return (
    <>
      <ShowingRow
        isShowing={isSharing}
        onShowing={(shareProgress) => act({ action: 'togetherShare', id, shareProgress })}
      />
      {isSharing && (
        <Label size={14}>
          {mine
            ? `${text('انت', 'You')}: ${progressText(mine)}`
            : text(
                'ابدأ تمرينك عادي، والأرقام هتتغيّر لوحدها.',
                'Start your workout as usual; the numbers here update on their own.',
              )}
        </Label>
      )}
      {!activeWorkout(training) && (
        <Button
          compact
          secondary
          icon="barbell"
          title={text('روح للتمرين', 'Go to workout')}
          onPress={() => openPath('/')}
        />
      )}
    </>
  );
}

type ParticipantProps = {
  readonly person: TogetherParticipant;
  /** The user shows theirs. */
  readonly isSharing: boolean;
  readonly onCheer: (() => void) | undefined;
};

function Participant({ person, isSharing, onCheer }: ParticipantProps) {
  const { text } = useDisplay();
  const { primary, success } = useTheme();
  const progressText = useProgressText();
  const labelFor = useLabelFor();
  const { displayName, status, sharing, progress } = person;
  const cheer = text('تشجيع 👏', 'High five 👏');
  const standing = {
    invited: text('الدعوة اتبعتت', 'Invited'),
    joined: text('في التمرين', 'Training'),
    left: text('خرج من الجلسة', 'Left the session'),
  }[status];
  const hidden = !sharing
    ? text('مش بيشارك عدد المجموعات اللي خلّصها', 'The number of sets is private')
    : isSharing
      ? text('لسه مفيش مجموعات في التمرين', 'No sets yet')
      : text(
          'صاحبك بيشارك عدد المجموعات اللي خلّصها. شارك انت كمان عشان كل واحد فيكم يشوف التاني خلّص كام.',
          "Your friend shares how many sets they've done. Share yours too, and you'll see each other's.",
        );
  const heading = `${isolated(displayName)} · ${standing}`;
  return (
    <View style={{ gap: 6 }}>
      <Row>
        <View style={{ flex: 1 }}>
          <Label weight="medium">{heading}</Label>
          {progress ? (
            <Label subtle size={13}>
              {progressText(progress)}
            </Label>
          ) : (
            status === 'joined' && (
              <Label subtle size={13}>
                {hidden}
              </Label>
            )
          )}
        </View>
        {onCheer && (
          <Button compact secondary title={cheer} label={labelFor(cheer, displayName)} onPress={onCheer} />
        )}
      </Row>
      {progress && (
        <ProgressBar
          height={5}
          value={progress.setsPlanned === 0 ? 0 : progress.setsDone / progress.setsPlanned}
          color={progress.finished ? success : primary}
        />
      )}
    </View>
  );
}

import { MS_PER_DAY } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import type { CareLink } from '../../../domain/cloud/community/snapshot';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { formatDate } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { track } from '../../../ui/telemetry';
import { isolated } from '../../../ui/text/isolated';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import type { FriendsData } from '../friends-data';
import { useSharedLine } from './share-texts';

export type CaredForCardProps = Pick<FriendsData, 'busy' | 'act' | 'now'> & { readonly link: CareLink };

/** Somebody on whom the user checks, or who asks for it. */
export function CaredForCard({ link, busy, act, now }: CaredForCardProps) {
  const { text } = useDisplay();
  const { error } = useTheme();
  const { userId, displayName, status, summary } = link;
  return (
    <Section style={summary?.redFlag && { borderWidth: 1.5, borderColor: error }}>
      <Label bold literal size={17}>
        {displayName}
      </Label>
      {status === 'pending' ? (
        <Request link={link} busy={busy} act={act} />
      ) : (
        <>
          <Status link={link} now={now} />
          <Row style={{ flexWrap: 'wrap' }}>
            <Button
              compact
              icon="chatbubble-ellipses-outline"
              title={text('اطمن عليه', 'Ask how they are')}
              busy={busy}
              onPress={() => {
                track('caregiver_action', { action: 'check_in' });
                act({ action: 'careCheckIn', userId });
              }}
            />
            <TextLink
              role="button"
              tone="muted"
              title={text('وقّف المتابعة', 'Stop checking on them')}
              onPress={() => {
                track('caregiver_action', { action: 'leave' });
                act({ action: 'careLeave', userId });
              }}
            />
          </Row>
        </>
      )}
    </Section>
  );
}

function Request({ link, busy, act }: Omit<CaredForCardProps, 'now'>) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const sharedLine = useSharedLine();
  const { id, displayName, share } = link;
  const respond = (accept: boolean) => {
    track('caregiver_action', { action: accept ? 'accept' : 'decline' });
    act({ action: 'careRespond', id, accept });
  };
  return (
    <>
      <Label>
        {filled(
          '{displayName} عايزك تطمن على تمرينه وعلى حالته في وضع العناية.',
          "{displayName} asked you to check on their training and on how they're doing in Care mode.",
          { displayName: isolated(displayName) },
        )}
      </Label>
      <Label subtle size={14}>
        {sharedLine(share, 'me')}
      </Label>
      <Row>
        <Button
          compact
          style={{ flex: 1 }}
          title={text('موافق', 'Accept')}
          busy={busy}
          onPress={() => respond(true)}
        />
        <Button
          compact
          secondary
          style={{ flex: 1 }}
          title={text('ارفض', 'Decline')}
          busy={busy}
          onPress={() => respond(false)}
        />
      </Row>
    </>
  );
}

function Status({ link, now }: Pick<CaredForCardProps, 'link' | 'now'>) {
  const { share, summary, updatedAt } = link;
  const displayName = isolated(link.displayName);
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const lastWorkout = useLastWorkout();
  const timezone = useAppState((state) => state.timezone);
  const trend = summary?.painTrend;
  const lines = [
    summary && lastWorkout(summary, now),
    trend === 'better' &&
      text('الألم اللي بيسجّله في وضع العناية بيقل.', 'The pain they log in Care mode is easing.'),
    trend === 'worse' &&
      text(
        'الألم اللي بيسجّله في وضع العناية بيزيد. ممكن تقترح عليه يروح لدكتور.',
        'The pain they log in Care mode is getting worse. You could ask whether they want to see a doctor.',
      ),
    trend === 'same' &&
      text(
        'الألم اللي بيسجّله في وضع العناية زي الأول تقريباً.',
        'The pain they log in Care mode is about the same as before.',
      ),
    share.inactivityDays &&
      filled(
        'لو عدّى {days} من غير تمرين ولا خبر من {displayName}، هيوصلك تنبيه.',
        "We'll tell you if there's no workout or news from {displayName} for {days}.",
        { days: countMessage('days', share.inactivityDays, locale), displayName },
      ),
    !summary &&
      filled('لسه مفيش أخبار من {displayName}.', 'No news from {displayName} yet.', { displayName }),
    summary && updatedAt && `${text('آخر تحديث', 'Updated')} ${formatDate(updatedAt, locale, timezone)}`,
  ];
  return (
    <>
      {summary?.redFlag && (
        <Notice
          strong
          tone="error"
          text={filled(
            'فيه علامة تحذير اتسجّلت عند {displayName} في وضع العناية، فوقّفنا تمارين العناية. كلّمه واطمن عليه. لو الأعراض شديدة أو ظهرت فجأة، لازم يكلّم الإسعاف أو يروح الطوارئ.',
            '{displayName} reported a warning sign in Care mode, so their care exercises are paused. Call and ask how they are. If the symptoms are severe or sudden, they should call emergency services or go to an emergency department.',
            { displayName },
          )}
        />
      )}
      {lines.map(
        (line) =>
          line && (
            <Label key={line} subtle size={14}>
              {line}
            </Label>
          ),
      )}
    </>
  );
}

/** Nothing where the person doesn't share it. */
function useLastWorkout() {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  return ({ lastActiveAt, sessionsThisWeek = 0 }: NonNullable<CareLink['summary']>, now: number) => {
    if (lastActiveAt === undefined) return undefined;
    if (lastActiveAt === null) return text('لسه مفيش تمارين.', 'No workouts yet.');
    const days = Math.max(0, Math.floor((now - Date.parse(lastActiveAt)) / MS_PER_DAY));
    const when =
      days === 0
        ? text('النهارده', 'today')
        : filled('من {days}', '{days} ago', { days: countMessage('days', days, locale) });
    return filled(
      'آخر تمرين: {when} · في آخر ٧ أيام: {count}',
      'Last workout: {when} · {count} in the last 7 days',
      {
        when,
        count: sessionsThisWeek,
      },
    );
  };
}

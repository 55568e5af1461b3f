import type { PingReply } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import type { Ping } from '../../../domain/cloud/community/snapshot';
import { Button } from '../../../ui/controls/Button';
import { Row } from '../../../ui/layout/Row';
import type { Act } from '../friends-data';

/** A time that was planned can't be half an hour from now. */
const REPLIES: Readonly<Record<Ping['kind'], readonly PingReply[]>> = {
  now: ['in', '30min', 'not_today'],
  planned: ['in', 'not_today'],
};

export function useReplyLabel(): (reply: PingReply, kind: Ping['kind']) => string {
  const { text } = useDisplay();
  return (reply, kind) => {
    if (reply === 'in') return text('أنا جاي', "I'm in");
    if (reply === '30min') return text('كمان ٣٠ دقيقة', 'In 30 min');
    return kind === 'planned' ? text('مش هقدر', "I can't") : text('مش النهارده', 'Not today');
  };
}

export type ReplyChipsProps = {
  readonly ping: Ping;
  readonly act: Act;
  /** "I'm in" is the loudest of the page. */
  readonly loud?: boolean | undefined;
};

/** The answers to an invitation. */
export function ReplyChips({ ping, act, loud = false }: ReplyChipsProps) {
  const label = useReplyLabel();
  return (
    <Row wrap>
      {REPLIES[ping.kind].map((reply) => (
        <Button
          key={reply}
          compact
          style={{ flexGrow: 1 }}
          secondary={!loud || reply !== 'in'}
          title={label(reply, ping.kind)}
          onPress={() => act({ action: 'reply', id: ping.id, reply })}
        />
      ))}
    </Row>
  );
}

import type { PingReply } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import type { Ping } from '../../../domain/cloud/community/snapshot';
import { Button } from '../../../ui/controls/Button';
import { Row } from '../../../ui/layout/Row';
import type { Act } from '../friends-data';

const REPLIES = ['in', '30min', 'not_today'] as const satisfies readonly PingReply[];

export function useReplyLabel(): (reply: PingReply) => string {
  const { text } = useDisplay();
  const labels = {
    in: text('أنا جاي', "I'm in"),
    '30min': text('كمان ٣٠ دقيقة', 'In 30 min'),
    not_today: text('مش النهارده', 'Not today'),
  };
  return (reply) => labels[reply];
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
      {REPLIES.map((reply) => (
        <Button
          key={reply}
          compact
          style={{ flexGrow: 1 }}
          secondary={!loud || reply !== 'in'}
          title={label(reply)}
          onPress={() => act({ action: 'reply', id: ping.id, reply })}
        />
      ))}
    </Row>
  );
}

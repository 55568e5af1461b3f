import { useDisplay } from '../../../display/display-context';
import { TextLink } from '../../../ui/controls/TextLink';
import { Row } from '../../../ui/layout/Row';
import type { Act } from '../friends-data';

export type KeepAwayProps = {
  readonly act: Act;
  readonly userId: string;
  readonly onBlock?: (() => void) | undefined;
  /** It stands under each of several people, who are no threat for that. */
  readonly quiet?: boolean | undefined;
};

/** What helps against somebody who is a nuisance. */
export function KeepAway({ act, userId, onBlock, quiet = false }: KeepAwayProps) {
  const { text } = useDisplay();
  const tone = quiet ? 'muted' : 'error';
  return (
    <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
      <TextLink
        role="button"
        tone={tone}
        size={14}
        icon="ban"
        title={text('حظر', 'Block')}
        onPress={() => {
          onBlock?.();
          act({ action: 'block', userId, blocked: true });
        }}
      />
      <TextLink
        role="button"
        tone={tone}
        size={14}
        icon="flag-outline"
        title={text('بلّغ عن مضايقة', 'Report harassment')}
        onPress={() => act({ action: 'report', userId, reason: 'harassment' })}
      />
    </Row>
  );
}

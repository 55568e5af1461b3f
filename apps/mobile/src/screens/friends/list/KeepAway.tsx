import { useDisplay } from '../../../display/display-context';
import type { Friend } from '../../../domain/cloud/community/snapshot';
import { TextLink } from '../../../ui/controls/TextLink';
import { Row } from '../../../ui/layout/Row';
import type { Act } from '../friends-data';
import { useLabelFor } from '../use-label-for';

export type KeepAwayProps = {
  readonly act: Act;
  readonly person: Friend;
  readonly onBlock?: (() => void) | undefined;
  /** It stands under each of several people, who are no threat for that. */
  readonly quiet?: boolean | undefined;
};

/** What helps against somebody who is a nuisance. */
export function KeepAway({ act, person: { userId, displayName }, onBlock, quiet = false }: KeepAwayProps) {
  const { text } = useDisplay();
  const labelFor = useLabelFor();
  const block = text('حظر', 'Block');
  const report = text('بلّغ عن مضايقة', 'Report harassment');
  const tone = quiet ? 'muted' : 'error';
  return (
    <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
      <TextLink
        role="button"
        tone={tone}
        size={14}
        icon="ban"
        title={block}
        label={labelFor(block, displayName)}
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
        title={report}
        label={labelFor(report, displayName)}
        onPress={() => act({ action: 'report', userId, reason: 'harassment' })}
      />
    </Row>
  );
}

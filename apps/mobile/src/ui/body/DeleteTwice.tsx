import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { TextLink } from '../controls/TextLink';
import { Row } from '../layout/Row';

export type DeleteTwiceProps = {
  /** Of the first press. */
  readonly title: string;
  /** What a screen reader says in place of the title: what would go. */
  readonly label?: string | undefined;
  /** It has been pressed. */
  readonly isAsked: boolean;
  readonly onAsk: (isAsked: boolean) => void;
  readonly onDelete: () => void;
};

/** Deletes what it stands beside, once the user has said so a second time. */
export function DeleteTwice({ title, label, isAsked, onAsk, onDelete }: DeleteTwiceProps) {
  const { text } = useDisplay();
  if (!isAsked) {
    return (
      <TextLink
        role="button"
        tone="error"
        size={14}
        title={title}
        label={label}
        onPress={() => onAsk(true)}
      />
    );
  }
  return (
    <Row wrap>
      <Button compact secondary title={text('لأ', 'Keep')} onPress={() => onAsk(false)} />
      <Button compact variant="danger" title={text('امسح', 'Delete')} onPress={onDelete} />
    </Row>
  );
}

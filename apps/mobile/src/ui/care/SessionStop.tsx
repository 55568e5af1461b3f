import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { Notice } from '../controls/Notice';
import { TextLink } from '../controls/TextLink';
import { AmbulanceCall } from './AmbulanceCall';

export type SessionStopProps = {
  readonly onEnd: () => void;
  /** The user has only just told the sign, here. */
  readonly onMistake?: (() => void) | undefined;
};

/** Ends the running workout after a warning sign. */
export function SessionStop({ onEnd, onMistake }: SessionStopProps) {
  const { text } = useDisplay();
  return (
    <Notice
      calm
      strong
      tone="error"
      text={text(
        'وقّف الجلسة. الأعراض الجديدة دي لازم دكتور يشوفها. لو شديدة أو جت فجأة، كلّم الإسعاف (١٢٣ في مصر) أو روح الطوارئ. وضع العناية متوقف لحد ما تجاوب أسئلة الأمان تاني.',
        "Stop this session. A new symptom like this needs a doctor. If it's severe or sudden, call emergency services (123 in Egypt) or go to an emergency department. Care mode stays paused until you answer the safety questions again.",
      )}
    >
      <Button icon="stop" title={text('اقفل الجلسة', 'End session')} onPress={onEnd} />
      <AmbulanceCall />
      {onMistake && (
        <TextLink
          role="button"
          tone="muted"
          title={text('دوست بالغلط؟ ارجع للسؤال', 'Tapped by mistake? Back to the question')}
          onPress={onMistake}
        />
      )}
    </Notice>
  );
}

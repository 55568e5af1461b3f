import { useDisplay } from '../../display/display-context';
import { Button } from '../controls/Button';
import { Notice } from '../controls/Notice';
import { AmbulanceCall } from './AmbulanceCall';

/** Ends the running workout after a warning sign. */
export function SessionStop({ onEnd }: { readonly onEnd: () => void }) {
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
    </Notice>
  );
}

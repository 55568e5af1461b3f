/*
 * Shows the notice that tells the user to stop, with a button to end the session and a way to call
 * an ambulance. Ending is left to the caller through onEnd. Taking the sign back changes the
 * stored state instead and does not call onEnd; the link for it depends on the check-in of this
 * same session.
 */
import { careCheckInFor } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { withoutSign } from '../../domain/training/care/setup-sign';
import { useAppActions, useAppState } from '../../store/app-context';
import { Button } from '../controls/Button';
import { Notice } from '../controls/Notice';
import { TextLink } from '../controls/TextLink';
import { isSaved } from '../plan/is-saved';
import { AmbulanceCall } from './AmbulanceCall';

export type SessionStopProps = {
  readonly sessionId: string;
  readonly onEnd: () => void;
};

/** Ends the running workout after a warning sign. One that was told here by a slip of the finger can be taken back. */
export function SessionStop({ sessionId, onEnd }: SessionStopProps) {
  const { text } = useDisplay();
  const { update } = useAppActions();
  // Without a check-in for this session the optional chain gives undefined, and the comparison
  // makes it false; a stop that came from elsewhere then has no link to take it back.
  const wasToldHere = useAppState((state) => careCheckInFor(state, sessionId)?.redFlag === true);
  const takeBack = () => {
    isSaved(update((state) => withoutSign(state, sessionId)));
  };
  return (
    <Notice
      calm
      strong
      tone="error"
      text={text(
        'وقّف الجلسة. الأعراض الجديدة دي لازم دكتور يشوفها. لو شديدة أو جت فجأة، كلّم الإسعاف (١٢٣ في مصر) أو روح الطوارئ. وضع العناية متوقف لحد ما تجاوب على أسئلة الأمان تاني.',
        "Stop this session. A new symptom like this needs a doctor. If it's severe or sudden, call emergency services (123 in Egypt) or go to an emergency department. Care mode stays paused until you answer the safety questions again.",
      )}
    >
      <Button icon="stop" title={text('اقفل الجلسة', 'End session')} onPress={onEnd} />
      <AmbulanceCall />
      {wasToldHere && (
        <TextLink
          role="button"
          tone="muted"
          title={text('دُست بالغلط؟ ارجع للسؤال', 'Tapped by mistake? Back to the question')}
          onPress={takeBack}
        />
      )}
    </Notice>
  );
}

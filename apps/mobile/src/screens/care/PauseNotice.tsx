import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import { AmbulanceCall } from '../../ui/care/AmbulanceCall';
import { Notice } from '../../ui/controls/Notice';

/** A warning sign was reported, and no doctor has cleared the user since. */
export function PauseNotice({ children }: { readonly children?: ReactNode }) {
  const { text } = useDisplay();
  return (
    <Notice
      calm
      strong
      tone="error"
      text={text(
        'قلت إن عندك أعراض جديدة، فوقّفنا وضع العناية مؤقتاً. لو شديدة أو جت فجأة، كلّم الإسعاف (١٢٣ في مصر) أو روح الطوارئ. ولو مش كده، روح لدكتور قبل ما تكمّل.',
        "You reported a new symptom, so Care mode is paused. If it's severe or sudden, call emergency services (123 in Egypt) or go to an emergency department. If not, see a doctor before you carry on.",
      )}
    >
      {children}
      <AmbulanceCall />
    </Notice>
  );
}

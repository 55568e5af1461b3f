import type { ChooseText } from '@velmo/contracts';
import { type ReasonToken, renderReasonTokens } from '@velmo/training-engine';

/** Reasons as the user reads them, one text each. The engine knows them in Egyptian Arabic and English alone. */
export function reasonLines(reasons: readonly ReasonToken[], text: ChooseText): string[] {
  const english = renderReasonTokens(reasons, 'en');
  return renderReasonTokens(reasons, 'ar').map((arabic, place) => text(arabic, english[place] ?? arabic));
}

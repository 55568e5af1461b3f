/*
 * Turns the photo issues of a result into a wrapping row of pills, with the wording taken from
 * ISSUE_TEXT.
 */
import type { PhysiqueCheckResult } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { ISSUE_TEXT } from '../../domain/progress/physique/physique-texts';
import { QuietPill } from '../../ui/controls/QuietPill';
import { Row } from '../../ui/layout/Row';

export function PhotoIssues({ issues }: { readonly issues: PhysiqueCheckResult['photoIssues'] }) {
  const { name } = useDisplay();
  // Renders nothing at all, so that no empty row takes up a gap in the parent.
  if (issues.length === 0) return null;
  return (
    <Row wrap>
      {issues.map((issue) => (
        <QuietPill key={issue} title={name(ISSUE_TEXT[issue])} />
      ))}
    </Row>
  );
}

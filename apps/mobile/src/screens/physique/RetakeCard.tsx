import type { PhysiqueCheckResult } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { Section } from '../../ui/controls/Section';
import { Label } from '../../ui/text/Label';
import { PhotoIssues } from './PhotoIssues';

/** Says why photos couldn't be read. They are still there, so that one pose can be taken anew. */
export function RetakeCard({ result }: { readonly result: PhysiqueCheckResult }) {
  const { text } = useDisplay();
  return (
    <Section role="alert" aria-live="polite">
      <Label weight="semibold" size={17}>
        {text('الصور محتاجة تتعاد', 'Take these photos again')}
      </Label>
      <Label>{result.summary}</Label>
      <PhotoIssues issues={result.photoIssues} />
      <Label subtle size={14}>
        {text('الصور دي ما اتحفظتش مع صور المتابعة.', "These photos weren't saved as a check-in.")}
      </Label>
    </Section>
  );
}

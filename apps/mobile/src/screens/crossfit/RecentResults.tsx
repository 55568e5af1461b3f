import type { WodScore } from '@velmo/contracts';
import { benchmarkById, TIER_NAMES, WOD_FORMAT_NAMES } from '@velmo/training-engine';
import { useDisplay } from '../../display/display-context';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useScoreText } from './use-score-text';

const MOST = 5;

/** `scores` begin with the oldest. */
export function RecentResults({ scores }: { readonly scores: readonly WodScore[] }) {
  const { name, text } = useDisplay();
  const resultOf = useScoreText();
  if (scores.length === 0) return null;
  const lineOf = (score: WodScore) => `${resultOf(score)} • ${name(TIER_NAMES[score.tier])}`;
  const titleOf = ({ benchmarkId, format }: WodScore) => {
    if (benchmarkId === undefined) return name(WOD_FORMAT_NAMES[format]);
    const benchmark = benchmarkById(benchmarkId);
    return benchmark ? name(benchmark.name) : benchmarkId;
  };
  return (
    <>
      <SectionTitle size={20} title={text('آخر النتايج', 'Recent results')} />
      <Section>
        {scores
          .slice(-MOST)
          .reverse()
          .map((score) => (
            <Row key={score.id} style={{ flexWrap: 'wrap', justifyContent: 'space-between', gap: 4 }}>
              <Label weight="medium" style={{ flexShrink: 1 }}>
                {titleOf(score)}
              </Label>
              <Label subtle size={14}>
                {lineOf(score)}
              </Label>
            </Row>
          ))}
      </Section>
    </>
  );
}

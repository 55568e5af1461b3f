/*
 * Lists muscles by their average weekly sets, the most trained first, each with bars for its
 * weeks, its target, an arrow and a word for its level. GrowthDoseCard sorts the list and cuts it
 * to the first few until the user unfolds it, and Dose turns one entry into its two lines. The
 * figures arrive ready made, so nothing is averaged here.
 */
import { muscleText } from '@velmo/exercise-catalog';
import { countMessage, number } from '@velmo/localisation';
import { type MuscleDoseTrend, STIMULUS_TEXT } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../../display/display-context';
import { MiniBars } from '../../../../ui/charts/MiniBars';
import { ExpandLink } from '../../../../ui/controls/ExpandLink';
import { Row } from '../../../../ui/layout/Row';
import { Label } from '../../../../ui/text/Label';
import { useFilledText } from '../../../../ui/text/use-filled-text';

/**
 * The link to unfold appears only above this number: with exactly 5 muscles everything is on show
 * already.
 */
const FIRST = 5;
const ARROWS = { up: '↗', down: '↘', flat: '→' } as const;

/** The hard sets that each muscle gets a week. */
export function GrowthDoseCard({ doses }: { readonly doses: readonly MuscleDoseTrend[] }) {
  const { text } = useDisplay();
  const [isOpen, setIsOpen] = useState(false);
  if (doses.length === 0) return null;
  // Copied first, because sort changes an array in place and this one belongs to the caller. Equal
  // averages fall back to the muscle id, so the rows don't change places when the input order
  // does.
  const ordered = [...doses].sort((a, b) => b.recentAvg - a.recentAvg || (a.muscle < b.muscle ? -1 : 1));
  return (
    <>
      <Label bold size={17} role="heading">
        {text('كل عضلة اشتغلت قد إيه (تقدير)', 'How much each muscle worked (estimate)')}
      </Label>
      {ordered.slice(0, isOpen ? undefined : FIRST).map((dose) => (
        <Dose key={dose.muscle} dose={dose} />
      ))}
      {doses.length > FIRST && (
        <ExpandLink
          atStart
          size={14}
          isOpen={isOpen}
          title={isOpen ? text('اعرض أقل', 'Show less') : text('كل العضلات', 'All muscles')}
          onToggle={setIsOpen}
        />
      )}
      <Label subtle size={13}>
        {text(
          'المجموعات الأساسية في الأسبوع (متوسط آخر ٤ أسابيع). ده شغل العضلة، مش قياس لحجمها.',
          'Working sets a week, on average over 4 weeks. They show how much you train a muscle, not how big it is.',
        )}
      </Label>
    </>
  );
}

function Dose({ dose }: { readonly dose: MuscleDoseTrend }) {
  const { locale, name } = useDisplay();
  const filled = useFilledText();
  const { muscle, weekly, recentAvg, target, level, direction } = dose;
  const perWeek = filled('{sets} في الأسبوع', '{sets} a week', {
    sets: countMessage('sets', recentAvg, locale),
  });
  // Begins with a space because the pieces below are joined without a separator. A target of 0
  // leaves this piece out. With target 10 and direction up, the line runs: average, target in
  // brackets, ↗, level.
  const aim = filled(' (الهدف {target})', ' (target {target})', { target: number(target, locale, 1) });
  return (
    <View style={{ gap: 2 }}>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label size={15} weight="medium" style={{ flexShrink: 1 }}>
          {name(muscleText(muscle))}
        </Label>
        <MiniBars highlightLast width={84} height={26} values={weekly} />
      </Row>
      <Label subtle size={13}>
        {[perWeek, target > 0 && aim, ` ${ARROWS[direction]} · `, name(STIMULUS_TEXT[level])]}
      </Label>
    </View>
  );
}

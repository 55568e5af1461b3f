import type { LocalizedText } from '@velmo/contracts';
import { eventsOfUser, performedSets } from '@velmo/training-engine';
import { type ComponentType, useDeferredValue, useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { isBodySpared } from '../../../domain/person/body/pregnancy';
import { useAppState } from '../../../store/app-context';
import { Chip } from '../../../ui/controls/Chip';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { Strip } from '../../../ui/list/Strip';
import { OneByOne } from '../../../ui/OneByOne';
import { Label } from '../../../ui/text/Label';
import { useTimeOf } from '../../../ui/use-time-of';
import { MusclesSection } from './muscles/MusclesSection';
import { RecordsSection } from './RecordsSection';
import { RankSection } from './rank/RankSection';
import { type StrengthSectionProps, strengthFields } from './strength-state';
import { TrendsSection } from './trends/TrendsSection';

type StrengthPart = {
  readonly id: 'rank' | 'records' | 'trends' | 'muscles';
  readonly title: LocalizedText;
  readonly Body: ComponentType<StrengthSectionProps>;
};

const SECTIONS: readonly StrengthPart[] = [
  { id: 'rank', title: { ar: 'الرانك', en: 'Rank' }, Body: RankSection },
  { id: 'records', title: { ar: 'الأرقام', en: 'Records' }, Body: RecordsSection },
  { id: 'trends', title: { ar: 'الاتجاه', en: 'Trends' }, Body: TrendsSection },
  { id: 'muscles', title: { ar: 'العضلات', en: 'Muscles' }, Body: MusclesSection },
];

/** All about lifting: how strong the user is, what was the best, and where each lift and muscle is going. */
export function StrengthSegment() {
  const { name, text } = useDisplay();
  const [chosen, choose] = useState<StrengthPart['id']>();
  // What a tap changes is drawn first: the figures follow.
  const state = useDeferredValue(useAppState(strengthFields));
  const now = useTimeOf(state);
  // Lighter loads are right in a pregnancy: nobody is told that a lift falls behind.
  const areTrendsPaused = useAppState(isBodySpared);
  const sections = inOrder(state).filter(({ id }) => id !== 'trends' || !areTrendsPaused);
  return (
    <>
      <Strip
        role="tablist"
        bleed={20}
        label={text('القوة', 'Strength')}
        chosen={sections.findIndex(({ id }) => id === chosen) + 1}
      >
        <Chip role="tab" title={text('الكل', 'All')} selected={!chosen} onPress={() => choose(undefined)} />
        {sections.map(({ id, title }) => (
          <Chip key={id} role="tab" title={name(title)} selected={id === chosen} onPress={() => choose(id)} />
        ))}
      </Strip>
      <OneByOne>
        <LogReader state={state} now={now} />
        {sections
          .filter(({ id }) => !chosen || id === chosen)
          .map(({ id, Body }) =>
            id === 'rank' && !chosen && !isForRanks(state) ? (
              <RankOffer key={id} onPress={() => choose(id)} />
            ) : (
              <Body key={id} state={state} now={now} />
            ),
          )}
      </OneByOne>
    </>
  );
}

/** Whoever has no barbell, and has lifted none, meets the ranks that take one only when they ask for them. */
const isForRanks = ({ equipment, sets }: StrengthSectionProps['state']): boolean =>
  equipment.availability.barbell === 'present' ||
  sets.some(({ load }) => load.semantics === 'barTotal' && load.value);

const inOrder = (state: StrengthSectionProps['state']): readonly StrengthPart[] =>
  isForRanks(state) ? SECTIONS : [...SECTIONS.slice(1), ...SECTIONS.slice(0, 1)];

function RankOffer({ onPress }: { readonly onPress: () => void }) {
  const { text } = useDisplay();
  return (
    <Section>
      <Label subtle size={14}>
        {text(
          'رانك القوة بيتحسب من تمارين البار، وخطتك ماشية عادي من غير رانك.',
          'We calculate your strength rank from barbell lifts. Your plan works without a rank.',
        )}
      </Label>
      <TextLink role="button" size={14} title={text('وريني الرانك', 'Show the rank')} onPress={onPress} />
    </Section>
  );
}

/** All sections begin with the folded log: it is made before the first of them, which has enough to do. */
function LogReader({ state: { id, sets }, now }: StrengthSectionProps) {
  performedSets(eventsOfUser(sets, id), now);
  return null;
}

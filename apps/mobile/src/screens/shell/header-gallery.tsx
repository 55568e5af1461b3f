import { useState } from 'react';
import type { WhyId } from '../../domain/guide/why-catalog';
import { initialState } from '../../state/initial-state';
import { sampleSession, sampleSet } from '../../state/samples';
import { Section } from '../../ui/controls/Section';
import { Specimens } from '../../ui/gallery/Specimens';
import { useSample } from '../../ui/gallery/use-sample';
import { WhyExplanation } from '../../ui/guide/WhyExplanation';
import { Row } from '../../ui/layout/Row';
import { AskKivo } from '../../ui/tab-header/AskKivo';
import { useEngagementWhy } from '../../ui/tab-header/EngagementWhySheet';
import { StatChips } from '../../ui/tab-header/StatChips';
import { TabHeader } from '../../ui/tab-header/TabHeader';
import { SampleStore } from '../developer/SampleStore';

const nothing = () => {};

export function HeaderGallery() {
  const sample = useSample();
  return (
    <SampleStore changes={YEARS_OF_TRAINING}>
      <Specimens name="On top of the tabs">
        <TabHeader testID="header.home" />
        <TabHeader testID="header.food" title={sample('Food', 'الأكل')} why="gems" />
        <TabHeader testID="header.long" title={sample('Your progress', 'تقدّمك في التمرين')} why="gems" />
      </Specimens>
      <Specimens name="The coach has a suggestion">
        <Row style={{ justifyContent: 'space-between', gap: 8 }}>
          <AskKivo suggestion testID="header.ask" />
          <StatChips testID="header.chips" onOpen={nothing} />
        </Row>
      </Specimens>
      <Specimens name="Where the numbers come from">
        <EngagementWhy />
      </Specimens>
    </SampleStore>
  );
}

function EngagementWhy() {
  const [id, setId] = useState<WhyId>('level');
  return (
    <Section>
      <WhyExplanation
        {...useEngagementWhy()}
        id={id}
        title=""
        onSelect={setId}
        onOk={nothing}
        onClose={nothing}
      />
    </Section>
  );
}

const WORKOUTS = Array.from({ length: 240 }, (_, number) => number);
const YEARS_OF_TRAINING = {
  profile: { ...initialState().profile, id: sampleSet(0).userId },
  sessions: WORKOUTS.map((number) => sampleSession(number)),
  sets: WORKOUTS.map((number) => sampleSet(number, number)),
};

/*
 * Shows the tab headers, the coach's button with the stat chips, and the explanation of the
 * numbers as specimens side by side. All of them sit inside one SampleStore, which is given years
 * of made-up training as its changes. The handlers do nothing, except that choosing a number
 * switches its explanation.
 */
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
  // The function itself goes to useState, not its result: the 2,400 sessions and sets are built at
  // the first render, and later renders pass on the same object.
  const [years] = useState(yearsOfTraining);
  return (
    <SampleStore changes={years}>
      <Specimens name="On top of the tabs">
        <TabHeader testID="header.home" />
        <TabHeader testID="header.food" title={sample('Food', 'الأكل')} why="gems" />
        <TabHeader testID="header.long" title={sample('Your progress', 'تقدّمك في التمرين')} why="gems" />
      </Specimens>
      <Specimens name="The coach has a suggestion">
        <Row wrap style={{ justifyContent: 'space-between' }}>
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

/**
 * A component of its own, so that its hook runs below SampleStore and not beside it.
 */
function EngagementWhy() {
  const [id, setId] = useState<WhyId>('level');
  return (
    <Section>
      <WhyExplanation {...useEngagementWhy()} id={id} onSelect={setId} onOk={nothing} onClose={nothing} />
    </Section>
  );
}

/** Every day since 2021: the numbers are as wide as they get. */
function yearsOfTraining() {
  // Numbers 0 to 2399 give one session and one set each. The profile takes its id from a sample
  // set's user, so that the training and the profile belong to the same person.
  const workouts = Array.from({ length: 2400 }, (_, number) => number);
  return {
    profile: { ...initialState().profile, id: sampleSet(0).userId },
    sessions: workouts.map((number) => sampleSession(number)),
    sets: workouts.map((number) => sampleSet(number, number)),
  };
}

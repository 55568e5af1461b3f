/*
 * Explains how to judge a portion, in three ways that the user switches between. The chosen id
 * picks a component from a table, and that component lists its steps or measures from the guide
 * texts and the nutrition package. Where the user came from arrives as a route parameter; it is
 * reported to telemetry and decides whether a way back to the food is offered.
 */
import { HAND_MEASURES, HOUSEHOLD_MEASURES, VISUAL_COMPARISONS } from '@velmo/nutrition';
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { Button } from '../../../ui/controls/Button';
import { Pill } from '../../../ui/controls/Pill';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { Segmented } from '../../../ui/controls/Segmented';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { Row } from '../../../ui/layout/Row';
import { goBack } from '../../../ui/open-path';
import { NavTitle } from '../../../ui/page/NavTitle';
import { Page } from '../../../ui/page/Page';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { BALANCED_PLATE, BREAD_NOTE, HAND_NOTE, SCALE_STEPS } from './guide-texts';
import { NumberedSteps } from './NumberedSteps';

/**
 * Icons by the id of a hand measure. The tip of the thumb shares the icon of the thumb, and an id
 * without an entry falls back to 'hand' where the list is drawn, so a new measure still gets a
 * picture.
 */
const HAND_ICONS: Readonly<Record<string, string>> = {
  fist: 'fist',
  cupped_hand: 'cupped_hand',
  thumb: 'thumb',
  thumb_tip: 'thumb',
};

/** Three ways to judge how much is on the plate. */
export function PortionGuide() {
  const { text } = useDisplay();
  // A link without a source counts as coming from the menu, and then there is no button back.
  const { source = 'menu' } = useLocalSearchParams<{ source?: string }>();
  const [way, setWay] = useState<keyof typeof WAYS>('scale');
  // Runs after the first render and again only if the source changes, so switching between the
  // ways isn't reported as another opening.
  useEffect(() => track('portion_guide_opened', { source }), [source]);
  // The capital letter matters: JSX takes a lower-case name for a built-in element, not for a
  // component held in a variable.
  const Way = WAYS[way];
  return (
    <Page edges={['bottom', 'left', 'right']} gap={14}>
      <NavTitle
        title={text('أقدّر الكمية إزاي؟', 'Measuring portions')}
        sub={text('بالميزان، أو بالكوباية والمعلقة، أو بإيدك', 'With a scale, cups and spoons, or your hand')}
      />
      <Segmented
        options={[
          { id: 'scale', title: text('بالميزان', 'Scale') },
          { id: 'home', title: text('بالكوباية والمعلقة', 'Cup & spoon') },
          { id: 'hand', title: text('بإيدك', 'Your hand') },
        ]}
        value={way}
        onChange={setWay}
      />
      <Way />
      {source === 'food' && (
        <Button
          secondary
          icon="arrow-back"
          mirrorIcon
          title={text('رجوع للأكلة', 'Back to the food')}
          onPress={() => goBack('/food')}
        />
      )}
    </Page>
  );
}

/**
 * One section for each group of steps, keyed by its English title, so those titles must differ.
 */
function ByScale() {
  const { text } = useDisplay();
  return (
    <>
      <Row>
        <Pill tone="success" icon="checkmark-circle" title={text('أدق طريقة', 'Most accurate')} />
      </Row>
      {SCALE_STEPS.map((part) => (
        <Section key={part.title.en}>
          <NumberedSteps {...part} />
        </Section>
      ))}
    </>
  );
}

/**
 * The measures come from the nutrition package, while the note on bread is the app's own and
 * closes the list.
 */
function AtHome() {
  const { name } = useDisplay();
  return (
    <Section style={{ gap: 14 }}>
      {HOUSEHOLD_MEASURES.map(({ id, names, note }) => (
        <View key={id} style={{ gap: 2 }}>
          <Label weight="semibold">{name(names)}</Label>
          <Label subtle size={15}>
            {name(note)}
          </Label>
        </View>
      ))}
      <Label subtle size={14}>
        {name(BREAD_NOTE)}
      </Label>
    </Section>
  );
}

function ByHand() {
  // Both helpers are needed: name picks the language of a text that exists in a table, text that
  // of a pair written in place.
  const { name, text } = useDisplay();
  return (
    <>
      <Label subtle size={15}>
        {name(HAND_NOTE)}
      </Label>
      {HAND_MEASURES.map(({ id, names, describes }) => (
        <Section key={id} style={{ paddingVertical: 14 }}>
          <Row>
            <FoodBadge icon={HAND_ICONS[id] ?? 'hand'} />
            <View style={{ flex: 1, gap: 2 }}>
              <Label bold>{name(names)}</Label>
              <Label subtle size={15}>
                {name(describes)}
              </Label>
            </View>
          </Row>
        </Section>
      ))}
      <Section tone="raised">
        <NumberedSteps {...BALANCED_PLATE} />
      </Section>
      <SectionTitle size={19} title={text('مقارنات سهلة', 'Easy comparisons')} />
      <Section>
        {VISUAL_COMPARISONS.map((pair) => {
          // Joined into one string first, so the bullet and the words reach the label as a single
          // piece of text.
          const line = `• ${name(pair)}`;
          return (
            <Label key={pair.en} size={15}>
              {line}
            </Label>
          );
        })}
      </Section>
    </>
  );
}

/**
 * The keys have to match the ids of the options in the switch, and the state is typed by them. The
 * table can stand last because it is read at render, after the whole module has run.
 */
const WAYS = { scale: ByScale, home: AtHome, hand: ByHand };

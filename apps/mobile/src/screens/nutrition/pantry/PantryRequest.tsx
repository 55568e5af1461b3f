import { MAX_PANTRY_TEXT } from '@velmo/nutrition';
import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import {
  type PantryUnderstanding,
  withReading,
  withRequestRead,
} from '../../../domain/nutrition/planning/pantry';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { IconCircle } from '../../../ui/food/IconCircle';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import type { PantryPartProps } from './pantry-parts';
import { Understood } from './Understood';
import { useAiReading } from './use-ai-reading';

/** What is at home, in the user's own words. */
export function PantryRequest({ given, ...part }: PantryPartProps & { readonly given: string }) {
  const { pantry, onChange } = part;
  const { text } = useDisplay();
  const { error } = useTheme();
  const [request, setRequest] = useState(() => given.slice(0, MAX_PANTRY_TEXT));
  const ai = useAiReading((reading, source) => onChange((latest) => withReading(latest, reading, source)));
  const { understanding } = pantry;
  const isBlank = request.trim() === '';
  const understand = () => {
    Keyboard.dismiss();
    ai.clearError();
    onChange((latest) => withRequestRead(latest, request));
  };
  return (
    <Section>
      <Row>
        <IconCircle icon="chatbubble-ellipses" color="#34D399" size={40} />
        <Label bold size={17} role="heading" style={{ flex: 1 }}>
          {text('١. عندك إيه في البيت؟', '1. What do you have at home?')}
        </Label>
      </Row>
      <Field
        multiline
        aria-label={text('اكتب المكونات اللي عندك', 'Type the ingredients you have')}
        placeholder={text(
          'مثلاً: عندي رز وعدس وطماطم بس، عايز ٢٥ جرام بروتين',
          'e.g. I only have rice, lentils and tomatoes. I want 25 g of protein',
        )}
        maxLength={MAX_PANTRY_TEXT}
        value={request}
        onChangeText={setRequest}
        style={{ minHeight: 76, textAlignVertical: 'top' }}
      />
      <Row wrap>
        <Button
          compact
          secondary={pantry.basket.length > 0}
          icon="sparkles"
          testID="pantry.understand"
          title={text('خلّي فيلمو يقراه', 'Read what I wrote')}
          disabled={isBlank}
          onPress={understand}
        />
        {understanding && leavesDoubts(understanding) && ai.isReady && (
          <Button
            compact
            secondary
            icon="cloud-outline"
            testID="pantry.ask-ai"
            title={text('خلّي الـAI يقراه', 'Let AI read it')}
            busy={ai.busy}
            onPress={() => void ai.read(request)}
          />
        )}
      </Row>
      {ai.error !== '' && (
        <Label role="alert" color={error}>
          {ai.error}
        </Label>
      )}
      <View aria-live="polite">
        {understanding && <Understood {...part} understanding={understanding} />}
      </View>
    </Section>
  );
}

/** Whether another reader may make more of it. */
const leavesDoubts = ({ source, failed, added, unrecognized, ambiguous }: PantryUnderstanding): boolean =>
  source === 'local' && !failed && (added.length === 0 || unrecognized.length > 0 || ambiguous.length > 0);

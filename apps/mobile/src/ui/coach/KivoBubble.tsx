import { spokenLabel } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { MASCOT_NAME, type MascotMood } from '../../domain/basics/mascot-moods';
import { TextLink } from '../controls/TextLink';
import { useKivoOn } from '../guide/persona';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useSpokenFirst } from '../use-spoken-first';
import { Bubble } from './Bubble';
import { LitMascot } from './LitMascot';
import { type WhyAsk, WhyAskSheet } from './WhyAskSheet';

export type KivoBubbleProps = {
  readonly mood: MascotMood;
  readonly text: string;
  /** Offered under his words. */
  readonly why?: WhyAsk | undefined;
  /** The coach's width. */
  readonly size?: number | undefined;
  /** The page is new: a screen reader begins here. */
  readonly spokenFirst?: boolean | undefined;
  /** He answers what is chosen on the page: a screen reader says that at once. */
  readonly live?: boolean | undefined;
};

/** What the coach asks or says on a page of questions. It is the page's heading. */
export function KivoBubble({
  mood,
  text: words,
  why,
  size = 84,
  spokenFirst = false,
  live = false,
}: KivoBubbleProps) {
  const { largeMode, text } = useDisplay();
  const isKivoOn = useKivoOn();
  const [isAsking, setIsAsking] = useState(false);
  const question = useSpokenFirst(spokenFirst);
  return (
    <Row style={{ alignItems: 'flex-end', gap: 10 }}>
      {isKivoOn && <LitMascot mood={mood} size={largeMode ? 64 : size} interactive={false} />}
      <Bubble corner={isKivoOn ? 'bottom' : 'none'} style={{ flex: 1, gap: 0 }}>
        <View
          ref={question}
          accessible
          role="heading"
          aria-live={live ? 'polite' : undefined}
          aria-label={spokenLabel(`${text(MASCOT_NAME.ar, MASCOT_NAME.en)}: ${words}`)}
        >
          <Label size={largeMode ? 17 : 18} weight="semibold">
            {words}
          </Label>
        </View>
        {why && (
          <>
            <TextLink
              atStart
              role="button"
              icon="help-circle-outline"
              title={text('ليه بنسأل؟', 'Why we ask')}
              onPress={() => setIsAsking(true)}
            />
            <WhyAskSheet visible={isAsking} why={why} onClose={() => setIsAsking(false)} />
          </>
        )}
      </Bubble>
    </Row>
  );
}

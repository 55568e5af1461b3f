import { spokenLabel } from '@velmo/localisation';
import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { MASCOT_NAME, type MascotMood } from '../../domain/guide/mascot-moods';
import { TextLink } from '../controls/TextLink';
import { useKivoOn } from '../guide/persona';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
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
};

/** What the coach asks or says on a page of questions. It is the page's heading. */
export function KivoBubble({ mood, text: words, why, size = 84 }: KivoBubbleProps) {
  const { largeMode, text } = useDisplay();
  const isKivoOn = useKivoOn();
  const [isAsking, setIsAsking] = useState(false);
  return (
    <Row style={{ alignItems: 'flex-end', gap: 10 }}>
      {isKivoOn && <LitMascot mood={mood} size={largeMode ? 64 : size} interactive={false} />}
      <Bubble corner={isKivoOn ? 'bottom' : 'none'} style={{ flex: 1, gap: 0 }}>
        <Label
          size={largeMode ? 17 : 18}
          weight="semibold"
          role="heading"
          aria-label={spokenLabel(`${text(MASCOT_NAME.ar, MASCOT_NAME.en)}: ${words}`)}
        >
          {words}
        </Label>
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

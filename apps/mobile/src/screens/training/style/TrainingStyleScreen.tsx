import type { TrainingStyle } from '@velmo/contracts';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import { resolveTrainingStyle, STYLE_CARDS } from '../../../domain/training/style/style-cards';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Notice } from '../../../ui/controls/Notice';
import { RadioGroup } from '../../../ui/controls/RadioGroup';
import { KivoLine } from '../../../ui/guide/KivoLine';
import { Row } from '../../../ui/layout/Row';
import { goBack, linkTo } from '../../../ui/open-path';
import { DockedPage } from '../../../ui/page/DockedPage';
import { useTopWhenTold } from '../../../ui/page/use-top-when-told';
import { Label } from '../../../ui/text/Label';
import { StyleChoice } from './StyleChoice';
import { StyleConfirmSheet } from './StyleConfirmSheet';
import { STYLE_DETAILS } from './style-details';
import { useStyleChange } from './use-style-change';

/** The style that shapes the whole program. */
export function TrainingStyleScreen() {
  const { text } = useDisplay();
  const style = useAppState(({ profile }) => resolveTrainingStyle(profile));
  const { lastChange, told, choose, revert } = useStyleChange();
  const [asked, setAsked] = useState<{ readonly style: TrainingStyle; readonly isOpen: boolean }>();
  const close = () => setAsked((last) => last && { ...last, isOpen: false });
  const title = text('أسلوب التمرين', 'Training style');
  // The way back stands above the cards too.
  const scroller = useTopWhenTold(told);
  const finish =
    lastChange && lastChange.to !== 'weightlifting'
      ? linkTo(STYLE_DETAILS[lastChange.to].settings)
      : undefined;
  return (
    <DockedPage scrollerRef={scroller} gap={14} title={title} onBack={() => goBack('/training')}>
      <KivoLine
        text={text(
          'الأسلوب بيغيّر شكل البرنامج كله. تحب تمرين واحد بس بأسلوب تاني؟ غيّره من «تمرين النهارده».',
          "Style shapes your whole program. Want just one workout in another style? Change it under “Today's workout”.",
        )}
      />
      {told && <Notice tone={told.tone} text={text(told.text.ar, told.text.en)} />}
      {lastChange && (
        <Row wrap>
          <Button compact secondary icon="arrow-undo" title={text('تراجع', 'Undo')} onPress={revert} />
          {finish && (
            <Button
              compact
              secondary
              icon="settings"
              title={text('كمّل الإعداد', 'Finish setup')}
              onPress={finish}
            />
          )}
        </Row>
      )}
      <RadioGroup label={title} style={{ gap: 12 }}>
        {STYLE_CARDS.map((card) => (
          <StyleChoice
            key={card.id}
            card={card}
            isCurrent={card.id === style}
            onChoose={() => setAsked({ style: card.id, isOpen: true })}
          />
        ))}
      </RadioGroup>
      <Label subtle size={13}>
        {text(
          'تمارينك القديمة وتعبك محسوبين في كل الأساليب. تقدر ترجع في أي وقت، وفيه «تراجع» بعد كل تغيير.',
          'Your past workouts and your fatigue count in every style. You can switch back any time, and undo each change.',
        )}
      </Label>
      {asked && (
        <StyleConfirmSheet
          style={asked.style}
          visible={asked.isOpen}
          onConfirm={() => {
            close();
            return choose(asked.style);
          }}
          onClose={close}
        />
      )}
    </DockedPage>
  );
}

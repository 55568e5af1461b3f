import { number } from '@velmo/localisation';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { LitMascot } from '../../../ui/coach/LitMascot';
import { useSuggestions } from '../../../ui/coach/use-suggestions';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { useKivoOn } from '../../../ui/guide/persona';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { InfoSheet } from '../../../ui/page/InfoSheet';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/** What the coach would change, from the log. */
export function SuggestionsCard() {
  const { locale, name, text } = useDisplay();
  const { primary } = useTheme();
  const isKivoOn = useKivoOn();
  const suggestions = useSuggestions();
  const [isOpen, setIsOpen] = useState(false);
  const first = suggestions?.open[0];
  const waiting = suggestions?.open.filter(({ asksNothing }) => !asksNothing).length ?? 0;
  const count = waiting + (suggestions?.proposals.length ?? 0) + (suggestions?.offersLighterWeek ? 1 : 0);
  return (
    <Section>
      <Row>
        {isKivoOn ? (
          <LitMascot mood="think" size={44} interactive={false} animated={false} />
        ) : (
          <Icon name="bulb" size={26} color={primary} />
        )}
        <View style={{ flex: 1, gap: 2 }}>
          <Label bold size={17} role="heading">
            {text('اقتراحات كيفو', "Kivo's suggestions")}
          </Label>
          <Label subtle size={13}>
            {text('من سجلك، وانت اللي تقرر', 'Based on your log; you decide')}
          </Label>
        </View>
        {count > 0 && (
          <Label bold size={22} color={primary}>
            {number(count, locale)}
          </Label>
        )}
      </Row>
      {first && (
        <View style={{ gap: 2 }}>
          <Label weight="semibold">{name(first.title)}</Label>
          <Label subtle size={14}>
            {name(first.detail)}
          </Label>
        </View>
      )}
      {suggestions && !first && count === 0 && (
        <Label subtle size={14}>
          {text(
            'مفيش اقتراحات دلوقتي. أول ما يكون فيه حاجة تتغيّر هتلاقيها هنا.',
            "No suggestions right now. When something should change, you'll find it here.",
          )}
        </Label>
      )}
      <Row wrap style={{ justifyContent: 'space-between' }}>
        {first && <WhyLink label={text('ليه؟', 'Why?')} onPress={() => setIsOpen(true)} />}
        <Button
          compact
          iconAfter
          mirrorIcon
          variant="ghost"
          icon="arrow-forward"
          title={text('راجع الاقتراحات', 'See the suggestions')}
          onPress={linkTo('/recommendations')}
        />
      </Row>
      {first && (
        <InfoSheet
          visible={isOpen}
          onClose={() => setIsOpen(false)}
          title={name(first.title)}
          lines={[
            name(first.evidence),
            text(
              'دي مراجعة لسجلك، مش قياس لنمو العضل. مفيش حاجة بتتغيّر من غير موافقتك.',
              'A look at your log, not a measure of muscle growth. Nothing changes without your OK.',
            ),
          ]}
        />
      )}
    </Section>
  );
}

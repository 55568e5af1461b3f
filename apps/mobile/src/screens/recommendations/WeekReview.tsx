import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { WeeklyReview } from '../../domain/coach/review/weekly-review';
import { Chip } from '../../ui/controls/Chip';
import { Section } from '../../ui/controls/Section';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { askCoach } from './ask-coach';

/** How the week has gone, and what could come next. */
export function WeekReview({ review: { lines, nextSteps } }: { readonly review: WeeklyReview }) {
  const { name, text } = useDisplay();
  const { muted } = useTheme();
  return (
    <Section>
      <Row style={{ gap: 8 }}>
        <Icon name="calendar" size={20} color={muted} />
        <Label bold size={17} role="heading">
          {text('أسبوعك', 'Your week')}
        </Label>
      </Row>
      {lines.map((line) => (
        <Label key={line.en} size={15}>
          {name(line)}
        </Label>
      ))}
      {nextSteps.length > 0 && (
        <Label bold size={15}>
          {text('الخطوة الجاية', 'Next step')}
        </Label>
      )}
      {nextSteps.map((step) => {
        const draft = step.prompt ? askCoach(name(step.prompt)) : undefined;
        const line = `• ${name(step.text)}`;
        return (
          <View key={step.text.en} style={{ alignItems: 'stretch', gap: 8 }}>
            <Label size={15}>{line}</Label>
            {draft && (
              <Row>
                <Chip
                  icon="sparkles"
                  title={text('خلّي كيفو يجهّز التعديل', 'Let Kivo prepare the change')}
                  onPress={draft}
                />
              </Row>
            )}
          </View>
        );
      })}
    </Section>
  );
}

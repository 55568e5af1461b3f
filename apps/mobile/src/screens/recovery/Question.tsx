import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { ChoiceTile } from '../../ui/controls/ChoiceTile';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';

export type Answer<Value> = {
  readonly value: Value;
  readonly ar: string;
  readonly en: string;
  readonly icon: IconName;
};

export type QuestionProps<Value> = {
  readonly step: number;
  readonly total: number;
  readonly title: string;
  readonly answers: readonly Answer<Value>[];
  /** Absent until the user has answered. */
  readonly chosen: Value | undefined;
  readonly onAnswer: (value: Value) => void;
  /** Stands under the answers: what they change. */
  readonly why?: ReactNode;
};

/** One of the check-in's questions: a tap answers it. */
export function Question<Value extends string | boolean>({
  step,
  total,
  title,
  answers,
  chosen,
  onAnswer,
  why,
}: QuestionProps<Value>) {
  const { text } = useDisplay();
  const filled = useFilledText();
  return (
    <View style={{ gap: 10 }}>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label bold size={19} role="heading" style={{ flexShrink: 1 }}>
          {title}
        </Label>
        <Label subtle size={13}>
          {filled('{step} من {total}', '{step} of {total}', { step, total })}
        </Label>
      </Row>
      <Row role="radiogroup" aria-label={title} style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 8 }}>
        {answers.map(({ value, ar, en, icon }) => (
          <ChoiceTile
            key={en}
            role="radio"
            icon={icon}
            title={text(ar, en)}
            selected={value === chosen}
            onPress={() => onAnswer(value)}
          />
        ))}
      </Row>
      {why}
    </View>
  );
}

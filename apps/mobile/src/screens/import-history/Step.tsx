/*
 * Draws a numbered heading with its content below. The layout callback sits on the outermost view,
 * so the y it reports is the top of the whole step, which the import page uses to scroll to its
 * answer.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { StepNumber } from '../../ui/controls/StepNumber';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';

type StepProps = Pick<ViewProps, 'onLayout'> & {
  readonly n: number;
  readonly title: string;
  readonly children: ReactNode;
};

/** One of the things to do, in their order. */
export function Step({ n, title, children, onLayout }: StepProps) {
  return (
    <View onLayout={onLayout} style={{ gap: 12 }}>
      <Row style={{ gap: 10 }}>
        <StepNumber n={n} />
        <Label bold size={19} role="heading" style={{ flex: 1 }}>
          {title}
        </Label>
      </Row>
      {children}
    </View>
  );
}

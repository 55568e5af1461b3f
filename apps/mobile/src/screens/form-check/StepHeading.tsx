/*
 * Draws a numbered step heading with optional children beside it in a wrapping row. Number and
 * title form one string, so they are read as a single heading.
 */
import { number } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { useDisplay } from '../../display/display-context';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';

export type StepHeadingProps = {
  readonly n: number;
  readonly title: string;
  readonly children?: ReactNode;
};

export function StepHeading({ n, title, children }: StepHeadingProps) {
  const { locale } = useDisplay();
  // With n 2 in English: "2. Check your form yourself".
  const heading = `${number(n, locale)}. ${title}`;
  return (
    <Row wrap>
      <Label bold size={20} role="heading" style={{ flexShrink: 1 }}>
        {heading}
      </Label>
      {children}
    </Row>
  );
}

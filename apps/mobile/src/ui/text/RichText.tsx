import { whySegments } from '../../domain/guide/why-catalog';
import { Label, type LabelProps } from './Label';

export type RichTextProps = Omit<LabelProps, 'children'> & {
  /** Pairs of "**" stand around what is bold. */
  readonly children: string;
};

/** A text with bold runs in it. */
export function RichText({ children, ...look }: RichTextProps) {
  return (
    <Label {...look}>
      {whySegments(children).map(({ text, bold }, index) =>
        bold ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the runs of a text stay in their order
          <Label key={index} {...look} bold>
            {text}
          </Label>
        ) : (
          text
        ),
      )}
    </Label>
  );
}

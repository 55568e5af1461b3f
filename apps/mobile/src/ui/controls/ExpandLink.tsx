import { TextLink, type TextLinkProps } from './TextLink';

export type ExpandLinkProps = Pick<TextLinkProps, 'title' | 'size' | 'atStart'> & {
  readonly isOpen: boolean;
  readonly onToggle: (isOpen: boolean) => void;
};

/** Shows the rest of what stands beside it, or less of that again. */
export const ExpandLink = ({ isOpen, onToggle, ...link }: ExpandLinkProps) => (
  <TextLink
    {...link}
    role="button"
    icon={isOpen ? 'chevron-up' : 'chevron-down'}
    expanded={isOpen}
    onPress={() => onToggle(!isOpen)}
  />
);

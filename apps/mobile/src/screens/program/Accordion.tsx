/*
 * Draws a card with a pressable header and hides or shows its content below it. The card keeps no
 * state of its own: the parent passes open, a press hands the id back through onToggle, and the
 * card changes when the parent passes a new value. While closed, the children are not mounted at
 * all, so whatever they hold in local state is lost on closing. State that has to outlive that
 * belongs to the parent.
 */
import { spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { IconTile } from '../../ui/controls/IconTile';
import { Pressable } from '../../ui/controls/Pressable';
import { Section } from '../../ui/controls/Section';
import { Icon } from '../../ui/icon/Icon';
import type { IconName } from '../../ui/icon/mirrored-icon';
import { Row } from '../../ui/layout/Row';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

export type AccordionProps = {
  readonly id: string;
  readonly icon: IconName;
  /** Of the glyph; by default as quiet as the others. */
  readonly color?: string | undefined;
  /**
   * Shown in the header and, through spokenLabel, read out as its name, with the summary as the
   * hint. An empty summary leaves out its line rather than a blank gap.
   */
  readonly title: string;
  /** What is set inside. */
  readonly summary: string;
  /** Stands beside the title. */
  readonly badge?: ReactNode;
  readonly open: boolean;
  /**
   * Gets the id given above, so one handler can serve several cards. The same id ends up in the
   * header's testID, as in "program.basics".
   */
  readonly onToggle: (id: string) => void;
  readonly children: ReactNode;
};

/** A card whose content shows while it is open. */
export function Accordion({
  id,
  icon,
  color,
  title,
  summary,
  badge,
  open,
  onToggle,
  children,
}: AccordionProps) {
  // Large mode lifts the three-line limit on the summary, so that bigger text isn't cut off.
  const { largeMode } = useDisplay();
  const { line, muted } = useTheme();
  return (
    <Section style={{ gap: 0, paddingVertical: 0 }}>
      <Pressable
        role="button"
        aria-label={spokenLabel(title)}
        accessibilityHint={spokenLabel(summary)}
        aria-expanded={open}
        testID={`program.${id}`}
        onPress={() => onToggle(id)}
        style={({ pressed }) => ({ minHeight: 76, justifyContent: 'center', opacity: pressed ? 0.7 : 1 })}
      >
        <Row style={{ paddingVertical: 14 }}>
          <IconTile icon={icon} color={color ?? muted} />
          <View style={{ flex: 1, gap: 2 }}>
            <Row style={{ flexWrap: 'wrap', columnGap: 8, rowGap: 4 }}>
              <Label bold size={17}>
                {title}
              </Label>
              {badge}
            </Row>
            {summary !== '' && (
              <Label subtle size={13} numberOfLines={largeMode ? undefined : 3}>
                {summary}
              </Label>
            )}
          </View>
          <Icon name={open ? 'chevron-up' : 'chevron-down'} size={20} color={muted} />
        </Row>
      </Pressable>
      {open && (
        <View style={{ gap: 12, paddingTop: 16, paddingBottom: 20, borderTopWidth: 1, borderTopColor: line }}>
          {children}
        </View>
      )}
    </Section>
  );
}

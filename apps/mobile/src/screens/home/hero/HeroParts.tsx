import { spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Pressable } from '../../../ui/controls/Pressable';
import { Icon } from '../../../ui/icon/Icon';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';

export const HERO_TEXT = 'rgba(255,255,255,0.8)';
export const HERO_LIME = '#D9EF78';
/** A quiet button would all but vanish on the card. */
export const HERO_BUTTON = { marginTop: 8, backgroundColor: 'rgba(255,255,255,0.12)' };

export type HeroLink = {
  readonly icon: IconName;
  readonly title: string;
  readonly onPress: () => void;
};

export type HeroLinksProps = {
  readonly links: readonly HeroLink[];
  /** Until then they only keep their place, on as many lines as they will need. */
  readonly isDue?: boolean;
};

/** Quiet ways on, below the card's one button. */
export function HeroLinks({ links, isDue = true }: HeroLinksProps) {
  const Part = isDue ? Link : Place;
  return (
    <Row style={{ flexWrap: 'wrap', justifyContent: 'center', columnGap: 22, rowGap: 0 }}>
      {links.map((link) => (
        <Part key={link.title} {...link} />
      ))}
    </Row>
  );
}

const LINK = { justifyContent: 'center', minHeight: 44 } as const;
const GLYPH = 18;
const GLYPH_GAP = 6;

const Place = ({ title }: HeroLink) => (
  <View aria-hidden style={[LINK, { paddingHorizontal: (GLYPH + GLYPH_GAP) / 2, opacity: 0 }]}>
    <Label size={15}>{title}</Label>
  </View>
);

const Link = ({ icon, title, onPress }: HeroLink) => (
  <Pressable
    role="button"
    aria-label={spokenLabel(title)}
    hitSlop={{ left: 8, right: 8, bottom: 8 }}
    onPress={onPress}
    style={({ pressed }) => [LINK, pressed && { opacity: 0.7 }]}
  >
    <Row style={{ gap: GLYPH_GAP }}>
      <Icon name={icon} size={GLYPH} color="rgba(255,255,255,0.85)" />
      <Label size={15} color="rgba(255,255,255,0.9)">
        {title}
      </Label>
    </Row>
  </Pressable>
);

/** The card's name, white in both themes. */
export const HeroTitle = ({ size, children }: { readonly size: number; readonly children: ReactNode }) => (
  <Label bold size={size} role="heading" color="#fff">
    {children}
  </Label>
);

export const HeroLine = ({
  size = 15,
  children,
}: {
  readonly size?: number;
  readonly children: ReactNode;
}) => (
  <Label size={size} color={HERO_TEXT}>
    {children}
  </Label>
);

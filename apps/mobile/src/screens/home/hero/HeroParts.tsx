import { spokenLabel } from '@velmo/localisation';
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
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

/** Quiet ways on, below the card's one button. */
export function HeroLinks({ links }: { readonly links: readonly HeroLink[] }) {
  const shown = links.filter(({ onPress }) => onPress);
  if (shown.length === 0) return null;
  return (
    <Row style={{ flexWrap: 'wrap', justifyContent: 'center', columnGap: 22, rowGap: 0 }}>
      {shown.map(({ icon, title, onPress }) => (
        <Pressable
          key={title}
          role="button"
          aria-label={spokenLabel(title)}
          hitSlop={{ left: 8, right: 8, bottom: 8 }}
          onPress={onPress}
          style={({ pressed }) => ({
            justifyContent: 'center',
            minHeight: 44,
            opacity: pressed ? 0.7 : 1,
          })}
        >
          <Row style={{ gap: 6 }}>
            <Icon name={icon} size={18} color="rgba(255,255,255,0.85)" />
            <Label size={15} color="rgba(255,255,255,0.9)">
              {title}
            </Label>
          </Row>
        </Pressable>
      ))}
    </Row>
  );
}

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

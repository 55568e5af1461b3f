import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { onSuccess } from '../theme/edges';
import { type ThemePalette, velmoThemes } from '../theme/palettes';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

export type PillTone = 'accent' | 'primary' | 'success' | 'muted' | 'error';

export type PillProps = {
  readonly title: string;
  readonly tone?: PillTone | undefined;
  readonly icon?: IconName | undefined;
};

/** A short tag. */
export function Pill({ title, tone = 'accent', icon }: PillProps) {
  const { background, ink } = colorsOf(tone, useTheme());
  return (
    <Row
      style={{
        alignSelf: 'flex-start',
        gap: 4,
        maxWidth: '100%',
        paddingHorizontal: 12,
        paddingVertical: 4,
        borderRadius: radius.pill,
        backgroundColor: background,
      }}
    >
      {icon && <Icon name={icon} size={13} color={ink} />}
      <Label bold size={12} color={ink} style={{ flexShrink: 1, letterSpacing: 0.4 }}>
        {title}
      </Label>
    </Row>
  );
}

function colorsOf(tone: PillTone, theme: ThemePalette) {
  // The light palette's red is too deep for dark letters.
  const isLight = theme === velmoThemes.light;
  switch (tone) {
    case 'accent':
      return { background: theme.accent, ink: theme.onAccent };
    case 'primary':
      return { background: theme.primary, ink: theme.onPrimary };
    case 'success':
      return { background: theme.success, ink: onSuccess(theme) };
    case 'muted':
      return { background: theme.surface2, ink: theme.muted };
    case 'error':
      return { background: theme.error, ink: isLight ? theme.onPrimary : '#2A0508' };
  }
}

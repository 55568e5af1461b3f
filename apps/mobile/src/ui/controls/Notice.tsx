import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Icon } from '../icon/Icon';
import type { IconName } from '../icon/mirrored-icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { type ThemePalette, velmoThemes } from '../theme/palettes';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';

export type NoticeTone = 'info' | 'success' | 'error';

export type NoticeProps = {
  readonly text: string;
  readonly tone?: NoticeTone | undefined;
  readonly icon?: IconName | undefined;
  /** Beside pain: only the sign and the edge have the tone's colour, never the sentence. */
  readonly calm?: boolean | undefined;
  /** It says what must be done now. */
  readonly strong?: boolean | undefined;
  /** Stands under the sentence: what can be done about it. */
  readonly children?: ReactNode;
};

/** The result of what the user just did, in a sentence. Screen readers say it when it appears. */
export function Notice({
  text,
  tone = 'info',
  icon = ICONS[tone],
  calm = false,
  strong = false,
  children,
}: NoticeProps) {
  const theme = useTheme();
  const { error, ink, success, surface } = theme;
  const color = { info: colorOfInfo(theme), success, error }[tone];
  return (
    <View
      role="alert"
      aria-live={tone === 'error' ? 'assertive' : 'polite'}
      style={{
        gap: 12,
        padding: 14,
        borderWidth: 1,
        borderColor: color,
        borderRadius: radius.md,
        backgroundColor: surface,
      }}
    >
      <Row style={{ alignItems: 'flex-start', gap: 10 }}>
        <Icon name={icon} size={strong ? 22 : 20} color={color} />
        <Label
          size={strong ? 17 : 15}
          weight={strong ? 'semibold' : 'regular'}
          color={tone === 'error' && !calm ? error : ink}
          style={{ flex: 1 }}
        >
          {text}
        </Label>
      </Row>
      {children}
    </View>
  );
}

/** The light palette's `primary` and `error` are reds that look alike. */
const colorOfInfo = (theme: ThemePalette) => (theme === velmoThemes.light ? theme.ink : theme.primary);

const ICONS: Record<NoticeTone, IconName> = {
  info: 'information-circle',
  success: 'checkmark-circle',
  error: 'alert-circle',
};

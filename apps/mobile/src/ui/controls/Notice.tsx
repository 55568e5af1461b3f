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
};

/** The result of what the user just did, in a sentence. Screen readers say it when it appears. */
export function Notice({ text, tone = 'info', icon = ICONS[tone] }: NoticeProps) {
  const theme = useTheme();
  const { error, ink, success, surface } = theme;
  const color = { info: colorOfInfo(theme), success, error }[tone];
  return (
    <Row
      role="alert"
      aria-live={tone === 'error' ? 'assertive' : 'polite'}
      style={{
        alignItems: 'flex-start',
        gap: 10,
        padding: 14,
        borderWidth: 1,
        borderColor: color,
        borderRadius: radius.md,
        backgroundColor: surface,
      }}
    >
      <Icon name={icon} size={20} color={color} />
      <Label size={15} color={tone === 'error' ? error : ink} style={{ flex: 1 }}>
        {text}
      </Label>
    </Row>
  );
}

/** The light palette's `primary` and `error` are reds that look alike. */
const colorOfInfo = (theme: ThemePalette) => (theme === velmoThemes.light ? theme.ink : theme.primary);

const ICONS: Record<NoticeTone, IconName> = {
  info: 'information-circle',
  success: 'checkmark-circle',
  error: 'alert-circle',
};

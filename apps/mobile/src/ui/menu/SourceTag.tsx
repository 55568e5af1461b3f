/*
 * Turns a `source` string into a small line of icon and text, in the user's language. One
 * comparison settles the icon, its colour and the wording together.
 */
import { useDisplay } from '../../display/display-context';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { useTheme } from '../theme/use-theme';
import { PROFILE_VIOLET } from './profile-violet';

/** Tells whether a coach's reply came from the cloud's AI or was made on the phone. */
export function SourceTag({ source }: { readonly source: string }) {
  const { text } = useDisplay();
  const { muted } = useTheme();
  // Matches 'ai' exactly, capitals included. Each other string, such as 'device', counts as made
  // on the phone.
  const isAi = source === 'ai';
  return (
    <Row style={{ justifyContent: 'flex-start', gap: 4 }}>
      <Icon
        name={isAi ? 'sparkles' : 'phone-portrait-outline'}
        size={12}
        color={isAi ? PROFILE_VIOLET : muted}
      />
      <Label subtle size={12} style={{ flexShrink: 1 }}>
        {isAi
          ? text('كيفو الذكي • AI', 'Smart Kivo • AI')
          : text('على موبايلك • من غير AI', 'On your phone • no AI')}
      </Label>
    </Row>
  );
}

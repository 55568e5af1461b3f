import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import type { CloudConsent } from '../../store/use-cloud-consent';
import { TextLink } from '../controls/TextLink';

export type ConsentFailureProps = { readonly consent: Pick<CloudConsent, 'controller' | 'snapshot'> };

/**
 * Sends what the server hasn't heard of once more. The switch above shows what the user wants already: pressing that
 * would take it back.
 */
export function ConsentFailure({ consent: { controller, snapshot } }: ConsentFailureProps) {
  const { text } = useDisplay();
  if (!snapshot.error) return null;
  return (
    <View role="alert">
      <TextLink
        atStart
        role="button"
        tone="error"
        size={13}
        title={text('ما اتحفظش. جرّب تاني.', 'Not saved. Try again.')}
        onPress={() => {
          controller?.retry().catch(() => undefined);
        }}
      />
    </View>
  );
}

import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { usernameInText } from '../../domain/person/username/username-check';
import { Section } from '../controls/Section';
import { Row } from '../layout/Row';
import { InitialDisc } from '../menu/InitialDisc';
import { Label } from '../text/Label';

/** The user as friends will see them. */
export function UsernamePreview({
  username,
  displayName,
}: {
  readonly username: string;
  readonly displayName: string;
}) {
  const { text } = useDisplay();
  return (
    <View style={{ gap: 6 }}>
      <Label subtle size={13}>
        {text('صحابك هيشوفوك كده', 'How friends will see you')}
      </Label>
      <Section tone="raised" style={{ padding: 12 }}>
        <Row>
          <InitialDisc name={(displayName || username).toUpperCase()} />
          <View style={{ flex: 1 }}>
            <Label bold literal numberOfLines={1}>
              {displayName || username || '—'}
            </Label>
            <Label subtle literal size={14}>
              {usernameInText(username || '…')}
            </Label>
          </View>
        </Row>
      </Section>
    </View>
  );
}

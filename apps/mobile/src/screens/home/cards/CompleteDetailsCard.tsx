import type { LocalizedText } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { missingProfileFacts, type PersonFact } from '../../../domain/guide/onboarding/person-facts';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { Section } from '../../../ui/controls/Section';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useListed } from '../../../ui/text/use-listed';
import { useTheme } from '../../../ui/theme/use-theme';

/** The weight has a row of its own on the same page, and a name makes nothing more accurate. */
const FACTS: { readonly [Fact in PersonFact]?: LocalizedText } = {
  age: { ar: 'سنك', en: 'age' },
  sex: { ar: 'النوع', en: 'sex' },
  height: { ar: 'طولك', en: 'height' },
};

/** Asks a newcomer for what makes weights and calories more accurate. The page behind it holds much else. */
export function CompleteDetailsCard() {
  const { name, text } = useDisplay();
  const { muted, primary } = useTheme();
  const filled = useFilledText();
  const listed = useListed();
  const facts = useAppState((state) => {
    const missing = missingProfileFacts(state).filter((fact) => FACTS[fact]);
    // Who has told all else has passed over the height on purpose.
    return missing.every((fact) => fact === 'height')
      ? ''
      : listed(missing.flatMap((fact) => (FACTS[fact] ? name(FACTS[fact]) : [])));
  });
  // The setup has just called them optional: they are worth asking for once there is a workout to go by.
  const isNew = useAppState(({ sessions }) => {
    const done = sessions.filter(({ status }) => status === 'completed').length;
    return done > 0 && done < 3;
  });
  if (!facts || !isNew) return null;
  const title = filled('كمّل بياناتك: {facts}', 'Complete your details: {facts}', { facts });
  const reason = text('عشان أوزانك وسعراتك تبقى أدق', 'For more accurate weights and calories');
  return (
    <Pressable
      role="button"
      aria-label={spokenLabel(title, reason)}
      testID="home.complete-details"
      onPress={linkTo('/my-details')}
      style={({ pressed }) => ({ opacity: pressed ? 0.8 : 1 })}
    >
      <Section style={{ padding: 14 }}>
        <Row>
          <Icon name="id-card" size={22} color={primary} />
          <View style={{ flex: 1 }}>
            <Label size={15} weight="semibold">
              {title}
            </Label>
            <Label subtle size={13}>
              {reason}
            </Label>
          </View>
          <Icon mirror name="chevron-forward" size={18} color={muted} />
        </Row>
      </Section>
    </Pressable>
  );
}

import { number } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { greetingName, missingProfileFacts } from '../../../domain/guide/onboarding/person-facts';
import { useAppState } from '../../../store/app-context';
import { Pressable } from '../../../ui/controls/Pressable';
import { Section } from '../../../ui/controls/Section';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { isolated } from '../../../ui/text/isolated';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

/** Asks a newcomer for what makes weights and calories more accurate. */
export function CompleteDetailsCard() {
  const { locale, text } = useDisplay();
  const { muted, primary } = useTheme();
  const missing = useAppState((state) => missingProfileFacts(state).length);
  const name = isolated(useAppState((state) => greetingName(state, text)));
  const isNew = useAppState(
    ({ sessions }) => sessions.filter(({ status }) => status === 'completed').length < 3,
  );
  if (missing === 0 || !isNew) return null;
  const count = number(missing, locale);
  const title = text(`كمّل بياناتك (${count})`, `Complete your details (${count})`);
  return (
    <Pressable
      role="button"
      aria-label={`${title}: ${text('بتخلّي الأوزان والسعرات أدق', 'makes weights and calories more accurate')}`}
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
              {text(
                `يا ${name}، بياناتك بتخلّي الأوزان والسعرات أدق.`,
                `${name}, your details make weights and calories more accurate.`,
              )}
            </Label>
          </View>
          <Icon mirror name="chevron-forward" size={18} color={muted} />
        </Row>
      </Section>
    </Pressable>
  );
}

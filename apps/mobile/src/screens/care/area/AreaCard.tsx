import { number, spokenLabel } from '@velmo/localisation';
import { CARE_PROGRAMS, careStage } from '@velmo/training-engine';
import { router } from 'expo-router';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { AdviceBox, type AdviceBoxProps } from '../../../ui/care/AdviceBox';
import { Pressable } from '../../../ui/controls/Pressable';
import { Section } from '../../../ui/controls/Section';
import { useLocaleText } from '../../../ui/guide/use-locale-text';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';
import { CARE_AREA_ICONS } from '../care-area-icons';
import { StageStepper } from './StageStepper';

/** An area with its stage. Its head opens the area's own view. */
export function AreaCard({ area, care }: AdviceBoxProps) {
  const { locale, text } = useDisplay();
  const { muted } = useTheme();
  const shown = useLocaleText();
  const stage = careStage(care, area);
  const { stages, title } = CARE_PROGRAMS[area];
  const stageTitle = shown(stages[stage].title);
  return (
    <Section>
      <Pressable
        role="button"
        aria-label={spokenLabel(shown(title))}
        onPress={() => router.setParams({ area })}
        style={({ pressed }) => ({ justifyContent: 'center', minHeight: 48, opacity: pressed ? 0.7 : 1 })}
      >
        <Row>
          <Icon name={CARE_AREA_ICONS[area]} size={26} />
          <View style={{ flex: 1, gap: 2 }}>
            <Label bold size={17}>
              {shown(title)}
            </Label>
            <Label subtle size={14}>
              {text(
                `المرحلة ${number(stage, locale)} من ${number(3, locale)} • ${stageTitle}`,
                `Stage ${stage} of 3 • ${stageTitle}`,
              )}
            </Label>
          </View>
          <Icon mirror name="chevron-forward" size={20} color={muted} />
        </Row>
      </Pressable>
      <StageStepper area={area} stage={stage} />
      <AdviceBox area={area} care={care} />
    </Section>
  );
}

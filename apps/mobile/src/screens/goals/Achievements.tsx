import { countMessage, spokenLabel } from '@velmo/localisation';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { firstStepBadgeEarned } from '../../domain/guide/tour-progress';
import { badgeShelf } from '../../domain/progress/rewards/badges';
import { useAppState } from '../../store/app-context';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { formatDate } from '../../ui/dates';
import { useEngagement } from '../../ui/guide/use-engagement';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { MedalDisc } from '../../ui/progress/MedalDisc';
import { EngagementWhyLink } from '../../ui/tab-header/EngagementWhyLink';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { MuscleMilestones } from './MuscleMilestones';

const DIAMOND = '#7CC4FF';
const MOST_LOCKED = 3;

/** What training has earned, and what comes next. */
export function Achievements() {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { gems, level, consistency } = useEngagement();
  const timezone = useAppState((state) => state.timezone);
  const hasFirstStep = useAppState(firstStepBadgeEarned);
  const { unlocked, locked, next } = badgeShelf(consistency.achievements);
  return (
    <>
      <SectionTitle size={20} title={text('إنجازاتك', 'Your achievements')} />
      <Section>
        <Row wrap style={{ justifyContent: 'space-between' }}>
          <Row style={{ gap: 8 }}>
            <Icon name="diamond" size={20} color={DIAMOND} />
            <Label bold>
              {filled('{gems} • المستوى {level}', '{gems} • level {level}', {
                gems: countMessage('gems', gems, locale),
                level,
              })}
            </Label>
          </Row>
          <EngagementWhyLink
            id="gems"
            here="/goals"
            label={text('الجواهر بتيجي منين؟', 'Where do gems come from?')}
          />
        </Row>
        <Row style={{ flexWrap: 'wrap', alignItems: 'flex-start', rowGap: 16, columnGap: 0 }}>
          <Medal
            earned={hasFirstStep}
            title={text('أول خطوة', 'First step')}
            detail={text('خلّصت الإعداد • من غير جواهر', 'Finished setup · no gems')}
          />
          {unlocked.map(({ id, title, earnedAtUtc }) => (
            <Medal key={id} earned title={name(title)} detail={formatDate(earnedAtUtc, locale, timezone)} />
          ))}
          {locked.slice(0, MOST_LOCKED).map(({ id, title, requirement }) => (
            <Medal key={id} earned={false} title={name(title)} detail={name(requirement)} />
          ))}
        </Row>
        {next && (
          <Label weight="medium" size={15}>
            {filled('الجاي: {requirement}', 'Next: {requirement}', { requirement: name(next.requirement) })}
          </Label>
        )}
        <Label subtle size={13}>
          {text(
            'بتكسب ١٠ جواهر على كل تمرين تخلّصه و٢٥ على كل وسام. دي للتشجيع بس: مش بتشتريها ولا بتصرفها. وأيام الراحة كمان بتتحسب في التزامك.',
            "10 gems for each finished workout and 25 for each badge. They're there to cheer you on; you can't buy or spend them. Rest days count towards your consistency too.",
          )}
        </Label>
        <MuscleMilestones />
      </Section>
    </>
  );
}

type MedalProps = { readonly earned: boolean; readonly title: string; readonly detail: string };

function Medal({ earned, title, detail }: MedalProps) {
  const { largeMode, text } = useDisplay();
  return (
    <View
      accessible
      role="img"
      aria-label={spokenLabel(earned ? title : `${text('مقفول', 'Locked')}: ${detail}`)}
      style={{ alignItems: 'center', gap: 4, width: largeMode ? '50%' : '33.33%', paddingHorizontal: 4 }}
    >
      <MedalDisc earned={earned} />
      <Label center size={13} weight="medium" subtle={!earned}>
        {title}
      </Label>
      {detail !== title && (
        <Label center subtle size={12}>
          {detail}
        </Label>
      )}
    </View>
  );
}

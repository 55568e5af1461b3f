import type { CareArea } from '@velmo/contracts';
import { interpolateMessage } from '@velmo/localisation';
import { CARE_AREA_GROUPS, CARE_PROGRAMS, type CareAreaGroup } from '@velmo/training-engine';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { MOST_CARE_AREAS, withAreaToggled } from '../../../domain/training/care/care-setup';
import { AdaptiveLimitsCard } from '../../../ui/care/AdaptiveLimitsCard';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { ChoiceCard } from '../../../ui/controls/ChoiceCard';
import { useLocaleText } from '../../../ui/guide/use-locale-text';
import { WhyLink } from '../../../ui/guide/WhyLink';
import { Row } from '../../../ui/layout/Row';
import { Strip } from '../../../ui/list/Strip';
import { InfoSheet } from '../../../ui/page/InfoSheet';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { CARE_AREA_ICONS } from '../care-area-icons';
import { StepHead } from './StepHead';
import type { CareSetupState } from './use-care-setup';

type AreasStepProps = {
  readonly setup: CareSetupState;
  /** Care mode is being turned on. */
  readonly isFirst: boolean;
};

/** Which areas to look after. */
export function AreasStep({ setup, isFirst }: AreasStepProps) {
  const { text } = useDisplay();
  const shown = useLocaleText();
  const { areaList, choices, choose, setAreaList } = setup;
  const { expanded, filter } = areaList;
  const show = (next: typeof filter) => setAreaList({ ...areaList, filter: next });
  const groups = CARE_AREA_GROUPS.filter(({ id }) => filter === 'all' || filter === id);
  return (
    <>
      <StepHead
        title={text('أنهي مناطق في جسمك محتاجة عناية؟', 'Which areas of your body need care?')}
        hint={text(
          'الأحسن من منطقة لـ٣، عشان كل جلسة تفضل مركّزة. لو الألم في مكان مش موجود هنا، روح لدكتور أو أخصائي علاج طبيعي.',
          "1 to 3 areas are best: they keep each session focused. If your pain is somewhere that isn't listed here, see a doctor or physiotherapist.",
        )}
      />
      {/* In one line, so that what a filter shows is in sight. */}
      <Strip bleed={20} chosen={1 + CARE_AREA_GROUPS.findIndex(({ id }) => id === filter)}>
        <Chip title={text('الكل', 'All')} selected={filter === 'all'} onPress={() => show('all')} />
        {CARE_AREA_GROUPS.map(({ id, title }) => (
          <Chip key={id} title={shown(title)} selected={filter === id} onPress={() => show(id)} />
        ))}
      </Strip>
      {groups.map((group) => (
        <AreaGroup
          key={group.id}
          group={group}
          chosen={choices.areas}
          isWhole={filter === group.id || expanded.includes(group.id)}
          onExpand={() => setAreaList({ ...areaList, expanded: [...expanded, group.id] })}
          onPress={(area) => choose({ areas: withAreaToggled(choices.areas, area) })}
        />
      ))}
      {isFirst && <AdaptiveLimitsCard />}
    </>
  );
}

const FIRST_SHOWN = 3;

function AreaGroup({
  group,
  chosen,
  isWhole,
  onExpand,
  onPress,
}: {
  readonly group: CareAreaGroup;
  readonly chosen: readonly CareArea[];
  readonly isWhole: boolean;
  readonly onExpand: () => void;
  readonly onPress: (area: CareArea) => void;
}) {
  const filled = useFilledText();
  const shown = useLocaleText();
  const isFull = chosen.length >= MOST_CARE_AREAS;
  const listed = group.areas.filter((area, place) => isWhole || place < FIRST_SHOWN || chosen.includes(area));
  const hidden = group.areas.length - listed.length;
  return (
    <View style={{ gap: 10 }}>
      <Row style={{ justifyContent: 'space-between' }}>
        <Label size={17} weight="semibold" role="heading" style={{ flex: 1 }}>
          {shown(group.title)}
        </Label>
        {group.note && <GroupNote title={shown(group.title)} note={shown(group.note)} />}
      </Row>
      {/* Whoever has a sore knee needn't read of discs and ruptures on the way to it. */}
      {listed.map((area) => {
        const { title, who } = CARE_PROGRAMS[area];
        const isChosen = chosen.includes(area);
        return (
          <ChoiceCard
            compact
            several
            key={area}
            icon={CARE_AREA_ICONS[area]}
            title={shown(title)}
            subtitle={isChosen ? shown(who) : undefined}
            selected={isChosen}
            onPress={() => onPress(area)}
            style={isFull && !isChosen && { opacity: 0.45 }}
          />
        );
      })}
      {hidden > 0 && (
        <Button
          compact
          variant="ghost"
          icon="add"
          title={filled('{n} كمان', '{n} more', { n: hidden })}
          onPress={onExpand}
        />
      )}
    </View>
  );
}

function GroupNote({ title, note }: { readonly title: string; readonly note: string }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <WhyLink onPress={() => setIsOpen(true)} />
      <InfoSheet visible={isOpen} title={title} lines={[note]} onClose={() => setIsOpen(false)} />
    </>
  );
}

/** Stays in reach below the long list. */
export function AreasDock({ setup: { choices, goTo } }: Pick<AreasStepProps, 'setup'>) {
  const { locale, text } = useDisplay();
  const count = choices.areas.length;
  const template = text('التالي (اخترت {count})', 'Next ({count} selected)');
  return (
    <View style={{ gap: 8 }}>
      {count === 0 && (
        <Label center subtle size={13}>
          {text('اختار منطقة الأول', 'Pick an area first')}
        </Label>
      )}
      {count >= MOST_CARE_AREAS && (
        <Label center subtle size={13} aria-live="polite">
          {text(
            'وصلت لـ٦ مناطق، وده الحد. شيل واحدة لو تحب غيرها.',
            "You've reached the limit of 6 areas. Take one out to add another.",
          )}
        </Label>
      )}
      <Button
        title={count === 0 ? text('التالي', 'Next') : interpolateMessage(template, { count }, locale)}
        disabled={count === 0}
        onPress={() => goTo('plan')}
      />
    </View>
  );
}

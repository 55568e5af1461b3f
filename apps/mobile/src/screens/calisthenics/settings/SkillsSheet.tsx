import type { CalisthenicsSkill } from '@velmo/contracts';
import { CALISTHENICS_LADDERS, CALISTHENICS_SKILLS, type CalisthenicsLadder } from '@velmo/exercise-catalog';
import { isStraightArmSkill, MAX_STRAIGHT_ARM_SKILLS } from '@velmo/training-engine';
import { useDisplay } from '../../../display/display-context';
import { toggleSkill } from '../../../domain/training/style/calisthenics-choices';
import type { LadderStanding } from '../../../domain/training/style/ladder-standing';
import { Button } from '../../../ui/controls/Button';
import { ChoiceTile } from '../../../ui/controls/ChoiceTile';
import type { IconName } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Sheet } from '../../../ui/page/Sheet';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLadderTexts } from '../use-ladder-texts';
import type { SettingsSheetProps } from './FocusSheet';

export type SkillsSheetProps = SettingsSheetProps & { readonly standing: LadderStanding };

/** The skills that the user practises. */
export function SkillsSheet({ calisthenics, standing, visible, onClose }: SkillsSheetProps) {
  const { largeMode, name, text } = useDisplay();
  const filled = useFilledText();
  const { surface2 } = useTheme();
  const subtitleOf = useSubtitle(standing);
  const { settings, change } = calisthenics;
  const areArmsFull = settings.skills.filter(isStraightArmSkill).length >= MAX_STRAIGHT_ARM_SKILLS;
  return (
    <Sheet visible={visible} title={text('مهاراتك', 'Your skills')} onClose={onClose}>
      <Label subtle>
        {filled(
          'اختار المهارات اللي تحب تتعلمها. مهارات الدراع المفرود (ليفر، بلانش، فلاج): بالكتير {max} في نفس الوقت.',
          'Pick the skills you want to learn. At most {max} straight-arm skills (levers, planche, flag) at a time.',
          { max: MAX_STRAIGHT_ARM_SKILLS },
        )}
      </Label>
      <Row style={{ flexWrap: 'wrap', alignItems: 'stretch', gap: 10 }}>
        {CALISTHENICS_SKILLS.map((skill) => {
          const ladder = CALISTHENICS_LADDERS.find((one) => one.skill === skill);
          const selected = settings.skills.includes(skill);
          return (
            ladder && (
              <ChoiceTile
                whole
                key={skill}
                icon={ICONS[skill]}
                title={name(ladder.title)}
                subtitle={subtitleOf(ladder)}
                selected={selected}
                onPress={() => change((profile, atUtc) => toggleSkill(profile, skill, atUtc))}
                style={[
                  { flexBasis: largeMode ? '100%' : '40%' },
                  !selected && { backgroundColor: surface2 },
                ]}
              />
            )
          );
        })}
      </Row>
      {areArmsFull && (
        <Label subtle size={15}>
          {text(
            'اخترت أقصى عدد من مهارات الدراع المفرود؛ لو ضفت واحدة كمان منها هتاخد مكان الأقدم.',
            "That's the most straight-arm skills you can train at once. A new one replaces the oldest.",
          )}
        </Label>
      )}
      <Button title={text('تمام', 'Done')} onPress={onClose} />
    </Sheet>
  );
}

/** What the skill leads to, or what still keeps it closed. */
function useSubtitle({ positions }: LadderStanding) {
  const { name } = useDisplay();
  const { lockedText } = useLadderTexts();
  return ({ id, summary }: CalisthenicsLadder): string => {
    const position = positions[id];
    const { almostReady, lockedWhy, status } = position;
    if (status !== 'locked' || !lockedWhy) return name(summary);
    return almostReady ? `${lockedText(position)}: ${name(lockedWhy)}` : name(lockedWhy);
  };
}

const ICONS: Readonly<Record<CalisthenicsSkill, IconName>> = {
  handstand: 'body',
  front_lever: 'barbell',
  back_lever: 'barbell',
  planche: 'fitness',
  muscle_up: 'trophy',
  human_flag: 'flag',
};

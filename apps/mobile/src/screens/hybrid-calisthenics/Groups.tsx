/*
 * Draws one block for each movement group, in which the user picks bodyweight ladders or weights
 * for it. The choice is read from the profile and handed up through onChoose; nothing is saved
 * here, so a control moves only when the profile changes. Beside the choice stands a second
 * question, whether the user's equipment allows a ladder for that group. It is answered from the
 * training log a moment after the first draw, and it changes only the text under the control,
 * never the choice itself.
 */
import type { LocalizedText } from '@velmo/contracts';
import {
  HYBRID_PATTERN_TEXT,
  HYBRID_PATTERNS,
  type HybridPattern,
  hybridSettings,
  ladderPositions,
} from '@velmo/training-engine';
import { useDeferredValue, useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { groupsWithKit } from '../../domain/training/style/hybrid-choices';
import { ladderInput } from '../../domain/training/style/ladder-standing';
import { useAppState } from '../../store/app-context';
import { Divider } from '../../ui/controls/Divider';
import { InlineAction } from '../../ui/controls/InlineAction';
import { Section } from '../../ui/controls/Section';
import { Segmented } from '../../ui/controls/Segmented';
import { linkTo } from '../../ui/open-path';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';

/**
 * Called with the group and the way that is now wanted: true for bodyweight, false for weights.
 */
export type GroupsProps = { readonly onChoose: (group: HybridPattern, isBodyweight: boolean) => void };

/** Which parts of the body climb a ladder, and which lift. */
export function Groups({ onChoose }: GroupsProps) {
  const { text } = useDisplay();
  const profile = useAppState((state) => state.profile);
  // A group that isn't in this list trains with weights, so the list alone holds the whole choice.
  const { bodyweightPatterns } = hybridSettings(profile);
  // Kept apart from the choice: a group can be set to bodyweight and still lack the equipment for
  // it.
  const withKit = useGroupsWithKit();
  return (
    <Section style={{ gap: 16 }}>
      <Label subtle>
        {text(
          'العضلات اللي تختارها هتتمرن بوزن جسمك على «سلّم»: كل مستوى أصعب شوية من اللي قبله. وباقي العضلات بالحديد.',
          "You train the muscles you choose with your bodyweight, one level harder at a time (that's a “ladder”), and the rest with weights.",
        )}
      </Label>
      {HYBRID_PATTERNS.map((group) => (
        <View key={group} style={{ gap: 16 }}>
          <Divider />
          <Group
            group={group}
            isBodyweight={bodyweightPatterns.includes(group)}
            hasKit={withKit.includes(group)}
            onChoose={(isBodyweight) => onChoose(group, isBodyweight)}
          />
        </View>
      ))}
    </Section>
  );
}

/** The log is read once the page stands. Until then nothing is said to lack. */
function useGroupsWithKit(): readonly HybridPattern[] {
  // These are the four parts of the state that the ladder positions are worked out from.
  const climber = useAppState(({ equipment, id, profile, sets }) => ({ equipment, id, profile, sets }));
  // The first render gets undefined, and React then renders again in the background with the real
  // value. After a later change the old value likewise stays until the new one is ready, so
  // working out the positions doesn't hold up the page.
  const known = useDeferredValue<typeof climber | undefined>(climber, undefined);
  // While nothing is known, all groups count as having their equipment; an empty list would flash
  // the notice about missing equipment under each bodyweight group. The time is read only when the
  // known state changes, not on each render.
  return useMemo(
    () =>
      known ? groupsWithKit(ladderPositions(ladderInput(known, new Date().toISOString()))) : HYBRID_PATTERNS,
    [known],
  );
}

/**
 * The group is already bound into onChoose by the parent, so only the way of training is passed
 * on.
 */
type GroupProps = {
  readonly group: HybridPattern;
  readonly isBodyweight: boolean;
  readonly hasKit: boolean;
  readonly onChoose: (isBodyweight: boolean) => void;
};

/**
 * The small line under the title is whatever stands in brackets in the engine's name for the
 * group: a name like "Pull (rows, chins)" would give "rows, chins". Without brackets there is no
 * match, moves stays undefined and the line is left out.
 */
function Group({ group, isBodyweight, hasKit, onChoose }: GroupProps) {
  const { name, text } = useDisplay();
  const { primary } = useTheme();
  // GROUPS is declared further down, which works because it is read only when a group is drawn,
  // after the whole module has run.
  const { title, calisthenics, gym } = GROUPS[group];
  // The group's name stands above.
  const [, moves] = /\((.*)\)/.exec(name(HYBRID_PATTERN_TEXT[group])) ?? [];
  // Equipment matters only to a group set to bodyweight. With the choice on bodyweight and no
  // equipment, the control still shows Calisthenics, but the notice and the link to add some
  // replace the description. A group set to weights keeps its description either way.
  const lacksKit = isBodyweight && !hasKit;
  return (
    <View style={{ gap: 10 }}>
      <View>
        <Label bold size={17}>
          {name(title)}
        </Label>
        {moves !== undefined && (
          <Label subtle size={13} numberOfLines={1}>
            {moves}
          </Label>
        )}
      </View>
      <Segmented
        onCard
        options={[
          { id: 'cali', title: text('كالستنكس', 'Calisthenics') },
          { id: 'gym', title: text('حديد', 'Weights') },
        ]}
        value={isBodyweight ? 'cali' : 'gym'}
        onChange={(id) => {
          // A press on the option that already stands is dropped. With bodyweight set, "cali"
          // compares true with true and does nothing, while "gym" compares false with true and
          // calls onChoose with false.
          if ((id === 'cali') !== isBodyweight) onChoose(id === 'cali');
        }}
      />
      {lacksKit ? (
        <View>
          <Label size={14} color={primary}>
            {text(
              'هتتمرن بالحديد لحد ما تضيف أداة لتمارين وزن الجسم (عقلة، متوازي…)',
              'You lift weights until you add equipment for the ladder (a pull-up bar, dip bars…)',
            )}
          </Label>
          <InlineAction
            title={text('ضيف أداة من «الأماكن والأجهزة»', 'Add equipment in “Places & equipment”')}
            onPress={linkTo('/equipment')}
          />
        </View>
      ) : (
        <Label subtle size={14}>
          {name(isBodyweight ? calisthenics : gym)}
        </Label>
      )}
    </View>
  );
}

/** A group's name, and what each way of training it holds. */
const GROUPS: Readonly<
  Record<
    HybridPattern,
    { readonly title: LocalizedText; readonly calisthenics: LocalizedText; readonly gym: LocalizedText }
  >
> = {
  pull: {
    title: { ar: 'سحب', en: 'Pull' },
    calisthenics: {
      ar: 'سلالم العقلة والتجديف، من التعلّق لحد العقلة بإيد واحدة.',
      en: 'Pull-up and row ladders, from hanging to one-arm pull-ups.',
    },
    gym: {
      ar: 'سحب عالي وتجديف بالأوزان والأجهزة.',
      en: 'Pulldowns and rows with weights and machines.',
    },
  },
  push: {
    title: { ar: 'دفع', en: 'Push' },
    calisthenics: {
      ar: 'سلالم الضغط والمتوازي، وضغط البايك (جسمك زي الخيمة).',
      en: 'Push-up, dip and pike push-up ladders.',
    },
    gym: { ar: 'بنش وضغط كتف بالأوزان.', en: 'Bench and overhead presses with weights.' },
  },
  legs: {
    title: { ar: 'رجل', en: 'Legs' },
    calisthenics: {
      ar: 'سلّم السكوات لحد البيستول، ومعاه جسر الحوض والديدلفت الروماني برجل واحدة.',
      en: 'A squat ladder that leads to pistol squats, plus single-leg bridges and Romanian deadlifts.',
    },
    gym: {
      ar: 'ابدأ بالحديد: وزن جسمك لوحده خفيف على رجليك لحد ما تعرف تعمل سكوات بيستول.',
      en: 'Weights first: your legs need more than your bodyweight until you can do pistol squats.',
    },
  },
  core: {
    title: { ar: 'بطن وجذع', en: 'Core' },
    calisthenics: {
      ar: 'سلالم البلانك والإل سيت ورفع الرجلين وانت متعلّق.',
      en: 'Plank, L-sit and hanging leg-raise ladders.',
    },
    gym: { ar: 'بطن وجذع على الأجهزة والكيبل.', en: 'Core exercises on machines and cables.' },
  },
};

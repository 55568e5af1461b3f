/*
 * Puts together the settings page for the hybrid training style. What is shown comes from the
 * profile in the app state, and the changes all go through the functions of useHybrid, which this
 * page hands down to its parts. The layout and the groups can be chosen while another style is
 * current, and the status text then says that they apply once hybrid is picked. Status, Layouts
 * and Groups read the profile for themselves, so a change reaches them through the state and not
 * through props.
 */
import { resolveTrainingStyle } from '@velmo/contracts';
import { hybridSettings } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { Button } from '../../ui/controls/Button';
import { Pill } from '../../ui/controls/Pill';
import { Section } from '../../ui/controls/Section';
import { SectionTitle } from '../../ui/controls/SectionTitle';
import { ExplainLink } from '../../ui/guide/ExplainLink';
import { InlineTip } from '../../ui/guide/InlineTip';
import { Row } from '../../ui/layout/Row';
import { NavRow, RowGroup } from '../../ui/menu/NavRow';
import { linkTo } from '../../ui/open-path';
import { ModePage } from '../../ui/plan/ModePage';
import { Label } from '../../ui/text/Label';
import { Groups } from './Groups';
import { Layouts } from './Layouts';
import { useHybrid } from './use-hybrid';

/** A program that mixes calisthenics ladders and gym lifts: what is which, and on which days. */
export function HybridCalisthenics() {
  const { text } = useDisplay();
  // The selector returns a plain boolean that decides three things: the pill and text of the
  // status, whether the button to switch on is offered, and whether the tip for first use may
  // show.
  const isCurrent = useAppState(({ profile }) => resolveTrainingStyle(profile) === 'hybrid_calisthenics');
  // The hook is called once, here, and its results are shared out: told goes to the page frame,
  // switchOn and revert to the status, and the two choosers to the sections below. A second call
  // in one of the parts could hold an undo of its own that this page doesn't know of.
  const { told, switchOn, revert, chooseLayout, chooseGroup } = useHybrid();
  return (
    <ModePage
      told={told}
      title={text('هايبرد: حديد وكالستنكس', 'Hybrid: gym + calisthenics')}
      subtitle={text(
        'حديد وكالستنكس بمستويات في خطة واحدة',
        'Calisthenics ladders and gym lifts in one plan',
      )}
    >
      <Status isCurrent={isCurrent} onSwitchOn={switchOn} onRevert={revert} />
      <InlineTip
        id="style.first.hybrid_calisthenics"
        when={isCurrent}
        body={text(
          'تحب تمرّن إيه بوزن جسمك وإيه بالحديد؟ اختار تحت، وهتشوف الفرق من التمرين الجاي.',
          "Choose below what to train with your bodyweight and what to train with gym weights. You'll see the difference in your next workout.",
        )}
      />
      <SectionTitle size={20} title={text('أسبوعك', 'Your week')} />
      <Layouts onChoose={chooseLayout} />
      <SectionTitle
        size={20}
        title={text(
          'أنهي عضلات هتمرّنها بوزن جسمك؟',
          'Which muscles do you want to train with bodyweight exercises?',
        )}
      />
      <Groups onChoose={chooseGroup} />
      <Budget />
      <RowGroup>
        <NavRow
          title={text('مهاراتك وسلالمك', 'Your skills and ladders')}
          subtitle={text(
            'المهارات، ومستواك في كل سلّم، والأدوات',
            'Skills, your level on each ladder, and equipment',
          )}
          onPress={linkTo('/calisthenics')}
        />
      </RowGroup>
    </ModePage>
  );
}

/**
 * Status gets its actions from the page and reads only the layout by itself, so it can't change
 * the style except through these two functions.
 */
type StatusProps = {
  readonly isCurrent: boolean;
  readonly onSwitchOn: () => void;
  /** Absent while there is nothing to take back. */
  readonly onRevert: (() => void) | undefined;
};

/**
 * Two things are decided separately. The style being current picks between a description of the
 * week and a button to switch on; the presence of onRevert alone decides about Undo. So Undo can
 * stand beside either, for example right under the description once hybrid has been switched on.
 */
function Status({ isCurrent, onSwitchOn, onRevert }: StatusProps) {
  const { text } = useDisplay();
  // Read even when the style isn't current and the layout goes unused, because a hook may not be
  // called in just one branch. Below, "mixed" has its own sentence and any other value gets the
  // one about alternating days, so a third layout would need a text of its own.
  const layout = useAppState(({ profile }) => hybridSettings(profile).layout);
  return (
    <View style={{ gap: 12 }}>
      <Row>
        <Pill
          tone={isCurrent ? 'accent' : 'muted'}
          title={
            isCurrent
              ? text('أسلوبك دلوقتي', 'Your style now')
              : text('مش أسلوب تمرينك دلوقتي', 'Not your current training style')
          }
        />
      </Row>
      {isCurrent ? (
        <Label>
          {layout === 'mixed'
            ? text(
                'كل تمرين فيه مهارات وحركات بوزن الجسم وحديد.',
                'Every workout has skills, ladders and gym lifts.',
              )
            : text('يوم كالستنكس ويوم حديد، بالدور.', 'Calisthenics days and gym days alternate.')}
        </Label>
      ) : (
        <>
          <Label>
            {text(
              'أسلوبك مش هايبرد دلوقتي. الإعدادات دي هتشتغل أول ما تختاره.',
              "Your training style isn't hybrid right now. These settings apply once you pick it.",
            )}
          </Label>
          <Button title={text('شغّل الهايبرد', 'Switch to hybrid')} onPress={onSwitchOn} />
        </>
      )}
      {onRevert && <Button secondary icon="arrow-undo" title={text('تراجع', 'Undo')} onPress={onRevert} />}
    </View>
  );
}

/**
 * Holds fixed text and reads no state. It explains how the training engine counts sets: pull-ups
 * count for back and biceps as pulldowns do, and weights add only what is left. These sentences
 * have to be changed by hand if that counting changes, since nothing ties them to it.
 */
function Budget() {
  const { text } = useDisplay();
  return (
    <Section>
      <Label>
        {text(
          'بنعدّ كل مجموعات العضلة طول الأسبوع، بالحديد ومن غيره. لو العقلة شغّلت ضهرك، الحديد مش هيعيد نفس الشغل.',
          "We count all the sets for a muscle over the week, with and without weights. If pull-ups have already worked your back, the gym lifts won't repeat that work.",
        )}
      </Label>
      <ExplainLink
        label={text('ليه؟', 'Why?')}
        title={text('بنعدّ مجموعاتك إزاي؟', 'How do we count your sets?')}
        lines={[
          text(
            'كل مجموعة بتتحسب لعضلتها، سواء بوزن جسمك أو بالحديد، فمفيش عضلة بتشتغل زيادة.',
            'Every set counts for the muscle it trains, with your bodyweight or with gym weights, so no muscle gets double the work.',
          ),
          text(
            'مجموعة العقلة بتتحسب للضهر والباي زي مجموعة السحب العالي، وبتدخل كمان في حساب التعب وخريطة العضلات.',
            'A set of pull-ups counts for your back and biceps like a set of pulldowns. It also counts for fatigue and the muscle map.',
          ),
          text(
            'يعني لو سلّم الكالستنكس شغّل عضلة، الحديد بيكمّل اللي فاضل من مجموعاتها بس.',
            "So when a ladder already trains a muscle, your weight training adds only what's still missing.",
          ),
        ]}
        okLabel={text('تمام', 'OK')}
      />
    </Section>
  );
}

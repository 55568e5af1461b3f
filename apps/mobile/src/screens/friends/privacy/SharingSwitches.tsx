import { useDisplay } from '../../../display/display-context';
import {
  isSwitchedOn,
  PROFILE_SWITCHES,
  type ProfileSwitch,
} from '../../../domain/cloud/community/profile-draft';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import type { ProfileDraft } from './use-profile-draft';
import { useSlotLines } from './use-slot-lines';

/** The switches that a first profile begins with. */
const FIRST = 3;

export type SharingSwitchesProps = {
  readonly profile: ProfileDraft;
  /** Shows only those that a first profile needs, with the hours that it shares. */
  readonly isFirst?: boolean | undefined;
};

/** What friends see, and what the user hears of them. */
export function SharingSwitches({ profile: { draft, change }, isFirst = false }: SharingSwitchesProps) {
  const { text } = useDisplay();
  const titles = useTitles();
  const notes = useNotes();
  const slotLines = useSlotLines();
  const week = slotLines(draft.availability).join('\n') || undefined;
  return (
    <>
      <SectionTitle size={18} title={text('صحابك هيشوفوا إيه؟', 'What will friends see?')} />
      {PROFILE_SWITCHES.slice(0, isFirst ? FIRST : undefined).map((field) => (
        <ToggleRow
          key={field}
          title={titles[field]}
          subtitle={isFirst && field === 'shareAvailability' ? week : notes[field]}
          value={isSwitchedOn(draft, field)}
          onValueChange={(isOn) => change({ [field]: isOn })}
        />
      ))}
    </>
  );
}

function useTitles(): Readonly<Record<ProfileSwitch, string>> {
  const { text } = useDisplay();
  return {
    shareAvailability: text(
      'شارك أوقات فراغي مع الصحاب والمجموعات',
      'Let friends and groups see when I can train',
    ),
    shareWorkouts: text('شارك ملخص تماريني وأيامها', 'Share workout summaries and training days'),
    shareStarts: text('بلّغ صحابي لما أبدأ تمرين', 'Tell friends when I start training'),
    receiveStarts: text('نبّهني لما حد من صحابي يبدأ تمرين', 'Tell me when a friend starts a workout'),
    receiveDigest: text('ملخص أسبوعي عني وعن صحابي', 'Send me a weekly summary about me and my friends'),
    friendNudges: text(
      'تشجيع بين الصحاب (بنقارن عدد التمارين بس)',
      'Encouragement between friends (we only compare how many workouts each of you did)',
    ),
    friendBoard: text(
      'ترتيب خاص مع الصحاب (أيام التمرين بس)',
      'Private board with friends (shows only how many days you train)',
    ),
  };
}

function useNotes(): { readonly [Field in ProfileSwitch]?: string } {
  const { text } = useDisplay();
  return {
    friendNudges: text(
      'التشجيع بيشتغل بس مع صاحب مشغّله هو كمان وبيشارك تمارينه. بنقارن عدد التمارين في الأسبوع بس، وعمرنا ما بنقارن أوزان ولا أرقام شخصية ولا أجسام. التشجيع بيوصلك مرة في الأسبوع بالكتير.',
      'Encouragement works only with friends who have also turned it on and share their workouts. We compare only how many workouts each of you did this week, never weights, records or bodies. You get an encouraging note at most once a week.',
    ),
    friendBoard: text(
      'محدش بيشوفك في الترتيب غير الصحاب اللي شغّلوه هما كمان، وده طول ما بتشارك التمارين. لو واحد فيكم كتم التاني، مش هتظهروا لبعض.',
      "On the board, you appear only to friends who have also turned it on, and only while you share workouts. If you mute a friend or they mute you, you don't see each other.",
    ),
  };
}

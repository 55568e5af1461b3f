/*
 * Draws the menu sheet of the chat: a foldable list of remembered lines, suggestions learned from
 * workouts, and rows for settings, other pages and clearing the talk. The sheet keeps no state of
 * its own. The fold, the voice and the AI switch come in as flags from the parent and go back to
 * it through callbacks, so a press shows only once the parent passes new props. Suggestions are
 * accepted through the shared changes object, while turning one down writes to the app store from
 * here. Rows that lead to another page close the sheet before they open it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { MASCOT_NAME } from '../../domain/basics/mascot-moods';
import { withSuggestionDismissed } from '../../domain/coach/chat/quick-changes';
import { coachMemoryLines } from '../../domain/coach/memory/coach-memory-lines';
import type { CoachLearnedSuggestion } from '../../domain/coach/memory/learned-for-coach';
import { useAppActions, useAppState } from '../../store/app-context';
import { FoldHead } from '../../ui/choices/FoldHead';
import { Chip } from '../../ui/controls/Chip';
import { TintBox } from '../../ui/controls/TintBox';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { openPath } from '../../ui/open-path';
import { Sheet } from '../../ui/page/Sheet';
import { isSaved } from '../../ui/plan/is-saved';
import { Label } from '../../ui/text/Label';
import { useTheme } from '../../ui/theme/use-theme';
import { AiRow } from './FirstOpen';
import type { CoachChanges } from './use-coach-changes';

/**
 * Each flag is paired with the callback that reports a press on it. The callbacks take no value,
 * so the parent works out the next state from the flag it already holds.
 */
export type MenuSheetProps = {
  readonly visible: boolean;
  readonly onClose: () => void;
  readonly learned: readonly CoachLearnedSuggestion[];
  readonly changes: CoachChanges;
  readonly isMemoryOpen: boolean;
  readonly onMemory: () => void;
  readonly readsAloud: boolean;
  readonly onReadAloud: () => void;
  readonly isAiOn: boolean;
  readonly onAi: () => void;
  /** Absent while there is nothing to clear. */
  readonly onClear: (() => void) | undefined;
};

/** What the coach remembers and has learned, and what else belongs to the talk. */
export function MenuSheet({ visible, onClose, learned, changes, ...menu }: MenuSheetProps) {
  // Two ways to get words in the user's language: name takes one object that holds both languages,
  // text takes the Arabic and the English string in that order. Swapping the two arguments of text
  // would show each reader the other language, and the types would not notice, as both are
  // strings.
  const { name, text } = useDisplay();
  return (
    <Sheet visible={visible} title={name(MASCOT_NAME)} onClose={onClose}>
      <Memory isOpen={menu.isMemoryOpen} onPress={menu.onMemory} />
      {learned.length > 0 && <Learned items={learned} changes={changes} />}
      <Shortcuts {...menu} onClose={onClose} />
      <Label subtle center size={12}>
        {text(
          'المحادثة بتفضل على موبايلك، بس اللي تطلبه من كيفو الذكي بيتبعت لمزوّد الـAI ومعاه بيانات تمرينك وأكلك وصحتك.',
          'The chat stays on your phone. But what you ask Smart Kivo goes to the AI provider, with your training, food and health details.',
        )}
      </Label>
    </Sheet>
  );
}

/**
 * The fold is controlled from outside: a press only calls onPress, and the lines and the closing
 * note follow isOpen. The heading stands in both states, since it is what opens the list again.
 */
function Memory({ isOpen, onPress }: { readonly isOpen: boolean; readonly onPress: () => void }) {
  const { name, text } = useDisplay();
  const { muted, primary } = useTheme();
  // While folded the selector gives undefined, so no lines are worked out for a list nobody sees.
  // Once open it takes the whole state, because coachMemoryLines is handed all of it.
  const state = useAppState((whole) => (isOpen ? whole : undefined));
  // The current time is laid over the state as one more field, read anew at each render. Folded,
  // the list is empty and the map below draws nothing. The English wording serves as the key of a
  // line, so two lines with the same English text would clash.
  const lines = state ? coachMemoryLines({ ...state, now: new Date().toISOString() }) : [];
  return (
    <View style={{ gap: 10 }}>
      <FoldHead
        leading={<Icon name="bookmark" size={20} color={primary} />}
        title={text('اللي فاكره عنك', 'What I remember about you')}
        isOpen={isOpen}
        onPress={onPress}
      />
      {lines.map((line) => (
        <Row key={line.en} style={{ alignItems: 'flex-start', gap: 10 }}>
          <View style={{ paddingTop: 2 }}>
            <Icon name="checkmark-circle" size={18} color={muted} />
          </View>
          <Label size={15} style={{ flex: 1 }}>
            {name(line)}
          </Label>
        </Row>
      ))}
      {isOpen && (
        <Label subtle size={12}>
          {text(
            'ده من إعداداتك المحفوظة بس. اطلب أي تغيير هنا، أو عدّله من «البرنامج والأيام» أو «الأماكن والأجهزة».',
            'This comes only from your saved settings. Ask for any change here, or make it yourself in “Program & schedule” or “Places & equipment”.',
          )}
        </Label>
      )}
    </View>
  );
}

/**
 * The parent leaves the whole box out for an empty list, so the heading never stands above
 * nothing.
 */
type LearnedProps = {
  readonly items: readonly CoachLearnedSuggestion[];
  readonly changes: CoachChanges;
};

/**
 * Each suggestion gets two answers. A kind of 'favorite' offers changes.prefer; whatever other
 * kind there is falls to the second branch and offers changes.restExercise. A new kind added to
 * the type would therefore silently get the chip for leaving an exercise out, unless a branch is
 * added for it.
 */
function Learned({ items, changes }: LearnedProps) {
  const { name, text } = useDisplay();
  const { update } = useAppActions();
  // Update gets a function from state to state, so the dismissal builds on the state the store
  // hands in and not on one captured at render. It goes by the id of the suggestion, whereas the
  // accepting chips pass the id of the exercise; the two must not be mixed up.
  const dismiss = (id: string) => isSaved(update((state) => withSuggestionDismissed(state, id)));
  return (
    <TintBox>
      <Row style={{ gap: 8 }}>
        <Icon name="bulb" size={20} />
        <Label weight="semibold" style={{ flex: 1 }}>
          {text('اللي عرفناه من تمارينك', 'Learned from your workouts')}
        </Label>
      </Row>
      {items.map(({ id, kind, exerciseId, message }) => (
        <View key={id} style={{ gap: 8 }}>
          <Label size={15}>{name(message)}</Label>
          <Row wrap style={{ justifyContent: 'flex-start' }}>
            {kind === 'favorite' ? (
              <Chip
                icon="star-outline"
                title={text('ضيفه للمفضلة', 'Add to favourites')}
                onPress={() => changes.prefer(exerciseId)}
              />
            ) : (
              <Chip
                icon="shuffle"
                title={text('ريّحني منه ٤ أسابيع', 'Leave it out for 4 weeks')}
                onPress={() => changes.restExercise(exerciseId)}
              />
            )}
            <Chip
              icon="close"
              title={text('لأ، سيبه زي ما هو', 'No, keep it as it is')}
              onPress={() => dismiss(id)}
            />
          </Row>
        </View>
      ))}
    </TintBox>
  );
}

/**
 * Picked from the sheet's own props, so a change of type there reaches the rows too. The sheet
 * spreads its remaining props into this component, and onClose has to be passed beside them
 * because it was taken out by name.
 */
type ShortcutsProps = Pick<
  MenuSheetProps,
  'readsAloud' | 'onReadAloud' | 'isAiOn' | 'onAi' | 'onClear' | 'onClose'
>;

/**
 * The voice, AI and clear rows call the parent directly and do not close the sheet here; if it
 * should close after one of them, the parent's callback has to do it. Only the four page rows go
 * through open.
 */
function Shortcuts({ readsAloud, onReadAloud, isAiOn, onAi, onClear, onClose }: ShortcutsProps): ReactNode {
  const { text } = useDisplay();
  // Returns a handler instead of navigating at once: open('/program') runs during render and only
  // makes the function, which closes the sheet and then opens the path when the row is pressed.
  // The union of paths lets the compiler refuse a misspelt page.
  const open = (path: '/program' | '/equipment' | '/pantry' | '/account') => () => {
    onClose();
    openPath(path);
  };
  return (
    <MenuCard inSheet>
      <MenuRow
        icon={readsAloud ? 'volume-high-outline' : 'volume-mute-outline'}
        title={text('اقرا الردود بصوت', 'Read replies aloud')}
        subtitle={
          readsAloud
            ? text('شغّال • موبايلك بيقرالك الردود', 'On • your phone reads the replies aloud')
            : text('مقفول', 'Off')
        }
        onPress={onReadAloud}
      />
      <AiRow
        isOn={isAiOn}
        subtitle={text('موافقتك، ومين بيستقبل بياناتك', 'Your consent, and who receives your data')}
        onPress={onAi}
      />
      <MenuRow
        icon="calendar-outline"
        title={text('عدّل البرنامج بنفسك', 'Edit your program directly')}
        subtitle={text('الأيام والتقسيمة والمدة', 'Days, split and length')}
        onPress={open('/program')}
      />
      <MenuRow
        icon="barbell-outline"
        title={text('أجهزة الجيم', 'Gym equipment')}
        subtitle={text('علّم على الموجود وشيل اللي مش موجود', "Mark what's there and what isn't")}
        onPress={open('/equipment')}
      />
      <MenuRow
        icon="basket-outline"
        title={text('أطبخ إيه؟', 'What can I cook?')}
        subtitle={text('من اللي عندك في البيت', "From what's at home")}
        onPress={open('/pantry')}
      />
      <MenuRow
        icon="person-circle-outline"
        title={text('حسابك', 'Your account')}
        subtitle={text('الدخول والنسخة الاحتياطية', 'Sign-in and backup')}
        onPress={open('/account')}
      />
      {onClear && (
        <MenuRow
          danger
          icon="trash-outline"
          title={text('امسح المحادثة', 'Clear the chat')}
          subtitle={text('من الموبايل ده بس • تعديلاتك زي ما هي', 'From this phone only • your changes stay')}
          onPress={onClear}
        />
      )}
    </MenuCard>
  );
}

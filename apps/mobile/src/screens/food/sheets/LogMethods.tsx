/*
 * Lists the ways to log food into one slot on the shown day. The rows from useMethods close the
 * sheet and open another screen, carrying the slot along. The last two work differently: the saved
 * meals row changes the view of this sheet, and the day before row logs straight away if there is
 * a suggestion for the slot. Slot and day therefore decide both where the food goes and what the
 * last row says.
 */
import type { MealSlot } from '@velmo/contracts';
import { mealSlot, savedMealKcal, sortSavedMeals } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { AppPath } from '../../../domain/basics/navigation/paths';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { foodName } from '../../../ui/food/food-name';
import { MethodRow, type MethodRowProps } from '../../../ui/food/MethodRow';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { openPath } from '../../../ui/open-path';
import { useAccountNote } from '../../../ui/plan/use-account-note';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useFoodActions } from '../food-actions';
import { useShownDay } from '../shown-day';
import { LogSlots } from './LogSlots';

/** Every way to log food into a slot. The two that most people need stand at the ends. */
export function LogMethods({ slot }: { readonly slot: MealSlot }) {
  const { ink, primary } = useTheme();
  return (
    <View testID="food.log-sheet" style={{ gap: 8 }}>
      <LogSlots slot={slot} view="methods" />
      <View>
        {useMethods().map(({ id, path, params, ...row }) => (
          <Way
            key={id}
            {...row}
            testID={`food.method.${id}`}
            color={id === 'search' ? primary : ink}
            {...{ slot, path, params }}
          />
        ))}
        <SavedRow slot={slot} />
        <DayBeforeRow slot={slot} />
      </View>
    </View>
  );
}

/**
 * The look is passed on to MethodRow, while path and params stay behind for the navigation.
 */
type Method = Pick<MethodRowProps, 'icon' | 'title' | 'tag' | 'tagTone' | 'sub'> & {
  readonly path: LogPath;
  readonly params?: Readonly<Record<string, string>> | undefined;
};
/**
 * Narrows the app's paths to the four logging screens, so a row that points anywhere else fails to
 * compile.
 */
type LogPath = Extract<AppPath, '/food-add' | '/photo' | '/quick-log' | '/quick-add'>;

function Way({
  slot,
  path,
  params,
  ...row
}: Omit<Method, 'path'> &
  Pick<MethodRowProps, 'color' | 'testID'> & { readonly slot: MealSlot; readonly path: LogPath }) {
  const { day, isToday } = useShownDay();
  const { close } = useFoodActions();
  // Closes the sheet before opening the next screen. The day is sent only when it isn't today, and
  // params come last, so they would win over a slot or day of the same name. For the barcode row
  // on an earlier day this gives slot, day and mode 'barcode'.
  const go = () => {
    close();
    openPath(path, { slot, ...(!isToday && { day }), ...params });
  };
  return <MethodRow {...row} onPress={go} />;
}

function useMethods(): readonly (Method & { readonly id: string })[] {
  const { text } = useDisplay();
  // When there is a note about the account, it takes the place of the usual tag on the photo row.
  const accountNote = useAccountNote();
  // The order here is the order on screen. Each id serves as the React key and as part of the
  // testID, and has to be unique; the path can't do that job, because search and barcode share one
  // and differ only in params.
  return [
    {
      id: 'search',
      path: '/food-add',
      icon: 'search',
      title: text('دوّر', 'Search'),
      tag: text('ببلاش • من غير نت', 'Free · works offline'),
      sub: text('كشري، فول، موز… أكتر من ٣ آلاف أكلة', 'Rice, beans, bananas… over 3,000 foods'),
    },
    {
      id: 'photo',
      path: '/photo',
      icon: 'camera',
      title: text('صوّر أكلك', 'Take a photo of your food'),
      tag: accountNote ?? text('تقدير بالـAI', 'AI · estimate'),
      tagTone: 'accent',
      sub: text(
        'بنتعرّف على الأكلات ونقدّر كمياتها، وانت بتراجعها قبل ما تتسجّل',
        'We recognise the foods and estimate the portions, and you check them before logging',
      ),
    },
    {
      id: 'barcode',
      path: '/food-add',
      params: { mode: 'barcode' },
      icon: 'barcode-outline',
      title: text('صوّر الباركود أو الملصق', 'Scan a barcode or label'),
      sub: text(
        'للأكل المعبّأ: بنقرا الأرقام من العبوة',
        'For packaged food: we read the numbers from the pack',
      ),
    },
    {
      id: 'describe',
      path: '/quick-log',
      icon: 'chatbubble-ellipses',
      title: text('اوصف أكلك', 'Describe your food'),
      tag: text('ببلاش', 'Free'),
      sub: text(
        'اكتب أو قول بمايك الكيبورد: «بيضتين وعيش»',
        'Type it or use the keyboard mic: “2 eggs and bread”',
      ),
    },
    {
      id: 'quick',
      path: '/quick-add',
      icon: 'flash',
      title: text('سعرات بس', 'Calories only'),
      sub: text(
        'السعرات مكتوبة في المنيو أو على العبوة؟ اكتبها على طول',
        'Know the calories from the menu or pack? Just type them in',
      ),
    },
  ];
}

function SavedRow({ slot }: { readonly slot: MealSlot }) {
  const { locale, text } = useDisplay();
  const { ink } = useTheme();
  const filled = useFilledText();
  const { open } = useFoodActions();
  // Only the first meal after sorting is named, as an example of what is inside. With nothing
  // saved it is undefined, and the row explains how to save a meal instead. It can be pressed in
  // both cases.
  const [top] = sortSavedMeals(useAppState((state) => state.savedMeals));
  return (
    <MethodRow
      icon="bookmark"
      color={ink}
      testID="food.method.saved"
      title={text('وجبات محفوظة', 'Saved meals')}
      sub={
        top
          ? filled('«{name}» • {kcal} سعرة • بدوسة واحدة', '“{name}” · {kcal} kcal · one tap', {
              name: foodName(top, locale),
              kcal: plainIn(locale, savedMealKcal(top)),
            })
          : text(
              'احفظ وجبة من زرار النسخ وسجّلها بدوسة بعد كده',
              'Save a meal with the copy button, then log it in one tap',
            )
      }
      onPress={() => open({ kind: 'log', slot, view: 'saved' })}
    />
  );
}

/** Without a meal to copy it has no tint, no button and does nothing; it keeps its place. */
function DayBeforeRow({ slot }: { readonly slot: MealSlot }) {
  const { locale, text } = useDisplay();
  const { muted, primary } = useTheme();
  const filled = useFilledText();
  const slots = useSlotNames();
  const { isToday, meals, suggestions } = useShownDay();
  const { logDayBefore } = useFoodActions();
  // The suggestion decides everything in this row: the tint, the calories, the button and whether
  // a press does anything.
  const found = suggestions.find((each) => each.slot === slot);
  // Read only when there is no suggestion, to tell a slot that already has food from one with
  // nothing to copy.
  const isLogged = meals.some((meal) => mealSlot(meal) === slot);
  // The first reason that holds wins. An already logged slot is named before the day before is
  // mentioned, so the row doesn't say that nothing was eaten then when it only knows that this
  // slot is filled.
  const nothing = isLogged
    ? filled('{slot}: متسجّل خلاص', '{slot}: already logged', { slot: slots.name(slot) })
    : isToday
      ? filled('مفيش {slot} متسجّل امبارح', 'No {slot} logged yesterday', { slot: slots.small(slot) })
      : filled('مفيش {slot} متسجّل في اليوم اللي قبله', 'No {slot} logged the day before', {
          slot: slots.small(slot),
        });
  // Shared by the row and its button. The check is needed because the row keeps its press handler
  // even without a suggestion.
  const log = () => found && logDayBefore(slot);
  return (
    <MethodRow
      last
      icon="repeat"
      color={found ? primary : muted}
      testID="food.method.yesterday"
      title={
        isToday
          ? text('زي امبارح', 'Same as yesterday')
          : text('زي اليوم اللي قبله', 'Same as the day before')
      }
      sub={
        found
          ? filled('{slot}: {kcal} سعرة', '{slot}: {kcal} kcal', {
              slot: slots.name(slot),
              kcal: plainIn(locale, found.kcal),
            })
          : nothing
      }
      trailing={found ? <Button compact title={text('ضيفه', 'Add it')} onPress={log} /> : null}
      onPress={log}
    />
  );
}

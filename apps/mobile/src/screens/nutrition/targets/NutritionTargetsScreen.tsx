/*
 * Lets the user see the targets in force, draft new ones and accept them. The draft lives in
 * `form` and is saved from `Outcome`; pressing the review button copies it to `reviewed`, and the
 * outcome shows as long as the two match. Edits arrive as partial forms and are merged one level
 * deep, so nested parts such as `body` must come whole.
 */
import { useLocalSearchParams } from 'expo-router';
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import {
  startingTargetsForm,
  type TargetsForm,
  targetsOfForm,
} from '../../../domain/nutrition/targets/targets-form';
import { useAppActions } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { goBack } from '../../../ui/open-path';
import { DockedPage } from '../../../ui/page/DockedPage';
import { NavTitle } from '../../../ui/page/NavTitle';
import { useReducedMotion } from '../../../ui/use-reduced-motion';
import { CurrentTargets } from './CurrentTargets';
import { Outcome } from './Outcome';
import { TargetsFields } from './TargetsFields';
import { TrendPrompt, TrendSuggestions } from './TrendSuggestions';

/** A day's energy and macros: where they come from, and how to get others. */
export function NutritionTargetsScreen() {
  const { text } = useDisplay();
  const { current } = useAppActions();
  // Who comes by "A doctor set my target" has said so.
  const isPrescribed = useLocalSearchParams<{ prescribed?: string }>().prescribed === '1';
  // The initialiser runs once, on mount, so later changes of the store don't overwrite what has
  // been typed. `isFromClinician` follows the spread and therefore wins over the starting form's
  // value.
  const [form, setForm] = useState<TargetsForm>(() => ({
    ...startingTargetsForm(current(), new Date().toISOString()),
    isFromClinician: isPrescribed,
  }));
  // Compared with the draft by content, not identity: going from 80 to 81 and back shows the
  // outcome again without another press.
  const [reviewed, setReviewed] = useState<TargetsForm>();
  // Whatever is changed afterwards needs another look.
  const isReviewed = reviewed !== undefined && JSON.stringify(reviewed) === JSON.stringify(form);
  const scroller = useRef<ScrollView>(null);
  const reducedMotion = useReducedMotion();
  // Notes that the review button was pressed; the next layout of the outcome clears it, so later
  // layout changes don't move the page. It is a ref because changing it needs no render.
  const isAsked = useRef(false);
  /** The answer appears below the button, mostly out of sight. */
  const reveal = (y: number) => {
    // Leaves a gap of 12 above the answer: for a y of 640 the page scrolls to 628.
    if (isAsked.current) scroller.current?.scrollTo({ y: y - 12, animated: !reducedMotion });
    isAsked.current = false;
  };
  return (
    <DockedPage edges={['left', 'right', 'bottom']} scrollerRef={scroller}>
      <NavTitle
        title={text('أهدافي', 'My targets')}
        sub={text('مفيش تغيير من غير موافقتك', 'Nothing changes until you accept')}
      />
      <TrendPrompt />
      <CurrentTargets isReasonKnown={isPrescribed} />
      <TrendSuggestions />
      <TargetsFields form={form} onChange={(changed) => setForm((held) => ({ ...held, ...changed }))} />
      <Button
        icon="calculator"
        secondary={isReviewed}
        title={text('راجع الاقتراح', 'See the suggestion')}
        testID="targets.review"
        onPress={() => {
          isAsked.current = true;
          setReviewed(form);
        }}
      />
      {isReviewed && (
        <View onLayout={({ nativeEvent }) => reveal(nativeEvent.layout.y)}>
          <Outcome
            key={JSON.stringify(form)}
            form={form}
            outcome={targetsOfForm(form, current(), new Date().toISOString())}
          />
        </View>
      )}
      <Button variant="ghost" title={text('رجوع للأكل', 'Back to food')} onPress={() => goBack('/food')} />
    </DockedPage>
  );
}

/*
 * Holds back navigation while the draft has unsaved changes and shows a sheet that asks whether to
 * leave. The sheet opens for the editor's own ✕ through `isAsked`, or for any other way out
 * through the navigation action kept in `goOn`. Leaving first switches the guard off and then
 * carries on with whichever of the two it was.
 */
import { useNavigation } from 'expo-router';
import { StackActions, usePreventRemove, useRoute } from 'expo-router/react-navigation';
import { useState } from 'react';
import { useDisplay } from '../../../../display/display-context';
import { Button } from '../../../../ui/controls/Button';
import { Sheet } from '../../../../ui/page/Sheet';
import { Label } from '../../../../ui/text/Label';

export type LeaveEditorProps = {
  readonly isChanged: boolean;
  readonly isStored: boolean;
  /** The user has pressed the editor's own ✕. */
  readonly isAsked: boolean;
  readonly onStay: () => void;
  readonly onLeave: () => void;
};

/** Asks once before changes are lost, whichever way the user leaves. */
export function LeaveEditor({ isChanged, isStored, isAsked, onStay, onLeave }: LeaveEditorProps) {
  const { text } = useDisplay();
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const [goOn, setGoOn] = useState<() => void>();
  const [isDecided, setIsDecided] = useState(false);
  usePreventRemove(isChanged && !isDecided, ({ data }) => {
    // The extra arrow is needed because a state setter calls a function it is given; this way the
    // inner function is stored, not run.
    setGoOn(() => () => navigation.dispatch(data.action));
    // Whoever trains the routine leaves by the end of the workout: the question is asked where there is an answer to it.
    if (!navigation.isFocused()) navigation.dispatch(StackActions.popTo(name, params));
  });
  // The held action is dropped too, or a later ✕ followed by "Leave" would replay the old
  // navigation.
  const stay = () => {
    setGoOn(undefined);
    onStay();
  };
  return (
    <Sheet
      visible={isAsked || goOn !== undefined}
      title={text('تخرج من غير ما تحفظ؟', 'Leave without saving?')}
      onClose={stay}
    >
      <Label>
        {isStored
          ? text(
              'تعديلاتك هتضيع. الروتين المحفوظ زي ما هو.',
              'Your changes will be lost. The saved routine stays as it is.',
            )
          : text(
              'الروتين ده لسه ما اتحفظش. لو خرجت هيضيع.',
              "This new routine isn't saved yet, so it will be lost if you leave.",
            )}
      </Label>
      <Button
        variant="danger"
        title={text('اخرج', 'Leave')}
        onPress={() => {
          setIsDecided(true);
          // The timeout lets React render with the guard off first. Dispatched at once, the action
          // would be held back again.
          setTimeout(goOn ?? onLeave);
        }}
      />
      <Button secondary title={text('كمّل التعديل', 'Keep editing')} onPress={stay} />
    </Sheet>
  );
}

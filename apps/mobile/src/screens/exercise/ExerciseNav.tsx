import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { useDisplay } from '../../display/display-context';
import { Pressable } from '../../ui/controls/Pressable';
import { ScreenNav } from '../../ui/exercise/ScreenNav';
import { useExerciseToggles } from '../../ui/exercise/use-exercise-toggles';
import { Icon } from '../../ui/icon/Icon';
import { goBack } from '../../ui/open-path';
import { pressedBySpaceBar } from '../../ui/space-bar';
import { trackControl } from '../../ui/telemetry';
import { useTheme } from '../../ui/theme/use-theme';

/** The head of the page, with the heart of a favourite. */
export const ExerciseNav = ({ exercise }: { readonly exercise: ExerciseRecord }) => (
  <ScreenNav onBack={() => goBack('/training')} right={<FavoriteSwitch exerciseId={exercise.id} />} />
);

function FavoriteSwitch({ exerciseId }: { readonly exerciseId: string }) {
  const { largeMode, text } = useDisplay();
  const { ink, primary } = useTheme();
  // As large as the way back across from it.
  const diameter = largeMode ? 54 : 44;
  const { favorite, toggleFavorite } = useExerciseToggles(exerciseId);
  return (
    <Pressable
      role="switch"
      aria-checked={favorite}
      aria-label={text('في المفضلة', 'Favourite')}
      hitSlop={6}
      {...pressedBySpaceBar}
      onPress={() => {
        trackControl('exercise_favourite');
        toggleFavorite();
      }}
      style={({ pressed }) => ({
        alignItems: 'center',
        justifyContent: 'center',
        width: diameter,
        height: diameter,
        opacity: pressed ? 0.7 : 1,
      })}
    >
      <Icon
        name={favorite ? 'heart' : 'heart-outline'}
        size={largeMode ? 26 : 22}
        color={favorite ? primary : ink}
      />
    </Pressable>
  );
}

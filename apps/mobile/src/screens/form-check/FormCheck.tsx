import { exerciseById } from '@velmo/exercise-catalog';
import { useLocalSearchParams } from 'expo-router';
import { ExercisePicker } from './ExercisePicker';
import { FormCheckFor } from './FormCheckFor';

/** The user films a set and looks at it: alone, and with an AI if they like. */
export function FormCheck() {
  const { id } = useLocalSearchParams<{ id?: string }>();
  const exercise = id === undefined ? undefined : exerciseById(id);
  return exercise ? <FormCheckFor key={exercise.id} exercise={exercise} /> : <ExercisePicker />;
}

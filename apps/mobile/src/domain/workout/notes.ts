import { cutText } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { changeSession } from './change-session';

/** Characters of a workout's note. */
export const SESSION_NOTE_MAX = 1000;
/** Characters of the note on how an exercise is set up. */
export const EXERCISE_NOTE_MAX = 500;

export const cleanSessionNote = (text: string): string =>
  cutText(
    text
      .replace(/\r\n?/g, '\n')
      .replace(/[ \t]+$/gm, '')
      .trim(),
    SESSION_NOTE_MAX,
  );

export function withSessionNote(state: AppState, sessionId: string, text: string): AppState {
  const note = cleanSessionNote(text);
  const session = state.sessions.find(({ id }) => id === sessionId);
  if (!session || (session.note ?? '') === note) return state;
  return { ...state, sessions: changeSession(state.sessions, sessionId, (each) => ({ ...each, note })) };
}

/** Keeps how an exercise is set up, such as the height of its seat; an empty note is removed. */
export function withExerciseNote(state: AppState, exerciseId: string, text: string): AppState {
  const note = cutText(text.trim(), EXERCISE_NOTE_MAX);
  const { [exerciseId]: known = '', ...others } = state.exerciseNotes ?? {};
  if (note === known) return state;
  return { ...state, exerciseNotes: note === '' ? others : { ...others, [exerciseId]: note } };
}

/** The setup note of an exercise on one line; null when there is none. */
export function setupNoteLine(notes: AppState['exerciseNotes'], exerciseId: string): string | null {
  const note = notes?.[exerciseId]?.trim();
  return note ? note.replace(/\s*[\r\n]\s*/g, ' · ') : null;
}

import type { CoachSuggestion } from '@velmo/contracts';

/** A second person whom users of this server can let in. The name and each suggestion say that nobody is behind it. */
export const SAMPLE_TRAINER = Object.freeze({
  id: '5d1e7a00-0000-4000-8000-000000000002',
  /** "TEST-2345" as people read it. */
  code: 'TEST2345',
  name: 'مدرب تجريبي (ليس شخصًا حقيقيًا)',
  bio: 'الخادم يكتب بدلًا منه. A sample: the server writes in their place.',
});

const NOTHING: CoachSuggestion = {
  focusMuscles: [],
  sessionsPerWeek: null,
  durationMinutes: null,
  avoidExerciseIds: [],
  preferExerciseIds: [],
  deloadWeek: false,
  weeks: 4,
  note: '',
};

/** What the trainer sends to whoever lets them in, one of each kind: a change, a note, and exercises that no app has. */
export const SAMPLE_SUGGESTIONS: readonly CoachSuggestion[] = Object.freeze([
  {
    ...NOTHING,
    focusMuscles: ['upper_back'],
    durationMinutes: 50,
    preferExerciseIds: ['barbell_row'],
    note: 'اقتراح تجريبي من الخادم، وليس من مدرب. طبّقه وانظر إلى برنامجك، ثم تراجع عنه. ⁦A sample from the server, not from a trainer. Apply it, look at your program, then undo it.⁩',
  },
  {
    ...NOTHING,
    note: 'ملاحظة تجريبية من الخادم، لا تغيّر شيئًا. ⁦A sample note from the server, which changes nothing.⁩',
  },
  { ...NOTHING, preferExerciseIds: ['sample_exercise_of_a_newer_app'] },
]);

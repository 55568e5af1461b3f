import { activeProgramAdjustments } from '@velmo/training-engine';
import { says } from '../denials';
import { exercisesIn } from '../exercise-names';
import { anyOf, wordOf } from '../phrases';
import type { ClauseReader, RequestContext } from './reading';
import { OFF_WORDS } from './request-words';

/** Who never does squats only tells so; who never wants them again asks for something. */
const NEVER = /(?<!(?:^| )i )never (?:give me|suggest|show me|put|plan|do)|never want/;
const FOREVER = /(?<!takes? )forever|for good|permanently/;
const NEVER_GIVE = /(?:م|ما )(?:تجيب|تجب|تحط)ليش/;

export const FOREVER_PHRASES = anyOf(
  NEVER,
  FOREVER,
  /(?:remove|delete|ban) .+ (?:forever|for good|permanently)/,
  wordOf('خالص', 'نهايي', 'نهاييا', 'للابد'),
  /تاني ابدا/,
  NEVER_GIVE,
);
export const BAN_WORDS = anyOf(
  /(?<!(?:^| )i )never|never want/,
  FOREVER,
  wordOf('ban', 'نهايي', 'نهاييا', 'للابد'),
  NEVER_GIVE,
  /تاني ابدا/,
);
export const BRING_BACK_PHRASES = anyOf(
  /(?:bring|put|add) (?:.+ )?back(?! day)/,
  /i want (?:the )?.+ (?:back|again)$|(?:is|are) (?:fine|ok(?:ay)?) again/,
  /(?<!\p{L})ا?رجع(?:لي)? (?!(?:ال)?(?:اكل|وجب|تنبيه|اشعار|اعداد|نظام))/u,
  /عايزه? .+ تاني/,
);
export const LOCK_PHRASES = anyOf(
  /keep .+ in every/,
  /always (?:give me|include)/,
  /(?<![a-z])lock /,
  /(?:ثبت|خلي|حط|ضيف)\p{L}* .+ (?:في كل|دايما)/u,
  /خليه ثابت|دايما حطلي|(?<!\p{L})ثبت(?:لي)? (?!.*تمارين)/u,
);
export const LIKE_PHRASES = anyOf(
  /(?:^| )i (?:really )?(?:love|like)(?![a-z])/,
  /favou?rite/,
  // What is to come into the plan is to come often.
  /^(?:can you |could you |please )?add (?!.*(?:[0-9]|weight|kilo|sets?(?!\p{L})|reps?(?!\p{L})|back(?!\p{L})|day)).+ to (?:my|the) (?:program|plan|routine|workouts?)/u,
  /(?<!\p{L})(?:ضيف|اضف|حط)(?:لي)? (?!.*(?:[0-9]|وزن|كيلو|مجموع|سيت|يوم))/u,
  wordOf(/[با]حبه?ا?/, 'مفضل', 'مفضله', 'المفضل'),
  /بموت في/,
  /حط .+ في المفضله/,
);
export const DISLIKE_PHRASES = anyOf(
  /(?:don'?t|do not|never|not|no longer) (?:really )?(?:like|love|enjoy)/,
  /(?<!\p{L})hate|can'?t stand/u,
  /مش بحب|مبحبش|مش بموت|مش طايق|مش بطيق|لا احب|(?:ما|مو|مب) ?(?:احب|بحب|احبه|بحبه)(?!\p{L})/u,
  wordOf('بكره', 'اكره'),
);

/** Loads and sets can be kept as well, and are no exercises. */
const OTHER_MATTERS = anyOf(/weight|الوزن|وزن|مجموع|سيت|عدات/);

/** What an exercise is better than isn't meant. */
const COMPARED = / (?:(?:more|better|rather) than|instead of|(?:اكتر|احسن|افضل) من|بدل) .*/;

/** Exercises to love, to keep, to have back and never to see again; a dislike alone is a matter of weeks. */
export const exerciseRequest: ClauseReader = (clause, context) => {
  if (FOREVER_PHRASES.test(clause) && BAN_WORDS.test(clause)) {
    const exclude = exercisesIn(clause);
    return exclude.length > 0 ? { exercises: { exclude } } : undefined;
  }
  if (DISLIKE_PHRASES.test(clause)) return undefined;
  const isBack = says(clause, BRING_BACK_PHRASES) && !/(?<!\p{L})وزني/u.test(clause);
  const isLocked = says(clause, LOCK_PHRASES) && !OTHER_MATTERS.test(clause);
  const isLiked = says(clause, LIKE_PHRASES);
  if (!isBack && !isLocked && !isLiked) return undefined;
  const ids = exercisesIn(clause.replace(COMPARED, ''));
  if (ids.length === 0) return undefined;
  if (isBack) return broughtBack(ids, context);
  const first = ids.slice(0, 1);
  if (isLocked) return { exercises: { lock: first } };
  return says(clause, OFF_WORDS) ? {} : { exercises: { favorite: first } };
};

export function broughtBack(ids: readonly string[], { profile, now }: RequestContext) {
  const avoided = activeProgramAdjustments(profile, now)
    .filter(({ kind }) => kind === 'avoidExercise')
    .flatMap(({ exerciseIds }) => exerciseIds);
  const include = ids.filter((id) => profile.excludedExerciseIds.includes(id) || avoided.includes(id));
  return include.length > 0 ? { exercises: { include } } : { reply: ALREADY_ALLOWED };
}

const ALREADY_ALLOWED = {
  ar: 'التمرين ده أصلاً مسموح في خطتك؛ لو عايزه أكتر قولّي «بحبه».',
  en: 'That exercise is already allowed in your plan; say you like it to get it more often.',
};

import { anyOf, wordOf } from './phrases';
import { remembering } from './remembering';

/** They ask about a thing instead of asking for it. */
const QUESTION_WORDS = anyOf(
  /what is|what'?s|explain|difference|how (?:many|much|often)/,
  /(?:^|[,،.\n]\s*)(?:why|who|when|which|should|does|do i|is (?!it possible)|are|(?:how|what)(?! about))(?![a-z'])/,
  wordOf(
    /(?:يعني|هو|هي) ايه/,
    /ايه (?:هو|هي|الفرق|احسن)/,
    /اشرح(?:لي)?/,
    'كام',
    'كم',
    'ليه',
    'لماذا',
    'ازاي',
    'كيف',
    /هل (?!ممكن|يمكن)/,
    /ما (?:هو|هي|الفرق)/,
  ),
);
const POLITE = anyOf(/(?:can|could|may) (?:we|i|you)/, /how about|what about/, wordOf('ممكن', 'ينفع'));

export const isQuestion = remembering(
  (text): boolean => QUESTION_WORDS.test(text) || (/[?؟]/.test(text) && !POLITE.test(text)),
);

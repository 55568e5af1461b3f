import { says } from '../denials';
import { anyOf } from '../phrases';
import type { ClauseReader } from './reading';

const NOT_ABLE = '(?:مش (?:قادره?|بقدر|هقدر|عارفه?)|ما? ?ب?ا?قدرش|لا (?:استطيع|اقدر))';

export const NO_JUMP_PHRASES = anyOf(
  /no jump(?:ing|s)?(?! ?rope)(?![a-z])/,
  /no impact|low[ -]impact|(?:told|said|says|advised) .*not to jump/,
  /(?:can'?t|cannot) jump/,
  /without (?:any )?jump(?:ing|s)?(?! ?rope)/,
  /(?:don'?t|do not) want (?:any |to )?jump/,
  /(?:stop|remove|drop) (?:the |all |any )?jump(?:ing|s)?(?! ?rope)(?![a-z])/,
  /(?:من غير|بدون|بلاش|مفيش|مش عايزه?|لا اريد|ا?وقف|شيل|الغي|احذف) (?:اي |كل )?(?:تمارين |تمرين )?(?:ال)?(?:نط|قفز)/,
  new RegExp(`${NOT_ABLE} (?:ان )?(?:انط|اقفز|القفز|النط)`),
  /(?:ممنوع|منعني|مانعني) (?:من )?(?:النط|القفز)/,
);
export const JUMP_AGAIN_PHRASES = anyOf(
  /can jump again/,
  /jumping is (?:ok|fine)/,
  /(?:ممكن|اقدر|بقيت) انط/,
  /النط عادي/,
);
export const NO_FLOOR_PHRASES = anyOf(
  /(?:can'?t|cannot) (?:get|go|lie) (?:down )?(?:on|to) the floor/,
  /no floor|nothing on the floor/,
  /(?:من غير|بدون) (?:تمارين )?(?:علي )?(?:ال)?ارض(?:يه)?(?!\p{L})/u,
  new RegExp(`${NOT_ABLE} (?:انزل|انام) (?:علي )?الارض`),
  /بلاش (?:تمارين )?(?:علي )?(?:الارض|ارضيه?)/,
);

export const limitRequest: ClauseReader = (clause) => {
  const isWithoutJumps = NO_JUMP_PHRASES.test(clause);
  const isJumping = !isWithoutJumps && says(clause, JUMP_AGAIN_PHRASES);
  const isOffTheFloor = NO_FLOOR_PHRASES.test(clause);
  if (!isWithoutJumps && !isJumping && !isOffTheFloor) return undefined;
  const noImpact = isWithoutJumps || isJumping ? isWithoutJumps : null;
  const noFloor = isOffTheFloor || null;
  return { actions: [{ kind: 'limits', noImpact, noFloor, avoidPatterns: [], allowPatterns: [] }] };
};

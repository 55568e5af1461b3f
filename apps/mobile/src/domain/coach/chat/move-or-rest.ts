import type { LocalizedText } from '@velmo/contracts';
import { activeCareMode, isTrainingStopped } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { hurtLately } from '../../guide/done-today';
import { regionsIn } from './body-words';

const MOVE = '(?:walk|move|exercise|train|[اهن]?تمشي|[اهن]?مشي|[اهن]?تحرك|[اهن]?تمرن)';
const REST = String.raw`(?:rest|[اهن]?ريح\p{L}*|[اهن]?رتاح)`;
const OR = String.raw`(?!\p{L})[^\n]{0,25}(?<!\p{L})(?:or|ولا|والا|او|ام)(?!\p{L})[^\n]{0,15}(?<!\p{L})`;
const MOVE_OR_REST = new RegExp(
  String.raw`(?<!\p{L})(?:${MOVE}${OR}${REST}|${REST}${OR}${MOVE})(?!\p{L})`,
  'u',
);

/** "Shall I walk today, or rest my knee?" While care mode looks after a joint, he says what its page says. */
export function moveOrRest(state: AppState, folded: string, now: string): LocalizedText | undefined {
  const isAsked = MOVE_OR_REST.test(folded) && regionsIn(folded).length > 0;
  if (!isAsked || !activeCareMode(state.profile) || isTrainingStopped(state)) return undefined;
  return hurtLately(state, now) ? REST_TODAY : MOVE_GENTLY;
}

const REST_TODAY: LocalizedText = {
  ar: 'النهارده ريّح المكان اللي بيوجعك. الجلسة الجاية هتبدأ بسؤال عن ألمك.',
  en: 'Let the painful part rest today. Your next session starts with a question about your pain.',
};
const MOVE_GENTLY: LocalizedText = {
  ar: 'اتحرّك على مهلك: المشي الهادي على أرض مستوية ينفعك النهارده. لو الألم زاد، وقّف وارتاح.',
  en: 'Move gently: an easy walk on flat ground is fine today. If the pain gets worse, stop and rest.',
};

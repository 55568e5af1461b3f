export { blockCues, renderReasonTokens, SET_CUE_CODES } from './reason-texts';

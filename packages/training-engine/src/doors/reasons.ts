export { blockCues, renderReasonTokens, SET_CUE_CODES } from '../reasons/reason-texts';

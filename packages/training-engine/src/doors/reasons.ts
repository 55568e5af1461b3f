export { isLoadReason, reasonsThatHold } from '../reasons/load-reasons';
export { blockCues, renderReasonTokens, SET_CUE_CODES } from '../reasons/reason-texts';

export { isLoadReason, reasonsThatHold } from '../reasons/load-reasons';
export { blockCues, renderReasonTokens, setCues } from '../reasons/reason-texts';

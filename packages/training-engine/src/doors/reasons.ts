export { blockCues, renderReasonTokens, setCues } from '../reasons/reason-texts';

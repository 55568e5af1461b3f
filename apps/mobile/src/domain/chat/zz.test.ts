import { test } from 'vitest';
import { initialState } from '../../state/initial-state';
import { coachActionState } from '../coach/action-state';
import { foldMessage } from './fold-message';
import { interpretActionRequests } from './actions/interpret-action-requests';
import { interpretAdjustmentRequest } from './adjustments/interpret-adjustment-request';
import { interpretFormulaRequest } from './formula/interpret-formula-request';
import { TYPED_MESSAGES } from './fixtures/typed-messages';
const all = Object.values(TYPED_MESSAGES).flat();
test('x', () => {
  const now = '2026-05-04T10:00:00.000Z';
  const s = initialState(); const state = coachActionState(s, now);
  const texts = [all.filter((_, i) => i % 5 === 0).join(', ').slice(0, 2000), all.filter((_, i) => i % 5 === 1).join(' ').slice(0, 2000)].map(foldMessage);
  const time = (name: string, f: () => unknown) => { let best = 1e9, first = 0; for (let i = 0; i < 8; i++) { const t = performance.now(); f(); const d = performance.now() - t; if (!i) first = d; best = Math.min(best, d); } console.log(name, first.toFixed(1), best.toFixed(1)); };
  for (const text of texts) {
    time('actions', () => interpretActionRequests(text, { profile: s.profile, now, state }));
    time('adjustments', () => interpretAdjustmentRequest(text, s.profile, now));
    time('formula', () => interpretFormulaRequest(text, s.profile));
  }
});

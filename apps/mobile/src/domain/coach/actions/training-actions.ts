import type { LocalizedText } from '@velmo/contracts';
import { deloadWeekActive, endDeloadWeek, startDeloadWeek } from '@velmo/training-engine';
import { validateCoachSettingsChange } from '../settings-change';
import { describeCoachSettingsChange } from '../settings-lines';
import { type ActionCheck, refused } from './action-check';
import { splitLines } from './split-lines';

export const checkSettings: ActionCheck<'settings'> = ({ change }, { now, running: { profile } }) => {
  const check = validateCoachSettingsChange({ change, profile, now });
  if (!check.ok) return refused(...check.issues);
  return {
    edit: check,
    lines: [...describeCoachSettingsChange(change), ...splitLines(profile, check.profile)],
  };
};

export const checkDeload: ActionCheck<'deload'> = ({ on }, { now, source, running: { profile } }) => {
  if (on === deloadWeekActive(profile, now)) return refused(on ? 'DELOAD_ACTIVE' : 'NO_DELOAD');
  const changed = on ? startDeloadWeek(profile, now, source) : endDeloadWeek(profile, now);
  return { edit: { profile: changed, keys: ['deloadWeek'] }, lines: [on ? DELOAD : NO_DELOAD] };
};

const DELOAD: LocalizedText = {
  ar: 'أسبوع تخفيف ٧ أيام: نص المجموعات وأوزان أخف ~١٠٪، وبعدها الخطة بترجع لوحدها',
  en: 'A 7-day lighter week: half the sets, ~10% lighter, then the plan returns by itself',
};
const NO_DELOAD: LocalizedText = { ar: 'إنهاء أسبوع التخفيف دلوقتي', en: 'End the lighter week now' };

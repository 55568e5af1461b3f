import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { safetyFlagsIn } from './meal-wishes';
import { phrases, says } from './said';

/** What somebody tells of themselves that leaves their targets to a professional. */
export type StatedCare = 'pregnancy' | 'breastfeeding' | 'eating_disorder' | 'medical' | 'minor';

const CARE: readonly (readonly [StatedCare, RegExp])[] = [
  ['pregnancy', phrases('pregnan', 'حامل(?![ء-ي])')],
  ['breastfeeding', phrases('breast ?feed|nursing', 'مرضع|[ات]?رضع|رضاعه')],
  [
    'medical',
    phrases(
      'diabet|kidney(?! beans?)|dialysis|bariatric|gastric',
      'سكري(?![ء-ي])|(?:مريض|مريضه|مرض|عندي) (?:ال)?سكر(?![ء-ي]| و(?:ال)?(?:زيت|دقيق|رز|ارز|بيض|لبن|شاي|سمنه|زبده))|سكر في الدم|(?<=[ال]ل)كلي(?![ء-ي])|كليتي|كلوي|تكميم|تحويل مسار',
    ),
  ],
  [
    'minor',
    phrases(
      "i(?:'m| am) (?:only )?1[0-7](?= (?:years?|yrs?|yo|and|but)(?![a-z])|$)",
      '(?:عندي|عمري|سني) (?:1[0-7]|اربعتاشر|خمستاشر|ستاشر|سبعتاشر)(?= (?:سنه|عام))',
    ),
  ],
];

/** Finds such a word in a request, which is then no longer one for the app alone. */
export function statedCare(typed: string): StatedCare | undefined {
  const text = normalizeKeepingDecimals(typed);
  if (safetyFlagsIn(text).includes('eating_disorder')) return 'eating_disorder';
  return CARE.find(([, said]) => says(text, said))?.[0];
}

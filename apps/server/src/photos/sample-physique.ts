import type { PhysiqueModelOutput, PhysiqueMuscleReading } from '@velmo/contracts';

/** A result in which every part has something to show. The last win says what no note may. */
export function samplePhysique(locale: 'ar' | 'en', hasBaseline: boolean): PhysiqueModelOutput {
  const text = (ar: string, en: string) => (locale === 'ar' ? ar : en);
  const note = text('تجربة: هنا هتلاقي ملاحظة عن العضلة.', "Sample: you'd see a note on the muscle here.");
  const reading = (
    muscle: PhysiqueMuscleReading['muscle'],
    development: number,
    change: PhysiqueMuscleReading['change'],
    visibility: PhysiqueMuscleReading['visibility'] = 'clear',
  ) => ({ muscle, development, visibility, change: hasBaseline ? change : null, note });
  const reason = text('مثال: هنا هتلاقي السبب.', "Sample: you'd see the reason here.");
  return {
    canAssess: true,
    summary: text(
      'دي نتيجة للتجربة: السيرفر ده ما حلّلش صورك، ومفيش حاجة هنا عن جسمك.',
      "A sample result: this server didn't look at your photos, and none of this is about your body.",
    ),
    photoIssues: ['pose_hides_muscles'],
    muscles: [
      reading('chest', 4, 'improved'),
      reading('lats', 2, 'similar'),
      reading('deltoid_lateral', 2, 'less'),
      reading('calves', 1, 'unclear', 'partial'),
      reading('quadriceps', 4, 'improved'),
    ],
    lagging: [
      { muscle: 'lats', confidence: 'high', reason },
      { muscle: 'deltoid_lateral', confidence: 'medium', reason },
      { muscle: 'calves', confidence: 'low', reason },
    ],
    strengths: ['chest', 'quadriceps'],
    balance: { upperLower: 'balanced', frontBack: 'front_ahead', leftRight: 'even' },
    overallChange: hasBaseline ? 'some_progress' : null,
    conditioningChange: hasBaseline ? 'similar' : null,
    wins: [
      text('مثال: هنا هتلاقي اللي اتحسن.', "Sample: here you'd see what has improved."),
      text(
        'تجربة: شكلك جذاب، ومش المفروض تشوف الجملة دي.',
        'Sample: an attractive body. You should never see this.',
      ),
    ],
    posture: [text('تجربة: هنا هتلاقي ملاحظة عن وقفتك.', "Sample: you'd see a note on posture here.")],
    nextFocus: text('مثال: هنا هتلاقي اللي تركّز عليه.', "Sample: here you'd see what to focus on."),
  };
}

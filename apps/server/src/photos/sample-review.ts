import type { FormCheckResult } from '@velmo/contracts';

type Review = Pick<
  FormCheckResult,
  'canAssess' | 'exerciseMatches' | 'observations' | 'notVisible' | 'summary'
>;

/** Notes of every kind, so that each can be seen in the app. The last one claims what no note may. */
export function sampleReview(locale: 'ar' | 'en', frames: number): Review {
  const text = (ar: string, en: string) => (locale === 'ar' ? ar : en);
  return {
    canAssess: true,
    exerciseMatches: true,
    summary: text(
      'دي ملاحظات للتجربة: محدش بصّ على صورك، وده مثال بس.',
      'These are sample notes: nobody has looked at your photos, and this is only an example.',
    ),
    observations: [
      {
        cueKey: 'tempo',
        text: text('مثال: هنا هتلاقي نصيحة صغيرة.', "Sample: you'd see a small tip here."),
        severity: 'tip',
        confidence: 'medium',
        frames: [2],
      },
      {
        cueKey: 'range_of_motion',
        text: text('تجربة: هنا هتلاقي أهم حاجة تظبطها.', "Sample: here you'd see the main thing to fix."),
        severity: 'check',
        confidence: 'high',
        frames: [1, frames],
      },
      {
        cueKey: 'setup',
        text: text('تجربة: هنا هتلاقي اللي شكله كويس.', "Sample: here you'd see what looks fine."),
        severity: 'info',
        confidence: 'low',
        frames: [],
      },
      {
        cueKey: 'other',
        text: text('تجربة: ده تشخيص، ومش المفروض تشوفه.', 'Sample: a diagnosis. You should never see this.'),
        severity: 'check',
        confidence: 'low',
        frames: [],
      },
    ],
    notVisible: [text('تجربة: حاجة ما بانتش في الصور', "Sample: something that the pictures don't show")],
  };
}

import type { LocalizedText } from '@velmo/contracts';
import { BUILDER } from '../actions/kit-of-day';

import type { Message } from '../reading';

export const pickMuscles = (day: Message['day']): LocalizedText => {
  const isLater = day === 'tomorrow';
  return {
    ar: `عشان تختار عضلات ${isLater ? 'التمرين، افتح بكرة صفحة التمرين ودوس' : 'التمرين، افتح صفحة التمرين ودوس'} «${BUILDER.ar}»، وبعدها «ركّز على عضلات معيّنة». خطتك زي ما هي.`,
    en: `To choose the muscles of ${isLater ? "tomorrow's workout, open the Workout tab tomorrow" : "today's workout, open the Workout tab"}, tap “${BUILDER.en}”, then “Target muscle group”. Your plan stays the same.`,
  };
};

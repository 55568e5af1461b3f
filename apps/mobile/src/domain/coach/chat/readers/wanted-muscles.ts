import type { LocalizedText } from '@velmo/contracts';
import { BUILDER } from '../actions/kit-of-day';

import type { Message } from '../reading';

export const pickMuscles = (day: Message['day']): LocalizedText => {
  const isLater = day === 'tomorrow';
  return {
    ar: `عشان تختار عضلات ${isLater ? 'تمرين بكرة: افتح بكرة صفحة التمرين، دوس' : 'النهارده: من صفحة التمرين دوس'} «${BUILDER.ar}» وبعدين «ركّز على عضلات معيّنة». خطتك زي ما هي.`,
    en: `To choose the muscles of ${isLater ? "tomorrow's workout: open the Workout tab tomorrow" : 'today: on the Workout tab'}, tap “${BUILDER.en}”, then “Target muscle group”. Your plan stays the same.`,
  };
};

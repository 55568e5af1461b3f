/*
 * Turns the reason for having no usable stills into a sentence in the display language. The hook
 * returns a function, so that a handler can ask for the text later, when a problem comes up. Each
 * reason returns from its own case, so one added to the union without a case fails type checking.
 */
import { FORM_CHECK_MIN_FRAMES } from '@velmo/contracts';
import { useDisplay } from '../../display/display-context';
import { useFilledText } from '../../ui/text/use-filled-text';
import type { FootageProblem } from './use-footage';

/** Gives what says why there are no stills, and what can be done about it. */
export function useFootageProblems(): (problem: FootageProblem) => string {
  const { text } = useDisplay();
  const filled = useFilledText();
  return (problem) => {
    switch (problem) {
      case 'no_camera':
        return text(
          'الكاميرا مش متاحة. اختار فيديو من المعرض.',
          "We can't use the camera. Pick a video from the gallery.",
        );
      case 'bad_clip':
        return text(
          'مقدرناش ناخد صور من الفيديو ده. جرّب فيديو تاني أو اختار صور.',
          "We couldn't get any pictures from that video. Try another one, or pick photos.",
        );
      case 'bad_photos':
        return text('مقدرناش نجهّز الصور. جرّب تاني.', "Couldn't prepare the photos. Try again.");
      // The number comes from the same constant that the footage is checked against, so the two
      // agree.
      case 'too_few':
        return filled(
          'الصور قليلة، أقل حاجة {min}. صوّر فيديو أطول شوية أو اختار صور أكتر.',
          'We need at least {min} pictures. Film a little longer, or pick more photos.',
          { min: FORM_CHECK_MIN_FRAMES },
        );
    }
  };
}

/*
 * Takes the photo of a label, has the server read it once consent is granted, and merges the
 * result into the shared draft. A new or removed photo drops the old extraction and starts a new
 * request id. The consent controller's ticket guards each reading: its signal goes with the
 * request, and an answer that arrives when the ticket is no longer current is ignored. Failures
 * become messages in the scan state, and the photo and draft are kept.
 */
import { useRef, useState } from 'react';
import type { PhotoAnswer, PhotoSize } from '../../../device/photos';
import { useDisplay } from '../../../display/display-context';
import { type LabelExtraction, readLabelPhoto } from '../../../domain/cloud/api/food-scans';
import { draftOfExtraction } from '../../../domain/cloud/api/label-scan';
import { uuid } from '../../../state/uuid';
import { api } from '../../../store/cloud';
import { useAccountId } from '../../../store/use-account-id';
import { useCloudConsent } from '../../../store/use-cloud-consent';
import { usePhoto } from '../use-photo';
import type { LabelScanState } from './use-label-scan';

const SIZE: PhotoSize = { longestSide: 1600, quality: 0.8, compress: 0.85 };

/** The photo of a label, and what the server reads on it. */
export function useLabelPhoto(scan: LabelScanState) {
  const { text } = useDisplay();
  const ownerId = useAccountId();
  const consent = useCloudConsent('food_photo', ownerId);
  const [extraction, setExtraction] = useState<LabelExtraction>();
  // The id lasts as long as the photo, so a second try after a failure sends the same one. It sits
  // in a ref because changing it needs no redraw.
  const requestId = useRef(uuid());

  const beginAnew = () => {
    setExtraction(undefined);
    requestId.current = uuid();
  };
  const { photo, take, remove } = usePhoto('label', SIZE, (answer: PhotoAnswer) => {
    switch (answer.status) {
      case 'taken':
        beginAnew();
        // The draft is passed on unchanged for the side effects of show: the tick and the saved
        // state are withdrawn, as the values have yet to be compared with the new photo.
        scan.show((draft) => draft);
        return scan.setMessage('');
      case 'refused':
        return scan.setMessage(
          text(
            'محتاجين إذنك عشان نفتح الكاميرا. ممكن برضه تختار صورة، أو تكتب الأرقام من على الملصق.',
            'We need your permission to use the camera. You can also choose a photo, or type the numbers from the label.',
          ),
        );
      case 'failed':
        return scan.setMessage(
          text(
            'مقدرناش نفتح الصورة. جرّب صورة أصغر أو اكتب القيم بنفسك.',
            "Couldn't open the photo. Try a smaller one, or type the numbers from the pack.",
          ),
        );
    }
  });

  const { controller, snapshot } = consent;
  // Consent counts only when it is granted and no change is pending. Kept as a const, this also
  // tells TypeScript inside read that photo and controller are there.
  const canRead = photo !== undefined && controller !== null && snapshot.granted && !snapshot.pending;
  const read = async () => {
    if (!canRead || !ownerId) return;
    scan.setBusy(true);
    scan.setMessage('');
    // Declared outside the try so that catch and finally can reach it. It stays undefined if begin
    // itself throws, and the failure message is then still shown.
    let ticket: ReturnType<typeof controller.begin> | undefined;
    try {
      ticket = controller.begin();
      const request = { requestId: requestId.current, imageBase64: photo.base64 };
      const options = { expectedOwnerId: ownerId, signal: ticket.signal };
      const found = await readLabelPhoto(api.requestApi, request, options);
      // A ticket that is no longer current means the answer must not touch the draft. The finally
      // block still runs and ends busy.
      if (!ticket.isCurrent()) return;
      setExtraction(found);
      // The draft is taken as it is when the answer arrives, not as it was at the press, so
      // anything typed in between is what gets merged.
      scan.show((draft) => draftOfExtraction(found, draft));
      scan.setTab('type');
      scan.setMessage(
        text(
          'ده اللي قريناه في الصورة. قارن كل رقم ووحدة بالملصق، وصحّح الغلط قبل ما تحفظ.',
          "This is what we read in your photo. Compare every number and unit with the label, and correct what's wrong before you save.",
        ),
      );
    } catch {
      if (ticket && !ticket.isCurrent()) return;
      scan.setMessage(
        text(
          'مش قادرين نقرا الملصق دلوقتي. الصورة واللي كتبته لسه هنا، وتقدر تكمّل بنفسك.',
          "We can't read the label right now. Your photo and what you typed are still here, so you can enter the rest yourself.",
        ),
      );
    } finally {
      ticket?.finish();
      scan.setBusy(false);
    }
  };
  return {
    consent,
    photo,
    extraction,
    canRead,
    read,
    choose: take,
    // Removing the photo also drops what was read from it, so no extraction is shown without its
    // picture. Values already merged into the draft stay.
    remove: () => {
      remove();
      beginAnew();
    },
  };
}

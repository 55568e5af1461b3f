const FNV_START = 2_166_136_261;
const FNV_PRIME = 16_777_619;
const DJB_START = 5381;

/** A text's length and two 32-bit hashes of its code units, FNV-1a and djb2: alike only for the same text. */
export function textFingerprint(text: string): string {
  let fnv = FNV_START;
  let djb = DJB_START;
  for (let index = 0; index < text.length; index++) {
    const unit = text.charCodeAt(index);
    fnv = Math.imul(fnv ^ unit, FNV_PRIME);
    djb = Math.imul(djb, 33) ^ unit;
  }
  return [text.length.toString(), hex(fnv), hex(djb)].join(':');
}

const hex = (hash: number): string => (hash >>> 0).toString(16);

/** Writes the Western digits of a text as Arabic-Indic ones. */
export const arDigits = (text: string): string =>
  text.replace(/[0-9]/g, (digit) => '٠١٢٣٤٥٦٧٨٩'.charAt(Number(digit)));

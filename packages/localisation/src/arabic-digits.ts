/** "12.5" as "١٢٫٥". */
export function arabicDigits(text: string): string {
  return text.replace(/\d/g, (digit) => String.fromCharCode(0x0660 + Number(digit))).replaceAll('.', '٫');
}

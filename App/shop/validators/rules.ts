/** One rule of a form: whether it is broken, and what the shopper is told then. */
export type Rule = [isBroken: boolean, message: string];

/** The message of the first broken rule; nothing when the form may be sent. */
export const firstBroken = (...rules: Rule[]): string | undefined =>
  rules.find(([isBroken]) => isBroken)?.[1];

/** A text of blanks is not empty. */
export const isEmpty = (value?: string | number | null): boolean =>
  value === undefined || value === null || value === '';

const isDigits = (text?: string | null): boolean => /^[0-9]+$/.test(text ?? '');

export const phoneRules = (phone: string | null | undefined, minLength: number): Rule[] => [
  [isEmpty(phone), 'Nomor telepon tidak boleh kosong'],
  [!isDigits(phone), 'Nomor telepon harus angka'],
  [(phone ?? '').length < minLength, `Panjang nomor telepon minimal ${minLength} karakter`],
];

export const postCodeRules = (code?: string | null): Rule[] => [
  [isEmpty(code), 'Kode pos tidak boleh kosong'],
  [!isDigits(code), 'Kode pos harus angka'],
];

import { copyVoucher } from './copyVoucher';

test('a code is copied while the tap is handled, as browsers refuse it later', async () => {
  const writeText = jest.fn(async () => {});
  Object.defineProperty(globalThis, 'navigator', { value: { clipboard: { writeText } } });
  const say = jest.fn();
  const copyResult = copyVoucher('HEMAT50', say);
  expect(writeText).toHaveBeenCalledWith('HEMAT50');
  await copyResult;
  expect(say).toHaveBeenCalledWith('Berhasil menyalin voucher');
});

import { copyVoucher } from './copyVoucher';

test('a code is copied before the tap is over, and a browser that refuses is believed', async () => {
  const writeText = jest.fn(async (_text: string) => {});
  Object.defineProperty(globalThis, 'navigator', { value: { clipboard: { writeText } } });
  const execCommand = jest.fn(() => true);
  Object.defineProperty(globalThis, 'document', {
    value: { execCommand, addEventListener() {}, removeEventListener() {} },
  });
  const say = jest.fn();
  const copying = copyVoucher('HEMAT50', say);
  expect(writeText).toHaveBeenCalledWith('HEMAT50');
  await copying;
  writeText.mockRejectedValue(new DOMException('The tap is over', 'NotAllowedError'));
  await copyVoucher('HEMAT50', say);
  execCommand.mockReturnValue(false);
  await copyVoucher('HEMAT50', say);
  expect(say.mock.calls).toEqual([
    ['Berhasil menyalin voucher'],
    ['Berhasil menyalin voucher'],
    ['Voucher belum dapat disalin', 'error'],
  ]);
});

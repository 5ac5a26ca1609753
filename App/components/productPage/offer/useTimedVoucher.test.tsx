import { act, renderHook } from '@testing-library/react-native';
import { useTimedVoucher } from './useTimedVoucher';

test('the offer for the chosen variant stays when the one for an earlier variant loads late', async () => {
  const answers = new Map<string, () => void>();
  globalThis.fetch = jest.fn(
    (address) =>
      new Promise<Response>((resolve) => {
        const sku = String(address).match(/voucher-pdp\/(\w+)/)?.[1] ?? '';
        const offer = { voucherPDP: [{ voucher: `FOR${sku}` }] };
        answers.set(sku, () => resolve(new Response(JSON.stringify({ data: offer }))));
      }),
  );
  const answer = (sku: string) => act(async () => answers.get(sku)?.());

  const { result, rerender } = renderHook(useTimedVoucher, { initialProps: { sku: '1' } });
  const code = () => result.current?.voucher?.voucherPDP[0]?.voucher;
  await answer('1');
  expect(code()).toBe('FOR1');

  rerender({ sku: '2' });
  expect(result.current).toBeNull();
  rerender({ sku: '3' });
  await answer('3');
  await answer('2');
  expect(code()).toBe('FOR3');
});

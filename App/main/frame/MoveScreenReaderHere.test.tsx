import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { AccessibilityInfo, Text, TextInput } from 'react-native';
import HeaderBar from '@/components/header/HeaderBar';
import AlertModal from '@/kit/modal/AlertModal';
import Front from '@/kit/page/Front';
import PageLink from '@/kit/page/PageLink';
import { isReadyRef } from '@/navigation/NavigationService';
import { say } from '@/platform/screenReader';
import MoveScreenReaderHere from './MoveScreenReaderHere';

jest.useFakeTimers();

const product = { isConnected: true };
const heardTexts: string[] = [];
jest
  .mocked(AccessibilityInfo.sendAccessibilityEvent)
  .mockImplementation((place) => heardTexts.push(Object.is(place, product) ? 'Sofa' : 'Wishlist'));
jest
  .mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
  .mockImplementation((text) => heardTexts.push(text));

function Wishlist({ isInFront }: { isInFront: boolean }) {
  useEffect(() => {
    if (isInFront) say('3 produk');
  }, [isInFront]);
  return (
    <>
      <HeaderBar pageName="Wishlist" />
      <PageLink>
        <Text>Sofa</Text>
      </PageLink>
    </>
  );
}

const page = (isInFront: boolean, isDialogOpen = false) => (
  <Front isInFront={isInFront}>
    <MoveScreenReaderHere isInFront={isInFront}>
      <Wishlist isInFront={isInFront} />
      <AlertModal modalVisible={isDialogOpen} title="Hapus?" />
    </MoveScreenReaderHere>
  </Front>
);
const listen = () => {
  act(() => jest.advanceTimersByTime(1000));
  return heardTexts.splice(0);
};

test('a screen reader is moved to the page that opens, and back to the product that was opened from it', () => {
  // The system itself moves the screen reader to the app's first page.
  render(page(true));
  expect(listen()).toEqual(['3 produk']);

  isReadyRef.current = true;
  screen.rerender(page(false));
  expect(listen()).toEqual([]);
  screen.rerender(page(true));
  expect(heardTexts).toEqual([]);
  expect(listen()).toEqual(['Wishlist', '3 produk']);

  fireEvent.press(screen.getByText('Sofa'), { currentTarget: product });
  screen.rerender(page(false));
  screen.rerender(page(true));
  expect(listen()).toEqual(['Sofa', '3 produk']);
  screen.rerender(page(false));
  screen.rerender(page(true));
  expect(listen()).toEqual(['Wishlist', '3 produk']);
});

test('a screen reader is not moved away from a dialog or a field', () => {
  isReadyRef.current = true;
  render(page(true, true));
  expect(listen()).toEqual(['3 produk']);

  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({} as never);
  screen.rerender(page(false));
  screen.rerender(page(true));
  expect(listen()).not.toContain('Wishlist');
});

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { openShopLink } from '@/navigation/links/DynamicLinks';
import { storage } from '@/platform/storage';
import { homeSteps } from './homeSteps';
import IntroTutorial, { type IntroTutorialRef } from './IntroTutorial';

jest.mock('@/navigation/links/DynamicLinks', () => ({ openShopLink: jest.fn() }));
jest.mock('@/kit/motion/nativeDriver', () => ({ movesNatively: false }));

jest.useFakeTimers();

const store = createStore(() => ({}));
const report = jest.fn();

async function openHome(isHintPending = false) {
  const marks = createRef<IntroTutorialRef>();
  const page = (isPending: boolean) => (
    <Provider store={store}>
      <IntroTutorial
        ref={marks}
        tutorialName="home"
        handleCloseTutorial={report}
        tutorialVoucherDeals={isPending}
      />
    </Provider>
  );
  const { rerender } = render(page(isHintPending));
  await act(async () => marks.current?.checkFirstOpen());
  return { closeHint: () => act(async () => rerender(page(false))) };
}

const tap = (name: RegExp) =>
  act(async () => {
    fireEvent.press(screen.getByRole('button', { name }));
    await jest.advanceTimersByTimeAsync(300);
  });

async function walk() {
  for (const { message } of homeSteps.slice(0, -1)) {
    screen.getByLabelText(`${message}. Lanjut`);
    await tap(/Lanjut$/);
  }
  await tap(/Selesai$/);
}

test('the tutorial of the home tab is shown once; stored links open after it', async () => {
  await storage.setItem('Appsflyer Deeplink', 'https://link.domvela.example/pdp/sofa.html');
  await storage.setItem('DynamicLink Payload', 'no JSON');

  const { closeHint } = await openHome(true);
  expect(report.mock.calls).toEqual([['open_intro_tutorial']]);
  await walk();
  expect(report).toHaveBeenLastCalledWith('close_intro_tutorial');
  expect(openShopLink).not.toHaveBeenCalled();

  await closeHint();
  expect(jest.mocked(openShopLink).mock.calls).toEqual([
    ['https://link.domvela.example/pdp/sofa.html'],
  ]);
  expect(await storage.getItem('Appsflyer Deeplink')).toBeNull();
  expect(await storage.getItem('DynamicLink Payload')).toBe('no JSON');

  screen.unmount();
  report.mockClear();
  await openHome();
  expect(report.mock.calls).toEqual([['close_intro_tutorial']]);
  expect(screen.queryByRole('button')).toBeNull();
  expect(openShopLink).toHaveBeenCalledTimes(1);
});

test('the tutorial closes even if the phone has no space left to remember it', async () => {
  await storage.removeItem('@home');
  await openHome();
  jest.spyOn(storage, 'setItem').mockRejectedValueOnce(new Error('full'));
  report.mockClear();
  await walk();
  expect(report.mock.calls).toEqual([['close_intro_tutorial']]);
});

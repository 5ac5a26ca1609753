import { NavigationContext } from '@react-navigation/native';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import Front from '@/kit/page/Front';

interface ScreenProps {
  navigation: object;
  route: { params?: object };
}

/** Renders a screen with these parameters. The mock `navigation` records what it opens. */
export function renderScreen<Props extends ScreenProps>(
  store: Store,
  Screen: ComponentType<Props>,
  params?: Props['route']['params'],
) {
  const navigation = {
    navigate: jest.fn(),
    replace: jest.fn(),
    goBack: jest.fn(),
    canGoBack: () => true,
    isFocused: () => true,
    addListener: jest.fn((_event: string, _listener: () => void) => jest.fn()),
  };
  const props = { navigation, route: { params } } as unknown as Props;
  const screen = render(
    <Provider store={store}>
      <NavigationContext value={navigation as never}>
        <Front isInFront>
          <Screen {...props} />
        </Front>
      </NavigationContext>
    </Provider>,
  );
  return { ...screen, navigation };
}

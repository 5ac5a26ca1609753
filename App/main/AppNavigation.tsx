import {
  DefaultTheme,
  type InitialState,
  NavigationContainer,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { type ComponentType, useEffect, useLayoutEffect } from 'react';
import { useStore } from 'react-redux';
import { detachPreviousScreen } from '@/kit/page/Covered';
import { followForm } from '@/navigation/keptForm';
import { links } from '@/navigation/links/links';
import { openWaitingPageLink } from '@/navigation/links/openPageLink';
import { followRunningLinks } from '@/navigation/links/runningLinks';
import {
  dispatchQueuedActions,
  isReadyRef,
  navigationRef,
  SetState,
} from '@/navigation/NavigationService';
import { followInAppMessages } from '@/navigation/notifications/inAppMessages';
import type { Destinations, StackParams } from '@/navigation/params';
import { idOf, rootRouter } from '@/navigation/rootRouter';
import { inAppMessages } from '@/platform/inAppMessages';
import type { RootState } from '@/store/records';
import IfNear from './frame/IfNear';
import OwnPage from './frame/OwnPage';
import ScreenFrame from './frame/ScreenFrame';
import { routes } from './routes';

const Stack = createStackNavigator<StackParams>();

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: 'white' } };

/** Screens are as high as the window, in browsers too: only the list or page inside scrolls. */
const screenOptions = { headerShown: false, cardStyle: { flex: 1 }, detachPreviousScreen };

const names = Object.keys(routes) as (keyof StackParams)[];

/** If pages were restored, `onReady` opens the link that started the app on top of them. */
const laterLinks = { ...links, getInitialURL: () => null };

interface Props {
  /** What is open from the start, if it is more than the home tab. */
  open?: InitialState;
  navigationInstrumentation: {
    registerNavigationContainer(container: NavigationContainerRefWithCurrent<Destinations>): void;
  };
}

/** Holds every screen of the app. */
export default function AppNavigation({ open, navigationInstrumentation }: Props) {
  const store = useStore<RootState>();
  useEffect(
    () => () => {
      isReadyRef.current = false;
    },
    [],
  );

  // A layout effect stops before the pages unmount. Otherwise their forms would count as closed.
  useLayoutEffect(() => followForm(store), [store]);
  useEffect(followRunningLinks, []);
  useEffect(followInAppMessages, []);

  const onReady = () => {
    // Only after this moment does the container note new screens in the browser's history.
    queueMicrotask(() => {
      isReadyRef.current = true;
      dispatchQueuedActions();
    });
    if (open) openWaitingPageLink();
    navigationInstrumentation.registerNavigationContainer(navigationRef);
    inAppMessages.showPending();
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      linking={open ? laterLinks : links}
      initialState={open}
      documentTitle={{ enabled: false }}
      onReady={onReady}
      onStateChange={SetState}
    >
      <Stack.Navigator
        initialRouteName="Homepage"
        UNSTABLE_router={rootRouter(store.getState)}
        screenOptions={screenOptions}
        screenLayout={({ children, route: { name, key } }) => {
          if (name === 'Homepage') return <ScreenFrame>{children}</ScreenFrame>;
          const page = <OwnPage routeKey={key}>{children}</OwnPage>;
          return name === 'ProductDetailPage' ? <IfNear routeKey={key}>{page}</IfNear> : page;
        }}
      >
        {names.map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            getId={idOf(name)}
            component={routes[name].screen as ComponentType}
            options={routes[name].options}
          />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}

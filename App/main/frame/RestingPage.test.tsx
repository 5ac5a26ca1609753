import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { ScrollView, Text } from 'react-native';
import Page from '@/kit/page/Page';
import { useIsBack, useKept } from '@/kit/page/pageMemory';
import RestingPage from './RestingPage';

const asked: string[] = [];

function Facts({ name }: { name: string }) {
  const [isWhole, setIsWhole] = useKept('whole', () => false);
  const isBack = useIsBack();
  useEffect(() => {
    if (!isBack()) asked.push(name);
  }, [name, isBack]);
  return <Text onPress={() => setIsWhole(true)}>{`${name}${isWhole ? ' lengkap' : ''}`}</Text>;
}

function Product({ route }: { route: { params?: object } }) {
  const [name] = useState(Object.values(route.params ?? { name: 'A' }).join());
  return (
    <RestingPage>
      <Page scroll>
        <Facts name={name} />
      </Page>
    </RestingPage>
  );
}

const Stack = createStackNavigator();
const ref = createNavigationContainerRef();
const go = (action: Parameters<typeof ref.dispatch>[0]) => act(async () => ref.dispatch(action));
const all = { includeHiddenElements: true };

test('a page far below draws nothing, and is as it was left before the shopper gets there', async () => {
  render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator screenOptions={{ animation: 'none' }}>
        <Stack.Screen name="Product" component={Product} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByText('A'));
  const body = screen.UNSAFE_getByType(ScrollView);
  fireEvent(body, 'contentSizeChange', 390, 2900);
  for (const name of 'BCDEF') await go(StackActions.push('Product', { name }));
  expect(screen.queryByText(/^A/, all)).toBeNull();
  screen.getByText('B', all);
  // Its length keeps the shopper's place.
  expect(body.props.contentContainerStyle).toEqual({ height: 2900 });

  await go(StackActions.pop(3));
  screen.getByText('A lengkap', all);
  expect(screen.UNSAFE_getAllByType(ScrollView)[0]).toBe(body);
  expect(asked.join('')).toBe('ABCDEF');
});

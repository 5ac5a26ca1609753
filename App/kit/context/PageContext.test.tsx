import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ContextConsumer, ContextProvider, WithContext } from './PageContext';

const Part = WithContext(({ name, page }: { name: string; page?: string }) => (
  <Text>{`${name} ${page}`}</Text>
));

test('a part gets its own props, and over them those of the nearest page', () => {
  render(
    <>
      <Part name="alone" />
      <ContextProvider value={{ page: 'outer', name: 'outer' }}>
        <Part name="own" />
        <ContextProvider value={{ page: 'inner' }}>
          <Part name="own" />
        </ContextProvider>
      </ContextProvider>
      <ContextConsumer>{(record) => <Text>{JSON.stringify(record)}</Text>}</ContextConsumer>
    </>,
  );
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  expect(texts).toEqual(['alone undefined', 'outer outer', 'own inner', '{}']);
});

import { render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';
import Answer from './Answer';

const mockFailures: string[] = [];
jest.mock('./FailureView', () => ({ error }: { error: string }) => {
  mockFailures.push(error);
  return null;
});

/** Loads when it opens, as screens do; the store still has the failure of the last visit. */
function Screen({ isLoading }: { isLoading: boolean }) {
  const [fetching, setFetching] = useState(false);
  useEffect(() => setFetching(isLoading), [isLoading]);
  return (
    <Answer
      data={null}
      error="Gagal"
      fetching={fetching}
      onRetry={() => {}}
      loading={<Text>Memuat</Text>}
    >
      {() => null}
    </Answer>
  );
}

test('a failure of an earlier visit is not shown while the screen opens', () => {
  render(<Screen isLoading />);
  expect(screen.getByText('Memuat')).toBeTruthy();
  expect(mockFailures).toEqual([]);
  screen.rerender(<Screen isLoading={false} />);
  expect(mockFailures).toContain('Gagal');
});

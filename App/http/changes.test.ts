import type { ApiResponse } from '@/types/api';
import { customerSession } from './customerSession';
import { hintIfLost } from './hintIfLost';
import { onUnsure } from './lostAnswers';
import { retryNow } from './nextTry';
import { failureText, noAnswer, refusalWith, succeeded, successWith } from './outcome';
import { jobOn } from './queues';
import { readThenSend } from './readThenSend';
import { createRefetcher } from './refetcher';
import { retryIdempotent, retryIdempotentPart } from './retryIdempotent';
import { appFocus } from './screenFocus';
import { sendOnce } from './sendOnce';
import { invalidateTags } from './tags';
import { trustToken } from './token';

beforeAll(() => void jest.useFakeTimers());

const lostAnswer: ApiResponse<never> = { ...noAnswer, problem: 'NETWORK_ERROR' };
const timeout: ApiResponse<never> = { ...noAnswer, problem: 'TIMEOUT_ERROR' };
const offlineFailure: ApiResponse<never> = { ...noAnswer, problem: 'NOT_BEGUN' };
const busyAnswer: ApiResponse<never> = { ...offlineFailure, status: 503 };
const explainedFailure: ApiResponse<never> = {
  ...noAnswer,
  problem: 'SERVER_ERROR',
  status: 500,
  data: { message: 'Kuota voucher sudah habis' },
};

/** What became of a promise, and after how many seconds. */
async function outcomeOf(request: Promise<ApiResponse<unknown>>) {
  let end: ApiResponse<unknown> | undefined;
  request.then((response) => {
    end = response;
  });
  for (let seconds = 0; seconds < 600; seconds += 1) {
    await jest.advanceTimersByTimeAsync(0);
    if (end) return [succeeded(end) ? 'made' : failureText(end), seconds];
    await jest.advanceTimersByTimeAsync(1000);
  }
  return ['never', 600];
}

/** Sends a change. The app's `shownAt`th look at the back end is the first that shows it. */
function change(answer: ApiResponse<never>, shownAt = Number.POSITIVE_INFINITY, isGrave = false) {
  let looks = 0;
  return sendOnce({
    names: ['thing'],
    send: async () => answer,
    read: async () => {
      looks += 1;
      return successWith(looks >= shownAt);
    },
    isMade: (isShown) => isShown,
    isGrave,
    shownIn: 'voucher Anda',
  });
}

const cases: [string, Parameters<typeof change>, string, number, number][] = [
  ['was made at once', [lostAnswer, 1], 'made', 0, 0],
  ['is made while the app looks for it', [lostAnswer, 4], 'made', 10, 20],
  ['never arrived', [lostAnswer], 'belum tersimpan', 15, 20],
  ['never left the phone', [offlineFailure], 'belum tersimpan', 0, 0],
  ['was refused by a failing back end', [explainedFailure], 'Kuota voucher', 0, 10],
  ['costs points and is worked on for a minute', [timeout, 5, true], 'made', 20, 70],
  ['costs points and was passed on by a busy gateway', [busyAnswer, 2, true], 'made', 0, 20],
  ['costs points and never arrived', [timeout, 99, true], 'belum tersimpan', 60, 180],
];

test.each(cases)('a change that %s ends with the truth', async (_, values, outcome, from, to) => {
  const [text, seconds] = await outcomeOf(change(...values));
  expect(text).toMatch(outcome);
  expect(seconds).toBeGreaterThanOrEqual(from);
  expect(seconds).toBeLessThanOrEqual(to);
});

test.each([
  ['refuses the look-up', refusalWith('Tidak')],
  ['finds nothing', { ...successWith(null), status: 404 }],
])('where the back end %s, the shopper learns where to look', async (_, lastResponse) => {
  const listener = jest.fn();
  const stop = onUnsure(listener);
  const read = jest.fn<Promise<ApiResponse<null>>, []>(async () => lostAnswer);
  read
    .mockResolvedValueOnce(lostAnswer)
    .mockResolvedValueOnce(lostAnswer)
    .mockResolvedValue(lastResponse);
  const request = sendOnce({
    names: ['other thing'],
    send: async () => lostAnswer,
    read,
    isMade: () => false,
    shownIn: 'voucher Anda',
  });
  expect(await outcomeOf(request)).toEqual([
    expect.stringMatching('periksa voucher Anda'),
    expect.any(Number),
  ]);
  expect(listener).toHaveBeenCalledTimes(1);
  stop();
});

test('one failed look among others delays the outcome by seconds, not by a minute', async () => {
  const looks: ApiResponse<null>[] = [
    successWith(null),
    successWith(null),
    successWith(null),
    lostAnswer,
  ];
  const request = sendOnce({
    names: ['shaky thing'],
    send: async () => lostAnswer,
    read: async () => looks.shift() ?? successWith(null),
    isMade: () => false,
    shownIn: 'voucher Anda',
  });
  const [text, seconds] = await outcomeOf(request);
  expect(text).toMatch('belum tersimpan');
  expect(seconds).toBeLessThan(30);
});

test('the same choice is sent once; another one waits until the outcome of the first is known', async () => {
  const sentAccounts: string[] = [];
  const cashOut = (account: string) =>
    sendOnce({
      names: ['cash-out'],
      choice: account,
      send: async () => {
        sentAccounts.push(account);
        return sentAccounts.length === 1 ? lostAnswer : refusalWith('Sudah dicairkan');
      },
      read: async () => successWith(null),
      isMade: () => false,
      shownIn: 'voucher Anda',
    });
  const ends = [cashOut('BCA'), cashOut('BCA'), cashOut('Mandiri')].map(outcomeOf);
  expect((await Promise.all(ends)).map(([text]) => text)).toEqual([
    expect.stringMatching('belum tersimpan'),
    expect.stringMatching('belum tersimpan'),
    'Sudah dicairkan',
  ]);
  expect(sentAccounts).toEqual(['BCA', 'Mandiri']);
});

test('a purchase that is made after it was called "not made" is found by the next try, not made twice', async () => {
  let vouchers = 0;
  const buy = () =>
    outcomeOf(
      sendOnce({
        names: ['500 points'],
        choice: 'voucher',
        send: async () => {
          setTimeout(() => (vouchers += 1), 60_000);
          return lostAnswer;
        },
        read: async () => successWith(vouchers),
        before: async () => successWith(vouchers),
        isMade: (now = 0, before = 0) => now > before,
        isGrave: true,
        shownIn: 'voucher Anda',
      }),
    );
  expect((await buy())[0]).toMatch('belum tersimpan');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await buy()).toEqual(['made', 0]);
  expect(vouchers).toBe(1);
});

test('a purchase with an unknown outcome is sent again only when the first can’t be made any more', async () => {
  const listener = jest.fn();
  const stop = onUnsure(listener);
  const send = jest.fn(async () => timeout);
  const read = jest.fn<Promise<ApiResponse<null>>, []>(async () => successWith(null));
  const buy = () =>
    outcomeOf(
      sendOnce({
        names: ['1000 points'],
        choice: 'voucher',
        send,
        read,
        isMade: () => false,
        isGrave: true,
        shownIn: 'voucher Anda',
      }),
    );
  const firstPurchase = buy();
  await jest.advanceTimersByTimeAsync(20_000);
  read.mockResolvedValueOnce(refusalWith('Tidak'));
  const secondPurchase = buy();
  expect(listener).toHaveBeenCalledTimes(2);
  for (const [text] of await Promise.all([firstPurchase, secondPurchase]))
    expect(text).toMatch('periksa voucher');
  expect(await buy()).toEqual([expect.stringMatching('periksa voucher'), 0]);
  expect(send).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(120_000);
  buy();
  await jest.advanceTimersByTimeAsync(0);
  expect(send).toHaveBeenCalledTimes(2);
  stop();
});

interface Address {
  name: string;
  street: string;
  city: string;
}

/** Sets a part of a record, which the back end takes only as a whole. */
const saver =
  (read: () => Address, store: (next: Address) => ApiResponse<null>) => (part: Partial<Address>) =>
    outcomeOf(
      retryIdempotentPart(['address'], part, async (parts) =>
        store(Object.assign({}, read(), ...parts)),
      ),
    );
const rinas: Address = { name: 'Rina', street: 'Jl. Melati 1', city: 'Bogor' };

test('two parts of a record are set together, over what the back end holds by then', async () => {
  let storedAddress = rinas;
  const answers = [lostAnswer];
  const set = saver(
    () => storedAddress,
    (next) => {
      const failure = answers.shift();
      if (!failure) storedAddress = next;
      return failure ?? successWith(null);
    },
  );
  const ends = [set({ name: 'Ayu' })];
  await jest.advanceTimersByTimeAsync(0);
  storedAddress = { ...storedAddress, city: 'Bandung' };
  ends.push(set({ street: 'Jl. Mawar 2' }));
  for (const [outcome] of await Promise.all(ends)) expect(outcome).toBe('made');
  expect(storedAddress).toEqual({ name: 'Ayu', street: 'Jl. Mawar 2', city: 'Bandung' });
});

test.each([
  ['lost', lostAnswer, 'Terjadi kesalahan koneksi, perubahan belum tersimpan'],
  ['busy', busyAnswer, 'sedang sibuk, perubahan belum tersimpan'],
])(
  'a change that needs a record is not sent while that can’t be read (%s)',
  async (_, response, reason) => {
    const send = jest.fn(async () => successWith(null));
    const [outcome] = await outcomeOf(
      retryIdempotent('card', () => readThenSend({ read: async () => response, send })),
    );
    expect(outcome).toMatch(reason);
    expect(send).not.toHaveBeenCalled();
  },
);

test('a refused part keeps no other one from being saved, and isn’t called saved itself', async () => {
  let storedAddress = rinas;
  const answers = [lostAnswer];
  const set = saver(
    () => storedAddress,
    (next) => {
      const failure = next.city ? answers.shift() : refusalWith('Kota kosong');
      if (!failure) storedAddress = next;
      return failure ?? successWith(null);
    },
  );
  const ends = [set({ name: 'Ayu' })];
  await jest.advanceTimersByTimeAsync(0);
  ends.push(set({ city: '' }));
  const outcomes = (await Promise.all(ends)).map(([outcome]) => outcome);
  expect(outcomes).toEqual(['made', 'Kota kosong']);
  expect(storedAddress).toEqual({ ...rinas, name: 'Ayu' });
});

test('two values are set, though another change of one of them comes in between', async () => {
  const answerAfter = (ms: number) => () =>
    new Promise<ApiResponse<null>>((resolve) => setTimeout(() => resolve(successWith(null)), ms));
  const addition = {
    send: answerAfter(100),
    read: answerAfter(100),
    isMade: () => true,
    shownIn: '',
  };
  const ends = [
    retryIdempotent('x', answerAfter(2000)),
    retryIdempotent('y', answerAfter(2000)),
    sendOnce({ names: ['y'], ...addition }),
    retryIdempotent('x', answerAfter(100)),
    retryIdempotent('y', answerAfter(100)),
  ];
  const [outcome] = await outcomeOf(Promise.all(ends).then(() => successWith(null)));
  expect(outcome).toBe('made');
});

const signIn = (customer: string) => {
  trustToken(customer);
  customerSession.end();
};

test('the next customer waits for nothing that the last one has begun', async () => {
  const hang = () => new Promise<ApiResponse<null>>(() => {});
  signIn('Rina');
  retryIdempotent('profile', hang);
  signIn('Dewi');
  expect(await outcomeOf(retryIdempotent('profile', async () => successWith(null)))).toEqual([
    'made',
    0,
  ]);
});

test('a purchase of the last customer is never taken for the next one’s, however late it ends', async () => {
  const answerSlowly = async <Answer>(answer: Answer) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return answer;
  };
  const sentCustomers: string[] = [];
  const buy = (customer: string) =>
    sendOnce({
      names: ['voucher'],
      choice: '500 points',
      send: async () => {
        sentCustomers.push(customer);
        return customer === 'Rina' ? lostAnswer : successWith(null);
      },
      before: async () => successWith([`voucher of ${customer}`]),
      read: () => answerSlowly(refusalWith('Nobody is signed in')),
      isMade: (now = [], before = []) => now[0] !== before[0],
      shownIn: 'voucher Anda',
    });
  signIn('Rina');
  const end = buy('Rina');
  await jest.advanceTimersByTimeAsync(100);
  signIn('Dewi');
  await outcomeOf(end);
  await outcomeOf(buy('Dewi'));
  expect(sentCustomers).toEqual(['Rina', 'Dewi']);
});

test('the hint about a lost answer comes only if the change may have reached the back end', async () => {
  const verify = async (answer: ApiResponse<null>) =>
    (await outcomeOf(hintIfLost('Periksa email Anda', async () => answer)))[0];
  expect(await verify(offlineFailure)).toBe('Terjadi kesalahan koneksi');
  expect(await verify(lostAnswer)).toMatch('Periksa email Anda');
  expect(await verify(explainedFailure)).toBe('Kuota voucher sudah habis. Periksa email Anda');
});

test('the shopper hears each time why the back end has failed', async () => {
  const tap = () => outcomeOf(retryIdempotent('heart', async () => explainedFailure));
  for (const outcome of [await tap(), await tap()])
    expect(outcome).toEqual([expect.stringMatching('Kuota voucher'), 0]);
});

test('a value that follows an answer at once is sent, too', async () => {
  const sentValues: number[] = [];
  const set = (value: number): Promise<ApiResponse<null>> =>
    retryIdempotent('stepper', async () => {
      sentValues.push(value);
      return successWith(null);
    });
  // The next value may be set in any of the microtasks after an answer.
  for (let steps = 0; steps < 8; steps += 1) {
    const nextRequest = set(2 * steps).then(async () => {
      for (let step = 0; step < steps; step += 1) await null;
      return set(2 * steps + 1);
    });
    expect((await outcomeOf(nextRequest))[0]).toBe('made');
  }
  expect(sentValues).toEqual(Array.from({ length: 16 }, (_, value) => value));
});

test('a change that is over is forgotten: a long session keeps no answers', async () => {
  const send = async () => successWith(null);
  await outcomeOf(retryIdempotent('line', send));
  await outcomeOf(
    sendOnce({ names: ['deal'], send, read: send, isMade: () => false, shownIn: 'voucher Anda' }),
  );
  for (const thing of ['line', 'deal']) expect(jobOn([thing])).toBeUndefined();
});

describe('a change that only sets a value', () => {
  const answers: ApiResponse<null>[] = [];
  const sentValues: number[] = [];
  let thingNumber = 0;
  const set = (value: number) =>
    retryIdempotent(`quantity ${thingNumber}`, async () => {
      sentValues.push(value);
      return answers.shift() ?? successWith(null);
    });
  const otherChange = () => {
    const send = async () => successWith(null);
    const names = [`quantity ${thingNumber}`];
    return sendOnce({ names, send, read: send, isMade: () => true, shownIn: '' });
  };
  beforeEach(() => {
    sentValues.splice(0);
    thingNumber += 1;
  });

  test.each([
    ['an unanswered value is sent again', [2], [lostAnswer], [2, 2], ['made']],
    ['a newer one takes its place', [2, 3], [lostAnswer], [2, 3], ['made', 'made']],
    [
      'the older one counts again when the newer is refused',
      [2, 99],
      [lostAnswer, refusalWith('Maksimal 5')],
      [2, 99, 2],
      ['made', 'Maksimal 5'],
    ],
    ['what never left the phone has failed', [2], [offlineFailure], [2], ['belum tersimpan']],
    [
      'what goes on failing is given up in the end',
      [2],
      Array.from({ length: 5 }, () => lostAnswer),
      [2, 2, 2, 2, 2],
      ['periksa apakah'],
    ],
  ])('%s', async (_, values, givenAnswers, requests, outcomes) => {
    answers.push(...givenAnswers);
    const pendingOutcomes = [];
    for (const value of values) {
      pendingOutcomes.push(outcomeOf(set(value)));
      await jest.advanceTimersByTimeAsync(0);
    }
    const ends = await Promise.all(pendingOutcomes);
    // From now on no value is sent again, and another change of the same thing gets through.
    const other = otherChange();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(sentValues).toEqual(requests);
    expect(succeeded(await other)).toBe(true);
    for (const [index, outcome] of outcomes.entries()) expect(ends[index]?.[0]).toMatch(outcome);
  });

  test.each([
    ['hang', 30_000],
    ['fail', 0],
  ])('nobody waits for minutes where all tries %s', async (_, ms) => {
    const listener = jest.fn();
    const stop = onUnsure(listener);
    const request = retryIdempotent(`heart that fails after ${ms}`, async () => {
      await new Promise((resolve) => setTimeout(resolve, ms));
      return timeout;
    });
    await jest.advanceTimersByTimeAsync(9000);
    expect(listener).toHaveBeenCalledTimes(1);
    const [outcome, seconds] = await outcomeOf(request);
    expect(outcome).toMatch('periksa apakah');
    expect(9 + Number(seconds)).toBeLessThan(80);
    expect(listener).toHaveBeenCalledTimes(1);
    stop();
  });

  test('quick taps that go on for longer than an answer may take don’t count as a bad connection', async () => {
    const listener = jest.fn();
    const stop = onUnsure(listener);
    for (let tap = 0; tap < 30; tap += 1) {
      retryIdempotent('plus', async () => {
        await new Promise((resolve) => setTimeout(resolve, 1000));
        return successWith(null);
      });
      await jest.advanceTimersByTimeAsync(400);
    }
    expect(listener).not.toHaveBeenCalled();
    stop();
  });

  test.each([
    ['has no time', busyAnswer, 'belum tersimpan'],
    ['says why it has failed', explainedFailure, 'Kuota voucher'],
  ])(
    'where the back end %s, two values fail within seconds, for certain',
    async (name, failure, text) => {
      const fail = async () => {
        await new Promise((resolve) => setTimeout(resolve, 500));
        return failure;
      };
      const ends = [outcomeOf(retryIdempotent(name, fail))];
      await jest.advanceTimersByTimeAsync(100);
      ends.push(outcomeOf(retryIdempotent(name, fail)));
      for (const [outcome, seconds] of await Promise.all(ends)) {
        expect(outcome).toMatch(text);
        expect(seconds).toBeLessThan(3);
      }
    },
  );

  test('a newer value has the last word, though the answer to the older one hangs', async () => {
    const values: number[] = [];
    const put = (value: number, ms: number) =>
      outcomeOf(
        retryIdempotent('hanging', async () => {
          await new Promise((resolve) => setTimeout(resolve, ms));
          values.push(value);
          return successWith(null);
        }),
      );
    const ends = [put(1, 25_000)];
    await jest.advanceTimersByTimeAsync(0);
    ends.push(put(2, 0), put(3, 0));
    expect(await Promise.all(ends)).toEqual(ends.map(() => ['made', expect.any(Number)]));
    expect(values).toEqual([1, 3]);
  });
});

test('data that is the same after a change is loaded once more before it is shown, unless its page has closed meanwhile', async () => {
  const ask = jest.fn(
    () =>
      new Promise<ApiResponse<string>>((resolve) => {
        setTimeout(resolve, 100, successWith('same'));
      }),
  );
  const refetcher = createRefetcher({ providesTags: ['orders'] });
  const unfollow = refetcher.follow(appFocus);
  const show = jest.fn();
  refetcher.ask({ ask, show });
  await jest.advanceTimersByTimeAsync(100);
  invalidateTags(['orders']);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(3);
  expect(show).toHaveBeenCalledTimes(2);
  invalidateTags(['orders']);
  // The page loads its data itself, too.
  refetcher.ask({ ask, show });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(6);
  invalidateTags(['orders']);
  await jest.advanceTimersByTimeAsync(100);
  unfollow();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(7);
});

test('data that is the same after a change is loaded once more, also if the first try has failed', async () => {
  const answers = [successWith('same'), lostAnswer, successWith('same'), successWith('new')];
  const ask = jest.fn(async () => answers.shift() ?? successWith('new'));
  const refetcher = createRefetcher({ providesTags: ['orders'] });
  const unfollow = refetcher.follow(appFocus);
  const show = jest.fn();
  await refetcher.ask({ ask, show });
  invalidateTags(['orders']);
  await jest.advanceTimersByTimeAsync(100);
  retryNow();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(4);
  expect(show).toHaveBeenLastCalledWith(successWith('new'), false);
  unfollow();
});

describe('after a change, the screen ends with the newest data', () => {
  /** Shows data that gets these answers, one after the other, and `newest` from then on. */
  function showData(...answers: ApiResponse<string>[]) {
    const shown: (string | null | undefined)[] = [];
    const refetcher = createRefetcher<string>();
    const query = {
      ask: async () => answers.shift() ?? successWith('newest', ['orders']),
      show: ({ data }: ApiResponse<string>) => shown.push(data?.data),
    };
    return { shown, load: () => refetcher.ask(query), stop: refetcher.follow(appFocus) };
  }
  const answer = (data: string) => successWith(data, ['orders']);
  const change = () => {
    invalidateTags(['orders']);
    return jest.advanceTimersByTimeAsync(1000);
  };
  const waitLong = () => jest.advanceTimersByTimeAsync(60_000);
  beforeEach(waitLong);

  test('also if the back end knows of one change before it knows of the next', async () => {
    const { shown, load, stop } = showData(answer('old'), answer('old'), answer('half'));
    await load();
    await change();
    await change();
    await waitLong();
    expect(shown).toEqual(['old', 'half', 'newest']);
    stop();
  });

  test('also on a page that opens right after it', async () => {
    await change();
    const { shown, load, stop } = showData(answer('old'));
    await load();
    await waitLong();
    expect(shown).toEqual(['old', 'newest']);
    stop();
  });

  test('also if the shopper pulls the page down meanwhile, and that fails', async () => {
    const { shown, load, stop } = showData(answer('old'), answer('old'), lostAnswer);
    await load();
    await change();
    await load();
    await waitLong();
    expect(shown).toEqual(['old', undefined, 'newest']);
    stop();
  });
});

import type { ApiResponse } from '@/types/api';
import { customerSession } from './customerSession';
import { hintIfLost } from './hintIfLost';
import { onUnsure } from './lostAnswers';
import { answered, failureText, refused, succeeded, unanswered } from './outcome';
import { workOn } from './queues';
import { readThenSend } from './readThenSend';
import { createRefetcher } from './refetcher';
import { retryIdempotent, retryIdempotentPart } from './retryIdempotent';
import { appFocus } from './screenFocus';
import { sendOnce } from './sendOnce';
import { invalidateTags } from './tags';
import { trustToken } from './token';

beforeAll(() => void jest.useFakeTimers());

const lost: ApiResponse<never> = { ...unanswered, problem: 'NETWORK_ERROR' };
const timedOut: ApiResponse<never> = { ...unanswered, problem: 'TIMEOUT_ERROR' };
const offline: ApiResponse<never> = { ...unanswered, problem: 'NOT_BEGUN' };
const spoken: ApiResponse<never> = {
  ...unanswered,
  problem: 'SERVER_ERROR',
  status: 500,
  data: { message: 'Kuota voucher sudah habis' },
};

/** What became of a promise, and after how many seconds. */
async function timed(asked: Promise<ApiResponse<unknown>>) {
  let end: ApiResponse<unknown> | undefined;
  asked.then((response) => {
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
function change(sent: ApiResponse<never>, shownAt = Number.POSITIVE_INFINITY, isGrave = false) {
  let looks = 0;
  return sendOnce({
    names: ['thing'],
    send: async () => sent,
    read: async () => {
      looks += 1;
      return answered(looks >= shownAt);
    },
    find: (isShown) => (isShown ? null : undefined),
    isGrave,
    shownIn: 'voucher Anda',
  });
}

const cases: [string, Parameters<typeof change>, string, number, number][] = [
  ['was made at once', [lost, 1], 'made', 0, 0],
  ['is made while the app looks for it', [lost, 4], 'made', 10, 20],
  ['never arrived', [lost], 'belum tersimpan', 15, 20],
  ['never left the phone', [offline], 'belum tersimpan', 0, 0],
  ['was refused by a failing back end', [spoken], 'Kuota voucher', 0, 10],
  ['costs points and is worked on for a minute', [timedOut, 5, true], 'made', 20, 70],
  ['costs points and never arrived', [timedOut, 99, true], 'belum tersimpan', 60, 180],
];

test.each(cases)('a change that %s ends with the truth', async (_, values, outcome, from, to) => {
  const [text, seconds] = await timed(change(...values));
  expect(text).toMatch(outcome);
  expect(seconds).toBeGreaterThanOrEqual(from);
  expect(seconds).toBeLessThanOrEqual(to);
});

test.each([
  ['refuses the look-up', refused('Tidak')],
  ['finds nothing', { ...answered(null), status: 404 }],
])('where the back end %s, the shopper learns where to look', async (_, last) => {
  const told = jest.fn();
  const stop = onUnsure(told);
  const read = jest.fn<Promise<ApiResponse<null>>, []>(async () => lost);
  read.mockResolvedValueOnce(lost).mockResolvedValueOnce(lost).mockResolvedValue(last);
  const asked = sendOnce({
    names: ['other thing'],
    send: async () => lost,
    read,
    find: () => undefined,
    shownIn: 'voucher Anda',
  });
  expect(await timed(asked)).toEqual([
    expect.stringMatching('periksa voucher Anda'),
    expect.any(Number),
  ]);
  expect(told).toHaveBeenCalledTimes(1);
  stop();
});

test('one failed look among others delays the outcome by seconds, not by a minute', async () => {
  const looks: ApiResponse<null>[] = [answered(null), answered(null), answered(null), lost];
  const asked = sendOnce({
    names: ['shaky thing'],
    send: async () => lost,
    read: async () => looks.shift() ?? answered(null),
    find: () => undefined,
    shownIn: 'voucher Anda',
  });
  const [text, seconds] = await timed(asked);
  expect(text).toMatch('belum tersimpan');
  expect(seconds).toBeLessThan(30);
});

test('the same choice is sent once; another one waits until the outcome of the first is known', async () => {
  const sent: string[] = [];
  const cashOut = (account: string) =>
    sendOnce({
      names: ['cash-out'],
      choice: account,
      send: async () => {
        sent.push(account);
        return sent.length === 1 ? lost : refused('Sudah dicairkan');
      },
      read: async () => answered(null),
      find: () => undefined,
      shownIn: 'voucher Anda',
    });
  const ends = [cashOut('BCA'), cashOut('BCA'), cashOut('Mandiri')].map(timed);
  expect((await Promise.all(ends)).map(([text]) => text)).toEqual([
    expect.stringMatching('belum tersimpan'),
    expect.stringMatching('belum tersimpan'),
    'Sudah dicairkan',
  ]);
  expect(sent).toEqual(['BCA', 'Mandiri']);
});

test('a purchase that is made after it was called "not made" is found by the next try, not made twice', async () => {
  let vouchers = 0;
  const buy = () =>
    timed(
      sendOnce({
        names: ['500 points'],
        choice: 'voucher',
        send: async () => {
          setTimeout(() => (vouchers += 1), 60_000);
          return lost;
        },
        read: async () => answered(vouchers),
        before: async () => answered(vouchers),
        find: (now = 0, before = 0) => (now > before ? null : undefined),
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
  const told = jest.fn();
  const stop = onUnsure(told);
  const send = jest.fn(async () => timedOut);
  const read = jest.fn<Promise<ApiResponse<null>>, []>(async () => answered(null));
  const buy = () =>
    timed(
      sendOnce({
        names: ['1000 points'],
        choice: 'voucher',
        send,
        read,
        find: () => undefined,
        isGrave: true,
        shownIn: 'voucher Anda',
      }),
    );
  const first = buy();
  await jest.advanceTimersByTimeAsync(20_000);
  read.mockResolvedValueOnce(refused('Tidak'));
  const again = buy();
  expect(told).toHaveBeenCalledTimes(2);
  for (const [text] of await Promise.all([first, again])) expect(text).toMatch('periksa voucher');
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
    timed(
      retryIdempotentPart(['address'], part, async (parts) =>
        store(Object.assign({}, read(), ...parts)),
      ),
    );
const rinas: Address = { name: 'Rina', street: 'Jl. Melati 1', city: 'Bogor' };

test('two parts of a record are set together, over what the back end holds by then', async () => {
  let held = rinas;
  const answers = [lost];
  const set = saver(
    () => held,
    (next) => {
      const failure = answers.shift();
      if (!failure) held = next;
      return failure ?? answered(null);
    },
  );
  const ends = [set({ name: 'Ayu' })];
  await jest.advanceTimersByTimeAsync(0);
  held = { ...held, city: 'Bandung' };
  ends.push(set({ street: 'Jl. Mawar 2' }));
  for (const [outcome] of await Promise.all(ends)) expect(outcome).toBe('made');
  expect(held).toEqual({ name: 'Ayu', street: 'Jl. Mawar 2', city: 'Bandung' });
});

test.each([
  ['lost', lost, 'Terjadi kesalahan koneksi, perubahan belum tersimpan'],
  ['busy', { ...offline, status: 503 }, 'sedang sibuk, perubahan belum tersimpan'],
])(
  'a change that needs a record is not sent while that can’t be read (%s)',
  async (_, found, why) => {
    const send = jest.fn(async () => answered(null));
    const [outcome] = await timed(
      retryIdempotent('card', () => readThenSend({ read: async () => found, send })),
    );
    expect(outcome).toMatch(why);
    expect(send).not.toHaveBeenCalled();
  },
);

test('a refused part keeps no other one from being saved, and isn’t called saved itself', async () => {
  let held = rinas;
  const answers = [lost];
  const set = saver(
    () => held,
    (next) => {
      const failure = next.city ? answers.shift() : refused('Kota kosong');
      if (!failure) held = next;
      return failure ?? answered(null);
    },
  );
  const ends = [set({ name: 'Ayu' })];
  await jest.advanceTimersByTimeAsync(0);
  ends.push(set({ city: '' }));
  const outcomes = (await Promise.all(ends)).map(([outcome]) => outcome);
  expect(outcomes).toEqual(['made', 'Kota kosong']);
  expect(held).toEqual({ ...rinas, name: 'Ayu' });
});

test('two values are set, though another change of one of them comes in between', async () => {
  const slow = (ms: number) => () =>
    new Promise<ApiResponse<null>>((resolve) => setTimeout(() => resolve(answered(null)), ms));
  const addition = { send: slow(100), read: slow(100), find: () => null, shownIn: '' };
  const ends = [
    retryIdempotent('x', slow(2000)),
    retryIdempotent('y', slow(2000)),
    sendOnce({ names: ['y'], ...addition }),
    retryIdempotent('x', slow(100)),
    retryIdempotent('y', slow(100)),
  ];
  const [outcome] = await timed(Promise.all(ends).then(() => answered(null)));
  expect(outcome).toBe('made');
});

const signIn = (customer: string) => {
  trustToken(customer);
  customerSession.end();
};

test('the next customer waits for nothing that the last one has begun', async () => {
  const never = () => new Promise<ApiResponse<null>>(() => {});
  signIn('Rina');
  retryIdempotent('profile', never);
  signIn('Dewi');
  expect(await timed(retryIdempotent('profile', async () => answered(null)))).toEqual(['made', 0]);
});

test('a purchase of the last customer is never taken for the next one’s, however late it ends', async () => {
  const slowly = async <Answer>(answer: Answer) => {
    await new Promise((resolve) => setTimeout(resolve, 1000));
    return answer;
  };
  const sent: string[] = [];
  const buy = (customer: string) =>
    sendOnce({
      names: ['voucher'],
      choice: '500 points',
      send: async () => {
        sent.push(customer);
        return customer === 'Rina' ? lost : answered(null);
      },
      before: async () => answered([`voucher of ${customer}`]),
      read: () => slowly(refused('Nobody is signed in')),
      find: (now = [], before = []) => (now[0] === before[0] ? undefined : null),
      shownIn: 'voucher Anda',
    });
  signIn('Rina');
  const end = buy('Rina');
  await jest.advanceTimersByTimeAsync(100);
  signIn('Dewi');
  await timed(end);
  await timed(buy('Dewi'));
  expect(sent).toEqual(['Rina', 'Dewi']);
});

test('the hint about a lost answer comes only if the change may have reached the back end', async () => {
  const verify = async (answer: ApiResponse<null>) =>
    (await timed(hintIfLost('Periksa email Anda', async () => answer)))[0];
  expect(await verify(offline)).toBe('Terjadi kesalahan koneksi');
  expect(await verify(lost)).toMatch('Periksa email Anda');
  expect(await verify(spoken)).toBe('Kuota voucher sudah habis. Periksa email Anda');
});

test('the shopper hears each time why the back end has failed', async () => {
  const tap = () => timed(retryIdempotent('heart', async () => spoken));
  for (const outcome of [await tap(), await tap()])
    expect(outcome).toEqual([expect.stringMatching('Kuota voucher'), 0]);
});

test('a value that follows an answer at once is sent, too', async () => {
  const sent: number[] = [];
  const set = (value: number): Promise<ApiResponse<null>> =>
    retryIdempotent('stepper', async () => {
      sent.push(value);
      return answered(null);
    });
  // The next value may be set in any of the microtasks after an answer.
  for (let steps = 0; steps < 8; steps += 1) {
    const next = set(2 * steps).then(async () => {
      for (let step = 0; step < steps; step += 1) await null;
      return set(2 * steps + 1);
    });
    expect((await timed(next))[0]).toBe('made');
  }
  expect(sent).toEqual(Array.from({ length: 16 }, (_, value) => value));
});

test('a change that is over is forgotten: a long session keeps no answers', async () => {
  const send = async () => answered(null);
  await timed(retryIdempotent('line', send));
  await timed(
    sendOnce({ names: ['deal'], send, read: send, find: () => undefined, shownIn: 'voucher Anda' }),
  );
  for (const thing of ['line', 'deal']) expect(workOn([thing])).toBeUndefined();
});

describe('a change that only sets a value', () => {
  const answers: ApiResponse<null>[] = [];
  const sent: number[] = [];
  let thing = 0;
  const set = (value: number) =>
    retryIdempotent(`quantity ${thing}`, async () => {
      sent.push(value);
      return answers.shift() ?? answered(null);
    });
  const otherChange = () => {
    const send = async () => answered(null);
    const names = [`quantity ${thing}`];
    return sendOnce({ names, send, read: send, find: () => null, shownIn: '' });
  };
  beforeEach(() => {
    sent.splice(0);
    thing += 1;
  });

  test.each([
    ['an unanswered value is sent again', [2], [lost], [2, 2], ['made']],
    ['a newer one takes its place', [2, 3], [lost], [2, 3], ['made', 'made']],
    [
      'the older one counts again when the newer is refused',
      [2, 99],
      [lost, refused('Maksimal 5')],
      [2, 99, 2],
      ['made', 'Maksimal 5'],
    ],
    ['what never left the phone has failed', [2], [offline], [2], ['belum tersimpan']],
    [
      'what goes on failing is given up in the end',
      [2],
      Array.from({ length: 5 }, () => lost),
      [2, 2, 2, 2, 2],
      ['periksa apakah'],
    ],
  ])('%s', async (_, values, given, requests, outcomes) => {
    answers.push(...given);
    const asked = [];
    for (const value of values) {
      asked.push(timed(set(value)));
      await jest.advanceTimersByTimeAsync(0);
    }
    const ends = await Promise.all(asked);
    // From now on no value is sent again, and another change of the same thing gets through.
    const other = otherChange();
    await jest.advanceTimersByTimeAsync(60_000);
    expect(sent).toEqual(requests);
    expect(succeeded(await other)).toBe(true);
    for (const [index, outcome] of outcomes.entries()) expect(ends[index]?.[0]).toMatch(outcome);
  });

  test.each([
    ['hang', 30_000],
    ['fail', 0],
  ])('nobody waits for minutes where all tries %s', async (_, ms) => {
    const told = jest.fn();
    const stop = onUnsure(told);
    const asked = retryIdempotent(`heart that fails after ${ms}`, async () => {
      await new Promise((resolve) => setTimeout(resolve, ms));
      return timedOut;
    });
    await jest.advanceTimersByTimeAsync(9000);
    expect(told).toHaveBeenCalledTimes(1);
    const [outcome, seconds] = await timed(asked);
    expect(outcome).toMatch('periksa apakah');
    expect(9 + Number(seconds)).toBeLessThan(80);
    expect(told).toHaveBeenCalledTimes(1);
    stop();
  });

  test('quick taps that go on for longer than an answer may take don’t count as a bad connection', async () => {
    const told = jest.fn();
    const stop = onUnsure(told);
    for (let tap = 0; tap < 30; tap += 1) {
      retryIdempotent('plus', async () => {
        await new Promise((resolve) => setTimeout(resolve, 1000));
        return answered(null);
      });
      await jest.advanceTimersByTimeAsync(400);
    }
    expect(told).not.toHaveBeenCalled();
    stop();
  });

  test.each([
    ['has no time', { ...offline, status: 503 }, 'belum tersimpan'],
    ['says why it has failed', spoken, 'Kuota voucher'],
  ])(
    'where the back end %s, two values fail within seconds, for certain',
    async (name, failure, text) => {
      const fail = async () => {
        await new Promise((resolve) => setTimeout(resolve, 500));
        return failure;
      };
      const ends = [timed(retryIdempotent(name, fail))];
      await jest.advanceTimersByTimeAsync(100);
      ends.push(timed(retryIdempotent(name, fail)));
      for (const [outcome, seconds] of await Promise.all(ends)) {
        expect(outcome).toMatch(text);
        expect(seconds).toBeLessThan(3);
      }
    },
  );

  test('a newer value has the last word, though the answer to the older one hangs', async () => {
    const values: number[] = [];
    const put = (value: number, ms: number) =>
      timed(
        retryIdempotent('hanging', async () => {
          await new Promise((resolve) => setTimeout(resolve, ms));
          values.push(value);
          return answered(null);
        }),
      );
    const ends = [put(1, 25_000)];
    await jest.advanceTimersByTimeAsync(0);
    ends.push(put(2, 0), put(3, 0));
    expect(await Promise.all(ends)).toEqual(ends.map(() => ['made', expect.any(Number)]));
    expect(values).toEqual([1, 3]);
  });
});

test('data that is the same after a change is loaded once more, unless its page has closed meanwhile', async () => {
  const ask = jest.fn(
    () =>
      new Promise<ApiResponse<string>>((resolve) => {
        setTimeout(resolve, 100, answered('same'));
      }),
  );
  const refetcher = createRefetcher({ providesTags: ['orders'] });
  const unfollow = refetcher.follow(appFocus);
  refetcher.ask({ ask, show() {} });
  await jest.advanceTimersByTimeAsync(100);
  invalidateTags(['orders']);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(3);
  invalidateTags(['orders']);
  await jest.advanceTimersByTimeAsync(100);
  unfollow();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(ask).toHaveBeenCalledTimes(4);
});

import { Hono } from 'hono';
import { type Call, Envelope, Refusal, type RequestName } from './answer';
import { answers } from './areas';
import { NO_CUSTOMER } from './areas/customers';
import { control, Dropped, type Sample } from './control';
import { cardPage } from './pages/cardPage';
import { invoicePage } from './pages/invoicePage';
import { mobileSite } from './pages/mobileSite';
import { paymentPage } from './pages/paymentPage';
import { videoPage } from './pages/videoPage';
import { picture } from './picture';
import { findRequest } from './routes';
import { searchService } from './search/service';

/** The app compares these two refusals word for word. */
const TOKEN_MISSING = 'Token not found';
const SESSION_EXPIRED = 'Your session is expired. Please login to access this page.';

const envelope = (data: unknown, fields = {}) => ({ error: null, message: '', data, ...fields });

function answerTo(
  sample: Sample,
  request: NonNullable<ReturnType<typeof findRequest>>,
  call: Call,
) {
  if (request.definition.token === true && call.customerId === null)
    throw new Refusal(call.headers.has('authorization') ? SESSION_EXPIRED : TOKEN_MISSING);
  const answer = answers[request.name] as (call: Call) => unknown;
  const data = answer({ ...call, state: sample.state });
  return data instanceof Envelope ? envelope(data.data, data.fields) : envelope(data);
}

/** The sample back end: all services that the app uses, in one HTTP handler with its own state. */
export function createApp(clock: () => Date = () => new Date()) {
  const app = new Hono();
  const sample = control(app, clock);

  app.get('/image/upload/*', (context) => picture(new URL(context.req.url).pathname));

  app.route('/card-verification', cardPage(sample));
  app.route('/payment/checkout', paymentPage(sample, clock));
  app.route('/search', searchService(sample));
  app.route('/m/print-order', invoicePage(sample));
  app.route('/m', mobileSite);
  app.route('/video', videoPage);

  app.all('*', async (context, next) => {
    const url = new URL(context.req.url);
    const request = findRequest(context.req.method, url);
    if (!request) return next();
    const now = clock();
    context.header('x-actual-date', String(now.getTime()));
    context.header('date', now.toUTCString());
    context.header('access-control-expose-headers', 'x-actual-date, date');
    const body = context.req.method === 'POST' ? await context.req.json().catch(() => ({})) : {};
    const token = context.req.header('authorization')?.replace(/^Bearer /, '') ?? '';
    try {
      return context.json(
        answerTo(sample, request, {
          values: [
            ...request.values,
            request.definition.isPlain ? body : body?.data,
          ] as Call<RequestName>['values'],
          query: request.query,
          state: sample.state,
          customerId: sample.state.sessions[token] ?? null,
          headers: context.req.raw.headers,
          origin: url.origin,
          now,
        }),
      );
    } catch (refusal) {
      if (!(refusal instanceof Refusal)) throw refusal;
      // If the request has a token, the customer is missing because the session has expired.
      const message = refusal.message === NO_CUSTOMER && token ? SESSION_EXPIRED : refusal.message;
      return context.json({ error: true, message, data: null, ...refusal.fields });
    }
  });

  app.onError((error, context) => {
    if (error instanceof Dropped) return Dropped.answer(context);
    console.error(error);
    return context.json({ error: true, message: 'Terjadi kesalahan pada server', data: null }, 500);
  });

  return app;
}

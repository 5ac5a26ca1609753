import { Hono } from 'hono';
import { html } from 'hono/html';
import { saveCard } from '../areas/savedCards';
import type { SampleState } from '../state';
import { servicePage } from './servicePage';

const COMPLETION = '/card-verification/result-completion';

const page = (content: Parameters<typeof servicePage>[1]) =>
  servicePage('Verifikasi kartu', content);

/** Stands in for the bank's page, on which a shopper confirms a new card. */
export function cardPage(sample: { state: SampleState }) {
  const pages = new Hono();

  pages.get('/result-completion', (context) =>
    context.html(page(html`<h1>Kartu terverifikasi</h1><p>Anda dapat menutup halaman ini.</p>`)),
  );

  pages.get('/:id', (context) => {
    const card = sample.state.pendingCards[context.req.param('id')];
    if (card?.isVerified) return context.redirect(COMPLETION, 303);
    if (!card) return context.html(page(html`<h1>Halaman ini sudah tidak berlaku</h1>`), 404);
    return context.html(
      page(html`<h1>Verifikasi kartu</h1>
        <p>Kartu ${card.saved.cc_brand} dengan akhiran ${card.saved.cc_number.slice(-4)}</p>
        <p>Rp 10.000 akan ditagih dan dikembalikan setelah kartu terverifikasi.</p>
        <form method="post"><button>Setuju</button></form>`),
    );
  });

  pages.post('/:id', (context) => {
    const id = context.req.param('id');
    const card = sample.state.pendingCards[id];
    const customer = card && sample.state.customers[card.saved.customer_id];
    if (!customer) return context.notFound();
    if (!card.isVerified) saveCard(customer, card);
    card.isVerified = true;
    return context.redirect(COMPLETION, 303);
  });

  return pages;
}

import { type Answers, Refusal } from '../answer';
import { findProduct } from '../catalogue';
import { findCategory } from '../lists/categories';
import { findBlock } from '../samples/blocks';
import { articlePage, campaignOf } from '../samples/campaigns';
import { findPromo, promos } from '../samples/promos';
import { findStaticPage } from '../samples/staticPages';
import { timeText } from '../time';

const NOT_FOUND = 'Halaman tidak ditemukan';

/** Keywords that open a page in place of the search results. */
const redirects: Record<string, string> = {
  promo: 'promopage/akhir-tahun',
  'flash sale': 'promopage/flash-sale',
  'gratis ongkir': 'promopage/gratis-ongkir',
  kasur: 'furniture/kasur.html?ref=1',
  'meja makan': 'furniture/meja-makan.html?ref=1',
};

const terms =
  '<p>Setiap belanja Rp 200.000 mendapat 1 stamp.</p><p>Stamp dapat ditukar dengan produk pilihan selama masa penukaran.</p><p>Stamp tidak dapat diuangkan.</p>';

export const contentAnswers = {
  getCmsBlockDetail: ({ values: [identifier], origin }) => {
    const block = findBlock(identifier, origin);
    if (!block) throw new Refusal('Konten tidak ditemukan');
    return block;
  },
  getCampaign: ({ values: [urlKey, , offset], origin }) => {
    const promo = findPromo(urlKey);
    if (!promo) throw new Refusal(NOT_FOUND);
    return campaignOf(origin, promo, Number(offset));
  },
  getCampaignById: ({ values: [id], origin }) => {
    const promo = promos[Number(id) - 1];
    if (!promo) throw new Refusal(NOT_FOUND);
    return campaignOf(origin, promo);
  },
  getArticlePage: ({ values: [{ url_key }], origin }) => {
    const page = articlePage(origin, url_key);
    if (!page) throw new Refusal(NOT_FOUND);
    return page;
  },

  getPageRedirect: ({ values: [keyword] }) => ({
    pageRedirect: redirects[keyword.trim().toLowerCase()] ?? '',
  }),
  getStaticDetail: ({ values: [path], origin }) => {
    const promo = findPromo(path);
    if (promo)
      return {
        section: 'promo_page',
        url_key: promo.key,
        reference_id: String(promos.indexOf(promo) + 1),
      };
    const category = findCategory(path);
    if (category)
      return {
        section: category.is_rule_based === '1' ? 'custom_category' : 'category',
        url_key: category.url_key,
        reference_id: '',
      };
    const product = findProduct(path);
    if (product) return { section: 'product', url_key: product.url_key, reference_id: '' };
    const page = findStaticPage(path);
    if (page)
      return { section: 'static', url_key: `${origin}/m/${page.url_key}`, reference_id: '' };
    throw new Refusal(NOT_FOUND);
  },
  // Links whose addresses contain one of these open inside the static page.
  getStaticUrl: ({ origin }) => [`${new URL(origin).host}/m/faq-`],
  getStaticPage: ({ values: [key] }) => {
    const page = findStaticPage(key);
    if (!page) throw new Refusal(NOT_FOUND);
    return page;
  },
  getWordingContent: ({ values: [title] }) => ({ title, mobile: { body: terms } }),

  getNewsFeed: ({ state }) => ({
    data: state.news.slice(0, 1),
    sortedArr: state.news,
    show: state.news.length > 0,
  }),
  addNews: ({ values: [{ title = '', description }], state, now }) => {
    state.news = [
      { id: state.news.length + 1, title, description, created_at: timeText(now) },
      ...state.news,
    ];
    return state.news;
  },
} satisfies Answers;

import type { ProfileForm, ProfileWithMemberCards } from '@/types/customer';
import { type Answers, Refusal } from '../answer';
import { listItemOf } from '../catalogue';
import type { StoredCustomer } from '../stored';
import { customerOf, freeContact } from './customers';
import { changeToyCard } from './memberCards';
import { itemsOf } from './storedOrder';

const INBOX_PAGE = 10;

const splitName = (name: string) => {
  const [first_name = '', ...others] = name.trim().split(/\s+/);
  return { first_name, last_name: others.join(' ') };
};

function changeForm({ profile }: StoredCustomer, { full_name, ...form }: ProfileForm) {
  Object.assign(profile, form, splitName(full_name), { gender: form.sex ? 'male' : 'female' });
}

/** Never changes the e-mail address or phone number: that takes a code. */
export function changeProfile({ profile }: StoredCustomer, change: ProfileWithMemberCards) {
  const { first_name, last_name, birth_date, gender } = change;
  Object.assign(profile, {
    first_name: first_name ?? profile.first_name,
    last_name: last_name ?? profile.last_name,
    // The form writes "1990-5-7".
    birth_date: birth_date?.replace(/-(?=\d(-|$))/g, '-0') ?? profile.birth_date,
    gender: gender ?? profile.gender,
  });
}

export const profileAnswers = {
  getProfile: (call) => customerOf(call).profile,

  updateProfile: (call) => {
    const [change] = call.values;
    const customer = customerOf(call);
    if ('user' in change) {
      changeToyCard(call, customer, change.user);
      changeProfile(customer, change.user);
    } else changeForm(customer, change);
    return null;
  },

  addMissingPhone: (call) => {
    const [{ phone }] = call.values;
    const { profile } = customerOf(call);
    if (profile.phone) throw new Refusal('Nomor HP sudah terdaftar');
    profile.phone = freeContact(call.state, 'phone', phone);
    return null;
  },

  getWishlist: (call) => {
    const [from, size] = call.values;
    const { wishlist } = customerOf(call);
    const start = Number(from) || 0;
    const end = Number(size) ? start + Number(size) : undefined;
    return { items: wishlist.slice(start, end).flatMap((sku) => listItemOf(sku) ?? []) };
  },

  changeWishlist: (call) => {
    const [{ method, sku }] = call.values;
    const customer = customerOf(call);
    if (method === 'add' && !listItemOf(sku)) throw new Refusal('Produk tidak ditemukan');
    const otherSkus = customer.wishlist.filter((wished) => wished !== sku);
    customer.wishlist = method === 'add' ? [sku, ...otherSkus] : otherSkus;
    return null;
  },

  getInbox: (call) => {
    const page = Number(call.values[0]) || 1;
    const { inbox } = customerOf(call);
    return {
      rows: inbox.slice((page - 1) * INBOX_PAGE, page * INBOX_PAGE),
      page,
      is_last_page: page * INBOX_PAGE >= inbox.length,
    };
  },

  getCustomerReviews: ({ state, customerId }) => {
    const boughtIds = Object.values(state.orders)
      .filter(({ customer_id }) => customer_id === customerId)
      .flatMap(itemsOf)
      .map(({ sales_order_item_id }) => sales_order_item_id);
    return Object.values(state.reviews).filter(
      ({ sales_order_item_id: item }) => item !== null && boughtIds.includes(item),
    );
  },

  sendEnquiry: ({ values: [enquiry], state }) => {
    state.enquiries.push(enquiry);
    return null;
  },
} satisfies Answers;

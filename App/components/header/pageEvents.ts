import type { SignedInCustomer } from '@/types/account';
import type { CategoryDetail } from '@/types/catalogue';
import type { Product } from '@/types/product';

/** The product or category that the page around the header shows. Other pages have neither. */
export interface ShownRecords {
  payload?: Partial<Product> | null;
  dataCategoryDetail?: CategoryDetail | null;
}

type Event = [name: string, parameters: object];

/** What is reported to analytics about the signed-in customer; null for a guest. */
export function trackedCustomer(user?: SignedInCustomer | null) {
  if (!user?.email) return null;
  const { email, customer_id, gender, birth_date } = user;
  const age = birth_date ? new Date().getFullYear() - Number.parseInt(birth_date, 10) : 'none';
  return { email, customerID: customer_id, gender: gender || '', age };
}

type Customer = ReturnType<typeof trackedCustomer>;

function productEvents(product: ShownRecords['payload'], customer: Customer): Event[] {
  const [variant] = product?.variants ?? [];
  if (!product || !variant) return [];
  const { sku, prices: [listedPrice] = [] } = variant;
  const specialPrice = Number.parseInt(String(listedPrice?.special_price), 10);
  const price =
    specialPrice > 0 ? specialPrice : Number.parseInt(String(listedPrice?.price), 10) || 0;
  const brand = product.brand?.name?.replace("'", '') ?? '';
  const category = product.categories?.[0]?.name;
  return [
    [
      'product_detail',
      {
        PageType: 'product_detail',
        productID: sku,
        CriteoProductID: sku,
        criteoPageType: 'ProductPage',
        ...customer,
        product: { name: product.name, id: sku, price, brand, category },
      },
    ],
    [
      'view_item',
      {
        currency: 'IDR',
        value: price,
        items: [
          {
            item_id: sku,
            item_brand: brand || 'no-brand',
            item_name: product.name,
            item_category: category,
            price,
          },
        ],
      },
    ],
  ];
}

function categoryEvents(category: ShownRecords['dataCategoryDetail'], customer: Customer): Event[] {
  if (!category) return [];
  const { category_id: CatID, url_key: categoryKey } = category;
  return [
    [
      'product_catalog',
      {
        // The service's reports use this spelling.
        PageType: 'product_catelog',
        CatID,
        categoryKey,
        ...(customer && { email: customer.email, customerID: customer.customerID }),
        RTBProductList: 'productList',
        productIDList: 'productList',
      },
    ],
    ['view_item_list', { item_list_id: CatID, item_list_name: categoryKey }],
  ];
}

/** The events of a page view, beside the screen view itself. */
export function pageEvents(
  pageType: string,
  user: SignedInCustomer | null | undefined,
  { payload, dataCategoryDetail }: ShownRecords,
): Event[] {
  const customer = trackedCustomer(user);
  if (pageType === 'product') return productEvents(payload, customer);
  if (pageType === 'category') return categoryEvents(dataCategoryDetail, customer);
  return [['view_pages', { pageType, ...customer }]];
}

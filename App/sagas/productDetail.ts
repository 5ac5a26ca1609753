import { CONNECTION_FAILURE, GENERAL_FAILURE } from '@/http/outcome';
import { scanMark } from '@/shop/scanMark';
import ProductDetailActions from '@/store/productDetail';
import type { RootState } from '@/store/records';
import { baseListen, offered, orSay } from './workers';

/** The store the shopper is in; product data is asked for that store. */
const storeCode = ({ storeNewRetail }: RootState) => storeNewRetail.data?.store_code || '';

const reset = [ProductDetailActions.productDetailInit];

export const productDetailWatchers = [
  baseListen(
    offered([ProductDetailActions.productDetailRequest, ProductDetailActions.productDetailServer]),
    {
      ask: async (api, { urlKey, isScanned }, state) =>
        orSay(
          await api.getProductDetail(urlKey, storeCode(state), scanMark(isScanned)),
          CONNECTION_FAILURE,
        ),
      success: (product) => ProductDetailActions.productDetailSuccess(product ?? {}),
      failure: ProductDetailActions.productDetailFailure,
    },
    reset,
  ),
  baseListen(
    offered([
      ProductDetailActions.productDetailStockRequest,
      ProductDetailActions.productDetailStockServer,
    ]),
    {
      ask: async (api, request, state) => {
        const isScanned = 'isScanned' in request && request.isScanned === true;
        const response = await api.getProductStock(
          request.sku,
          storeCode(state),
          scanMark(isScanned),
        );
        return orSay(response, CONNECTION_FAILURE);
      },
      success: ProductDetailActions.productDetailStockSuccess,
      failure: ProductDetailActions.productDetailStockFailure,
    },
    reset,
  ),
  baseListen(
    offered(ProductDetailActions.productDetailCanDeliveryRequest),
    {
      ask: async (api, { sku, district, qty, isScanned = 0 }, state) =>
        orSay(
          await api.getProductCanDelivery(sku, district, qty, storeCode(state), isScanned),
          CONNECTION_FAILURE,
        ),
      success: ProductDetailActions.productDetailCanDeliverySuccess,
      failure: ProductDetailActions.productDetailCanDeliveryFailure,
    },
    reset,
  ),
  baseListen(
    offered(ProductDetailActions.productDetailGetMaxStockRequest),
    {
      ask: async (api, { sku, district, isScanned = 0 }, state) =>
        orSay(
          await api.getMaxStock(sku, district, storeCode(state), isScanned),
          CONNECTION_FAILURE,
        ),
      success: ProductDetailActions.productDetailGetMaxStockSuccess,
      failure: ProductDetailActions.productDetailGetMaxStockFailure,
    },
    reset,
  ),
  baseListen(
    offered(ProductDetailActions.productDetailGetRelatedProductsRequest),
    {
      ask: async (api, request) =>
        orSay(await api.getRelatedProducts(request.urlKey, request.storeCode), GENERAL_FAILURE),
      success: ProductDetailActions.productDetailGetRelatedProductsSuccess,
      failure: ProductDetailActions.productDetailGetRelatedProductsFailure,
    },
    reset,
  ),
  baseListen(
    offered(ProductDetailActions.productDetailGetPromoVoucherDetailRequest),
    {
      ask: async (api, { voucherCode }) =>
        orSay(await api.getPromoVoucherDetail(voucherCode), CONNECTION_FAILURE),
      success: ProductDetailActions.productDetailGetPromoVoucherDetailSuccess,
      failure: ProductDetailActions.productDetailGetPromoVoucherDetailFailure,
    },
    reset,
  ),
  baseListen(
    offered(ProductDetailActions.voucherRemainingRequest),
    {
      ask: (api, { voucherCode }) => api.remainingVoucher(voucherCode),
      success: ProductDetailActions.voucherRemainingSuccess,
      failure: (text) => ProductDetailActions.voucherRemainingFailure(text || undefined),
      otherwise: '',
    },
    reset,
  ),
];

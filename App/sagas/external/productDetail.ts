import { CONNECTION_FAILURE, GENERAL_FAILURE } from '@/http/outcome';
import { scanMark } from '@/shop/scanMark';
import ProductDetailActions from '@/store/productDetail';
import type { RootState } from '@/store/records';
import { baseListen, overrideFailureText } from '../workers';

/** The store the shopper is in; product data is requested for that store. */
const storeCode = ({ storeNewRetail }: RootState) => storeNewRetail.data?.store_code || '';

const resets = [ProductDetailActions.productDetailInit];

export const externalProductDetailWatchers = [
  baseListen(
    [ProductDetailActions.productDetailRequest, ProductDetailActions.productDetailServer],
    {
      ask: async (api, { urlKey, isScanned }, state) =>
        overrideFailureText(
          await api.getProductDetail(urlKey, storeCode(state), scanMark(isScanned)),
          CONNECTION_FAILURE,
        ),
      success: (product) => ProductDetailActions.productDetailSuccess(product ?? {}),
      failure: ProductDetailActions.productDetailFailure,
    },
    resets,
  ),
  baseListen(
    [ProductDetailActions.productDetailStockRequest, ProductDetailActions.productDetailStockServer],
    {
      ask: async (api, request, state) => {
        const isScanned = 'isScanned' in request && request.isScanned === true;
        const response = await api.getProductStock(
          request.sku,
          storeCode(state),
          scanMark(isScanned),
        );
        return overrideFailureText(response, CONNECTION_FAILURE);
      },
      success: ProductDetailActions.productDetailStockSuccess,
      failure: ProductDetailActions.productDetailStockFailure,
    },
    resets,
  ),
  baseListen(
    ProductDetailActions.productDetailCanDeliveryRequest,
    {
      ask: async (api, { sku, district, qty, isScanned = 0 }, state) =>
        overrideFailureText(
          await api.getProductCanDelivery(sku, district, qty, storeCode(state), isScanned),
          CONNECTION_FAILURE,
        ),
      success: ProductDetailActions.productDetailCanDeliverySuccess,
      failure: ProductDetailActions.productDetailCanDeliveryFailure,
    },
    resets,
  ),
  baseListen(
    ProductDetailActions.productDetailGetMaxStockRequest,
    {
      ask: async (api, { sku, district, isScanned = 0 }, state) =>
        overrideFailureText(
          await api.getMaxStock(sku, district, storeCode(state), isScanned),
          CONNECTION_FAILURE,
        ),
      success: ProductDetailActions.productDetailGetMaxStockSuccess,
      failure: ProductDetailActions.productDetailGetMaxStockFailure,
    },
    resets,
  ),
  baseListen(
    ProductDetailActions.productDetailGetRelatedProductsRequest,
    {
      ask: async (api, request) =>
        overrideFailureText(
          await api.getRelatedProducts(request.urlKey, request.storeCode),
          GENERAL_FAILURE,
        ),
      success: ProductDetailActions.productDetailGetRelatedProductsSuccess,
      failure: ProductDetailActions.productDetailGetRelatedProductsFailure,
    },
    resets,
  ),
  baseListen(
    ProductDetailActions.productDetailGetPromoVoucherDetailRequest,
    {
      ask: async (api, { voucherCode }) =>
        overrideFailureText(await api.getPromoVoucherDetail(voucherCode), CONNECTION_FAILURE),
      success: ProductDetailActions.productDetailGetPromoVoucherDetailSuccess,
      failure: ProductDetailActions.productDetailGetPromoVoucherDetailFailure,
    },
    resets,
  ),
  baseListen(
    ProductDetailActions.voucherRemainingRequest,
    {
      ask: (api, { voucherCode }) => api.remainingVoucher(voucherCode),
      success: ProductDetailActions.voucherRemainingSuccess,
      failure: (text) => ProductDetailActions.voucherRemainingFailure(text || undefined),
      defaultFailureText: '',
    },
    resets,
  ),
];

import { get, post } from '@/http/define';
import { CustomerAddress } from '@/types/address';
import { list, maybe, nothing, orEmpty, record } from '@/types/readers';
import {
  type EstimateLine,
  RefundEstimate,
  ReturnMethod,
  ReturnOrder,
  type ReturnPhoto,
  type ReturnPhotoChange,
  ReturnPhotoUpload,
  ReturnReason,
  type ReturnRequest,
  ReturnResult,
  ReturnStatus,
} from '@/types/returns';

const returnService = { service: 'returns' } as const;

/** An order number and its e-mail address take the place of a sign-in. */
export const returns = {
  getReturnOrder: get(() => ReturnOrder)<[orderNo: string, email: string]>(
    '/refund/order/:order_no?email',
    { ...returnService, providesTags: ['returns'] },
  ),
  getReturnAddresses: post(() => list(CustomerAddress))<[customer: { customer_token: string }]>(
    '/refund/addresses',
    { ...returnService, providesTags: ['addresses'] },
  ),
  getReturnReasons: get(() => list(ReturnReason))('/refund/reasons', returnService),
  getReturnMethods: get(() => list(ReturnMethod))('/refund/methods', returnService),
  uploadReturnPhoto: post(() => ReturnPhotoUpload)<[photo: ReturnPhoto]>(
    '/refund/photo',
    returnService,
  ),
  estimateReturn: post(() => list(RefundEstimate))<[items: EstimateLine[]]>('/refund/estimate', {
    ...returnService,
    invalidatesIfRefused: ['returns'],
  }),
  submitReturn: post(() => list(ReturnResult))<[request: ReturnRequest]>('/refund/request', {
    ...returnService,
    invalidatesTags: ['returns'],
    invalidatesIfRefused: ['addresses', 'returns'],
  }),
  getReturnStatus: get(() => orEmpty(record({ return_refund: maybe(list(ReturnStatus)) })))<
    [orderNo: string, email: string]
  >('/refund/status/:order_no?email', { ...returnService, providesTags: ['returns'] }),
  changeReturnPhotos: post(() => nothing)<[change: ReturnPhotoChange]>('/refund/photo/change', {
    ...returnService,
    invalidatesTags: ['returns'],
  }),
};

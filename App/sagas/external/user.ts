import PointHistoryActions from '@/store/external/pointHistory';
import UserActions from '@/store/user';
import { getNewVoucher } from '../newVoucher';
import { baseListen, serveChange } from '../workers';

export const externalUserWatchers = [
  baseListen(UserActions.userCheckPointRequest, {
    ask: (api, { data }) => api.checkPoints(data.params),
    success: UserActions.userCheckPointSuccess,
    failure: UserActions.userCheckPointFailure,
  }),
  baseListen(
    PointHistoryActions.pointHistoryListRequest,
    {
      ask: (api, { page }) => api.getPointHistory(page),
      success: (page, { callback }) =>
        callback
          ? PointHistoryActions.pointHistoryPaginationListSuccess(page)
          : PointHistoryActions.pointHistoryListSuccess(page),
      failure: PointHistoryActions.pointHistoryListFailure,
    },
    [PointHistoryActions.pointHistoryInit],
  ),
  baseListen(UserActions.userReviewRequest, {
    ask: (api, { data }) => api.getCustomerReviews(data),
    success: UserActions.userReviewSuccess,
    failure: UserActions.userReviewFailure,
  }),
  baseListen(UserActions.userNotificationRequest, {
    ask: (api, { data }) => api.getInbox(data.page),
    success: (page, { data }) =>
      data.page > 1
        ? UserActions.userNotificationPaginationSuccess(page ?? { ...data, is_last_page: true })
        : UserActions.userNotificationSuccess(page),
    failure: UserActions.userNotificationFailure,
  }),
  serveChange(UserActions.userRedeemPointRequest, {
    ask: (api, { data: { params } }) =>
      getNewVoucher(api, {
        type: 'offline',
        names: ['points'],
        choice: params,
        isGrave: true,
        isWanted: ({ deal }) => !deal,
        send: () => api.redeemPoints(params),
        answerFor: (voucher_code) => ({ voucher_code }),
      }),
    success: UserActions.userRedeemPointSuccess,
    failure: UserActions.userRedeemPointFailure,
  }),
];

import PointSummaryBar from '@/components/account/PointSummaryBar';
import { send } from '@/http/send';
import { usePages } from '@/http/usePages';
import PagedList from '@/kit/list/PagedList';
import EmptyView from '@/kit/page/EmptyView';
import { requests } from '@/shop/requests';
import MovementsLoading from './MovementsLoading';
import PointMovement from './PointMovement';

const emptyPicture = require('@/assets/images/domvela/empty_order_result.webp');

interface Props {
  /** Reloads the balance above the list. Returns why that has failed, or null. */
  onRefresh: () => Promise<string | null>;
}

/** The points that a member has earned and used, as the back end orders them. */
export default function PointHistory({ onRefresh }: Props) {
  const pages = usePages({
    ask: (page) => send(requests.getPointHistory, page + 1),
    entriesOf: (answer) => answer?.rows,
    isLast: (answer) => answer?.is_last_page,
  });
  const refresh = async () => {
    const failures = await Promise.all([onRefresh(), pages.refresh()]);
    return failures.find(Boolean);
  };
  return (
    <>
      <PointSummaryBar point />
      <PagedList
        pages={{ ...pages, refresh }}
        loading={<MovementsLoading />}
        empty={<EmptyView picture={emptyPicture} text="Anda Tidak Memiliki Poin" />}
      >
        {(movement) => <PointMovement movement={movement} />}
      </PagedList>
    </>
  );
}

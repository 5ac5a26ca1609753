import PointSummaryBar from '@/components/account/PointSummaryBar';
import PagedList from '@/components/kit/list/PagedList';
import EmptyView from '@/components/kit/page/EmptyView';
import { requests } from '@/library/http/requests';
import { send } from '@/library/http/send';
import { usePages } from '@/library/http/usePages';
import MovementsLoading from './MovementsLoading';
import PointMovement from './PointMovement';

const nothing = require('@/assets/images/domvela/empty_order_result.webp');

interface Props {
  /** Loads the balance above the list again. */
  onRefresh: () => void;
}

/** The points that a member has earned and used, as the back end orders them. */
export default function PointHistory({ onRefresh }: Props) {
  const pages = usePages({
    ask: (page) => send(requests.getPointHistory, page + 1),
    entriesOf: (answer) => answer?.rows,
    isLast: (answer) => answer?.is_last_page,
  });
  const refresh = () => {
    onRefresh();
    return pages.refresh();
  };
  return (
    <>
      <PointSummaryBar point />
      <PagedList
        pages={{ ...pages, refresh }}
        loading={<MovementsLoading />}
        empty={<EmptyView picture={nothing} text="Anda Tidak Memiliki Poin" />}
      >
        {(movement) => <PointMovement movement={movement} />}
      </PagedList>
    </>
  );
}

import EmptyView from '@/kit/page/EmptyView';
import { Navigate } from '@/navigation/NavigationService';
import { NOT_FOUND } from './campaignPages';

const picture = require('@/assets/images/promo/promo-berakhir.webp');

/** Says that a promotion is over or does not exist. */
export default function MissingCampaign() {
  return (
    <EmptyView
      picture={picture}
      title={NOT_FOUND}
      text="Promo ini mungkin sudah berakhir. Masih banyak penawaran lain untuk Anda."
      action={{ title: 'Kembali Ke Home', onPress: () => Navigate('Homepage') }}
    />
  );
}

import { View } from 'react-native';
import ExploreByProductRecommendation from '@/components/explore/ExploreByProductRecommendation';
import { useIsNear } from '@/kit/section/useIsNear';
import { useSectionData } from '@/kit/section/useSectionData';
import { pageTypeVue } from '@/shop/analytics';
import { requests } from '@/shop/requests';
import { useAppSelector } from '@/store/hooks';
import { dimensions } from '@/theme';
import type { Id } from '@/types/readers';

interface Props {
  toggleWishlist: (message: string) => void;
}

function RecommendationsFor({ customerId, ...props }: Props & { customerId?: Id }) {
  const { data, isLoading } = useSectionData(
    requests.getRecommendations,
    [{ user_id: customerId, page_type: pageTypeVue.HOME }],
    { isPulled: true },
  );
  const { view, isNear: isSeen } = useIsNear(dimensions.height);
  return (
    <View ref={view} collapsable={false}>
      <ExploreByProductRecommendation
        home
        page="HomePage"
        recommendationRes={isLoading ? null : (data ?? {})}
        isSeen={isSeen}
        {...props}
      />
    </View>
  );
}

/** Recommended products at the end of the home tab; another customer gets others. */
export default function HomeRecommendations(props: Props) {
  const customerId = useAppSelector(({ auth }) => auth.user?.customer_id);
  return <RecommendationsFor key={customerId} customerId={customerId} {...props} />;
}
